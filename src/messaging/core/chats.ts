import { runInAction } from 'mobx';
import { listed } from './conversations';
import { deliver, isConnected, pictureOf, upload } from './delivery';
import type { IMChat } from './IMChat';
import type { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import { forgetChat, keepChat } from './keptChats';
import { fail, ownChat } from './ownChat';
import { nrOf, type ChatMessage, type ShareContent } from './records';
import { timeOf } from './times';
import { keepUnsent } from './unsent';

/**
 * Shows a chat at once and sends it, or has it wait for a connection. Never fails: the chat itself
 * tells of a failure.
 */
async function send(
  client: IMClient,
  opened: IMConversation,
  content: ChatMessage,
  /** Whose place it takes. */
  earlier?: IMChat,
) {
  const chat = ownChat(client, opened, content);
  if (earlier) {
    const { isDoubtful, after, keptAs } = earlier;
    Object.assign(chat, { isDoubtful, after, keptAs });
  }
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
  chat.isWaiting = isOwn;
  keepChat(conversation, chat);
  keepUnsent(conversation);
  if (isOwn) await deliver(client, conversation);
  else fail(chat);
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

/**
 * Uploads the picture, then sends it. Only a failed upload fails: then nothing shows. Without a
 * connection the picture waits in the conversation like any other chat.
 */
export async function sendImageChat(
  client: IMClient,
  conversation: IMConversation,
  base64: string,
): Promise<void> {
  const picture = ownChat(client, conversation, pictureOf(base64));
  keepChat(conversation, picture);
  let content = picture.chatMessage;
  try {
    if (isConnected(client)) content = await upload(client, content);
  } catch (error) {
    if (isConnected(client)) {
      forgetChat(picture);
      throw error;
    }
  }
  await send(client, conversation, content, picture);
}

/** Takes the place of the failed chat; a picture that the server has needs no second upload. */
export async function resendChat(
  client: IMClient,
  conversation: IMConversation,
  chat: IMChat,
): Promise<void> {
  // A second tap finds it gone.
  if (!conversation.chatList.includes(chat)) return;
  conversation.remove(chat);
  await send(client, conversation, chat.chatMessage, chat);
}
