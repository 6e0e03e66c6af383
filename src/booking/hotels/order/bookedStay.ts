import type { HotelOrderProps } from '../pages';
import type { OccupantsQty, Room } from './guests';

/** Who sleeps where, for how long, at which rate. */
export interface BookedStay extends Pick<HotelOrderProps, 'param' | 'detail' | 'data'> {
  isPrivate: boolean;
  rooms: readonly Room[];
  /** Of each room. */
  qty: OccupantsQty;
  nights: number;
  Nationality: string;
}
