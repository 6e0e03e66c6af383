/*
 * Turns an order into the lines of its price: fares and taxes by age, service fees, insurance,
 * visa, coupon, express delivery and packages, in this order. The age groups of the travellers are
 * read once and decide the quantities of the tickets, insurance and visa. Parts that weren't
 * chosen add no line, and a coupon goes in as a negative amount.
 */
import type { InsuranceSelection, VisaSelection } from '@/booking/common/order/addOns';
import type { BookingStore } from '@/booking/common/order/BookingStore';
import { insuranceLines } from '@/booking/common/order/insuranceOrder';
import { priceLine, sharedLines } from '@/booking/common/order/priceLines';
import { EXPRESS_FEE } from '@/booking/common/order/salesOrder';
import type { ChosenOffer } from '@/booking/common/products/bundleOffers';
import type { PriceDetailItem } from '@/booking/common/show/PriceBar';
import { locale } from '@/i18n/locale';
import type { PassengerAgeSection } from '@/net/services/PassengerInfo';
import type { TicketPrice } from './ticketPrices';

/** All that the price of an order hangs on. */
interface PricedOrder extends Pick<BookingStore, 'travellers' | 'couponInfo'> {
  /**
   * For one traveller of that age. Infants have no entry, so `INF` has to be sorted out before an
   * age is used as a key.
   */
  pricePerAge: Record<'ADT' | 'CHD', TicketPrice>;
  productInsure: InsuranceSelection | null;
  productVisa: VisaSelection | null;
  isByExpress: boolean;
  /**
   * Each brings its own quantity, whatever the number of travellers.
   */
  packages: readonly ChosenOffer[];
}

function ticketLines({ pricePerAge }: PricedOrder, ages: readonly PassengerAgeSection[]) {
  const { ADT, CHD } = pricePerAge;
  const children = ages.filter((age) => age === 'CHD').length;
  const adults = ages.filter((age) => age === 'ADT').length;
  return [
    priceLine(locale.booking_adultFare, ADT.ticket, adults),
    ...(children ? [priceLine(locale.booking_childFare, CHD.ticket, children)] : []),
    priceLine(locale.booking_adultTax, ADT.tax, adults),
    ...(children ? [priceLine(locale.booking_childTax, CHD.tax, children)] : []),
    ...sharedLines(
      locale.booking_serviceFee,
      ages.flatMap((age) => (age === 'INF' ? [] : pricePerAge[age].fee)).filter(Boolean),
    ),
  ];
}

/** All that an order costs, as the form shows it: its product orders bill the same. */
export function priceDetails(order: PricedOrder): PriceDetailItem[] {
  const { productInsure, productVisa, couponInfo } = order;
  const ages = order.travellers.map(({ ageGroup }) => ageGroup);
  // The visa is counted for everybody, infants included, but gets no line while nobody has been
  // chosen.
  return [
    ...ticketLines(order, ages),
    ...(productInsure ? insuranceLines(productInsure, ages) : []).map((one) =>
      priceLine(
        one.PassengerTypeCode === 'ADT'
          ? locale.booking_adultInsurance
          : locale.booking_childInsurance,
        one.UnitPrice,
        one.Qty,
      ),
    ),
    ...(productVisa && ages.length
      ? [priceLine(locale.booking_visa, productVisa.UninPrice, ages.length)]
      : []),
    ...(couponInfo ? [priceLine(locale.booking_Coupon, -couponInfo.CcpAmounts)] : []),
    ...(order.isByExpress ? [priceLine(locale.booking_expressFee, EXPRESS_FEE)] : []),
    ...order.packages.map(({ Name, RecommendSelected: chosen }) =>
      priceLine(Name, chosen.SalesPrice, chosen.Qty),
    ),
  ];
}
