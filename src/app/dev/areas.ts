/*
 * Maps the name of each area to its title, its examples and its screens. DevPage lists the entries
 * in the order written here and AreaPage looks one up by its key, which is also the part of the
 * address after /dev/. The screen tables are imported at once, while the examples wait behind
 * import() until a page asks for them.
 */
import { bizScreens } from '@/biz/screens';
import { flightScreens } from '@/booking/flights/screens';
import { hotelScreens } from '@/booking/hotels/screens';
import { orderScreens } from '@/booking/orders/screens';
import { trainScreens } from '@/booking/trains/screens';
import { travellerScreens } from '@/booking/travellers/screens';
import type { AreaExamples } from '@/components/dev/Examples';
import { placeScreens } from '@/components/places/screens';
import { customerScreens } from '@/customers/screens';
import { mediaScreens } from '@/media/screens';
import { olderScreens } from '@/messaging/older/screens';
import { messagingScreens } from '@/messaging/screens';
import { mineScreens } from '@/mine/screens';
import type { ScreenEntry } from '@/navigation';
import { pickerScreens } from '@/pickers/screens';
import { postersScreens } from '@/posters/screens';
import { workbenchScreens } from '@/workbench/screens';

/**
 * Without load the page would list screens alone. Without screens it lists gallery groups alone,
 * as for components and booking; app is the exception.
 */
interface Area {
  title: string;
  load?: () => Promise<{ examples: AreaExamples }>;
  screens?: Record<string, ScreenEntry>;
}

/** The areas of the app, each with a page of its own: /dev/messaging. `app` has all other screens. */
export const areas: Record<string, Area> = {
  components: { title: '控件', load: () => import('@/components/dev') },
  messaging: {
    title: '消息',
    // Wrapped in a function so that the module loads when AreaPage calls it, not when this table
    // is built.
    load: () => import('@/messaging/dev'),
    screens: messagingScreens,
  },
  older: {
    title: '旧版消息',
    // An area nested in another's folder still needs its own entry: messaging does not include
    // these screens.
    load: () => import('@/messaging/older/dev'),
    screens: olderScreens,
  },
  workbench: {
    title: '工作台',
    load: () => import('@/workbench/dev'),
    screens: workbenchScreens,
  },
  posters: { title: '海报', load: () => import('@/posters/dev'), screens: postersScreens },
  media: { title: '视频与文字', load: () => import('@/media/dev'), screens: mediaScreens },
  mine: { title: '我的', load: () => import('@/mine/dev'), screens: mineScreens },
  orders: {
    title: '跟单与行程',
    load: () => import('@/booking/orders/dev'),
    screens: orderScreens,
  },
  customers: { title: '客户', load: () => import('@/customers/dev'), screens: customerScreens },
  biz: { title: '旅客与差旅账号', load: () => import('@/biz/dev'), screens: bizScreens },
  booking: { title: '预订通用', load: () => import('@/booking/common/dev') },
  travellers: {
    title: '旅客资料',
    load: () => import('@/booking/travellers/dev'),
    screens: travellerScreens,
  },
  flights: {
    title: '机票',
    load: () => import('@/booking/flights/dev'),
    screens: flightScreens,
  },
  hotels: { title: '酒店', load: () => import('@/booking/hotels/dev'), screens: hotelScreens },
  trains: { title: '火车票', load: () => import('@/booking/trains/dev'), screens: trainScreens },
  pickers: { title: '日期', load: () => import('@/pickers/dev'), screens: pickerScreens },
  places: {
    title: '地点',
    // The keys of screens also decide what app leaves out. Drop this table from the entry and its
    // registered screens would be listed under app.
    load: () => import('@/components/places/dev'),
    screens: placeScreens,
  },
  app: { title: '应用', load: () => import('./appExamples') },
};
