import { bizScreens } from '../biz/screens';
import { travellerScreens } from '../booking/travellers/screens';
import { messagingScreens } from '../messaging/screens';
import { mineScreens } from '../mine/screens';
import { areaScreens, registerScreens, type ScreenEntry } from '../navigation';
import { workbenchScreens } from '../workbench/screens';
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
  ...workbenchScreens,
  ...mineScreens,
  ...bizScreens,
  ...travellerScreens,
  // Left out of the builds that people get.
  ...(process.env.EXPO_PUBLIC_DEV_PAGE
    ? areaScreens(() => import('./dev/DevPage'), ['DevPage'])
    : {}),
  // Not built yet.
  VideoDetailPage: {} as ScreenEntry,
  HotelSearchPage: {} as ScreenEntry,
  BizTravelHome: {} as ScreenEntry,
};

type AppScreens = typeof screens;

declare module '../navigation/screens' {
  interface Screens extends AppScreens {}
}

registerScreens(screens, standIns);
