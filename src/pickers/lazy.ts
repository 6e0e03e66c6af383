/** The screens that load with the first of them. */
export { CalendarModal } from './CalendarModal';
export { PriceCalendarModal } from './PriceCalendarModal';
