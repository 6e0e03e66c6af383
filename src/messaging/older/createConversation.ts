import dayjs from 'dayjs';
import { imClient, type IMConversation } from '../core';

/** Where neither side has ever written, the conversation begins with words that say so. */
export function createConversation(conversation: IMConversation) {
  const { conversationType, peer, chatList, chatMessage } = conversation;
  const isNew = !chatList.length && !chatMessage.MessageType;
  if (!isNew || conversationType !== 'C2C' || imClient.isBuildin(peer)) return;
  const time = dayjs().format('YYYY-MM-DD HH:mm:ss');
  void imClient.sendTextChat(conversation, `由Velfan发起对话信息 (建立时间 ${time})`);
}
