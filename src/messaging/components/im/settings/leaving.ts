import { imClient } from '@/messaging/core';
import type { IMConversationType, IMNr } from '@/messaging/core/records';
import { pageFramework } from '@/messaging/pageFramework';
import { pathOf } from '@/messaging/routes';

interface Leaving {
  /** On the button. */
  name: string;
  question: string;
  leave: (peer: IMNr) => Promise<void>;
}

/** How a conversation is left for good: its owner ends a group for everybody. */
export function leavingOf(type: IMConversationType, isOwner: boolean): Leaving {
  if (type === 'C2C')
    return { name: '删除好友', question: '确定要删除该好友吗？', leave: imClient.deleteFriend };
  if (isOwner)
    return { name: '解散并退出', question: '确定要解散该群组吗？', leave: imClient.dismissGroup };
  return { name: '删除并退出', question: '确定要退出该群组吗？', leave: imClient.exitGroup };
}

const nameOfPage = (path: string) => path.replace(/^\//, '').split('?')[0];

/** Without a host: to the last list from which the conversation may have been opened. */
export function returnToList() {
  const lists = [pathOf('chatList'), pathOf('contactGroup'), pathOf('friendList')].map(nameOfPage);
  const { stack } = pageFramework;
  const position = stack.findLastIndex((path) => lists.includes(nameOfPage(path)));
  if (position < 0) pageFramework.replace(pathOf('chatList'));
  else pageFramework.back(stack.length - 1 - position);
}
