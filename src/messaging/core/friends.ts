import { runInAction } from 'mobx';
import { findOrPrepareUser, futureFriendsLoaded } from './contacts';
import { deleteConversation } from './conversations';
import type { IMClient } from './IMClient';
import { IMFutureFriend } from './IMFutureFriend';
import { nrOf, type IMNr, type IMSNSNotice } from './records';
import { servingOf, withinStart, type Change } from './starts';

const isFriend = (client: IMClient, nr: IMNr) =>
  client.contantUsers.some((contact) => nrOf(contact.IMNr) === nrOf(nr));

function removeFriend(client: IMClient, nr: IMNr) {
  client.contantUsers = client.contantUsers.filter((contact) => nrOf(contact.IMNr) !== nrOf(nr));
}

function removeRequest(client: IMClient, nr: IMNr) {
  client.futureFriends = client.futureFriends.filter(({ user }) => nrOf(user.IMNr) !== nrOf(nr));
}

/** The hub tells when the other has agreed. */
export async function addFriend(client: IMClient, nr: IMNr, Wording: string): Promise<void> {
  await client.invoke('AddFriend', { FriendIMNr: nr, Wording });
}

export async function deleteFriend(client: IMClient, nr: IMNr): Promise<void> {
  if (!isFriend(client, nr)) return;
  const change = withinStart(client);
  await client.invoke('DeleteFriend', { FriendIMNr: nr });
  change(() => {
    removeFriend(client, nr);
    deleteConversation(client, 'C2C', nr);
  });
}

/** Whether all that somebody has asked for is accepted. */
async function isSettled(client: IMClient, nr: IMNr) {
  const requests = await servingOf(client).getFutureFriends();
  const own = requests.filter(({ User }) => User && nrOf(User.IMNr) === nrOf(nr));
  return own.length > 0 && own.every((request) => request.IsSettled);
}

/** "Agree" accepts; the new friend then comes with a notice of the hub. */
export async function friendResponse(
  client: IMClient,
  request: IMFutureFriend,
  ResponseType: string,
): Promise<void> {
  const { IMNr: FriendIMNr } = request.user;
  await client.invoke('FriendResponse', { FriendIMNr, ResponseType }).catch(async (error) => {
    // It may be accepted although no answer came, and the server refuses to do it again.
    if (!(await isSettled(client, FriendIMNr).catch(() => false))) throw error;
  });
  runInAction(() => {
    request.isAdded = true;
  });
}

/** What others did, and the user himself on another device. Fails with the lookup of a person. */
export async function handleSNSNotice(client: IMClient, notice: IMSNSNotice): Promise<void> {
  const change = withinStart(client);
  switch (notice.NotifyType) {
    case 'AddFriend':
      return befriend(client, notice.AddFriendContent.UserIMNr, change);
    case 'DelFriend':
      change(() => removeFriend(client, notice.DelFriendContent.UserIMNr));
      break;
    case 'AddFriendReq':
      return addRequest(client, notice, change);
    case 'DelFriendReq':
      await futureFriendsLoaded(client);
      change(() => removeRequest(client, notice.DelFriendReqContent.UserIMNr));
  }
}

async function befriend(client: IMClient, nr: IMNr, change: Change) {
  if (isFriend(client, nr)) return;
  const user = await findOrPrepareUser(client, nr);
  if (user && !isFriend(client, nr)) change(() => client.contantUsers.push(user));
}

type RequestNotice = Extract<IMSNSNotice, { NotifyType: 'AddFriendReq' }>;

/** A request that can still be accepted stays as it is. */
async function addRequest(client: IMClient, notice: RequestNotice, change: Change) {
  const { UserIMNr, Wording = '' } = notice.AddFriendReqContent;
  await futureFriendsLoaded(client);
  const known = client.futureFriends.find(({ user }) => nrOf(user.IMNr) === nrOf(UserIMNr));
  if (known && !known.isAdded && !known.isExpire) return;
  const user = await findOrPrepareUser(client, UserIMNr);
  if (!user) return;
  change(() => {
    removeRequest(client, UserIMNr);
    client.futureFriends.push(new IMFutureFriend(user, Wording, notice.CreateTime));
  });
}
