import { packedCall } from '../packedCall';
import { xServer } from '../xServer';

export interface Poll {
  jobID: string;
  language: 'en' | 'zh';
}

const getInterAir = packedCall<Poll & { allFlights: true }>('TicketAir.InterAir.getInterAir');

/** Looks for flights. That takes a while: a search is begun, and then asked what it has found. */
export class FlightShopping {
  /** Answers by what name the search is asked for. */
  static searchFlight = (request: object, signal?: AbortSignal) =>
    xServer.execute('TicketAir.Shopping.searchFlight', request, signal);

  static getDomesticAir = packedCall<Poll>('TicketAir.DomesticAir.getDomesticAir');

  static getInterAir = (poll: Poll, signal?: AbortSignal) =>
    getInterAir({ ...poll, allFlights: true }, signal);
}
