/*
 * Decides how a product of an order is presented: its icon, its name in the price line and its
 * lines of detail. These stand in one table by ProductCategoryID, which kindOf reads and on which
 * pricesOf builds its text. Apart from that, creditAddress turns an order into the address of the
 * page where it is paid.
 */
import { Product } from '@/booking/common/codes';
import type { ProductSalesOrder } from '@/booking/common/orders';
import { locale } from '@/i18n/locale';
import { joinAddress } from '@/net/address';
import { settings } from '@/settings';

/**
 * The label is a function, so that locale is read when the text is shown and not when this module
 * loads.
 */
interface Kind {
  icon: string;
  /** In the price. */
  label: () => string;
  details: (product: ProductSalesOrder) => string[];
}

/**
 * A missing date gives one empty text, not an empty list.
 */
const asItComes = ({ FirstDepartureDate }: ProductSalesOrder) => [FirstDepartureDate ?? ''];
/**
 * Makes "2027-01-31 08:05:00" of "2027-01-31T08:05:00"; flights cut that to 16 characters,
 * "2027-01-31 08:05", while trains show it whole.
 */
const moment = ({ FirstDepartureDate }: ProductSalesOrder) =>
  (FirstDepartureDate ?? '').replace('T', ' ');

const flight: Kind = {
  icon: '0xe660',
  label: () => locale.flights,
  details: (product) => [
    `航班号：${product.Carrier ?? ''}`,
    `${locale.departureDate}:${moment(product).slice(0, 16)}`,
    `乘机人：${travellersOf(product)}`,
  ],
};

const train: Kind = {
  icon: '0xe662',
  label: () => locale.trains,
  details: (product) => [moment(product)],
};

/**
 * Hotels spread the train's entry to share its details, so a change to those reaches hotels too.
 */
const kinds: Partial<Record<number, Kind>> = {
  [Product.domesticFlight]: flight,
  [Product.internationalFlight]: flight,
  [Product.hotel]: { ...train, icon: '0xe661', label: () => locale.hotel },
  [Product.insurance]: { icon: '0xe697', label: () => locale.insurance, details: asItComes },
  [Product.visa]: { icon: '0xe696', label: () => locale.visa, details: asItComes },
  [Product.carHire]: { icon: '0xe6c2', label: () => '用车', details: asItComes },
  [Product.travelProduct]: {
    icon: '0xe668',
    label: () => '旅游产品',
    // With || an empty date shows "--" as well, which ?? would let through.
    details: ({ FirstDepartureDate }) => [`使用日期：${FirstDepartureDate?.slice(0, 10) || '--'}`],
  },
};

/** How a product is shown; what nobody knows passes for a train. */
export const kindOf = ({ ProductCategoryID }: ProductSalesOrder) =>
  kinds[ProductCategoryID] ?? train;

/**
 * Two spaces follow each name, the last one included.
 */
const travellersOf = ({ PSOPassengers }: ProductSalesOrder) =>
  PSOPassengers.map(({ PassengerName }) => `${PassengerName}  `).join('');

/** What each product costs: 机票¥1200+酒店¥450. */
export const pricesOf = (products: readonly ProductSalesOrder[]) =>
  products.map((product) => `${kindOf(product).label()}¥${product.TotalAmount}`).join('+');

interface CreditedOrder {
  SOShortNr: string;
  ProductSalesOrders: readonly { ProductCategoryID?: number }[];
}

/** Where the adviser's company pays an order on credit. */
export function creditAddress({ SOShortNr, ProductSalesOrders: [first] }: CreditedOrder) {
  // A number such as "A/1" ends up as "A%2F1", so that it cannot add a step to the path.
  const path =
    first?.ProductCategoryID === Product.travelProduct
      ? '/travelproducts/pages/book/success?id='
      : '/booking/workerPay/';
  return joinAddress(settings.bookingUrl, path + encodeURIComponent(SOShortNr));
}
