/*
 * Registers the older messaging examples for the developer's gallery: two groups of examples,
 * sample properties for the two pages that are given some here, and two lists of page names.
 */
import type { AreaExamples } from '@/components/dev/Examples';
import { chatRoom } from './chatRoom';
import { pathPages } from './pathPages';

export const examples: AreaExamples = {
  gallery: { 旧版聊天: chatRoom, 小程序页面: pathPages },
  properties: {
    PathPage: { path: '/pages/demo/chat-list' },
    ChatRoomPage: {
      conversation: { conversationType: 'C2C', peer: '10103', displayName: '陈嘉树' },
    },
  },
  // Notices are about orders on business.
  forEmployees: ['SystemNoticeListPage'],
  aboveBizHome: ['ChatRoomPage', 'ConversationListPage', 'PathPage', 'SystemNoticeListPage'],
};
