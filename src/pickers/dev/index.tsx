/*
 * Offers the calendars for trying out by hand: each entry of Calendars opens one through the same
 * calls the app uses, with other limits, one or two days, or prices from getData. The chosen days
 * go to the `take` that Picks hands in.
 */
import dayjs from 'dayjs';
import type { AreaExamples } from '@/components/dev/Examples';
import { Picks } from '@/components/dev/Picks';
import { ProductInfo } from '@/net/services/ProductInfo';
import { calendarApi, priceCalendarApi } from '..';

/**
 * Counts from the moment of the call, so the limits move along with today.
 */
const inDays = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');
const HALF_A_YEAR = 180;

/** A boat trip of the demo agency. */
async function getData() {
  const request = {
    ProductCode: 'TP9001',
    TravelStartDate: inDays(0),
    TravelEndDate: inDays(HALF_A_YEAR),
    DepartureCityCode: null,
    TicketPackageID: 1,
  } as const;
  // Without an answer this is undefined, not an error.
  return (await ProductInfo.getPPSalesUnitByCondition(request))?.SalesDayItems;
}

const { showCalendar } = calendarApi;
const { showCalendar: showPrices } = priceCalendarApi;

const Calendars = () => (
  <Picks
    modes={{
      一天: (take) => showCalendar(null, null, true, take),
      往返: (take) => showCalendar(null, null, false, take),
      '三十一天之内（火车）': (take) => showCalendar(null, inDays(31), true, take),
      '四十天之后（离店）': (take) => showCalendar(inDays(40), null, true, take),
      '往返，另有名称': (take) => showCalendar(null, null, false, take, ['取车日期', '还车日期']),
      // The range is the one getData asks for: today up to 180 days ahead.
      每天有价格: (take) => showPrices(inDays(0), inDays(HALF_A_YEAR), true, take, null, getData),
      '往返，每天有价格': (take) => showPrices(null, null, false, take, null, getData),
      // No getData is passed here, so nothing brings prices.
      没有价格: (take) => showPrices(null, null, true, take),
    }}
  />
);

/**
 * For these examples `disabled` means a single day, as the third argument of showCalendar does.
 */
const oneDay = { disabled: true, callback: () => undefined };

export const examples: AreaExamples = {
  gallery: { 日历: [{ title: '选择后回到这里', Example: Calendars }] },
  properties: { CalendarModal: oneDay, PriceCalendarModal: { ...oneDay, getData } },
};
