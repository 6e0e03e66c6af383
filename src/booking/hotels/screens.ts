import type { ComponentType } from 'react';
import { COLORS } from '@/components/theme';
import { areaScreens, type ScreenEntry } from '@/navigation';
import type { HotelDetailProps } from './pages';

/** Hotels, from the search to the order. */
export const hotelScreens = {
  ...areaScreens(
    () => import('@/booking/lazy'),
    ['HotelSearchPage', 'HotelListPage', 'HotelOrderFillPage'],
    { HotelSearchPage: { background: COLORS.containerBg } },
  ),
  // Not built yet.
  HotelDetailPage: {} as ScreenEntry<ComponentType<HotelDetailProps>>,
};
