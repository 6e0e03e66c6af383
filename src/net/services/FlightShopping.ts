import { gunzipSync } from 'fflate';
import { Unreadable } from '../answers';
import { base64ToBytes, bytesToUtf8 } from '../crypto';
import { parseJson } from '../json';
import { xServer } from '../xServer';

/** What these services answer in compressed form: any record, or else it fails. */
function unpack(text: string) {
  try {
    const reply = parseJson(bytesToUtf8(gunzipSync(base64ToBytes(text))));
    if (typeof reply === 'object' && reply) return reply;
  } catch {
    // Neither Base64 nor compressed.
  }
  throw new Unreadable();
}

export interface Poll {
  jobID: string;
  language: 'en' | 'zh';
}

/** Looks for flights. That takes a while: a search is begun, and then asked what it has found. */
export class FlightShopping {
  /** Answers by what name the search is asked for. */
  static searchFlight = (request: object, signal?: AbortSignal) =>
    xServer.execute('TicketAir.Shopping.searchFlight', request, signal);

  static getDomesticAir = async (poll: Poll, signal?: AbortSignal): Promise<object> =>
    unpack(await xServer.execute('TicketAir.DomesticAir.getDomesticAir', poll, signal));

  static getInterAir = async (poll: Poll, signal?: AbortSignal): Promise<object> =>
    unpack(
      await xServer.execute(
        'TicketAir.InterAir.getInterAir',
        { ...poll, allFlights: true },
        signal,
      ),
    );
}
