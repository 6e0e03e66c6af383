import { componentTexts } from '@/i18n/componentTexts';

/** How long people wait for an answer, in seconds. */
export const LIMIT_SECONDS = {
  /** To be shown something. */
  read: 30,
  /** To have something done; longer, since nobody should do it twice without need. */
  change: 60,
};

/** What every answer of the servers may carry, whichever gateway it came through. */
interface ServerReply {
  Code?: unknown;
  Msg?: unknown;
}

/** The reason of a refusal, empty when the server gave none; undefined when it did what was asked. */
export function refusalOf({ Code, Msg }: ServerReply): string | undefined {
  const reason = typeof Msg === 'string' ? Msg : '';
  const refused = Code === undefined || Code === null ? reason !== '' : Number(Code) !== 0;
  return refused ? reason : undefined;
}

/**
 * Whether a reply with an error status is the gateway's own, with a code or a reason. Whatever else
 * stands there, such as the `Message` of a framework, tells only that something broke down.
 */
export const isGatewayReply = (reply: unknown) => {
  const { Code, Msg } = (reply ?? {}) as ServerReply;
  return (Code ?? undefined) !== undefined || refusalOf({ Msg }) !== undefined;
};

/** A server's no. */
export class Refused extends Error {
  constructor(
    /** In the server's words, for the user; empty when it gave none. */
    readonly reason: string,
    message = reason,
  ) {
    super(message);
  }
}

class NoAnswer extends Error {}

/** Something came, but no answer: the server is in trouble, not the network. */
export class Unreadable extends Error {}

/** The gateways' operations answer null then, too; the request is known by its signal. */
const unreadable = new WeakSet<AbortSignal>();
export function markUnreadable(signal?: AbortSignal) {
  if (signal) unreadable.add(signal);
}
const noAnswerTo = (signal: AbortSignal) =>
  unreadable.has(signal) ? new Unreadable() : new NoAnswer();

/** Nobody waits any longer. */
export class TooLate extends Error {}

/** The user has given it up, and need not hear that it was not done. */
export class Unwanted extends Error {}

/** Waits for something, but fails when it takes too long; what has limits of its own has `Infinity`. */
export async function within<Result>(ms: number, work: Promise<Result>): Promise<Result> {
  // Timers take that for no time at all.
  if (ms === Infinity) return work;
  let timer: ReturnType<typeof setTimeout>;
  const expiry = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new TooLate('No answer in time')), ms);
  });
  return Promise.race([work, expiry]).finally(() => clearTimeout(timer));
}

/**
 * An answer that does what was asked, within the limit; fails with anything else. The signal tells
 * the request, if that heeds it, when nobody wants its answer any more.
 */
export async function answerOf<Reply>(
  request: (signal: AbortSignal) => Promise<Reply | null>,
  limitSeconds = LIMIT_SECONDS.read,
  ending = new AbortController(),
): Promise<Reply> {
  const { signal } = ending;
  const reply = await within(limitSeconds * 1000, request(signal))
    .catch((error: unknown) => {
      // A request made of others has lent them its signal: only here it is known what came.
      throw error instanceof NoAnswer ? noAnswerTo(signal) : error;
    })
    .finally(() => ending.abort());
  // The gateways' operations answer null when there was no answer.
  if (reply === null) throw noAnswerTo(signal);
  const refusal = refusalOf(reply ?? {});
  if (refusal !== undefined) throw new Refused(refusal);
  return reply;
}

/** The same for a request that changes something. */
export const changeOrFail = <Reply>(
  request: (signal: AbortSignal) => Promise<Reply | null>,
  limitSeconds = LIMIT_SECONDS.change,
) => answerOf(request, limitSeconds);

/** What the server itself said against it, if it did. */
export const reasonOf = (error: unknown) => (error instanceof Refused ? error.reason : '');

/** Why something failed, for the user who waits for it. */
export const whyOf = (error: unknown) => {
  const hasCome = error instanceof Refused || error instanceof Unreadable;
  return reasonOf(error) || componentTexts[hasCome ? 'state_unreadable' : 'state_offline'];
};
