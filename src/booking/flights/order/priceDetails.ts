import { insuranceLines } from '@/booking/common/order/insuranceOrder';
import { priceLine, sharedLines } from '@/booking/common/order/priceLines';
import { EXPRESS_FEE } from '@/booking/common/order/salesOrder';
import type { PriceDetailItem } from '@/booking/common/show/PriceBar';
import { locale } from '@/i18n/locale';
import type { PassengerAgeSection } from '@/net/services/PassengerInfo';
import type { FlightOrderStore } from './FlightOrderStore';

function ticketLines({ pricePerAge }: FlightOrderStore, ages: readonly PassengerAgeSection[]) {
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
export function priceDetails(store: FlightOrderStore): PriceDetailItem[] {
  const { productInsure, productVisa, couponInfo } = store;
  const ages = store.travellers.map(({ ageGroup }) => ageGroup);
  return [
    ...ticketLines(store, ages),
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
    ...(store.isByExpress ? [priceLine(locale.booking_expressFee, EXPRESS_FEE)] : []),
    ...store.packages.map(({ Name, RecommendSelected: chosen }) =>
      priceLine(Name, chosen.SalesPrice, chosen.Qty),
    ),
  ];
}
