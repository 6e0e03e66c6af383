import { areaScreens, WEB_VIEW } from '@/navigation';

/** Pages of the mobile website. */
export const webScreens = areaScreens(
  () => import('./lazy'),
  ['CustomWebView', 'WebPage', 'HomeWebTab', 'TravelNotesWebTab'],
  { CustomWebView: { kind: WEB_VIEW } },
);
