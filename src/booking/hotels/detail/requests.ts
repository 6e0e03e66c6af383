import { bookingSettings } from '@/booking/common/settings';
import { answerOf, Unreadable } from '@/net/answers';
import { packedCall } from '@/net/packedCall';
import { listOrNone, record, textOrNumber, yes, type Shape, type Shaped } from '@/net/shapes';
import { settings } from '@/settings';
import { readHotel, type HotelSummary } from '../hotels';
import { readRate, type HotelRate } from '../rates';
import type { HotelSearchRequest } from '../request';

/** An operation whose answer has to have a shape. */
function hotelCall<Request extends object, Answer>(method: string, shape: Shape<Answer>) {
  const call = packedCall<Request>(`HotelService.MainService.Serving.${method}`, settings.hotelUrl);
  return async (request: Request, signal?: AbortSignal) => {
    const answer = shape(await answerOf(() => call(request, signal)));
    if (answer === undefined) throw new Unreadable();
    return answer;
  };
}

/** Whom the suppliers take for the one who asks. */
const customer = {
  CustomerUserAgent: bookingSettings.hotelUserAgent,
  CustomerIpAddress: null,
};

/** A hotel, and the days and guests that its rooms are wanted for. */
export type HotelStay = HotelSearchRequest & Pick<HotelSummary, 'HotelID'>;

const hotelDetail = hotelCall('HotelDetail', record({ Hotel: readHotel }));

/** All that is known of a hotel. */
export async function getHotelDetail(
  { HotelID, CheckInDate, CheckOutDate }: HotelStay,
  signal: AbortSignal,
) {
  const OfficeID = bookingSettings.hotelDetailOfficeId;
  const stay = { HotelID, CheckInDate, CheckOutDate, OfficeID, Location: null };
  const { Hotel } = await hotelDetail({ ...stay, ...customer }, signal);
  return Hotel;
}

const priceAsync = hotelCall<HotelStay, { AsyncId: string }>(
  'HotelPriceAsync',
  record({ AsyncId: textOrNumber }),
);

/** Begins to ask the suppliers, and answers what to ask for their rates with. */
export const getHotelPriceAsyncId = async (stay: HotelStay, signal: AbortSignal) =>
  (await priceAsync(stay, signal)).AsyncId;

const readPrices = record({ RateList: listOrNone(readRate), IsCompleted: yes });
export type HotelPrices = Shaped<typeof readPrices>;

const priceResult = hotelCall('HotelPriceAsyncResult', readPrices);

/** All rates that have come in so far, held against the travel policy of an employee. */
export const getHotelPrice = (
  AsyncId: string,
  StaffCode: string | undefined,
  signal: AbortSignal,
) => priceResult({ AsyncId, ...customer, ...(StaffCode && { StaffCode }) }, signal);

type RateCodes = Pick<HotelRate, 'Vendor' | 'VendorCityID' | 'VendorHotelID' | 'VendorRateCode'>;

/** Asks the supplier whether a room can still be had, and for how much. */
const checkRoom = hotelCall<HotelStay & RateCodes, { Rate: HotelRate }>(
  'VerifyRoom',
  record({ Rate: readRate }),
);

export async function verifyRoom(stay: HotelStay, rate: RateCodes, signal: AbortSignal) {
  const { Vendor, VendorCityID, VendorHotelID, VendorRateCode } = rate;
  const codes = { Vendor, VendorCityID, VendorHotelID, VendorRateCode };
  return (await checkRoom({ ...stay, ...codes }, signal)).Rate;
}
