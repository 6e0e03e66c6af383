import { reaction, untracked } from 'mobx';
import { useEffect } from 'react';
import { events } from '@/globals';
import { session } from '@/net/session';
import { loadStaffInfo } from '@/net/staffInfo';
import { IMChat, imClient, IMConversation } from '../core';
import { chatFrom } from '../core/history';
import { IMMessage, nrOf } from '../core/records';
import { startOwnMessaging } from './ownMessaging';
import { Storage } from './Storage';
import { storedFrom, type StoredChatMessage } from './StoredChatMessage';

/** A burst of chats is kept together. */
const PAUSE_MS = 300;

const clientNr = () => nrOf(imClient.currentUser.IMNr);

/** The user of messaging. An adviser's record is kept: it tells without a connection, too. */
async function ownNr() {
  const staff = session.userCode ? loadStaffInfo() : undefined;
  return clientNr() || nrOf((await staff)?.IMNr);
}

const isOwnTable = () => !!clientNr() && clientNr() === Storage.userKey;

/** Those that the table has been given. */
let known = new WeakSet<IMChat>();

function unknownIn(conversation: IMConversation) {
  return conversation.chatList.flatMap((chat) => {
    const message = known.has(chat) ? undefined : storedFrom(conversation, chat);
    if (!message) return [];
    known.add(chat);
    return message;
  });
}

function keepHeld() {
  if (isOwnTable()) void Storage.insertMessages(imClient.conversationList.flatMap(unknownIn));
}

/** Those of this moment: many chats arrive together. */
let arrived: StoredChatMessage[] = [];

function keepArrived() {
  void Storage.insertMessages(arrived);
  arrived = [];
}

/** Conversations that are not open hold none of their chats: these are kept as they arrive. */
function keepArriving(given: unknown) {
  const message = IMMessage(given);
  if (!message || !isOwnTable()) return;
  const { ConversationType: conversationType, Peer: peer } = message;
  const stored = storedFrom({ conversationType, peer }, chatFrom(imClient, message));
  if (stored && arrived.push(stored) === 1) queueMicrotask(keepArrived);
}

/** Whoever signs in next has a table only once he opens an older page himself. */
const leave = () => session.userCode || Storage.leave();

let isWatching = false;

function watch() {
  if (isWatching) return;
  isWatching = true;
  events.on('OnChat', keepArriving);
  events.on('Logout', leave);
  const change = () => {
    IMConversation.anyChange.reportObserved();
    IMChat.anyChange.reportObserved();
    return {};
  };
  reaction(change, () => untracked(keepHeld), { delay: PAUSE_MS });
}

/** Called before the table is read; it opens once for each user. */
export async function openOwnTable() {
  const nr = await ownNr();
  if (!nr) return;
  if (nr !== Storage.userKey) known = new WeakSet();
  await Storage.openDataBase(nr);
  watch();
  keepHeld();
}

/**
 * For each older page. The first one opens the user's table: it takes over what the client holds, and
 * what arrives from then on.
 */
export function useKeptMessages() {
  useEffect(() => {
    void startOwnMessaging();
    return reaction(clientNr, () => void openOwnTable(), { fireImmediately: true });
  }, []);
}
