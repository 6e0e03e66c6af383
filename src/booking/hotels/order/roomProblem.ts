import { locale } from '@/i18n/locale';
import type { HotelSearchRequest } from '../request';
import { counted } from '../show/counted';
import { ageOf, isAdult, type OccupantsQty, type Room } from './guests';

/** 每间客房请添加2成人 1儿童旅客 */
export const guestsAsked = ({ Adult, Children }: OccupantsQty) =>
  locale.hotels_addToEachRoom +
  counted(Adult, locale.adult) +
  (Children > 0 ? ` ${Children}${locale.hotels_childGuests}` : '');

/** Children who sleep in a room, by their ages: each of them was searched for. */
const agesIn = (room: Room) =>
  room
    .filter((guest) => !isAdult(guest))
    .map((guest) => ageOf(guest)!)
    .sort((one, other) => one - other)
    .join();

/** Why these people can't sleep in these rooms: the rate was for others. */
export function roomProblem(
  rooms: readonly Room[],
  qty: OccupantsQty,
  { ChildrenAge }: Pick<HotelSearchRequest, 'ChildrenAge'>,
): string | undefined {
  const isAsAsked = (room: Room) =>
    room.filter(isAdult).length === qty.Adult && room.length === qty.Adult + qty.Children;
  if (!rooms.every(isAsAsked)) return guestsAsked(qty);
  const ages = [...ChildrenAge].sort((one, other) => one - other).join();
  const isOfAge = (room: Room) => agesIn(room) === ages;
  return qty.Children > 0 && !rooms.every(isOfAge) ? locale.hotels_otherAges : undefined;
}
