/*
 * Takes a test from a search to a form that is filled in. `stayIn` makes the search, `checkedRate`
 * has the agency price and confirm it, `orderOf` opens a store on the result, and `fillIn` edits
 * its guests. Give the same search to `checkedRate` and `orderOf`, so that the rate fits the rooms
 * of the form.
 */
import { booker } from '@/booking/common/order/testing';
import { daysLater, timeInChina } from '@/i18n/times';
import type { HotelOrderProps } from '../pages';
import { readRate, type HotelRate } from '../rates';
import type { HotelSearchRequest } from '../request';
import { newRequest } from '../search/searchRequest';
import type { HotelGuest } from './guests';
import { HotelOrderStore } from './HotelOrderStore';

/** For tests: orders of rooms that the local agency sells. */

export const stayIn = (more: Partial<HotelSearchRequest> = {}): HotelSearchRequest => ({
  ...newRequest(),
  DistrictCode: 'CNSHA',
  DistrictName: '上海',
  CheckInDate: daysLater(timeInChina(), 20),
  CheckOutDate: daysLater(timeInChina(), 22),
  ...more,
});

/** 悦行商务酒店, of which some rooms are in trouble. */
const SHANGHAI = '10092';

/**
 * One answer while prices are gathered; `checkedRate` uses the list of the completed one.
 */
interface Prices {
  RateList: HotelRate[];
  IsCompleted: boolean;
}
/** As `testAgency` has it. */
interface Agency {
  xml: (serving: string, args: unknown) => Promise<unknown>;
}

/** The first rate that is meant, as its supplier has confirmed it. */
export async function checkedRate(
  agency: Agency,
  param: HotelSearchRequest,
  isMeant: (rate: HotelRate) => boolean = () => true,
  HotelID = SHANGHAI,
) {
  const ask = (method: string, args: object) =>
    agency.xml(`HotelService.MainService.Serving.${method}`, args);
  // The hotel is put over that of the search and goes into both the pricing and the check.
  const stay = { ...param, HotelID };
  const started = (await ask('HotelPriceAsync', stay)) as { AsyncId: string };
  let prices: Prices;
  // Asks at least once and again without a pause until the prices are complete; an agency that
  // never completes them would keep the test here.
  do prices = (await ask('HotelPriceAsyncResult', started)) as Prices;
  while (!prices.IsCompleted);
  // The rate's fields go over those of the stay. If no rate is meant, `find` gives undefined,
  // which spreads to nothing, and the check is asked without a rate.
  const { Rate } = (await ask('VerifyRoom', { ...stay, ...prices.RateList.find(isMeant) })) as {
    Rate: unknown;
  };
  return readRate(Rate)!;
}

export const orderOf = (
  data: HotelRate,
  param: HotelSearchRequest,
  more: Partial<HotelOrderProps> = {},
) => {
  // Always this hotel: a test that checked a rate of another one has to pass its own `detail` in
  // `more`.
  const detail = { HotelID: SHANGHAI, HotelName: '悦行商务酒店' };
  const chosen = { param, detail, data, isPrivate: true, employee: [], shownPrice: 0 };
  return new HotelOrderStore({ ...chosen, ...more }, booker);
};

/** Types in everybody, room by room. */
export const fillIn = (store: HotelOrderStore, ...guests: Partial<HotelGuest>[]) =>
  store.occupants.forEach((room, index) =>
    room.forEach((_, place) =>
      store.editGuest(index, place, (one) => ({
        ...one,
        Sex: 1,
        ...guests[index * room.length + place],
      })),
    ),
  );
