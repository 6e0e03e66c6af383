/*
 * Runs the user's own group calls and the notices of the hub against a client with one group, and
 * compares its groups, its conversations and what the server was asked. The same change can come
 * from both sides, in either order, and must count once. Other tests refuse an answer or lose it,
 * to show that nothing changes here before the server has agreed.
 */
import { autorun, runInAction } from 'mobx';
import { loadContacts } from './contacts';
import { findOrCreateConversation } from './conversations';
import { handleGroupNotice } from './groups';
import type { IMGroup, IMGroupNotice } from './records';
import { connected, refuse } from './fakeServer';

const member = (IMNr: string) => ({ IMNr, Name: `Nr ${IMNr}` });
const members = (...nrs: string[]) => nrs.map(member);

/** User 1 with his group 70 of five people, which has a conversation. */
async function start() {
  // The name is empty so that the conversation has to make its title from the members.
  const group: IMGroup = { IMNr: '70', Name: '', Members: members('1', '2', '3', '4', '5') };
  const server = connected({ GetContacts: () => ({ Groups: [group] }) });
  const { client } = server;
  await loadContacts(client);
  runInAction(() => {
    // Whether a deletion was the user's own is decided by comparing with this number.
    client.currentUser = { IMNr: '1' };
  });
  const conversation = await findOrCreateConversation(client, 'Group', '70');
  // Drops the requests of the setup; tests then count only their own. The array itself must stay,
  // as the server goes on writing to it.
  server.asked.length = 0;
  const inGroup = () => {
    const [{ Members, MemberCount } = {}] = client.contantGroups;
    return [Members?.map(({ IMNr }) => IMNr).join(''), MemberCount];
  };
  return { ...server, conversation, inGroup };
}

const joins = (...nrs: string[]): IMGroupNotice => ({
  NotifyType: 'MemberJoin',
  MemberJoinContent: { GroupIMNr: '70', Members: members(...nrs) },
});
const quits = (...UserIMNrs: string[]): IMGroupNotice => ({
  NotifyType: 'MemberQuit',
  MemberQuitContent: { GroupIMNr: '70', UserIMNrs },
});

it('counts the members who come and go, each once', async () => {
  const { client, inGroup } = await start();
  await handleGroupNotice(client, quits('2', '4'));
  expect(inGroup()).toEqual(['135', 3]);
  await handleGroupNotice(client, joins('6', '7'));
  expect(inGroup()).toEqual(['13567', 5]);

  // The hub may be first to tell of a change made here.
  const adding = client.addGroupMember('70', members('8', '9'));
  // This applies at once, while the answer to `addGroupMember` is still awaited. When that comes,
  // 8 and 9 are added a second time, but members are kept by number: 5 and 2 make 7.
  await handleGroupNotice(client, joins('8', '9'));
  await adding;
  expect(inGroup()).toEqual(['1356789', 7]);
  await client.removeGroupMember('70', members('3', '8'));
  expect(inGroup()).toEqual(['15679', 5]);
});

it('shows a changed group everywhere, once the server has changed it', async () => {
  const { client, answers, asked, conversation } = await start();
  const shown: unknown[] = [];
  // Runs at once and again whenever the name changes, so `shown` collects every name that an
  // observer gets to see.
  const stop = autorun(() => shown.push(client.contantGroups[0]!.Name));
  // Without a name the title is made of the first four members; the fifth is left out.
  expect(conversation.displayName).toBe('Nr 1、Nr 2、Nr 3、Nr 4');

  answers.ModifyGroupInfo = refuse;
  await expect(client.modifyGroupInfo('70', '出行', '')).rejects.toThrow('refused');
  answers.ModifyGroupInfo = () => null;
  await client.modifyGroupInfo('70', '出行', '');
  expect(conversation.displayName).toBe('出行');
  // The refused request is the first in the list, the accepted one the second. FaceUrlPath was
  // undefined and vanished when the request went through JSON.
  expect(asked[1]!.request).toEqual({ GroupIMNr: '70', Name: '出行', Intro: '' });

  const Group = { IMNr: '70', Name: '远行', FaceUrlPath: '/70.jpg' };
  await handleGroupNotice(client, { NotifyType: 'GroupUpdate', GroupUpdateContent: { Group } });
  expect(conversation).toMatchObject({ displayName: '远行', faceUrlPath: '/70.jpg' });
  // Three entries and no more: the refused change never reached an observer.
  expect(shown).toEqual(['', '出行', '远行']);
  stop();
});

