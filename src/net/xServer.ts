import { settings } from '@/settings';
import { callBack, logged, post, textOf } from './http';

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };
const escape = (text: string) => text.replace(/[&<>]/g, (character) => escapes[character]!);

const envelope = (serving: string, args: string) =>
  '<Root><UId></UId><Pwd></Pwd><Method>invokeandreply</Method>' +
  `<ServingName>${escape(serving)}</ServingName><Args>${escape(args)}</Args>` +
  '<Timeout>5000</Timeout><ClientIP></ClientIP></Root>';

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
}
