import { readTrade } from '@/net/services/Trade';
import { mergeTrade } from './mergedTrade';

/** Orders for tests, as servers write them. */

const days = {
  out: '2027-03-01T08:00:00',
  back: '2027-03-05T18:00:00',
  later: '2027-03-02T08:00:00',
};

/** A flight order as servers write it; `people` are those who travel on it, with their tickets' states. */
export const flight = (
  OrderID: string,
  way: keyof typeof days,
  people: Record<string, number>,
  rest: object = {},
) => ({
  OrderID,
  InnerID: { ID: Number(OrderID.replace(/\D/g, '')) },
  TransferOrderFormulaID: `F${OrderID}`,
  OrderType: 8,
  BusinessTypeID: 1,
  StatusID: 11,
  Intro: way === 'back' ? '上海-广州' : '广州-上海',
  TotalAmount: 800,
  Ticket: {
    Segments: [
      { Flights: [{ FlightNumber: way === 'back' ? '2' : '1', DepartureTime: days[way] }] },
    ],
  },
  Passengers: Object.entries(people).map(([Name, StatusID]) => ({
    ID: Name === '甲' ? 1 : 2,
    Index: Name === '甲' ? 0 : 1,
    Name,
    CertNr: Name === '甲' ? '440106' : undefined,
    TicketNr: StatusID ? `${Name}-${OrderID}` : '',
    StatusID,
  })),
  ...rest,
});

export const merged = (Orders: unknown) => mergeTrade(readTrade({ TradeID: 'T1', Orders })!).Orders;
