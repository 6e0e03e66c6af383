import type { SharePlatform } from '@/platform/native';

type Check<Value> = (value: unknown) => value is Value;

const text: Check<string> = (value) => typeof value === 'string';
/** Pages write codes and ids with and without quotation marks. */
const code = (value: unknown): value is string | number =>
  typeof value === 'number' || (text(value) && value !== '');
const platform = (value: unknown): value is SharePlatform | 0 =>
  [0, 1, 2, 3, 4, 5].includes(value as number);
const picture = (value: unknown): value is { imageURL: string } =>
  text((value as { imageURL?: unknown } | null | undefined)?.imageURL);

const orNone =
  <Value>(check: Check<Value>) =>
  (value: unknown): value is Value | undefined | null =>
    value === undefined || value === null || check(value);

/** What the agency's pages can ask the app for, each with the fields that it takes. */
const events = {
  login: { userCode: code },
  bindPhoneNum: {},
  goBack: {},
  share: {
    platform: orNone(platform),
    title: text,
    text: orNone(text),
    url: text,
    imageUrl: orNone(text),
  },
  videoDetail: { id: code },
  goHome: {},
  logout: {},
  jumpToLogin: {},
  jumpToHotel: {},
  pay: { method: text, TNCode: orNone(text), seType: orNone(text), url: orNone(text) },
  language: { code: text },
  saveImage: { data: picture },
};

export type BridgeEvent = keyof typeof events;
type Fields<Checks> = {
  [Name in keyof Checks]: Checks[Name] extends Check<infer Value> ? Value : never;
};
/** A message of this event; the whole of it is the event's payload. */
export type MessageOf<Event extends BridgeEvent> = { event: Event } & Fields<
  (typeof events)[Event]
>;
export type WebBridgeMessage = { [Event in BridgeEvent]: MessageOf<Event> }[BridgeEvent];

function parse(json: string) {
  try {
    return JSON.parse(json) as Record<string, unknown> | null;
  } catch {
    return null;
  }
}

/** Answers nothing for a text that is no message, or one that lacks something. */
export function readMessage(json: string): WebBridgeMessage | undefined {
  const message = parse(json);
  const event = message?.event as BridgeEvent;
  if (!message || !Object.keys(events).includes(event)) return undefined;
  const isWhole = Object.entries(events[event]).every(([name, check]) => check(message[name]));
  return isWhole ? (message as unknown as WebBridgeMessage) : undefined;
}
