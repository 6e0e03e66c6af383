import type { Article, ChatMessage } from '@/messaging/core/records';

/** For a picture that doesn't tell its size. */
const UNKNOWN_SIZE = { Width: 170, Height: 170 };

const article = ({ Title = '', PicUrl = '', Url = '' }: Article) => ({ Title, PicUrl, Url });

/** By `MessageType`: the content with all its fields, or nothing where there is nothing to show. */
const readers = {
  Text: ({ TextContent }: ChatMessage) => TextContent && { Content: TextContent.Content ?? '' },
  Html: ({ HtmlContent }: ChatMessage) => HtmlContent && { Content: HtmlContent.Content ?? '' },
  Image({ ImageContent }: ChatMessage) {
    const { Url, Width = 0, Height = 0 } = ImageContent ?? {};
    const size = Width > 0 && Height > 0 ? { Width, Height } : UNKNOWN_SIZE;
    return Url ? { Url, ...size } : undefined;
  },
  Emoji({ EmojiContent }: ChatMessage) {
    const { Url } = EmojiContent ?? {};
    return Url ? { Url } : undefined;
  },
  News({ NewsContent }: ChatMessage) {
    const [first, ...others] = (NewsContent?.Articles ?? []).map(article);
    return first && { first, others };
  },
  Template({ TemplateContent }: ChatMessage) {
    if (!TemplateContent) return undefined;
    const { Title = '', DateTime = '', Template = '', Parameters = [], Url } = TemplateContent;
    return { Title, DateTime, Template, Parameters, Url };
  },
  Voice({ VoiceContent }: ChatMessage) {
    return VoiceContent?.Url ? { Duration: VoiceContent.Duration ?? '' } : undefined;
  },
  Video({ VideoContent }: ChatMessage) {
    return VideoContent?.Url ? { PicUrl: VideoContent.PicUrl ?? '' } : undefined;
  },
  Share: ({ ShareContent }: ChatMessage) =>
    ShareContent && { ...article(ShareContent), Desc: ShareContent.Desc },
};

type Readers = typeof readers;
export type ContentType = keyof Readers;

/** What the renderer of a type is given. */
export type ContentOf<Type extends ContentType> = NonNullable<ReturnType<Readers[Type]>>;

export type ReadContent = {
  [Type in ContentType]: { type: Type; data: ContentOf<Type> };
}[ContentType];

const isKnown = (type: string | undefined): type is ContentType =>
  !!type && Object.hasOwn(readers, type);

/** The content of a chat, if its type is known and its content is there. */
export function readContent(message: ChatMessage | undefined): ReadContent | undefined {
  const type = message?.MessageType;
  if (!isKnown(type)) return undefined;
  const data = readers[type](message!);
  return data ? ({ type, data } as ReadContent) : undefined;
}

/** The address of the full picture, for a chat that is one. */
export function previewable({ chatMessage }: { chatMessage: ChatMessage }): string | undefined {
  const content = readContent(chatMessage);
  return content?.type === 'Image' ? content.data.Url : undefined;
}
