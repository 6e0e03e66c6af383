import { log } from '@/platform/log';
import { settings } from '@/settings';
import { encoded, postEnciphered } from './enciphered';
import { callBack, logged, readReply, textOf, unreadable } from './http';

/** Answers carry their fields at the top level, next to these after a refusal. */
export interface Refusal {
  Code?: number;
  /** What to tell the user. */
  Msg?: string;
}

/** The agency's service gateway: requests travel enciphered, answers as plain JSON. */
export class ServingClient {
  /** `onSuccess` gets every answer of the gateway that can be read, refusals included. */
  static invoke<Reply = Refusal>(
    method: string,
    request: unknown,
    onSuccess?: (reply: Reply) => void,
    onError?: (error: Error) => void,
    format = 'JSON',
    address = settings.serviceUrl,
  ) {
    callBack(
      method,
      send(method, request, format, address),
      (answer) => {
        const reply = readReply(answer, 'JSON');
        if (reply !== undefined) onSuccess?.(reply as Reply);
      },
      logged(method, onError),
    );
  }

  /** Answers every reply of the gateway that can be read, refusals included, and null after a failure. */
  static async execute<Reply = Refusal>(
    method: string,
    request: unknown,
    format = 'JSON',
    address = settings.serviceUrl,
    signal?: AbortSignal,
  ): Promise<Reply | null> {
    try {
      const reply = readReply(await send(method, request, format, address, signal), 'JSON');
      if (reply === undefined) throw unreadable(signal);
      return reply as Reply;
    } catch (error) {
      log.debug(method, error);
      return null;
    }
  }

  static encodingPostData = encoded;
}

function send(
  method: string,
  request: unknown,
  format: string,
  address: string,
  signal?: AbortSignal,
) {
  const { serviceAppId, bodyKey } = settings;
  const query = { app_key: serviceAppId, method };
  return postEnciphered(textOf(request, format), bodyKey, address, query, { signal });
}
