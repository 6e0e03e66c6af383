/*
 * Names both calendar screens beside one dynamic import that brings them.
 */
import { areaScreens } from '@/navigation';

export const pickerScreens = areaScreens(
  () => import('./lazy'),
  ['CalendarModal', 'PriceCalendarModal'],
);
