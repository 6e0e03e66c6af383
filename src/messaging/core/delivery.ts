import { runInAction, when } from 'mobx';
import { joinAddress } from '@/net/address';
import { Refused, within } from '@/net/answers';
import { textOrNumber } from '@/net/shapes';
import { loadHistory, outdate } from './history';
import type { IMChat } from './IMChat';
import type { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import { forgetChat, keepChat } from './keptChats';
import { fail, showState } from './ownChat';
import { ChatSendState, ConnectionState, type ChatMessage } from './records';
import { loadOnce, loadUnderWay, whyStopped } from './starts';
import { keepUnsent } from './unsent';
import { pause, persist } from './waiting';

/** Nobody watches a chat being sent for longer. It goes out all the same when it can. */
const PATIENCE_MS = 10_000;
/** How long a chat that has left may keep the next one waiting. */
const HEAD_START_MS = 3000;

export const isConnected = ({ connectionState }: IMClient) =>
  connectionState === ConnectionState.connected;

/** After a new sign-in there are other conversations in their place. */
const canSend = (client: IMClient, conversation: IMConversation) =>
  isConnected(client) &&
  client.findConversation(conversation.conversationType, conversation.peer) === conversation;

/**
 * Sends what waits in a conversation: in the order in which it was written, and nothing twice. What
 * cannot go now goes at the next call.
 */
export async function deliver(client: IMClient, conversation: IMConversation) {
  const waiting = () => conversation.chatList.filter(({ isWaiting }) => isWaiting);
  const isInDoubt = () =>
    canSend(client, conversation) && waiting().some(({ isDoubtful }) => isDoubtful);
  const sendNext = async () => {
    while (isInDoubt()) {
      outdate(conversation);
      await persist(isInDoubt, () => loadHistory(client, conversation));
    }
    const [next] = waiting();
    if (next && canSend(client, conversation)) await send(client, conversation, next);
  };

  if (!canSend(client, conversation) || isInDoubt())
    for (const chat of conversation.chatList) void tellOfDelay(chat);
  while (
    (canSend(client, conversation) && waiting().length) ||
    loadUnderWay(conversation, 'delivery')
  )
    await loadOnce(conversation, 'delivery', sendNext);
}

/** There is a connection again. */
export function deliverAll(client: IMClient) {
  for (const conversation of client.conversationList)
    if (conversation.chatList.some(({ isWaiting }) => isWaiting))
      void deliver(client, conversation);
}

async function tellOfDelay(chat: IMChat) {
  if (!chat.isWaiting) return;
  await pause(PATIENCE_MS);
  if (chat.isWaiting) fail(chat);
}

/** Comes back when the next chat may go. */
async function send(client: IMClient, conversation: IMConversation, chat: IMChat) {
  chat.isWaiting = false;
  showState(chat, ChatSendState.sending);
  try {
    if (isOnlyHere(chat.chatMessage)) {
      const uploaded = await whileConnected(client, upload(client, chat.chatMessage));
      runInAction(() => {
        chat.chatMessage = uploaded;
      });
    }
  } catch {
    return putOff(client, conversation, chat);
  }
  if (!canSend(client, conversation)) return putOff(client, conversation, chat);
  // What the server has by now is not this one, however much it is like it.
  chat.after = conversation.newestId ?? chat.after;
  keepChat(conversation, chat);
  keepUnsent(conversation);
  // Once it is on its way, a lost answer holds up no others for long.
  await within(HEAD_START_MS, ask(client, conversation, chat)).catch(() => {});
}

/** A request over a network that is gone may never fail by itself, and others wait for this one. */
async function whileConnected<Result>(client: IMClient, work: Promise<Result>) {
  const cut = when(() => !isConnected(client));
  const failure = cut.then(() => {
    throw whyStopped(client);
  });
  return Promise.race([work, failure]).finally(cut.cancel);
}

async function ask(client: IMClient, conversation: IMConversation, chat: IMChat) {
  const { peer: Peer, conversationType: ConversationType } = conversation;
  const request = { Peer, ConversationType, ChatMessage: chat.chatMessage };
  try {
    const messageId = textOrNumber(await client.invoke('SendChat', request));
    runInAction(() => {
      if (messageId) setId(client, conversation, chat, messageId);
      showState(chat, ChatSendState.complete);
    });
    forgetChat(chat);
  } catch (error) {
    if (error instanceof Refused) fail(chat);
    else doubt(client, conversation, chat);
  }
  keepUnsent(conversation);
}

function setId(client: IMClient, conversation: IMConversation, chat: IMChat, messageId: string) {
  client._connection?.incoming.knows(messageId);
  conversation.identify(chat, messageId);
}

/** No answer: the hub may have taken the chat all the same, and a history may have told so. */
function doubt(client: IMClient, conversation: IMConversation, chat: IMChat) {
  if (chat.messageId !== undefined) return;
  chat.isDoubtful = true;
  putOff(client, conversation, chat);
  if (!canSend(client, conversation)) return;
  outdate(conversation);
  loadHistory(client, conversation).catch(() => {});
}

/** It goes by itself when there is a connection again; where there is one, the user decides. */
function putOff(client: IMClient, conversation: IMConversation, chat: IMChat) {
  if (isConnected(client)) return fail(chat);
  chat.isWaiting = true;
  void deliver(client, conversation);
}

const PICTURE = 'data:image/jpeg;base64,';

/** A picture that the server doesn't have yet. */
export const pictureOf = (base64: string): ChatMessage => ({
  MessageType: 'Image',
  ImageContent: { Url: PICTURE + base64 },
});

const isOnlyHere = ({ ImageContent }: ChatMessage) => !!ImageContent?.Url?.startsWith(PICTURE);

/** Answers the picture as others can see it. */
export async function upload(
  client: IMClient,
  { ImageContent }: ChatMessage,
): Promise<ChatMessage> {
  const { _uploader, config } = client;
  if (!_uploader || !config) throw whyStopped(client);
  const base64 = ImageContent!.Url!.slice(PICTURE.length);
  const { url, imageWidth: Width, imageHeight: Height } = await _uploader.uploadImage(base64);
  const Url = joinAddress(config.imResUrl, url);
  return { MessageType: 'Image', ImageContent: { Url, Width, Height } };
}
