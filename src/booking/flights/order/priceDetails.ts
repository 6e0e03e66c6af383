import { insuranceLines } from '@/booking/common/order/insuranceOrder';
import { EXPRESS_FEE } from '@/booking/common/order/salesOrder';
import type { PriceDetailItem } from '@/booking/common/show/PriceBar';
import { locale } from '@/i18n/locale';
import type { PassengerAgeSection } from '@/net/services/PassengerInfo';
import type { FlightOrderStore } from './FlightOrderStore';

const line = (title: string, price: number, number: number): PriceDetailItem => ({
  title,
  price,
  number,
});

/** Those who pay the same fee share a line. */
function feeLines(fees: readonly number[]) {
  return [...new Set(fees)]
    .filter(Boolean)
    .map((fee) => line(locale.booking_serviceFee, fee, fees.filter((one) => one === fee).length));
}

function ticketLines({ pricePerAge }: FlightOrderStore, ages: readonly PassengerAgeSection[]) {
  const { ADT, CHD } = pricePerAge;
  const children = ages.filter((age) => age === 'CHD').length;
  const adults = ages.filter((age) => age === 'ADT').length;
  return [
    line(locale.booking_adultFare, ADT.ticket, adults),
    ...(children ? [line(locale.booking_childFare, CHD.ticket, children)] : []),
    line(locale.booking_adultTax, ADT.tax, adults),
    ...(children ? [line(locale.booking_childTax, CHD.tax, children)] : []),
    ...feeLines(ages.flatMap((age) => (age === 'INF' ? [] : pricePerAge[age].fee))),
  ];
}

/** All that an order costs, as the form shows it: its product orders bill the same. */
export function priceDetails(store: FlightOrderStore): PriceDetailItem[] {
  const { productInsure, productVisa, couponInfo } = store;
  const ages = store.travellers.map(({ ageGroup }) => ageGroup);
  return [
    ...ticketLines(store, ages),
    ...(productInsure ? insuranceLines(productInsure, ages) : []).map((one) =>
      line(
        one.PassengerTypeCode === 'ADT'
          ? locale.booking_adultInsurance
          : locale.booking_childInsurance,
        one.UnitPrice,
        one.Qty,
      ),
    ),
    ...(productVisa && ages.length
      ? [line(locale.booking_visa, productVisa.UninPrice, ages.length)]
      : []),
    ...(couponInfo ? [line(locale.booking_Coupon, -couponInfo.CcpAmounts, 1)] : []),
    ...(store.isByExpress ? [line(locale.booking_expressFee, EXPRESS_FEE, 1)] : []),
    ...store.packages.map(({ Name, RecommendSelected: chosen }) =>
      line(Name, chosen.SalesPrice, chosen.Qty),
    ),
  ];
}
