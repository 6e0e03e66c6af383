import type { ChatMessage } from '../core/records';

const names: Partial<Record<string, string>> = {
  Image: '[图片]',
  Voice: '[语音]',
  File: '[文件]',
  News: '[图文消息]',
  Emoji: '[动画表情]',
};

/** What the older list says about the last chat of a conversation. */
export function getLatestMessage({ MessageType = '', ...content }: ChatMessage) {
  if (MessageType === 'Text') return content.TextContent?.Content ?? '';
  if (MessageType === 'Notify') return content.NotifyContent?.Notify ?? '';
  return names[MessageType] ?? '[未知消息类型]';
}
