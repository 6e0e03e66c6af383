/*
 * Turns the products of a listed order into the texts shown for them, and finds the page where the
 * order is paid on credit. The details come from a table of functions by category, with a fallback
 * for categories it lacks. Nothing is kept between calls.
 */
import { Product } from '@/booking/common/codes';
import { showYuan } from '@/booking/common/money';
import { productName } from '@/booking/common/show/products';
import type { ProductSalesOrder } from '@/booking/common/trade/saleOrder';
import { locale } from '@/i18n/locale';
import { dayAndClock, dayOf } from '@/i18n/times';
import { joinAddress } from '@/net/address';
import { settings } from '@/settings';

type Line = string | { label: string; names: string };
type Details = (product: ProductSalesOrder) => Line[];

const asItComes: Details = ({ FirstDepartureDate }) => [FirstDepartureDate ?? ''];
/**
 * A day like 2027-03-04T08:05:00 becomes 2027-03-04 08:05:00; a missing one leaves an empty line.
 */
const moment: Details = ({ FirstDepartureDate }) => [(FirstDepartureDate ?? '').replace('T', ' ')];

const flight: Details = (product) => [
  `航班号：${product.Carrier ?? ''}`,
  `${locale.departureDate}:${dayAndClock(product.FirstDepartureDate)}`,
  { label: '乘机人：', names: travellersOf(product) },
];

/**
 * Partial, so that a lookup may find nothing and detailsOf must name a fallback.
 */
const details: Partial<Record<number, Details>> = {
  [Product.domesticFlight]: flight,
  [Product.internationalFlight]: flight,
  [Product.insurance]: asItComes,
  [Product.visa]: asItComes,
  [Product.carHire]: asItComes,
  // The || also catches an empty text from dayOf, which ?? would let through.
  [Product.travelProduct]: ({ FirstDepartureDate }) => [
    `使用日期：${dayOf(FirstDepartureDate) || '--'}`,
  ],
};

/** What stands below a product's name, line by line. */
export const detailsOf: Details = (product) =>
  (details[product.ProductCategoryID] ?? moment)(product);

/**
 * Two spaces follow each name, the last one too; without passengers the text is empty.
 */
const travellersOf = ({ PSOPassengers }: ProductSalesOrder) =>
  PSOPassengers.map(({ PassengerName }) => `${PassengerName}  `).join('');

/** What each product costs: 机票¥1200+酒店¥450. */
export const pricesOf = (products: readonly ProductSalesOrder[]) =>
  products
    .map((product) => productName(product.ProductCategoryID) + showYuan(product.TotalAmount))
    .join('+');

interface CreditedOrder {
  SOShortNr: string;
  ProductSalesOrders: readonly { ProductCategoryID?: number }[];
}

/** Where the adviser's company pays an order on credit. */
export function creditAddress({ SOShortNr, ProductSalesOrders: [first] }: CreditedOrder) {
  // An order without products leaves first undefined and takes the second path.
  const path =
    first?.ProductCategoryID === Product.travelProduct
      ? '/travelproducts/pages/book/success?id='
      : '/booking/workerPay/';
  // The number ends either a query or a path, so a character like / or & in it must be encoded.
  return joinAddress(settings.bookingUrl, path + encodeURIComponent(SOShortNr));
}
