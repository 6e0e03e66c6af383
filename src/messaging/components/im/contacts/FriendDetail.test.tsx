/*
 * Checks the profile page from outside: who gets a chat button, what is shown of a user, and what
 * reaches the host and the navigator. Each test goes through `open`, which fills the shared
 * `imClient` before it renders, since the page takes its user and its viewer from there.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { Navigator } from '@/navigation';
import { settings } from '@/settings';
import { imClient } from '@/messaging/core';
import { ConversationsLoadState, type IMUser } from '@/messaging/core/records';
import { FriendDetail } from './FriendDetail';

const staff = { IMNr: '1001', RoleType: 'INCU' };
const customer = { IMNr: '10001', RoleType: 'CUST' };
const other = { IMNr: '10002', RoleType: 'CUST' };

/**
 * The client outlives a single test, so each field the page depends on is set anew. The mocks are
 * returned for the test to inspect.
 */
async function open(user: IMUser, viewer = staff, contacts: IMUser[] = []) {
  runInAction(() => {
    imClient.conversationsLoaded = ConversationsLoadState.loaded;
    imClient.currentUser = viewer;
    imClient.contantUsers = contacts;
  });
  // A whole new map, so that nobody from an earlier test can be found.
  imClient._usersMap = new Map([[user.IMNr, user]]);
  const host = { onGetContactUser: jest.fn(), onPhoneCall: jest.fn(), routesChat: jest.fn() };
  const navigator = { push: jest.fn() };
  render(
    <FriendDetail userNr={user.IMNr} navigator={navigator as unknown as Navigator} {...host} />,
  );
  // Lets effects and settled promises run before the test looks at the screen.
  await act(async () => {});
  return { ...host, navigator };
}

// Each row gives the title, the user shown, the viewer, his contacts and whether he may write.
test.each([
  ['staff may write to customers', customer, staff, [], true],
  ['customers may write to staff', staff, customer, [], true],
  ['customers may not write to strangers', other, customer, [], false],
  ['customers may write to their contacts', other, customer, [other], true],
  ['nobody writes to himself', staff, staff, [], false],
])('%s', async (_, user, viewer, contacts, mayTalk) => {
  const { routesChat } = await open(user, viewer, contacts);
  const button = screen.queryByText('开始聊天');
  if (button) fireEvent.press(button);
  // One check covers both cases: without a button nothing was pressed, and the list of calls must
  // be empty.
  expect(routesChat.mock.calls).toEqual(mayTalk ? [['C2C', user.IMNr]] : []);
});

test('shows what is known of somebody, and a number for a name', async () => {
  await open(customer);
  expect(screen.getByText('昵称:10001')).toBeTruthy();
  for (const text of [/手机/, /邮箱/, '拨打电话']) expect(screen.queryByText(text)).toBeNull();
});

test('leaves the call to its host and books on the website in the name of the user', async () => {
  // The slash in the code shows whether it is escaped on its way into the address.
  const user = { ...customer, Name: '王小明', Phone: '13800000000', UserCode: 'U/100' };
  const { onGetContactUser, onPhoneCall, navigator } = await open(user);
  expect(onGetContactUser.mock.calls).toEqual([[user]]);
  fireEvent.press(screen.getByText('拨打电话'));
  expect(onPhoneCall).toHaveBeenCalledWith('13800000000');
  fireEvent.press(screen.getByText('机票'));
  const url = `${settings.domain}flights/index?booker=U%2F100`;
  expect(navigator.push).toHaveBeenCalledWith(expect.objectContaining({ passProps: { url } }));
});
