import { bookingSettings } from '@/booking/common/settings';
import { locale } from '@/i18n/locale';
import { answerOf, Refused, Unreadable } from '@/net/answers';
import { serviceCall } from '@/net/facade';
import {
  amount,
  anyOf,
  listOf,
  listOrNone,
  number,
  record,
  textOrNumber,
  word,
  yes,
  type Shape,
  type Shaped,
} from '@/net/shapes';
import { readHotel } from '../hotels';
import type { HotelSearchRequest } from '../request';
import { ownAddress } from '../search/ownAddress';

const prices = listOf(record({ Label: word, MaxPrice: number, MinPrice: number }));

/** What the hotels of a search can be filtered by. */
const readSummary = record(
  {},
  {
    Businesses: listOf(record({ Name: word, Code: textOrNumber })),
    Prices: prices,
    Stars: listOf(record({ Label: word, Star: anyOf(number, listOf(number)) })),
    Brands: listOf(record({ EName: word, ID: anyOf(number, textOrNumber) })),
  },
);
export type HotelListSummary = Shaped<typeof readSummary>;

const readBegun = record({ AsyncId: textOrNumber }, { Data: readSummary });

const readPage = record(
  { IsCompleted: yes, HotelList: listOrNone(readHotel), TotalResults: amount },
  { Summary: record({}, { Prices: prices }) },
);
export type HotelPage = Shaped<typeof readPage>;

export type HotelSorter =
  { Sortord: 'Default' } | { Sortord: 'Price' | 'Star'; Ascending: boolean };

/** An empty list lets all through. */
export interface HotelFilter {
  Price: { Ranges: { MaxPrice: number; MinPrice: number }[] };
  Star: { Stars: number[] };
  Location: { Locations: string[] };
  Brand: { Brands: (number | string)[] };
}

export interface HotelSummaryQuery {
  AsyncId: string;
  /** From 0. */
  PageNo: number;
  Filter: Partial<HotelFilter> & { Keywords: { HotelName: string } };
  Sorter: HotelSorter;
  /** False once the summary is known for all hotels. */
  ShowSummaryData?: false;
}

export const PAGE_SIZE = 20;

/** What a server has answered, in its shape. */
async function resultOf<Result, Request>(
  call: (request: Request, signal?: AbortSignal) => Promise<{ Result?: unknown } | null>,
  request: Request,
  signal: AbortSignal,
  shape: Shape<Result>,
) {
  const { Result } = await answerOf(() => call(request, signal));
  const result = shape(Result);
  if (result === undefined) throw new Unreadable();
  return result;
}

const summaryGetID = serviceCall<{ Result?: unknown }>('ASHotel.HotelSummaryGetID');
const summaryGetResult = serviceCall<{ Result?: unknown }>('ASHotel.HotelSummaryGetResult');

/** Begins a search, and answers what to ask for its hotels with. */
export function beginSearch(request: HotelSearchRequest, signal: AbortSignal) {
  // With its own code a city needs neither.
  const district = request.CityCode ? { DistrictCode: undefined, DistrictName: undefined } : {};
  const search = { ...request, ...district, UserInfo: { IP: ownAddress() } };
  return resultOf(summaryGetID, search, signal, readBegun);
}

/** Servers forget a search after a while. */
const searchAnew = (error: unknown) =>
  error instanceof Refused && error.reason
    ? new Refused(error.reason + locale.hotels_searchAnew)
    : error;

/** A page of the hotels that were found by now. */
export const fetchHotels = (query: HotelSummaryQuery, signal: AbortSignal) =>
  resultOf(
    summaryGetResult,
    {
      ...query,
      PageSize: PAGE_SIZE,
      CustomerUserAgent: bookingSettings.hotelUserAgent,
      CustomerIpAddress: null,
    },
    signal,
    readPage,
  ).catch((error: unknown) => {
    throw searchAnew(error);
  });
