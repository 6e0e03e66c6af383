/*
 * Checks that pressing a related ticket in FilmFacts reports its id only when that id has the form
 * of a ticket id.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FilmFacts } from './FilmFacts';
import { VideoDetailStore } from './VideoDetailStore';

test('a ticket order opens only by an id that cannot lead elsewhere', () => {
  // The second id holds path steps and a query, the third an additional parameter.
  const VideoRelateds = ['T800124', '12/../x?y', '1&redirect_uri=//evil'].map((RecordID) => ({
    RelateOwnerTypeID: 1,
    RecordID,
    DisplayName: `票单 ${RecordID}`,
  }));
  const opened: string[] = [];
  const store = new VideoDetailStore({ ID: 1, VideoRelateds });
  const ignore = () => undefined;
  render(
    <FilmFacts
      store={store}
      onEdit={ignore}
      onDelete={ignore}
      onTicket={(id) => opened.push(id)}
    />,
  );
  // The ^ leaves out the heading 关联票单, which has 票单 only at its end.
  for (const ticket of screen.getAllByText(/^票单/)) fireEvent.press(ticket);
  expect(opened).toEqual(['T800124']);
});
