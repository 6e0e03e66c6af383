/*
 * Checks how contacts and friend requests follow the notices of the hub and the user's own calls.
 * Every test starts from the same two contacts and three requests, acts, and compares both lists
 * in a short written form. Tests that need a failure put other answers into the server's table,
 * which takes effect with the next call.
 */
import { runInAction } from 'mobx';
import { loadFutureFriends } from './contacts';
import { findOrCreateConversation } from './conversations';
import { handleSNSNotice } from './friends';
import type { IMClient } from './IMClient';
import { IMFutureFriend } from './IMFutureFriend';
import type { IMSNSNotice } from './records';
import { connected, refuse } from './fakeServer';

const now = () => new Date().toISOString();

function start() {
  const server = connected({
    // Nr 404 is left out of the answer, so looking it up finds nobody.
    GetUserOrGroups: ({ UserNrs }: { UserNrs: string[] }) => ({
      Users: UserNrs.filter((nr) => nr !== '404').map((IMNr) => ({ IMNr, Name: `Nr ${IMNr}` })),
    }),
  });
  const { client } = server;
  runInAction(() => {
    client.contantUsers = [{ IMNr: '1' }, { IMNr: '2' }];
    // One request for each state that matters: 10 can still be accepted, 11 has expired by its
    // date, 12 is accepted already.
    client.futureFriends = [
      new IMFutureFriend({ IMNr: '10' }, 'live', now()),
      new IMFutureFriend({ IMNr: '11' }, 'expired', '2020-01-01T00:00:00Z'),
      new IMFutureFriend({ IMNr: '12' }, 'settled', now(), true),
    ];
  });
  return server;
}

const friends = (client: IMClient) => client.contantUsers.map(({ IMNr }) => IMNr);
const requests = (client: IMClient) =>
  client.futureFriends.map(({ user, wording, isAdded }) => `${user.IMNr} ${wording} ${isAdded}`);

const asks = (UserIMNr: string): IMSNSNotice => ({
  NotifyType: 'AddFriendReq',
  CreateTime: now(),
  AddFriendReqContent: { UserIMNr, Wording: 'again' },
});
const befriends = (UserIMNr: string): IMSNSNotice => ({
  NotifyType: 'AddFriend',
  AddFriendContent: { UserIMNr },
});
/**
 * The requests of `start` in the form that `requests` gives them. Rows of the table below reuse
 * the entries that their notice must not touch.
 */
const before = ['10 live false', '11 expired false', '12 settled true'];

// Each row has a title, a notice, and the contacts and requests expected after it. A request that
// replaces an old one moves to the end, since the old one is taken out before the new one is
// pushed: 11 goes from second place to last.
it.each<[string, IMSNSNotice, string[], string[]]>([
  ['a new friend', befriends('3'), ['1', '2', '3'], before],
  ['a known friend', befriends('2'), ['1', '2'], before],
  ['a friend whom nobody knows', befriends('404'), ['1', '2'], before],
  [
    'a lost friend',
    { NotifyType: 'DelFriend', DelFriendContent: { UserIMNr: '1' } },
    ['2'],
    before,
  ],
  ['a first request', asks('13'), ['1', '2'], [...before, '13 again false']],
  ['a request that still holds', asks('10'), ['1', '2'], before],
  [
    'a request after an expired one',
    asks('11'),
    ['1', '2'],
    [before[0]!, before[2]!, '11 again false'],
  ],
  [
    'a request after an accepted one',
    asks('12'),
    ['1', '2'],
    [before[0]!, before[1]!, '12 again false'],
  ],
  [
    'a request withdrawn',
    { NotifyType: 'DelFriendReq', DelFriendReqContent: { UserIMNr: '10' } },
    ['1', '2'],
    before.slice(1),
  ],
])('hears of %s', async (_, notice, contacts, futureFriends) => {
  const { client } = start();
  await handleSNSNotice(client, notice);
  expect([friends(client), requests(client)]).toEqual([contacts, futureFriends]);
});

it('keeps a request that comes while the list loads', async () => {
  const { client, answers } = start();
  answers.GetFutureFriends = () => [
    { User: { IMNr: '14' }, Wording: 'first', CreateTime: now(), IsSettled: false },
  ];
  // The notice is handled while the list is still on its way. Its handler waits for the list
  // first, so 13 ends up behind the loaded 14 instead of being lost when 10 to 12 are replaced.
  await Promise.all([loadFutureFriends(client), handleSNSNotice(client, asks('13'))]);
  expect(requests(client)).toEqual(['14 first false', '13 again false']);
});

it('changes friends and requests only after the server has', async () => {
  const { client, answers, asked } = start();
  // Friend 1 needs a conversation here, to show that it outlives a refused deletion and goes with
  // a successful one.
  await findOrCreateConversation(client, 'C2C', '1');
  Object.assign(answers, { DeleteFriend: refuse, FriendResponse: refuse });
  const [request] = client.futureFriends;
  await expect(client.deleteFriend('1')).rejects.toThrow('refused');
  await expect(client.friendResponse(request!, 'Agree')).rejects.toThrow('refused');
  expect([friends(client), requests(client)]).toEqual([['1', '2'], before]);
  expect(client.conversationList).toHaveLength(1);

  // Undefined entries make the server answer null, so both calls now succeed.
  Object.assign(answers, { DeleteFriend: undefined, FriendResponse: undefined });
  // Forgets the lookups and the refused calls, so that the list at the end holds only what
  // follows.
  asked.length = 0;
  await client.deleteFriend('1');
  // 404 is no contact, so this returns without a request: only the deletion of 1 is among those
  // asked.
  await client.deleteFriend('404');
  await client.friendResponse(request!, 'Agree');
  expect([friends(client), client.conversationList]).toEqual([['2'], []]);
  expect(requests(client)[0]).toBe('10 live true');
  expect(asked).toEqual([
    { name: 'DeleteFriend', request: { FriendIMNr: '1' } },
    { name: 'FriendResponse', request: { FriendIMNr: '10', ResponseType: 'Agree' } },
  ]);
});

it('takes a request for accepted when only the answer got lost', async () => {
  const { client, answers } = start();
  const [request] = client.futureFriends;
  let IsSettled = false;
  // Reads the variable at each request, so the list tells of the acceptance only after
  // FriendResponse has run.
  answers.GetFutureFriends = () => [{ User: { IMNr: '10' }, CreateTime: now(), IsSettled }];
  answers.FriendResponse = () => {
    IsSettled = true;
    throw new Error('No answer');
  };
  // The call fails, but the list that is then fetched shows every request of 10 as settled. The
  // error is therefore dropped and the request marked as accepted.
  await client.friendResponse(request!, 'Agree');
  expect(requests(client)[0]).toBe('10 live true');
});
