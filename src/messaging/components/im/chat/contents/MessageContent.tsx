/*
 * Turns one chat into the component that draws it. readContent checks the message and returns its
 * type with data whose fields are filled in, the switch picks the component by that type, and what
 * can't be read ends as a line of plain text. Link handler and playing state are only passed
 * through.
 */
import { observer } from 'mobx-react-lite';
import type { IMChat } from '@/messaging/core/IMChat';
import { EmojiMessage } from './EmojiMessage';
import { HtmlMessage } from './HtmlMessage';
import { ImageMessage } from './ImageMessage';
import { NewsMessage } from './NewsMessage';
import { ShareMessage } from './ShareMessage';
import { readContent } from './readContent';
import { TemplateMessage } from './TemplateMessage';
import { TextMessage } from './TextMessage';
import { VideoMessage } from './VideoMessage';
import { VoiceMessage } from './VoiceMessage';

export interface MessageContentProps {
  chat: IMChat;
  /** Whether its voice is being heard. */
  isPlaying?: boolean;
  /** Opens a web page. */
  onOpenUrl?: (address: string) => void;
}

/** What stands in the bubble of one chat. */
export const MessageContent = observer(({ chat, isPlaying, onOpenUrl }: MessageContentProps) => {
  // Undefined for a missing message, an unknown type or a content with nothing to show; all three
  // fall to the default branch.
  const content = readContent(chat.chatMessage);
  switch (content?.type) {
    case 'Text':
      return <TextMessage content={content.data.Content} onOpenUrl={onOpenUrl} />;
    case 'Html':
      return <HtmlMessage data={content.data} onOpenUrl={onOpenUrl} />;
    case 'Image':
      return <ImageMessage data={content.data} />;
    case 'Emoji':
      return <EmojiMessage data={content.data} />;
    case 'News':
      return <NewsMessage data={content.data} onOpenUrl={onOpenUrl} />;
    case 'Template':
      return <TemplateMessage data={content.data} onOpenUrl={onOpenUrl} />;
    case 'Voice':
      // The side of the chat matters here alone, since the voice mark is mirrored by it.
      return <VoiceMessage data={content.data} isOutgoing={chat.isSelf} isPlaying={isPlaying} />;
    case 'Video':
      return <VideoMessage data={content.data} />;
    case 'Share':
      return <ShareMessage data={content.data} />;
    default:
      return <TextMessage content={substituteFor(chat.chatMessage?.MessageType)} />;
  }
});

/**
 * A file has no reader, so it comes here too, but gets words of its own.
 */
const substituteFor = (type: string | undefined) =>
  type === 'File' ? '[你收到了一个文件，请在PC端上查看]' : '不支持的消息';
