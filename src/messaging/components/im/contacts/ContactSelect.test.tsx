/*
 * Runs ContactSelect with the real imClient, whose connection is replaced by a mocked hub. open
 * fills the client with one group and four contacts and returns the mocked routes; the tests then
 * press rows and the button. Sending is asynchronous, so its outcome may be read only after
 * settled.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { Toast } from '@/components/Toast';
import { imClient, IMConversation } from '@/messaging/core';
import type { Connection } from '@/messaging/core/connection';
import { listed } from '@/messaging/core/conversations';
import {
  ConversationsLoadState,
  type IMConversationType,
  type IMUser,
} from '@/messaging/core/records';
import { Navigator, Page } from '@/navigation';
import { PageContext } from '@/navigation/Page';
import { ContactSelect } from './ContactSelect';

jest.mock('@/components/list/EntryList');
jest.mock('@/components/Toast');

/**
 * The cast tells the compiler that there are five, which map cannot. Names begin with Nr so that
 * one pattern finds all rows.
 */
const [owner, anna, boris, clara, dora] = ['1', '2', '3', '4', '5'].map((IMNr) => ({
  IMNr,
  Name: `Nr ${IMNr}`,
  Pinyin: `N${IMNr}`,
})) as [IMUser, IMUser, IMUser, IMUser, IMUser];

const hub = jest.fn<Promise<unknown>, [method: string, argument?: object]>();

/**
 * The owner is in the group but not among the contacts, and Anna is the peer of the C2C case. That
 * decides who may be shown in each case.
 */
function open(conversationType: IMConversationType, action: 'view' | 'add' | 'remove') {
  // Also clears answers queued by an earlier test. 900 is the number under which a created group
  // is opened later.
  hub.mockReset().mockResolvedValue({ IMNr: '900' });
  jest.mocked(Toast.info).mockClear();
  imClient.reset();
  imClient._connection = { hub: { invoke: hub }, isOver: false } as unknown as Connection;
  const peer = conversationType === 'Group' ? '500' : anna.IMNr;
  const group = { IMNr: '500', Owner: owner.IMNr, Members: [owner, anna, boris] };
  imClient._groupsMap.set('500', group);
  runInAction(() => {
    imClient.conversationsLoaded = ConversationsLoadState.loaded;
    imClient.contantUsers = [anna, boris, clara, dora];
    const conversation = listed(imClient, new IMConversation(conversationType, peer));
    conversation.targetGroup = group;
  });
  // The same mocks are passed as single properties and as navigator, so a call is counted
  // whichever way it comes.
  const host = { routesChat: jest.fn(), routesFriendDetail: jest.fn(), pop: jest.fn() };
  const route = { component: () => null };
  render(
    <PageContext value={new Page(new Navigator(route), route)}>
      <ContactSelect {...{ conversationType, action, peer, navigator: host, ...host }} />
    </PageContext>,
  );
  return host;
}

const names = () => screen.queryAllByText(/^Nr/).map((row) => String(row.props.children));
const press = (text: string | RegExp) => fireEvent.press(screen.getByText(text));
const submit = () => press(/^已选/);
/**
 * An empty async act lets waiting promises finish and their redraws happen.
 */
const settled = () => act(async () => {});

// Each row holds the type, the action, the names shown, how many count as chosen from the start,
// and then the expected method with its argument.
test.each([
  [
    'Group',
    'add',
    ['Nr 4', 'Nr 5'],
    3,
    'AddGroupMember',
    { GroupIMNr: '500', UserIMNrs: ['5', '4'] },
  ],
  [
    'Group',
    'remove',
    ['Nr 2', 'Nr 3'],
    0,
    'RemoveGroupMember',
    { GroupIMNr: '500', UserIMNrs: ['3', '2'] },
  ],
  ['C2C', 'add', ['Nr 3', 'Nr 4', 'Nr 5'], 0, 'CreateGroup', { MemberNrs: ['2', '5', '3'] }],
] as const)('%s, %s: sends those picked, once', async (type, action, shown, before, ...call) => {
  const { pop, routesChat } = open(type, action);
  expect(names()).toEqual(shown);
  // Nobody is picked yet. When adding to a group, the three members who count already are not
  // enough to send.
  submit();
  expect(hub).not.toHaveBeenCalled();

  // The last is pressed before the first, so that the expected numbers prove the order of picking:
  // ['5', '4'], not the order of the list. In the C2C case the peer 2 comes before both.
  press(shown.at(-1)!);
  press(shown[0]);
  screen.getByText(`已选(${before + 2})人`);
  submit();
  // Pressed again while the first call is still open; the list of calls below must hold just one.
  submit();
  await settled();
  expect(hub.mock.calls).toEqual([call]);
  // A new group is opened by routesChat and nothing is popped; a changed group goes back by one
  // pop.
  expect(routesChat.mock.calls).toEqual(type === 'C2C' ? [['Group', '900']] : []);
  expect(pop).toHaveBeenCalledTimes(type === 'C2C' ? 0 : 1);
});

test('a refusal is told, and the choice is there for another try', async () => {
  const { pop } = open('Group', 'remove');
  press('Nr 2');
  // Nr 2 is hidden by the search but stays picked. The name has a blank before its 3, so the match
  // is with the Pinyin N3, whatever the case.
  fireEvent.changeText(screen.getByLabelText('搜索'), 'n3');
  expect(names()).toEqual(['Nr 3']);
  // Only the next call fails. The one after it gets the answer that open has set, so the second
  // try goes through.
  hub.mockRejectedValueOnce(new Error('no'));
  submit();
  await settled();
  expect(Toast.info).toHaveBeenCalledTimes(1);
  expect(pop).not.toHaveBeenCalled();

  press('取消');
  // The one tick is that of Nr 2, back in the list after the search has ended.
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);
  submit();
  await settled();
  expect(hub).toHaveBeenCalledTimes(2);
  expect(pop).toHaveBeenCalledTimes(1);
});

// Here the owner is listed too, and without a choice there is no button to send it.
test('members that are only looked at open their profiles', () => {
  const { routesFriendDetail } = open('Group', 'view');
  expect(names()).toEqual(['Nr 1', 'Nr 2', 'Nr 3']);
  expect(screen.queryByText(/^已选/)).toBeNull();
  press('Nr 1');
  expect(routesFriendDetail).toHaveBeenCalledWith('1');
});
