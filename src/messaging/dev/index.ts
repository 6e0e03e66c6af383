/*
 * Gathers the messaging examples into one object. `gallery` maps headings to lists of examples,
 * `properties` maps screen names to the props they are to be opened with, and `service` starts and
 * stops the chat.
 */
import type { AreaExamples } from '@/components/dev/Examples';
import { session } from '@/net/session';
import { Chat } from '../Chat';
import { chatContents, longText } from './chatContents';
import { chatMedia } from './chatMedia';
import { contacts } from './contacts';
import { messaging } from './messaging';
import { messagingInput } from './messagingInput';
import { messagingOverlays } from './messagingOverlays';
import { messagingPeople } from './messagingPeople';
import { messagingSettings } from './messagingSettings';
import { tagsAndMembers } from './tagsAndMembers';

/**
 * The session is read when `start` is called, not at import, so a login in between counts. A null
 * or undefined userCode reaches Chat.init as an empty string.
 */
export const examples: AreaExamples = {
  gallery: {
    聊天内容: chatContents,
    聊天媒体: chatMedia,
    聊天输入栏: messagingInput,
    消息弹层: messagingOverlays,
    聊天设置: messagingSettings,
    消息: messaging,
    通讯录: contacts,
    消息中的人: messagingPeople,
    标签与成员: tagsAndMembers,
  },
  properties: {
    ChatScreen: { conversationType: 'C2C', peer: '10102' },
    ChatSettingsScreen: { conversationType: 'Group', peer: '300001' },
    ColleagueSelectScreen: { chosen: [], onChosen: () => undefined },
    ContactSelectScreen: { action: 'add', conversationType: 'Group', peer: '300001' },
    FriendDetailScreen: { userNr: '10101' },
    FullTextScreen: longText,
    LabelEditScreen: { tagID: 1 },
  },
  service: { start: () => Chat.init(session.userCode ?? ''), stop: () => Chat.logout() },
};
