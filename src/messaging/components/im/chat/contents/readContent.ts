import type { ChatMessage } from '@/messaging/core/records';

/** Anybody can write a chat, so nothing is taken for granted about what its fields hold. */
const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

const recordsOf = <Entry extends object>(value: readonly Entry[] | undefined) =>
  (Array.isArray(value) ? value : []).filter((entry) => entry && typeof entry === 'object');

const isLength = (value: unknown): value is number => Number.isFinite(value) && Number(value) > 0;

/** For a picture that doesn't tell its size. */
const UNKNOWN_SIZE = { Width: 170, Height: 170 };

const article = (value: { Title?: string; PicUrl?: string; Url?: string }) => ({
  Title: textOf(value.Title),
  PicUrl: textOf(value.PicUrl),
  Url: textOf(value.Url),
});

/** By `MessageType`: the content with all its fields, or nothing where there is nothing to show. */
const readers = {
  Text: ({ TextContent }: ChatMessage) => TextContent && { Content: textOf(TextContent.Content) },
  Html: ({ HtmlContent }: ChatMessage) => HtmlContent && { Content: textOf(HtmlContent.Content) },
  Image({ ImageContent }: ChatMessage) {
    const { Url, Width, Height } = ImageContent ?? {};
    const size = isLength(Width) && isLength(Height) ? { Width, Height } : UNKNOWN_SIZE;
    return textOf(Url) ? { Url: textOf(Url), ...size } : undefined;
  },
  Emoji({ EmojiContent }: ChatMessage) {
    const Url = textOf(EmojiContent?.Url);
    return Url ? { Url } : undefined;
  },
  News({ NewsContent }: ChatMessage) {
    const [first, ...others] = recordsOf(NewsContent?.Articles).map(article);
    return first && { first, others };
  },
  Template: ({ TemplateContent }: ChatMessage) =>
    TemplateContent && {
      Title: textOf(TemplateContent.Title),
      DateTime: textOf(TemplateContent.DateTime),
      Template: textOf(TemplateContent.Template),
      Parameters: recordsOf(TemplateContent.Parameters).map(({ Name, Value, Color }) => ({
        Name: textOf(Name),
        Value: textOf(Value),
        Color: textOf(Color),
      })),
      Url: textOf(TemplateContent.Url),
    },
  Voice({ VoiceContent }: ChatMessage) {
    return textOf(VoiceContent?.Url) ? { Duration: textOf(VoiceContent?.Duration) } : undefined;
  },
  Video({ VideoContent }: ChatMessage) {
    return textOf(VideoContent?.Url) ? { PicUrl: textOf(VideoContent?.PicUrl) } : undefined;
  },
  Share: ({ ShareContent }: ChatMessage) =>
    ShareContent && { ...article(ShareContent), Desc: textOf(ShareContent.Desc) },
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
