import type { Dayjs } from 'dayjs';
import { dayText } from '@/i18n/times';
import { Product } from '../codes';

/** What orders are looked for by; empty where any will do. */
export interface OrderFilter {
  number: string;
  traveller: string;
  booker: string;
  product?: Product;
  /** The days between which they were placed. */
  from?: Dayjs;
  to?: Dayjs;
}

export const noFilter: OrderFilter = { number: '', traveller: '', booker: '' };

/** As it is looked for: what keyboards put around a word is no part of it. */
export const trimmed = ({ number, traveller, booker, ...filter }: OrderFilter): OrderFilter => ({
  ...filter,
  number: number.trim(),
  traveller: traveller.trim(),
  booker: booker.trim(),
});

/** The same for the server. A number is looked for among the orders of all times and products. */
export const searched = ({ number, booker, product, from, to }: OrderFilter) => ({
  TradeID: number,
  BookerName: booker || undefined,
  OrderType: number ? undefined : product,
  StartDate: number ? '' : from ? dayText(from) : '2010-01-01',
  EndDate: number || !to ? '' : dayText(to),
});

export const hasCriteria = (filter: OrderFilter) => Object.values(filter).some(Boolean);

/** The products that can be looked for, with the keys of their names. */
export const filterProducts = [
  { product: Product.domesticFlight, name: 'domesticTicket' },
  { product: Product.internationalFlight, name: 'internaTicket' },
  { product: Product.hotel, name: 'hotel' },
  { product: Product.train, name: 'trainTicket' },
  { product: Product.insurance, name: 'insurance' },
  { product: Product.visa, name: 'visa' },
] as const;
