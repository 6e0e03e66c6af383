import type { StyleProp, TextStyle } from 'react-native';
import { readHtml } from '@/components/html';
import { log } from '@/platform/log';
import { Text } from '@/platform/Text';
import type { ChatMessage } from '../../core/records';

/** A row shows less than so much HTML holds. */
const BEGINNING = 20_000;

/** Nobody wants to read tags. */
const textOf = (html: string) =>
  [...readHtml(html.slice(0, BEGINNING))]
    .flatMap(({ runs }) => runs)
    .map(({ text }) => text)
    .join('');

/** What a conversation's row says about its last chat. */
export function previewOf(message?: ChatMessage): string {
  const preview: unknown = contentOf(message);
  // Anybody can write a chat, with anything in place of a text.
  return typeof preview === 'string' ? preview : '';
}

function contentOf(message: ChatMessage = {}) {
  const { MessageType } = message;
  switch (MessageType) {
    case undefined:
      return '';
    case 'Text':
      return message.TextContent?.Content ?? '';
    case 'Html':
      return textOf(String(message.HtmlContent?.Content ?? ''));
    case 'Notify':
      return message.NotifyContent?.Notify ?? '';
    case 'Template':
      return message.TemplateContent?.Title ?? '';
    case 'Image':
      return '[图片]';
    case 'Voice':
      return '[语音]';
    case 'News':
      return '[图文]';
    case 'File':
      return '[文件]';
    case 'Share':
      return `[链接]${message.ShareContent?.Title ?? ''}`;
    case 'Emoji':
      return '[动画表情]';
    case 'Video':
      return '[视频]';
    default:
      log.debug(`A chat of unknown type: ${MessageType}`);
      return '[不支持的消息]';
  }
}

interface Props {
  chatMessage?: ChatMessage;
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

export const MessagePreview = ({ chatMessage, style, numberOfLines }: Props) => (
  <Text numberOfLines={numberOfLines} style={[{ paddingRight: 10 }, style]}>
    {previewOf(chatMessage)}
  </Text>
);
