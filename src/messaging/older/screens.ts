import { areaScreens } from '@/navigation';

/** The older screens of messaging, by name like all others. */
export const olderScreens = areaScreens(
  () => import('./lazy'),
  ['ChatRoomPage', 'ConversationListPage', 'ImLoginPage', 'PathPage', 'SystemNoticeListPage'],
);
