import dayjs from 'dayjs';
import { locale, replaceData } from '@/i18n/locale';
import { log } from '@/platform/log';
import { settings } from '@/settings';
import { md5 } from './crypto';
import { callBack, logged, post, readReply, textOf, unreadable, type Answer } from './http';

/** Every answer of the gateway has this form. */
export interface RestReply<Result = unknown> {
  /** 0 is success. */
  Code: number;
  /** What to tell the user after a refusal. */
  Msg?: string;
  Result: Result;
}

type Pairs = readonly (readonly [name: string, value: string])[];

/** The agency's signed gateway: one address, many methods. */
export class RestAPI {
  /** `onSuccess` gets the answer whatever its `Code`; an error status calls neither. */
  static invoke<Reply = RestReply>(
    method: string,
    parameter: unknown,
    onSuccess?: (reply: Reply) => void,
    onError?: (error: Error) => void,
    format = 'JSON',
    address = settings.restUrl,
  ) {
    callBack(
      method,
      send(method, parameter, format, address),
      (answer) => {
        const reply = answer.ok ? inOwnLanguage(readReply(answer, format)) : undefined;
        if (reply !== undefined) onSuccess?.(reply as Reply);
      },
      logged(method, onError),
    );
  }

  /**
   * Answers the gateway's reply whatever its status and `Code`, and null after a failure. It is in the
   * language of the app, unless it is to stay Chinese.
   */
  static async execute<Reply = RestReply>(
    method: string,
    parameter?: unknown,
    onError?: (error: Error) => void,
    format = 'JSON',
    address = settings.restUrl,
    signal?: AbortSignal,
    staysChinese = false,
  ): Promise<Reply | null> {
    try {
      const reply = readReply(await send(method, parameter, format, address, signal), format);
      if (reply === undefined) throw unreadable(signal);
      return (staysChinese ? reply : inOwnLanguage(reply)) as Reply;
    } catch (error) {
      log.debug(method, error);
      onError?.(error as Error);
      return null;
    }
  }

  static signText(pairs: Pairs, secret: string) {
    return md5(secret + pairs.flat().join('') + secret).toUpperCase();
  }

  static getBody(pairs: Pairs) {
    return pairs.map(([name, value]) => `${name}=${value}`).join('&');
  }
}

async function send(
  method: string,
  parameter: unknown,
  format: string,
  address: string,
  signal?: AbortSignal,
): Promise<Answer> {
  const pairs: Pairs = [
    ['app_key', settings.restAppKey],
    ['method', method],
    ['format', format],
    ['timestamp', dayjs().format('YYYY-MM-DD HH:mm:ss')],
    ['parameter', textOf(parameter, format)],
  ];
  const sign = RestAPI.signText(pairs, settings.restSecret);
  return post(address, ...multipart([...pairs, ['sign', sign]], sign), { signal });
}

/**
 * Written by hand, because a browser's own form turns a bare line break into two characters: the
 * gateway would see another text than the signed one. No value can contain its own signature, so
 * that makes a safe boundary.
 */
function multipart(pairs: Pairs, sign: string): [body: string, contentType: string] {
  const boundary = `form-${sign}`;
  const parts = pairs.map(
    ([name, value]) =>
      `--${boundary}\r\nContent-Disposition: form-data; name="${name}"\r\n\r\n${value}\r\n`,
  );
  return [`${parts.join('')}--${boundary}--\r\n`, `multipart/form-data; boundary=${boundary}`];
}

function inOwnLanguage(reply: unknown): unknown {
  if (locale.lang === 'EN') replaceData(reply);
  return reply;
}
