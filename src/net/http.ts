import { log } from '@/platform/log';
import { sendLarge } from '@/platform/sendLarge';
import { expectWhole } from '@/platform/wholeAnswer';
import { isGatewayReply, LIMIT_SECONDS, markUnreadable } from './answers';
import { parseJson } from './json';

export interface Answer {
  status: number;
  /** Whether the status tells of a success. */
  ok: boolean;
  text: string;
}

export interface RequestOptions extends Omit<RequestInit, 'headers' | 'signal'> {
  headers?: Record<string, string>;
  /** How long the whole answer may take. Then the request really ends, and a next one need not wait. */
  limitMs?: number;
  /** Ends the request earlier, once nobody wants its answer. */
  signal?: AbortSignal;
}

/** A request ends with its limit, however much of the answer is there. */
async function exchange<Result>(
  address: string,
  { limitMs = LIMIT_SECONDS.change * 1000, signal, ...options }: RequestOptions,
  read: (response: Response) => Promise<Result>,
): Promise<Result> {
  const ending = new AbortController();
  const end = () => ending.abort();
  const expiry = setTimeout(end, limitMs);
  signal?.addEventListener('abort', end);
  if (signal?.aborted) end();
  try {
    return await read(await fetch(address, { ...options, signal: ending.signal }));
  } finally {
    clearTimeout(expiry);
    signal?.removeEventListener('abort', end);
  }
}

/** Fails only when the connection does; what a status or a text means is for the caller to say. */
export const request = (address: string, options: RequestOptions = {}): Promise<Answer> =>
  exchange(address, options, async (response) => {
    const text = await response.text();
    expectWhole(response, text);
    return { status: response.status, ok: response.ok, text };
  });

/** The content of a file, or nothing when there is none. */
export const download = (address: string, options: RequestOptions = {}) =>
  exchange(address, options, async (response) => {
    if (!response.ok) return undefined;
    const content = new Uint8Array(await response.arrayBuffer());
    expectWhole(response, content);
    return content;
  });

export const post = (
  address: string,
  body: string,
  contentType?: string,
  { headers, ...options }: RequestOptions = {},
) =>
  request(address, {
    ...options,
    method: 'POST',
    headers: { ...(contentType && { 'Content-Type': contentType }), ...headers },
    body,
  });

/** The same for something large, such as a picture: it has no limit as long as something moves. */
export async function postLarge(
  address: string,
  body: string,
  contentType: string,
  { headers, signal }: Pick<RequestOptions, 'headers' | 'signal'> = {},
): Promise<Answer> {
  const types = { 'Content-Type': contentType, ...headers };
  const answer = await sendLarge({ address, body, headers: types, signal });
  return { ...answer, ok: answer.status >= 200 && answer.status < 300 };
}

const isJson = (format: string) => format.toUpperCase() === 'JSON';

/** The text that goes over the wire; one that the caller wrote is never encoded again. */
export const textOf = (value: unknown, format = 'JSON') =>
  isJson(format) && typeof value === 'object' ? JSON.stringify(value) : String(value);

/** Answers undefined, which no JSON text stands for, when the text cannot be read. */
export const read = (text: string, format: string): unknown =>
  isJson(format) ? parseJson(text) : text;

/** The same for a gateway's answer: nothing, either, when it failed without saying so itself. */
export function readReply({ ok, text }: Answer, format: string): unknown {
  const reply = read(text, format);
  return ok || !isJson(format) || isGatewayReply(reply) ? reply : undefined;
}

export function unreadable(signal?: AbortSignal) {
  markUnreadable(signal);
  return new Error('The answer cannot be read');
}

/** Writes a failed request to the log before the caller hears of it. */
export const logged = (method: string, onError?: (error: Error) => void) => (error: Error) => {
  log.debug(method, error);
  onError?.(error);
};

/** Calls one of the two. What a callback itself raises is no failure of the request. */
export function callBack(
  method: string,
  request: Promise<Answer>,
  onAnswer: (answer: Answer) => void,
  onFailure: (error: Error) => void,
) {
  request.then(onAnswer, onFailure).catch((error) => log.debug(`${method}, in a callback`, error));
}
