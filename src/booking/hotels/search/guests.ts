import { locale } from '@/i18n/locale';
import type { HotelSearchRequest } from '../request';
import { counted } from '../show/counted';

/** Who sleeps in a room. */
export type RoomGuests = Pick<HotelSearchRequest, 'Adult' | 'Children' | 'ChildrenAge'>;

export const guestsOf = ({ Adult, Children, ChildrenAge }: RoomGuests): RoomGuests => ({
  Adult,
  Children,
  ChildrenAge,
});

const MOST = 9;
/** With each adult. */
const MOST_CHILDREN = 2;
/** Of a child until somebody tells it. */
const USUAL_AGE = 5;

/** Nothing where a room doesn't take them. */
const allowed = (Adult: number, ChildrenAge: number[]): RoomGuests | undefined => {
  const Children = ChildrenAge.length;
  return Adult > 0 && Adult + Children <= MOST && Children <= MOST_CHILDREN * Adult
    ? { Adult, Children, ChildrenAge }
    : undefined;
};

type Change = (guests: RoomGuests) => RoomGuests | undefined;

/** One more or less of them; nothing where that can't be. */
export const moreAdults: Change = ({ Adult, ChildrenAge }) => allowed(Adult + 1, ChildrenAge);
export const fewerAdults: Change = ({ Adult, ChildrenAge }) => allowed(Adult - 1, ChildrenAge);
export const moreChildren: Change = ({ Adult, ChildrenAge }) =>
  allowed(Adult, [...ChildrenAge, USUAL_AGE]);
export const fewerChildren: Change = ({ Adult, ChildrenAge }) =>
  ChildrenAge.length ? allowed(Adult, ChildrenAge.slice(0, -1)) : undefined;

/** 2成人 1儿童 */
export const guestsText = ({ Adult, Children }: RoomGuests, between = ' ') =>
  counted(Adult, locale.adult) + between + counted(Children, locale.children);
