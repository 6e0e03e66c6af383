import type { BundleOffer, SelectedPackage } from '@/booking/common/products/bundleOffers';
import { dayOf, daysLater, readTime, showTime, timeInChina, type ServerTime } from '@/i18n/times';
import { answerOf } from '@/net/answers';
import { ProductInfo } from '@/net/services/ProductInfo';
import { amount, code, listOrNone, number, record, text, word } from '@/net/shapes';
import type { DatePriceEntry } from '@/pickers';

/** A moment by the clock of China, with its zone. */
const SENT = 'YYYY-MM-DDTHH:mm:ss[+08:00]';
const sent = (time: ServerTime) => showTime(time, SENT);

// What has no price can't be sold.
const Days = listOrNone(record({ TravelDate: text, SalesPrice: number, StockQty: amount }));
const Sales = listOrNone(
  record({
    SaleEndDate: text,
    PPSalesUnits: listOrNone(
      record({
        Code: code,
        DisplayName: word,
        PassengerTypeDisplayName: word,
        SalesPrice: number,
        PolicyInfo: word,
      }),
    ),
  }),
);

/** The days on which a product can be used, in their order, each with its lowest price. */
export async function daysOnSale(
  { Code, EffectiveEnd }: BundleOffer,
  start: ServerTime,
  end: ServerTime,
  signal?: AbortSignal,
): Promise<DatePriceEntry[]> {
  const request = {
    ProductCode: Code,
    TravelStartDate: sent(start),
    TravelEndDate: sent(end),
    DepartureCityCode: null,
    TicketPackageID: 1,
  } as const;
  const reply = await answerOf(() => ProductInfo.getPPSalesUnitByCondition(request, signal));
  const last = dayOf(EffectiveEnd);
  return Days(reply.SalesDayItems)
    .filter(({ TravelDate }) => !last || dayOf(TravelDate) <= last)
    .sort((a, b) => a.TravelDate.localeCompare(b.TravelDate) || a.SalesPrice - b.SalesPrice)
    .filter(({ TravelDate }, place, all) => TravelDate !== all[place - 1]?.TravelDate);
}

/** What can be bought of a product for a day, the cheapest first. */
export async function packagesOnSale(
  { ID, Code }: BundleOffer,
  TravelDate: string,
  signal?: AbortSignal,
): Promise<SelectedPackage[]> {
  const request = {
    ProductID: ID,
    TravelStartDate: TravelDate,
    TravelEndDate: daysLater(TravelDate, 1),
    ProductCode: Code,
  };
  const { Result } = await answerOf(() => ProductInfo.getProductPricingByID(request, signal));
  const now = readTime(timeInChina())!;
  return Sales(Result.PPProductSales)
    .filter(({ SaleEndDate }) => now.isBefore(readTime(SaleEndDate) ?? 0))
    .flatMap(({ PPSalesUnits }) => PPSalesUnits)
    .map((one) => ({ ...one, Qty: 1, TravelDate }))
    .sort((one, other) => one.SalesPrice - other.SalesPrice);
}
