import type { BusinessTripReference } from '@/booking/common/search/request';

/** A search for hotels; the same record goes from page to page, and to each server that knows hotels. */
export interface HotelSearchRequest {
  /** Of a city, or of a place in it. */
  DistrictCode: string | null;
  /** 上海, or with the place or the hotel that was chosen there: 上海 , 外滩 */
  DistrictName: string | null;
  /** Only of a place: its name, and where it is. */
  LocationName: string | null;
  Location: { Latitude: number; Longitude: number } | null;
  /** 2027-01-15, by the hotel's calendar. */
  CheckInDate: string;
  CheckOutDate: string;
  OfficeID: string;
  /** In each room. */
  Adult: number;
  Children: number;
  /** From 0 to 17, one for each child in a room. */
  ChildrenAge: number[];
  RoomCount: number;
  Timeout: number;
  ShowLocationData: boolean;
  CityCode?: string | null;
  /** Somebody looks for this hotel alone. */
  HotelID?: string | null;
  Nationality?: string;
  /** Of the first employee who travels on business. */
  StaffCode?: string;
  BTANr?: BusinessTripReference;
}
