/*
 * Gives tests a short way to order from a test agency and to see what became of it. Orders go
 * through the agency's own services, so its checks and charges apply, and the number in the answer
 * to place is what read and pay take. The clock can be moved on between these calls, as orders
 * advance by elapsed time.
 */
import { connection } from '../flights/connection';
import { flightOrder } from '../flights/demoFlights';
import { findFlight, legPrice, offices } from '../flights/prices';
import type { testAgency } from '../testing';

export const BOOKER = '500001';
const traveller = { PassengerName: '陈立群', PassengerTypeCode: 'ADT', CertNr: 'E1' };

/**
 * SettlementTypeID 8 draws on the company's deposit whatever the payment method is; otherwise
 * PaymentMethodID 5 draws on its monthly quota. With neither, as here, no company account is
 * touched.
 */
export const personal = { PaymentMethodID: 1, SettlementTypeID: 11 };
export const monthly = { PaymentMethodID: 5, SettlementTypeID: 11 };
export const deposit = { PaymentMethodID: 1, SettlementTypeID: 8 };

interface Trade {
  TotalAmount: number;
  ReceivedAmount: number;
  BalanceAmount: number;
  IsPayable: boolean;
  PaymentMethodID: number;
  Orders: {
    OrderID: string;
    StatusID: number;
    Intro: string;
    TravelNatureCode: string;
    BusinessTypeID: number;
    TotalAmount: number;
    TransferOrderFormulaID: string;
    TransferOrderFormulaNr: string;
    Passengers: { Name: string; TicketNr: string; StatusID: number }[];
    Insure?: { EffectiveStart: string; EffectiveEnd: string };
  }[];
}

type Placed = Record<string, unknown>;

/** Places and reads orders of 陈立群. */
export const orderDesk = (agency: ReturnType<typeof testAgency>) => ({
  // Whatever is in more comes last and replaces the defaults, such as the booker. A refusal is an
  // ordinary answer too, with a Code instead of an order number.
  place: (products: object[], more: object = {}): Promise<Placed> =>
    agency.service('Ormida.Order.SalesOrderAddAutoFlow', {
      SaleOrder: {
        BookerID: BOOKER,
        CustomerApproveStatusID: 13,
        Passengers: [traveller],
        ProductSalesOrders: products,
        ...more,
      },
    }),
  // Asks as BOOKER, so an order placed for another booker can't be read here: its Result is null.
  read: async ({ SOShortNr }: Placed) => {
    const args = { TradeID: SOShortNr, BookerID: BOOKER };
    const { Result } = await agency.rest('ABIS.SimTradeGet', args);
    return (Result as { Trade: Trade }).Trade;
  },
  /** What a company has left: of its deposit, and of its quota for the month. */
  balance: async (OwnerCode: string) => {
    const args = { OwnerTypeID: 1, OwnerCode };
    const { Result } = await agency.rest('Payment.LedgerAccountCashGet', args);
    const { LedgerAccountCashs } = Result as { LedgerAccountCashs: { AvailableBalance: number }[] };
    return LedgerAccountCashs.map(({ AvailableBalance }) => AvailableBalance);
  },
  /** On the page that links lead to. */
  pay: ({ SOShortNr }: Placed) => {
    const query = new URLSearchParams({ OrderId: String(SOShortNr), PayLoginAccount: BOOKER });
    const { headers } = agency.control;
    return fetch(`${agency.siteUrl}/GetPay.aspx?${query}`, { method: 'POST', headers });
  },
});

/** The two tickets of a way on which people change airlines. The first has the price of both. */
export function ticketsWithChange(days: number) {
  const flights = connection(['CAN', 'WUH', 'BJS'], days);
  const known = flights.map((one) =>
    findFlight(one.MarketingAirline, one.FlightNr, one.DepartureAirport, one.ArrivalAirport),
  );
  const { price, tax } = legPrice(known, 'M', offices.counter);
  const ticket = (flight: (typeof flights)[number], TicketPrice: number, Tax: number) => {
    const { TicketExpenses, ...order } = flightOrder([flight], [0]);
    const line = { ...TicketExpenses[0]!, TicketPrice, Tax };
    return { ...order, ...monthly, TotalAmount: TicketPrice + Tax, TicketExpenses: [line] };
  };
  // Both belong on one order. The fare check gathers the flights of all its products, and expects
  // 0 for a ticket that does not begin a way.
  return [ticket(flights[0]!, price, tax), ticket(flights[1]!, 0, 0)] as const;
}

/** Lets the agency's clock run ahead. */
export const later = (seconds: number) => {
  // The clock then stands still until the next call, which adds to it: 10 and then 60 seconds make
  // 70. Restoring the mocks ends this.
  const time = Date.now() + seconds * 1000;
  jest.spyOn(Date, 'now').mockReturnValue(time);
};
