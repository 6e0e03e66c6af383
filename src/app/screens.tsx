import { bizScreens } from '@/biz/screens';
import { flightScreens } from '@/booking/flights/screens';
import { hotelScreens } from '@/booking/hotels/screens';
import { orderScreens } from '@/booking/orders/screens';
import { trainScreens } from '@/booking/trains/screens';
import { travellerScreens } from '@/booking/travellers/screens';
import { placeScreens } from '@/components/places/screens';
import { customerScreens } from '@/customers/screens';
import { mediaScreens } from '@/media/screens';
import { olderScreens } from '@/messaging/older/screens';
import { messagingScreens } from '@/messaging/screens';
import { mineScreens } from '@/mine/screens';
import { areaScreens, registerScreens } from '@/navigation';
import { pickerScreens } from '@/pickers/screens';
import { postersScreens } from '@/posters/screens';
import { workbenchScreens } from '@/workbench/screens';
import { legalScreens } from './legal/screens';
import * as standIns from './standIns';
import { webScreens } from './web/screens';

/**
 * Every screen by the name under which others open it: `screen('ServiceAgreement')`. Each area
 * brings a list of its own. The code loads when a screen is first shown.
 */
const screens = {
  ...areaScreens(() => import('./Login'), ['Login']),
  ...areaScreens(() => import('./signedIn'), ['Index']),
  ...areaScreens(() => import('./WelcomePager'), ['WelcomePager']),
  ...legalScreens,
  ...webScreens,
  ...messagingScreens,
  ...olderScreens,
  ...workbenchScreens,
  ...postersScreens,
  ...mediaScreens,
  ...mineScreens,
  ...orderScreens,
  ...customerScreens,
  ...bizScreens,
  ...travellerScreens,
  ...flightScreens,
  ...hotelScreens,
  ...trainScreens,
  ...pickerScreens,
  ...placeScreens,
  // Left out of the builds that people get.
  ...(process.env.EXPO_PUBLIC_DEV_PAGE ? areaScreens(() => import('./dev/lazy'), ['DevPage']) : {}),
};

/**
 * Taken from the map itself, so that names and types cannot drift apart.
 */
type AppScreens = typeof screens;

/**
 * Declaration merging: the navigation module learns the names without importing this one, which
 * itself imports the navigation.
 */
declare module '@/navigation/screens' {
  interface Screens extends AppScreens {}
}

// Runs as a side effect of importing this module, so the import has to come before the first
// screen is opened by name.
registerScreens(screens, standIns);
