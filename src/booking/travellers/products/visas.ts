import type { AirSummary } from '@/booking/common/flights';
import type { VisaSelection } from '@/booking/common/order/addOns';
import { bookingSettings } from '@/booking/common/settings';
import { answerOf } from '@/net/answers';
import {
  ProductInfo,
  type MultiProductSearchRequest,
  type VisaProduct,
} from '@/net/services/ProductInfo';
import { amount, code, listOrNone, number, record, textOrNumber, word } from '@/net/shapes';

/** What has no price can't be sold. */
const Visas = listOrNone(
  record({
    GoodCode: textOrNumber,
    MinPrice: number,
    VisaTypeCode: code,
    VisaName: word,
    Country: code,
    Cost: amount,
    Needday: amount,
    Validday: amount,
    Stay: amount,
    Premium: amount,
  }),
);

/** In the order of their `Premium`. */
export async function fetchVisas(
  journey: MultiProductSearchRequest,
  signal: AbortSignal,
): Promise<VisaProduct[]> {
  const request = { ProductCategoryID: bookingSettings.visaSearchCategories, ...journey };
  const reply = await answerOf(() => ProductInfo.productsMultiSearch(request, signal));
  return Visas(reply.Visas).sort((one, other) => one.Premium - other.Premium);
}

/** A visa comes in several kinds. */
export const isVisaOf = ({ GoodCode, VisaTypeCode }: VisaProduct, earlier: VisaSelection) =>
  GoodCode === earlier.ProductCode && VisaTypeCode === earlier.VisaType;

export const visaSelection = (
  visa: VisaProduct,
  flights: readonly AirSummary[],
  travellers: number,
): VisaSelection => ({
  ProductCode: visa.GoodCode,
  VisaType: visa.VisaTypeCode,
  VisaName: visa.VisaName,
  CountryCode: visa.Country,
  CostPrice: visa.Cost,
  UninPrice: visa.MinPrice,
  CurrencyID: 4,
  EstimatedWorkday: visa.Needday,
  ValidDay: visa.Validday,
  StopMaxDay: visa.Stay,
  // There and back the journey's end is where it leads; with more legs it is the last landing.
  OutCertDate: flights.at(flights.length > 2 ? -1 : 0)?.ArrivalDate ?? '',
  PassengersQty: travellers,
});
