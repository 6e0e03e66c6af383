/*
 * Checks how ContactList keeps, reports and gives up a choice, and that it follows an observable
 * array. EntryList is mocked, and rows are found by the names they show.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import type { IMUser } from '@/messaging/core/records';
import { ContactList } from './ContactList';

jest.mock('@/components/list/EntryList');

const users: IMUser[] = [
  { IMNr: '10001', Name: '王小明', Pinyin: 'wang' },
  { IMNr: '10002', Name: '安娜', Pinyin: 'anna' },
];

test('a tap chooses or gives up somebody, and whoever is not shown stays chosen', () => {
  const calls: unknown[] = [];
  // Both kinds of calls go into one array, so their order among each other is checked too: first
  // the person, then the whole choice.
  const note = (name: string) => (value: unknown) => calls.push([name, value]);
  const onContactUserClick = jest.fn();
  render(
    <ContactList
      multiSelect
      data={users}
      checkedContactUserNrs={['999']}
      onContactUserClick={onContactUserClick}
      onContactUserChecked={note('checked')}
      onContactUserUnchecked={note('unchecked')}
      onContactUsersCheckedChanged={note('all')}
    />,
  );
  fireEvent.press(screen.getByText('王小明'));
  fireEvent.press(screen.getByText('安娜'));
  fireEvent.press(screen.getByText('王小明'));
  // 999 is in no row and yet is part of each reported choice. The third tap takes out 10001 and
  // leaves 10002 in its place.
  expect(calls).toEqual([
    ['checked', users[0]],
    ['all', ['999', '10001']],
    ['checked', users[1]],
    ['all', ['999', '10001', '10002']],
    ['unchecked', users[0]],
    ['all', ['999', '10002']],
  ]);
  expect(onContactUserClick).not.toHaveBeenCalled();
});

test("the owner's choice counts each time he draws the list", () => {
  // The same array is given on both draws. The tick goes only because ContactList copies it each
  // time, which makes its effect run again.
  const none: string[] = [];
  const list = () => <ContactList multiSelect data={users} checkedContactUserNrs={none} />;
  const ticked = () => screen.queryAllByRole('checkbox', { checked: true }).length;
  render(list());
  fireEvent.press(screen.getByText('王小明'));
  expect(ticked()).toBe(1);
  screen.rerender(list());
  expect(ticked()).toBe(0);
});

test('shows who joins an observable list', () => {
  // A shallow array holds the users as the plain objects they are.
  const data = observable.array(users.slice(0, 1), { deep: false });
  const onContactUserClick = jest.fn();
  render(<ContactList data={data} onContactUserClick={onContactUserClick} />);
  // The list gets no new property here, so only its observing can bring the second row. void drops
  // the length that push returns.
  act(() => runInAction(() => void data.push(users[1]!)));
  fireEvent.press(screen.getByText('安娜'));
  expect(onContactUserClick).toHaveBeenCalledWith(users[1]);
});
