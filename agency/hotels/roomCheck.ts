import { refuse } from '../refusal';
import { findHotel } from './catalogue';
import { offersOf, type Offer } from './rates';
import type { Stay } from './stays';

/** More for each night, once somebody wants the room. */
const DEARER = 30;

export interface Chosen {
  HotelID: string;
  Vendor: string;
  VendorRateCode: string;
}

/** An offer as it stands when a supplier is asked for it, or nothing when somebody else was faster. */
export function currentOffer({ HotelID, Vendor, VendorRateCode }: Chosen, stay: Stay) {
  const found: Offer =
    offersOf(findHotel(HotelID), stay).find(
      ({ supplier, room, terms }) =>
        supplier === Vendor && `${room.code}-${terms.code}` === VendorRateCode,
    ) ?? refuse('没有这个房价，请重新查询');
  if (found.room.fate === 'gone') return undefined;
  return found.room.fate === 'dearer' ? { ...found, price: found.price + DEARER } : found;
}
