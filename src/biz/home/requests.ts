import { restCall } from '@/net/facade';

/** What a trip's own record does not tell: who flies, and how people call the airline. */
export interface SimOrder {
  Ticket?: {
    Segments: { Flights: { FlightNumber: string; MarketingAirline: { ShortName?: string } }[] }[];
  };
  Passengers: object[];
}

/** One product of an order. */
export const simOrderGet = restCall<{ Order: SimOrder }, { OrderID: string }>('ABIS.SimOrderGet');
