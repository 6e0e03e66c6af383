import { bookingSettings } from '@/booking/common/settings';
import type { Place } from '@/components/city-list-new';
import { locale } from '@/i18n/locale';
import { dayOf, daysLater, dayText, nightsBetween, showTime, timeInChina } from '@/i18n/times';
import { calendarApi } from '@/pickers';
import type { HotelSearchRequest } from '../request';

/** Codes of places begin with that of their country. */
const isInChina = ({ DistrictCode }: Pick<HotelSearchRequest, 'DistrictCode'>) =>
  !!DistrictCode?.startsWith('CN');

/** The first day for which there are rooms: today, by the clock of the hotel if it is known. */
export const firstDay = (request: Pick<HotelSearchRequest, 'DistrictCode'>) =>
  isInChina(request) ? dayOf(timeInChina()) : dayText(new Date());

/** From tomorrow on, for a night. */
const newDays = (request: Pick<HotelSearchRequest, 'DistrictCode'>) => {
  const today = firstDay(request);
  return { CheckInDate: daysLater(today, 1), CheckOutDate: daysLater(today, 2) };
};

export const newRequest = (): HotelSearchRequest => ({
  DistrictCode: null,
  DistrictName: null,
  LocationName: null,
  Location: null,
  ...newDays({ DistrictCode: null }),
  OfficeID: bookingSettings.hotelSearchOfficeId,
  Adult: 1,
  Children: 0,
  ChildrenAge: [],
  RoomCount: 1,
  Timeout: 30,
  ShowLocationData: true,
});

/** Between a city and what was chosen in it. */
const IN_CITY = ' , ';

/** 上海 of 上海 , 外滩 */
export const cityOf = ({ DistrictName }: HotelSearchRequest) =>
  DistrictName?.split(IN_CITY, 1)[0] ?? '';

const codeOf = (code: string | number | null | undefined) =>
  code === null || code === undefined ? null : String(code);

/** Where somebody wants to sleep: in a city, near a place, or in one hotel. */
export function destinationOf(place: Place): Partial<HotelSearchRequest> {
  if (place.type === 'Hotel')
    return {
      HotelID: String(place.HotelID),
      Location: null,
      DistrictCode: place.DistrictCode,
      DistrictName: [place.DistrictName, place.HotelName || place.HotelEName].join(IN_CITY),
    };
  const { cityName, cityCode, LocationName = null } = place;
  if (place.type !== 'Location')
    return {
      HotelID: null,
      Location: null,
      LocationName: null,
      DistrictCode: cityCode,
      CityCode: cityCode,
      DistrictName: cityName,
    };
  const { Latitude, Longitude } = place;
  return {
    HotelID: null,
    Location: { Latitude: Latitude!, Longitude: Longitude! },
    LocationName,
    DistrictCode: codeOf(place.LocationCode),
    CityCode: null,
    DistrictName: [cityName, LocationName].join(IN_CITY),
  };
}

type Days = Pick<HotelSearchRequest, 'CheckInDate' | 'CheckOutDate'>;

/** A stay from another day on. It lasts at least a night. */
const withCheckIn = ({ CheckOutDate }: Days, CheckInDate: string): Days => ({
  CheckInDate,
  CheckOutDate: CheckOutDate > CheckInDate ? CheckOutDate : daysLater(CheckInDate, 1),
});

type OnDays = (days: Days) => void;

export const chooseCheckIn = (request: HotelSearchRequest, onChoose: OnDays) =>
  calendarApi.showCalendar(firstDay(request), null, true, (day) =>
    onChoose(withCheckIn(request, day)),
  );

export const chooseCheckOut = ({ CheckInDate }: HotelSearchRequest, onChoose: OnDays) =>
  calendarApi.showCalendar(daysLater(CheckInDate, 1), null, true, (CheckOutDate) =>
    onChoose({ CheckInDate, CheckOutDate }),
  );

export const nightsOf = ({ CheckInDate, CheckOutDate }: Days) =>
  nightsBetween(CheckInDate, CheckOutDate) ?? 0;

/** An earlier search for the form. A stay that would have begun by now becomes that of a new one. */
export const takenUp = (entry: HotelSearchRequest): HotelSearchRequest => ({
  ...entry,
  ...(entry.CheckInDate < firstDay(entry) && newDays(entry)),
});

/** The first thing that keeps the hotels from being looked for. */
export function problemOf(request: HotelSearchRequest) {
  const { DistrictCode, Location, HotelID, CheckInDate } = request;
  if (!DistrictCode && !Location && !HotelID) return locale.hotels_BusinessCityHint;
  return CheckInDate < firstDay(request) ? locale.hotels_InTimeLessThanNowTime : undefined;
}

/** 上海 , 外滩 1.15-1.17 */
export function getHistoryItemText(entry: HotelSearchRequest) {
  const { DistrictName, DistrictCode, CheckInDate, CheckOutDate } = entry;
  const name = (locale.lang === 'EN' && DistrictCode) || DistrictName;
  return `${name} ${showTime(CheckInDate, 'M.D')}-${showTime(CheckOutDate, 'M.D')}`;
}
