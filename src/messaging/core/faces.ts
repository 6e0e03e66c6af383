import { runInAction } from 'mobx';
import { keepUser } from './contacts';
import type { IMChat } from './IMChat';
import type { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import { identify, isGroup, sign } from './names';
import { nrOf, type IMUser } from './records';
import { servingOf, withinStart } from './starts';

/** From one question about somebody to the next. */
const QUIET_MS = 5000;

const signAgain = (client: IMClient, isWanted: (chat: IMChat) => boolean) =>
  client.conversationList
    .flatMap(({ chatList }) => chatList)
    .filter(isWanted)
    .forEach((chat) => sign(client, chat));

/** Puts the user's new face on what he has written. */
export const setOwnFace = (client: IMClient, FaceUrlPath: string) =>
  runInAction(() => {
    client.currentUser = { ...client.currentUser, FaceUrlPath };
    signAgain(client, ({ isSelf }) => isSelf);
  });

function replaceUser(client: IMClient, user: IMUser) {
  const nr = nrOf(user.IMNr);
  const known = client._usersMap.get(nr);
  if (known?.FaceUrlPath === user.FaceUrlPath && known?.Name === user.Name) return;
  keepUser(client._usersMap, user);
  client.contantUsers = client.contantUsers.map((one) => (nrOf(one.IMNr) === nr ? user : one));
  const conversation = client.findConversation('C2C', nr);
  if (conversation) identify(client, conversation);
  signAgain(client, ({ isSelf, peer }) => !isSelf && peer === nr);
}

/**
 * The hub does not tell when somebody has a new face or name: ask when his chat opens or goes on. What he
 * writes soon after a question may come with a newer one: that is asked about once the pause is over.
 */
export async function renewPeer(client: IMClient, conversation: IMConversation) {
  const { conversationType, peer, _renewedAt } = conversation;
  const now = Date.now();
  if (isGroup(conversationType) || _renewedAt > now) return;
  const pause = Math.max(0, _renewedAt + QUIET_MS - now);
  conversation._renewedAt = now + pause;
  const change = withinStart(client);
  try {
    const serving = servingOf(client);
    if (pause) await new Promise((resolve) => setTimeout(resolve, pause));
    const [user] = await serving.getUsers(peer);
    if (user) change(() => replaceUser(client, user));
  } catch {
    // What is known goes on showing.
  }
}
