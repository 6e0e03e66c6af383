import { COLORS } from '@/components/theme';
import { areaScreens } from '@/navigation';

/** Hotels, from the search to the order. */
export const hotelScreens = areaScreens(
  () => import('@/booking/lazy'),
  ['HotelSearchPage', 'HotelListPage', 'HotelDetailPage', 'HotelOrderFillPage'],
  { HotelSearchPage: { background: COLORS.containerBg } },
);
