import { totalYuan } from '../money';
import type { AirSummary, FarePricing } from '.';
import {
  checkPrice,
  officeOf,
  priceRequest,
  type Office,
  type PriceCheck,
  type PriceQuery,
} from './priceCheck';
import { pricingsOf, withChildren } from './pricings';

/**
 * What a flight at home costs now, given with its chosen fare. Where the agency can't price it, the price
 * of the search stays. Fails when there is no answer that one can go by.
 */
export async function verifyPrice(query: PriceQuery, flight: AirSummary, signal: AbortSignal) {
  const codes = { ...flight, JourneyCode: null };
  const { reply, ...checked } = await checkPrice(priceRequest(query, [flight], codes), signal);
  return { flight: reply.Status === 0 ? priced(flight, reply) : flight, ...checked };
}

function priced(flight: AirSummary, { Pricings: kinds, IntlTickets }: PriceCheck): AirSummary {
  const fare = flight.selectedCabin!;
  const offices = kinds.map(({ MultiOffices }) => officeOf(MultiOffices, flight));
  // Without the children's line that was only a copy: it is made anew from the new price.
  const listed = pricingsOf(fare).slice(0, fare.TicketPricing?.length);
  const checked = offices.map((office, place) => ({
    PassengerType: listed[place]?.PassengerType ?? (place ? 'CHD' : 'ADT'),
    ...pricesAt(office, IntlTickets?.[place]),
  }));
  const Pricings = withChildren([...checked, ...listed.slice(checked.length)]);
  const { SalePrice: Price, Tax, Total: TotalPrice } = offices[0]!;
  const TicketPricing = Pricings.map((line) => ({
    ...fare.TicketPricing?.find(({ PassengerType }) => PassengerType === line.PassengerType),
    ...ticketLine(line),
  }));
  const selectedCabin = { ...fare, Price, Tax, Pricings, TicketPricing };
  return {
    ...flight,
    Price,
    Tax,
    TotalPrice,
    Pricings,
    selectedCabin,
    BerthList: [selectedCabin],
  };
}

/** As searches have it: whoever adds up a fare's own lines comes to the same sum. */
const ticketLine = (line: FarePricing) => ({
  PassengerType: line.PassengerType,
  SourceBasePrice: line.SalePrice,
  BasePrice: line.Price,
  Tax: line.Tax,
  TicketFee: line.TicketFee,
  Commission: line.Commission,
});

/** `ticket` is what the airline asks, where that is told. */
function pricesAt(office?: Office, ticket?: NonNullable<PriceCheck['IntlTickets']>[number]) {
  const details = office?.TicketDetails[0] ?? {};
  const { SalePrice: Price = NaN, Tax = NaN, Total = NaN, TicketFee = 0, Commision = 0 } = details;
  const SalePrice = ticket?.SourceBasePrice ?? Price;
  const VendorTotalAmount = totalYuan([SalePrice, ticket?.SourceTax ?? Tax, -Commision]);
  if (!Number.isFinite(Price + Total + VendorTotalAmount)) throw new Error('A price is missing');
  return {
    TicketFee,
    Commission: Commision,
    Total,
    Price,
    Tax,
    SalePrice,
    BasePrice: SalePrice,
    VendorTotalAmount,
  };
}
