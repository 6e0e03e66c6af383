import { gunzipSync } from 'fflate';
import { Unreadable } from './answers';
import { base64ToBytes, bytesToUtf8 } from './crypto';
import { parseJson } from './json';
import { xServer } from './xServer';

/** What a service has answered in compressed form: any record, or else it fails. */
function unpack(text: string) {
  try {
    const reply = parseJson(bytesToUtf8(gunzipSync(base64ToBytes(text))));
    if (typeof reply === 'object' && reply) return reply;
  } catch {
    // Neither Base64 nor compressed.
  }
  throw new Unreadable();
}

/**
 * A method of the services that search and price, as an operation. Large answers come compressed. It
 * fails without one; refusals are still to be told from answers, as `answerOf` does it.
 */
export const packedCall =
  <Request extends object>(method: string, address?: string) =>
  async (request: Request, signal?: AbortSignal): Promise<object> =>
    unpack(await xServer.execute(method, request, signal, address));
