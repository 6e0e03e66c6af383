import { within } from '@/net/answers';
import { findOrPrepareGroups, findOrPrepareUsers, findUsers } from './contacts';
import type { IMChat } from './IMChat';
import type { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import { nrOf, type IMConversationType, type IMGroup, type IMNr, type IMUser } from './records';
import { loadOnce, withinStart } from './starts';
import { pause, persist } from './waiting';

/** No chat waits longer for a name. */
const PATIENCE_MS = 3000;
const SECOND_TRY_MS = 5000;

type Target = Partial<IMUser> | Partial<IMGroup>;

export const isGroup = (type: IMConversationType) => type !== 'C2C';

const targetOf = ({ conversationType, targetGroup, targetUser }: IMConversation): Target =>
  isGroup(conversationType) ? targetGroup : targetUser;

/** Takes the other side from what is known; answers whether it is. */
export function identify(client: IMClient, conversation: IMConversation) {
  const { conversationType, peer } = conversation;
  const group = isGroup(conversationType) ? client._groupsMap.get(peer) : undefined;
  const user = isGroup(conversationType) ? undefined : client._usersMap.get(peer);
  if (group) conversation.targetGroup = group;
  if (user) conversation.targetUser = user;
  conversation.refresh();
  return !!(group ?? user);
}

/** Puts the writer's name and face on a chat; a number stands for a name that is not known. */
export function sign(client: IMClient, chat: IMChat) {
  const { currentUser } = client;
  const writer = chat.isSelf ? currentUser : findUsers(client, [chat.peer])[0];
  chat.name = writer?.Name || chat.peer;
  chat.faceUrlPath = writer?.FaceUrlPath ?? '';
}

/**
 * Looks up whoever of these is not known yet. Answers whether the server has answered: then nobody
 * has the numbers that are still unknown. Else they are looked up again later.
 */
export async function lookUp(client: IMClient, users: Set<IMNr>, groups = new Set<IMNr>()) {
  users.delete(nrOf(client.currentUser.IMNr));
  try {
    const answers = [
      findOrPrepareUsers(client, [...users]),
      findOrPrepareGroups(client, [...groups]),
    ];
    await within(PATIENCE_MS, Promise.all(answers));
    return true;
  } catch {
    void nameLater(client);
    return false;
  }
}

function nameLater(client: IMClient) {
  const change = withinStart(client);
  const isWanted = () => change(() => true) ?? false;
  return loadOnce(client._usersMap, 'names', async () => {
    await pause(SECOND_TRY_MS);
    await persist(isWanted, () => nameAll(client));
  });
}

/** Finds the names of all conversations and writers that show as numbers. */
async function nameAll(client: IMClient) {
  const change = withinStart(client);
  const conversations = client.conversationList.filter((one) => !targetOf(one).IMNr);
  const chats = client.conversationList
    .flatMap(({ chatList }) => chatList)
    .filter((chat) => !chat.isSelf && chat.name === chat.peer);
  const peers = (wanted: boolean) =>
    conversations.filter((one) => isGroup(one.conversationType) === wanted).map(({ peer }) => peer);
  await findOrPrepareUsers(client, [...peers(false), ...chats.map(({ peer }) => peer)]);
  await findOrPrepareGroups(client, peers(true));
  change(() => {
    for (const conversation of conversations) identify(client, conversation);
    for (const chat of chats) sign(client, chat);
  });
}
