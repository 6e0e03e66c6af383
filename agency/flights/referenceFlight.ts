import { day } from '../dates';
import { airSummary } from './airSummary';
import { fareIn, pricing } from './berths';
import { datedFlight } from './datedFlight';
import { demoFlights } from './demoFlights';
import { offices } from './prices';

const buyer = { hasChildren: false, rules: [] };

function chosen(line: number, days: number) {
  const flights = [datedFlight(demoFlights[line]!, day(days))];
  return { flights, fare: fareIn('M', flights, offices.counter, buyer) };
}

/**
 * A flight that somebody has in mind, as the app keeps it in a travel application: the option that he
 * chose in a search, with its fare. The lines are those of the demo flights. Flights abroad have the
 * code and the price of their whole journey.
 */
export function referenceFlight(
  line: number,
  days: number,
  PassengerQty = 1,
  { HashCode, lines }: { HashCode?: string; lines: number[] } = { lines: [line] },
) {
  const { flights, fare } = chosen(line, days);
  const { BerthList: _, ...option } = airSummary(flights, [fare]);
  const priced = lines.map((one) => chosen(one, days).fare);
  const Price = priced.reduce((sum, one) => sum + one.Price, 0);
  const Tax = priced.reduce((sum, one) => sum + one.Tax, 0);
  const Total = Price + Tax;
  const adult = pricing('ADT', Price, Tax);
  const VendorTotalAmount = Total - adult.Commission;
  return {
    ...option,
    Price,
    Tax,
    TotalPrice: Total,
    HashCode,
    PassengerQty,
    selectedCabin: { ...fare, Price, Tax, TicketPricing: [adult] },
    Pricings: [{ ...adult, Price, SalePrice: Price, Total, VendorTotalAmount }],
  };
}
