import { log } from '../platform/log';

export interface Answer {
  /** Whether the status tells of a success. */
  ok: boolean;
  text: string;
}

/** Fails only when the connection does; what a status or a text means is for the caller to say. */
export async function post(address: string, body: string, contentType?: string): Promise<Answer> {
  const headers: HeadersInit = contentType ? { 'Content-Type': contentType } : {};
  const response = await fetch(address, { method: 'POST', headers, body });
  return { ok: response.ok, text: await response.text() };
}

const isJson = (format: string) => format.toUpperCase() === 'JSON';

/** The text that goes over the wire; one that the caller wrote is never encoded again. */
export const textOf = (value: unknown, format = 'JSON') =>
  isJson(format) && typeof value === 'object' ? JSON.stringify(value) : String(value);

/** Answers undefined, which no JSON text stands for, when the text cannot be read. */
export function read(text: string, format: string): unknown {
  if (!isJson(format)) return text;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

export const unreadable = () => new Error('The answer cannot be read');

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
