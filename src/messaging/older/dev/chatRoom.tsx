/*
 * Builds gallery examples of the older chat's message rows and conversation cells from fixed data.
 * Row examples come from a table of fields laid over one shared text message; cell examples spread
 * one shared set of props and add what differs.
 */
import type { Example } from '@/components/dev/Examples';
import { IMChat } from '../../core';
import { ChatSendState } from '../../core/records';
import { Avatar } from '../../components/im';
import { ChatRoomMessageRow } from '../ChatRoomMessageRow';
import { ConversationListCell } from '../ConversationListCell';

/**
 * Said twice, this serves as a long message, a long latest line and, in the second cell, a long
 * name.
 */
const long = '行程单已经发到您的邮箱，请在出发前核对每位旅客的姓名和证件号码[微笑]'.repeat(2);
const text = { MessageType: 'Text', TextContent: { Content: long } };
const chats: Record<string, Partial<IMChat>> = {
  别人的消息: { source: '微信小程序', name: '陈嘉树' },
  自己的消息: { isSelf: true },
  发送失败: { isSelf: true, sendState: ChatSendState.error, sendError: '发送失败' },
};
/**
 * Fields are spread after the shared text, so an entry could replace chatMessage as well. Its chat
 * is made once, as the module loads, and not per render.
 */
const rows = Object.entries(chats).map(([title, fields]): Example => {
  const chat = new IMChat({ chatMessage: text, ...fields });
  return { title, Example: () => <ChatRoomMessageRow data={chat} showName /> };
});

const cell = { picture: <Avatar imgSize={42} />, latest: long, time: '昨天', unread: 100 };
const cells: Example[] = [
  {
    title: '会话',
    Example: () => (
      <ConversationListCell {...cell} name="陈嘉树" tag="差旅顾问" onPress={() => undefined} />
    ),
  },
  {
    title: '置顶、免打扰',
    Example: () => (
      <ConversationListCell {...cell} name={long} dot isSticky onPress={() => undefined} />
    ),
  },
];

export const chatRoom = [...rows, ...cells];
