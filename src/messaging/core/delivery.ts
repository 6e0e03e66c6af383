import { runInAction } from 'mobx';
import { joinAddress } from '@/net/address';
import { Refused } from '@/net/answers';
import { textOrNumber } from '@/net/shapes';
import { loadHistory, outdate } from './history';
import type { IMChat } from './IMChat';
import type { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import { forgetChat, keepChat } from './keptChats';
import { fail, showState } from './ownChat';
import { ChatSendState, ConnectionState, type ChatMessage } from './records';
import { whyStopped } from './starts';
import { keepUnsent } from './unsent';
import { pause, persist } from './waiting';

/** Nobody watches a chat being sent for longer. It goes out all the same when it can. */
const PATIENCE_MS = 10_000;

export const isConnected = ({ connectionState }: IMClient) =>
  connectionState === ConnectionState.connected;

/**
 * Sends what waits in a conversation: in the order in which it was written, and nothing twice. What
 * cannot go now goes at the next call.
 */
export async function deliver(client: IMClient, conversation: IMConversation) {
  const { conversationType, peer, chatList } = conversation;
  const waiting = () => conversation.chatList.filter(({ isWaiting }) => isWaiting);
  // After a new sign-in there are others in their place.
  const canSend = () =>
    isConnected(client) && client.findConversation(conversationType, peer) === conversation;
  const isInDoubt = () => canSend() && waiting().some(({ isDoubtful }) => isDoubtful);

  if (!canSend() || isInDoubt()) for (const chat of chatList) void tellOfDelay(chat);
  while (isInDoubt()) {
    outdate(conversation);
    await persist(isInDoubt, () => loadHistory(client, conversation));
  }
  if (canSend()) await Promise.all(waiting().map((chat) => ask(client, conversation, chat)));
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

async function ask(client: IMClient, conversation: IMConversation, chat: IMChat) {
  const { peer: Peer, conversationType: ConversationType } = conversation;
  chat.isWaiting = false;
  showState(chat, ChatSendState.sending);
  try {
    if (isOnlyHere(chat.chatMessage)) {
      const uploaded = await upload(client, chat.chatMessage);
      runInAction(() => {
        chat.chatMessage = uploaded;
      });
      keepChat(conversation, chat);
    }
    const request = { Peer, ConversationType, ChatMessage: chat.chatMessage };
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
  // The hub may have brought the chat before it answered, and so may a history.
  const double = conversation.chatList.find((other) => other.messageId === messageId);
  if (double && double !== chat) conversation.remove(double);
  chat.messageId = messageId;
}

/** No answer: the hub may have taken the chat all the same. */
function doubt(client: IMClient, conversation: IMConversation, chat: IMChat) {
  chat.isDoubtful = true;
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
