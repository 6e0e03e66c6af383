/*
 * Describes what a chat may contain and checks what clients send. `chatMessage` reads the type
 * first and then applies the check listed for it, while `textChat` and `notice` build contents for
 * the server's own use without a check.
 */
import { list, number, optional, record, text, type Check } from '../fields';

/** One chat's content: the field that belongs to `MessageType` holds it. */
export interface ChatMessage {
  MessageType: string;
  [content: string]: unknown;
}

/**
 * Shared by the articles of `News` and by `Share`, which adds a description.
 */
const link = { Title: text, PicUrl: optional(text), Url: optional(text) };

const contents: Record<string, Check<object>> = {
  Text: record({ TextContent: record({ Content: text }) }),
  Html: record({ HtmlContent: record({ Content: text }) }),
  Image: record({
    ImageContent: record({ Url: text, Width: optional(number), Height: optional(number) }),
  }),
  Emoji: record({ EmojiContent: record({ Url: text }) }),
  News: record({ NewsContent: record({ Articles: list(record(link)) }) }),
  Template: record({
    TemplateContent: record({
      Title: text,
      DateTime: optional(text),
      Template: text,
      Parameters: list(record({ Name: text, Value: text, Color: optional(text) })),
      Url: optional(text),
    }),
  }),
  Voice: record({ VoiceContent: record({ Url: text, Duration: number }) }),
  Video: record({ VideoContent: record({ Url: text, PicUrl: optional(text) }) }),
  Share: record({ ShareContent: record({ ...link, Desc: optional(text) }) }),
  Notify: record({ NotifyContent: record({ Notify: text }) }),
};

/** Newer clients send types that this server does not know: it hands them on as they are. */
export const chatMessage: Check<ChatMessage> = (value, name) => {
  // Even an unknown type has to name itself with a text.
  const { MessageType } = record({ MessageType: text })(value, name);
  // Looks at own keys alone: a type called `constructor` would otherwise find an inherited
  // function and run it as a check.
  const check = Object.hasOwn(contents, MessageType) ? contents[MessageType] : undefined;
  // The listed checks do not name `MessageType`, so it is put in here.
  return check ? { MessageType, ...check(value, name) } : (value as ChatMessage);
};

export const textChat = (Content: string): ChatMessage => ({
  MessageType: 'Text',
  TextContent: { Content },
});

export const notice = (Notify: string): ChatMessage => ({
  MessageType: 'Notify',
  NotifyContent: { Notify },
});
