import { bars } from './bars';
import { buttons } from './buttons';
import { chatContents } from './chatContents';
import { chatMedia } from './chatMedia';
import { choices } from './choices';
import { contacts } from './contacts';
import { filterMenu } from './filterMenu';
import { forms } from './forms';
import type { Example } from './Gallery';
import { inputs } from './inputs';
import { lists } from './lists';
import { messagingInput } from './messagingInput';
import { messagingOverlays } from './messagingOverlays';
import { messagingSettings } from './messagingSettings';
import { messaging } from './messaging';
import { messagingPeople } from './messagingPeople';
import { notices } from './notices';
import { pickers } from './pickers';
import { script } from './script';
import { services } from './services';
import { tagsAndMembers } from './tagsAndMembers';
import { travellers } from './travellers';

/** The controls of the kit in all their states, a page for each group; and the service facades. */
export const gallery: Record<string, Example[]> = {
  提示与空状态: notices,
  列表: lists,
  勾选与单选: choices,
  按钮: buttons,
  输入: inputs,
  表单: forms,
  选择器: pickers,
  栏与标签: bars,
  筛选菜单: filterMenu,
  聊天内容: chatContents,
  聊天媒体: chatMedia,
  聊天输入栏: messagingInput,
  消息弹层: messagingOverlays,
  聊天设置: messagingSettings,
  消息: messaging,
  通讯录: contacts,
  消息中的人: messagingPeople,
  标签与成员: tagsAndMembers,
  繁体显示: script,
  服务接口: services,
  旅客登录: travellers,
};
