/*
 * Renders a group of eight, more than fit, once for its owner and once for somebody else, and
 * compares the labels on screen.
 */
import { render, screen } from '@testing-library/react-native';
import { MemberBox } from './MemberBox';

const Members = Array.from({ length: 8 }, (_, place) => ({
  IMNr: `${place}`,
  Name: `成员${place}`,
}));

test.each([
  ['the owner', true, 4, ['添加成员', '删除成员']],
  ['anybody else', false, 6, []],
])('%s reaches what is in view, and nothing under it', (_, isOwner, faces, signs) => {
  const nothing = () => undefined;
  render(<MemberBox group={{ Members }} isOwner={isOwner} onOpen={nothing} onSelect={nothing} />);
  const names = Members.slice(0, faces).map(({ Name }) => Name);
  // The pattern matches names such as '成员0' as well as '添加成员', so one query yields faces and signs
  // in order.
  const marks = screen
    .getAllByLabelText(/成员/)
    .map(({ props }) => props.accessibilityLabel as string);
  expect(marks).toEqual([...names, ...signs]);
});
