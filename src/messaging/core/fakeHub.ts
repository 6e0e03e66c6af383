import {
  HubRefusal,
  type HubConnectionClient,
  type HubEvents,
  type HubProxy,
  type HubState,
} from '@/net/signalr/types';
import type { IMConversation } from './IMConversation';
import { IMServingClient } from './IMServingClient';
import type { IMConversationSummary, IMMessage, IMNr, IMUser } from './records';

type Call = [method: string, argument?: unknown];

/** A hub that does what a test says. Stands in for `HubClient`. */
export class FakeHub implements HubConnectionClient {
  static all: FakeHub[] = [];
  static get last() {
    return FakeHub.all.at(-1)!;
  }
  state: HubState = 4;
  /** What the client has called, oldest first. */
  calls: Call[] = [];
  private readonly handlers = new Map<string, (...args: never[]) => void>();
  private readonly underWay = new Set<(reason: Error) => void>();

  constructor(
    readonly url: string,
    readonly query: { token: string },
    private readonly events: HubEvents,
  ) {
    FakeHub.all.push(this);
  }

  proxy(): HubProxy {
    return {
      on: (method, handler) => this.handlers.set(method, handler),
      invoke: async <Result>(method: string, argument?: unknown) => {
        this.calls.push([method, argument]);
        if (this.state !== 1) throw new Error('There is no connection');
        return new Promise<Result>((resolve, reject) => {
          this.underWay.add(reject);
          reply(method, argument).then((answer) => resolve(answer as Result), reject);
        });
      },
    };
  }

  async start() {
    this.change(0);
    await reply('start');
    if ((this.state as HubState) === 4) throw new Error('The connection was stopped');
    this.change(1);
  }

  stop() {
    this.change(4);
    return Promise.resolve();
  }

  change(state: HubState) {
    if (state === this.state) return;
    this.state = state;
    for (const fail of this.underWay) fail(new Error('The connection was lost'));
    this.events.onStateChanged?.(state);
  }

  reconnect() {
    this.change(1);
    this.events.onReconnected?.();
  }

  send(method: string, argument?: unknown) {
    this.handlers.get(method)!(argument as never);
  }

  called = (method: string) =>
    this.calls.filter(([name]) => name === method).map(([, argument]) => argument);
}

type Answer = (argument: never) => unknown;

/** What hub and proxy answer, by method or action. */
let answers: Record<string, Answer> = {};
/** Requests that wait until a test lets them go on. */
const held = new Map<string, (() => void)[]>();
/** All that hub and proxy were asked for, in order. */
export const asked: Call[] = [];

async function reply(method: string, argument?: unknown) {
  asked.push([method, argument]);
  const waiting = held.get(method);
  if (waiting) await new Promise<void>((resolve) => waiting.push(resolve));
  return answers[method]?.(argument as never);
}

/** Calls of the method wait until the returned function is called. */
export function hold(method: string) {
  const waiting: (() => void)[] = [];
  held.set(method, waiting);
  return () => {
    held.delete(method);
    for (const release of waiting) release();
  };
}

export const me: IMUser = { IMNr: '1001', Name: '苏晓雯', RoleType: 'INCU' };

/** A world of its own for each test: users 10 to 99 and groups 500 to 599 are known. */
export function prepareWorld(special: Record<string, Answer> = {}) {
  FakeHub.all = [];
  asked.length = 0;
  held.clear();
  answers = {
    GetLoginUser: () => me,
    GetContacts: () => ({}),
    GetUserOrGroups: ({ UserNrs = [], GroupNrs = [] }: Record<string, IMNr[]>) => ({
      Users: UserNrs.filter((nr) => /^\d\d$/.test(nr)).map((nr) => ({
        IMNr: nr,
        Name: `用户${nr}`,
      })),
      Groups: GroupNrs.filter((nr) => /^5\d\d$/.test(nr)).map((nr) => ({
        IMNr: nr,
        Name: `群${nr}`,
      })),
    }),
    SendChat: () => `sent${asked.length}`,
    ...special,
  };
  jest
    .spyOn(IMServingClient.prototype, 'invoke')
    .mockImplementation((action, body) => reply(action, body) as Promise<never>);
}

/** From now on hub and proxy answer this; returns what they answered before. */
export function answer(method: string, how: Answer) {
  const before = answers[method];
  answers[method] = how;
  return before;
}

export const refuse = () => {
  throw new HubRefusal('refused');
};

/** The time of a message, in seconds after a fixed moment. */
export const at = (seconds: number) =>
  new Date(Date.UTC(2026, 4, 1) + seconds * 1000).toISOString();

/** A chat from somebody, or to him from another device of the user. */
export const message = (
  id: string,
  peer: IMNr,
  seconds: number,
  more: Partial<IMMessage> = {},
): IMMessage => ({
  MessageId: id,
  Sender: peer,
  Peer: peer,
  ConversationType: 'C2C',
  CreateTime: at(seconds),
  ChatMessage: { MessageType: 'Text', TextContent: { Content: id } },
  ...more,
});

export const summary = (peer: IMNr, seconds: number, unread = 0): IMConversationSummary => ({
  ConversationType: 'C2C',
  Peer: peer,
  LastTime: at(seconds),
  ChatMessage: { MessageType: 'Text', TextContent: { Content: 'last' } },
  UserUnreadCount: unread,
});

/** What a chat view shows: the texts, and a bar for each time. */
export const shown = (conversation?: IMConversation) =>
  conversation?.chatListDisplay
    .map(({ chatMessage }) => chatMessage.TextContent?.Content ?? '|')
    .join(' ');
