import type { ScreenEntry } from '@/navigation';

/** Hotels, from the search to the order. */
export const hotelScreens = {
  // Not built yet.
  HotelSearchPage: {} as ScreenEntry,
};
