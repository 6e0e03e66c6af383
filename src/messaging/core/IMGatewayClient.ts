import { postEnciphered } from '@/net/enciphered';
import { read, unreadable } from '@/net/http';
import { settings } from '@/settings';
import { serverError } from './IMServingClient';

/** Pictures go through here, on slow networks too. */
export const UPLOAD_MS = 5 * 60_000;

/** The agency's service gateway, asked in the name of messaging. */
export class IMGatewayClient {
  constructor(
    readonly address = settings.serviceUrl,
    readonly appKey = settings.messagingAppKey,
    private readonly secret = settings.messagingSecret,
  ) {}

  /** Answers refusals and errors of the server too: the caller tells them by their fields. */
  async invokeAsync<Reply>(method: string, data: object, sessionId?: string): Promise<Reply> {
    const query = {
      app_key: this.appKey,
      method,
      ...(sessionId !== undefined && { session_id: sessionId }),
    };
    const body = JSON.stringify(data);
    const { status, text } = await postEnciphered(body, this.secret, this.address, query, {
      limitMs: UPLOAD_MS,
    });
    const reply = read(text, 'JSON');
    if (status !== 200 && status !== 500) throw serverError(method, status, reply);
    if (reply === undefined) throw unreadable();
    return reply as Reply;
  }
}
