import { parseJson } from '@/net/json';
import { flag, record, text, type Shaped } from '@/net/shapes';
import { largeTexts } from '@/platform/largeTexts';
import type { IMChat } from './IMChat';
import type { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import { fail, isUnderWay, ownChat } from './ownChat';
import { ChatMessage } from './records';

/** An own chat, from when it is written until the server has it. */
export const KeptChat = record(
  { chatMessage: ChatMessage, chatTime: text },
  { after: text, isDoubtful: flag },
);

/** Should the app end now, nobody will know whether one that is under way has arrived. */
export const keptFrom = (chat: IMChat): Shaped<typeof KeptChat> => {
  const { chatMessage, chatTime, after } = chat;
  return { chatMessage, chatTime, after, isDoubtful: chat.isDoubtful || isUnderWay(chat) };
};

/** Pictures are large, and nobody wants to send them after so long. */
const MOST_KEPT = 30;
const KEPT_MS = 7 * 24 * 60 * 60 * 1000;

/** Each user has his own. */
export const keyOf = ({ owner, conversationType, peer }: IMConversation) =>
  ['Unsent', owner, conversationType, peer].join('_');
const nameOf = (conversation: IMConversation, chat: IMChat) =>
  [keyOf(conversation), Date.now(), chat.key].join('_');
const timeIn = (name: string) => Number(name.split('_').at(-2));
const oldestFirst = (a: string, b: string) => timeIn(a) - timeIn(b);

/** What cannot be kept is sent all the same. */
const ignore = () => {};

/** Texts are small, and kept with what was typed. Called again when the content has changed. */
export function keepChat(conversation: IMConversation, chat: IMChat) {
  if (chat.chatMessage.TextContent) return;
  chat.keptAs ??= nameOf(conversation, chat);
  const kept = JSON.stringify(keptFrom(chat));
  largeTexts.write(chat.keptAs, kept).then(removeOld).catch(ignore);
}

/** The server has it, or nobody wants it any more. */
export function forgetChat(chat: IMChat) {
  if (chat.keptAs) largeTexts.remove(chat.keptAs).catch(ignore);
  chat.keptAs = undefined;
}

async function removeOld() {
  const names = (await largeTexts.names()).sort(oldestFirst);
  const isOld = (name: string, place: number) =>
    place < names.length - MOST_KEPT || timeIn(name) < Date.now() - KEPT_MS;
  await Promise.all(names.filter(isOld).map(largeTexts.remove));
}

const namesOf = async (conversation: IMConversation) =>
  (await largeTexts.names()).filter((name) => name.startsWith(`${keyOf(conversation)}_`));

/** The conversation is gone. */
export async function forgetChats(conversation: IMConversation) {
  const names = await namesOf(conversation).catch(() => []);
  await Promise.all(names.map(largeTexts.remove)).catch(ignore);
}

/** Stands there as failed, until it is sent again or a history tells that the server has it. */
export function revive(
  client: IMClient,
  conversation: IMConversation,
  fields: Shaped<typeof KeptChat>,
) {
  const chat = ownChat(client, conversation, fields.chatMessage);
  fail(chat);
  return Object.assign(chat, { isDoubtful: true }, fields);
}

/** Those that the last run of the app has left. */
export async function readChats(client: IMClient, conversation: IMConversation) {
  try {
    const names = (await namesOf(conversation)).sort(oldestFirst);
    const texts = await Promise.all(names.map(largeTexts.read));
    return texts.flatMap((kept, place) => {
      const fields = KeptChat(parseJson(kept));
      if (!fields) return [];
      return Object.assign(revive(client, conversation, fields), { keptAs: names[place] });
    });
  } catch {
    return [];
  }
}
