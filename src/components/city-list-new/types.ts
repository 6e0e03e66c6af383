import type { CityPickResult } from '@/net/places';
import type { FoundHotel } from '@/net/services/DestInfo';

export enum TypesEmum {
  FLIGHT = 'flight',
  HOTEL = 'hotel',
  DOMESTIC = 'Domestic',
  INTERNATIONAL = 'International',
}

export type CityListType = `${TypesEmum.FLIGHT | TypesEmum.HOTEL}`;

/** A city, or a place in one. */
export interface CityPlace extends CityPickResult {
  type?: 'District' | 'Location';
  /** 港澳台 and which of the three, for the cities there. */
  countientName?: string;
  region?: string;
  LocationCode?: string | number;
  LocationID?: string | number;
  LocationName?: string;
  Latitude?: number;
  Longitude?: number;
  /** Where the phone is. */
  address?: string;
}

/** A single hotel, as the service tells of it. */
export interface HotelPlace extends FoundHotel {
  type: 'Hotel';
  row1?: string;
  row2?: string;
}

export type Place = CityPlace | HotelPlace;

/** What each kind of picker hands over. */
export interface PickResults {
  flight: CityPlace;
  hotel: Place;
}
