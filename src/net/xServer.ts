import { settings } from '@/settings';
import { Refused, Unreadable } from './answers';
import { callBack, logged, post, textOf } from './http';

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };
const escape = (text: string) => text.replace(/[&<>]/g, (character) => escapes[character]!);

const envelope = (serving: string, args: string) =>
  '<Root><UId></UId><Pwd></Pwd><Method>invokeandreply</Method>' +
  `<ServingName>${escape(serving)}</ServingName><Args>${escape(args)}</Args>` +
  '<Timeout>5000</Timeout><ClientIP></ClientIP></Root>';

const unescape = (text: string) =>
  text.replace(/&lt;/g, '<').replace(/&gt;/g, '>').replace(/&amp;/g, '&');

/** Answers are never XML: that is how these services refuse, whatever the status. */
function failureOf(text: string) {
  if (!/^\s*</.test(text)) return undefined;
  const reason = /^\s*<Root>.*<Msg>([^<]*)<\/Msg>/s.exec(text);
  return reason ? new Refused(unescape(reason[1]!)) : new Unreadable();
}

/** The services that search and price flights and hotels. Their answers are texts. */
export class xServer {
  /** An error status calls neither. */
  static invoke(
    serving: string,
    args: unknown,
    onSuccess: (text: string) => void,
    onError?: (error: Error) => void,
    address = settings.flightUrl,
  ) {
    callBack(
      serving,
      post(address, envelope(serving, textOf(args))),
      ({ ok, text }) => ok && onSuccess(text),
      logged(serving, onError),
    );
  }

  /** The same as a promise, which fails without an answer. The signal ends the request. */
  static async execute(
    serving: string,
    args: unknown,
    signal?: AbortSignal,
    address = settings.flightUrl,
  ) {
    const { ok, status, text } = await post(address, envelope(serving, textOf(args)), undefined, {
      signal,
    });
    const failure = failureOf(text);
    if (failure) throw failure;
    if (!ok) throw new Unreadable(`Status ${status}`);
    return text;
  }
}
