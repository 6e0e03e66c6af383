import { totalYuan } from '../money';
import type { Berth, FarePricing } from '.';

/** Children pay as much as adults where a fare doesn't tell them apart. */
export function withChildren<Line extends { PassengerType: 'ADT' | 'CHD' }>(lines: Line[]): Line[] {
  const [only, ...others] = lines;
  return only && !others.length ? [only, { ...only, PassengerType: 'CHD' }] : lines;
}

/** What a chosen fare costs by kind of passenger: orders take their prices from there. */
export const pricingsOf = ({ TicketPricing = [] }: Berth): FarePricing[] =>
  withChildren(TicketPricing).map((line) => {
    const { PassengerType, SourceBasePrice, Tax, TicketFee, Commission } = line;
    return {
      PassengerType,
      TicketFee,
      Commission,
      Tax,
      Price: line.BasePrice,
      SalePrice: SourceBasePrice,
      BasePrice: SourceBasePrice,
      Total: totalYuan([SourceBasePrice, Tax, TicketFee]),
      VendorTotalAmount: totalYuan([SourceBasePrice, Tax, -Commission]),
    };
  });
