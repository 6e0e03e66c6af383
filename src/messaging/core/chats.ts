import { runInAction } from 'mobx';
import { joinAddress } from '../../net/address';
import { textOrNumber } from '../../net/shapes';
import { listed } from './conversations';
import { IMChat } from './IMChat';
import type { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import { ChatSendState, nrOf, type ChatMessage, type ShareContent } from './records';
import { timeOf } from './times';
import { keepUnsent } from './unsent';

function ownChat({ currentUser, _source }: IMClient, chatMessage: ChatMessage) {
  return new IMChat({
    chatMessage,
    chatTime: new Date().toISOString(),
    faceUrlPath: currentUser.FaceUrlPath ?? '',
    name: currentUser.Name ?? '',
    peer: nrOf(currentUser.IMNr),
    source: _source,
    isSelf: true,
    sendState: ChatSendState.sending,
  });
}

/** Shows a chat at once and sends it. Never fails: the chat itself tells of a failure. */
async function send(client: IMClient, opened: IMConversation, content: ChatMessage) {
  const chat = ownChat(client, content);
  // Its view may still show after somebody else has signed in.
  const isOwn = opened.owner === nrOf(client.currentUser.IMNr);
  const conversation = runInAction(() => {
    // It has left the list when nothing was written before its view closed.
    const shown = isOwn ? listed(client, opened) : opened;
    shown.append(chat);
    shown.chatMessage = content;
    // This device's clock may be slow.
    if (timeOf(chat.chatTime) > timeOf(shown.lastTime)) shown.lastTime = chat.chatTime;
    return shown;
  });
  const { peer: Peer, conversationType: ConversationType } = conversation;
  const request = { Peer, ConversationType, ChatMessage: content };
  try {
    if (!isOwn) throw new Error('The chat belongs to another user');
    const messageId = textOrNumber(await client.invoke('SendChat', request));
    runInAction(() => {
      if (messageId) setId(client, conversation, chat, messageId);
      chat.sendState = ChatSendState.complete;
    });
  } catch {
    runInAction(() => {
      chat.sendState = ChatSendState.error;
      chat.sendError = '发送失败';
    });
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

export function sendTextChat(client: IMClient, conversation: IMConversation, Content: string) {
  return send(client, conversation, { MessageType: 'Text', TextContent: { Content } });
}

export function sendShareChat(
  client: IMClient,
  conversation: IMConversation,
  { Desc, Title, PicUrl, Url }: ShareContent,
) {
  const ShareContent = { Desc, Title, PicUrl, Url };
  return send(client, conversation, { MessageType: 'Share', ShareContent });
}

export function sendEmojiChat(client: IMClient, conversation: IMConversation, Url: string) {
  return send(client, conversation, { MessageType: 'Emoji', EmojiContent: { Url } });
}

/** Uploads the picture, then sends it. Only a failed upload fails: then nothing shows. */
export async function sendImageChat(
  client: IMClient,
  conversation: IMConversation,
  base64: string,
): Promise<void> {
  const { _uploader, config } = client;
  if (!_uploader || !config) throw new Error('Messaging has not started');
  const { url, imageWidth: Width, imageHeight: Height } = await _uploader.uploadImage(base64);
  const ImageContent = { Url: joinAddress(config.imResUrl, url), Width, Height };
  await send(client, conversation, { MessageType: 'Image', ImageContent });
}

/** Takes the place of the failed chat; a picture needs no second upload. */
export async function resendChat(
  client: IMClient,
  conversation: IMConversation,
  chat: IMChat,
): Promise<void> {
  // A second tap finds it gone.
  if (!conversation.chatList.includes(chat)) return;
  conversation.remove(chat);
  await send(client, conversation, chat.chatMessage);
}