it.each(['before', 'after'])(
  'makes one group and its conversation when the hub tells of it %s the answer',
  async (when) => {
    const { client, answers, asked } = await start();
    const Group = { IMNr: '71', Members: members('1', '2', '3') };
    const notice: IMGroupNotice = { NotifyType: 'GroupAdd', GroupAddContent: { Group } };
    answers.CreateGroup = async () => {
      // Here the group is announced while the request to make it is still open, so the notice adds
      // it first and the answer finds it there.
      if (when === 'before') await handleGroupNotice(client, notice);
      return Group;
    };
    const made = await client.createGroup(['2', '3']);
    if (when === 'after') await handleGroupNotice(client, notice);

    expect(asked).toEqual([{ name: 'CreateGroup', request: { MemberNrs: ['2', '3'] } }]);
    expect(client.contantGroups.map(({ IMNr }) => IMNr)).toEqual(['70', '71']);
    // Compares identity: caller and list must share one record, or later changes would show in
    // only one of them.
    expect(client.contantGroups[1]).toBe(made);
    // The invitation names those who were invited, not the maker. It is only the conversation's
    // last message and no row of its chat.
    expect(client.findConversation('Group', '71')).toMatchObject({
      chatMessage: { NotifyContent: { Notify: '你邀请Nr 2、Nr 3加入了群聊' } },
      chatList: [],
    });
  },
);

it('does not make a group again whose answer got lost', async () => {
  const { client, answers, asked } = await start();
  // What the server lists. Group 60 has the very members that are asked for below, but the client
  // knows it already, so it must not be taken for the new one.
  const groups: IMGroup[] = [
    { IMNr: '60', Members: members('1', '2', '3') },
    ...client.contantGroups,
  ];
  client.contantGroups.push(groups[0]!);
  answers.CreateGroup = () => {
    // The server has made the group although the caller gets an error. Its members come in another
    // order than asked for, which must not matter.
    groups.push({ IMNr: '71', Members: members('1', '3', '2') });
    throw new Error('No answer');
  };
  // Nor does anybody tell at once.
  answers.GetContacts = refuse;
  // With the contacts refused as well, nothing tells that 71 exists, so the error reaches the
  // caller.
  await expect(client.createGroup(['2', '3'])).rejects.toThrow('No answer');
  answers.GetContacts = () => ({ Groups: groups });
  // The second attempt finds 71 among the contacts and returns it instead of asking for another
  // group.
  expect(await client.createGroup(['2', '3'])).toMatchObject({ IMNr: '71' });
  expect(asked.filter(({ name }) => name === 'CreateGroup')).toHaveLength(1);
});

const deletes = (OpUserIMNr: string): IMGroupNotice => ({
  NotifyType: 'GroupDelete',
  GroupDeleteContent: { GroupIMNr: '70', OpUserIMNr },
});

it('keeps the chat of a group that somebody else deleted until the user leaves it', async () => {
  const { client, asked } = await start();
  await handleGroupNotice(client, deletes('2'));
  expect([client.contantGroups.length, client.conversationList.length]).toEqual([0, 1]);
  expect(client.conversationList[0]!.isOver).toBe(true);
  // The group has left the list already, so this only removes the conversation, without any
  // request.
  await client.exitGroup('70');
  expect([client.conversationList.length, asked.length]).toEqual([0, 0]);
});

it('removes the chat with a group that the user deletes himself', async () => {
  const { client } = await start();
  await handleGroupNotice(client, deletes('1'));
  expect([client.contantGroups.length, client.conversationList.length]).toEqual([0, 0]);
});

it.each(['exitGroup', 'dismissGroup'] as const)('%s waits for the server', async (leave) => {
  const { client, answers, asked } = await start();
  const method = leave === 'exitGroup' ? 'ExitGroup' : 'DismissGroup';
  // A refusal has to leave both the group and its conversation in place.
  answers[method] = refuse;
  await expect(client[leave]('70')).rejects.toThrow('refused');
  expect([client.contantGroups.length, client.conversationList.length]).toEqual([1, 1]);
  answers[method] = () => null;
  await client[leave]('70');
  expect([client.contantGroups.length, client.conversationList.length]).toEqual([0, 0]);
  // Second in the list, behind the refused attempt.
  expect(asked[1]).toEqual({ name: method, request: { GroupIMNr: '70' } });
});
