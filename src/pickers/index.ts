import { ModalBox } from '@/components/ModalBox';
import { screen } from '@/navigation';
import type { CalendarOptions } from './CalendarStore';
import type { DateValue } from './days';

export type { DatePriceEntry } from './CalendarStore';

type ShowCalendar<More extends unknown[] = []> = (
  /** The first and the last day to choose from, such as "2027-01-31". */
  minDate: DateValue,
  maxDate: DateValue,
  /** One day is all; else one there and one back. */
  single: boolean,
  /** Not called when the calendar is closed without a choice. */
  callback: CalendarOptions['callback'],
  /** What the two days are called. */
  tabLabels?: readonly string[] | null,
  ...more: More
) => void;

/** Lets people choose a day, or the days of a journey there and back. */
export const calendarApi: { showCalendar: ShowCalendar } = {
  showCalendar(minDate, maxDate, disabled, callback, defaultValues) {
    const options = { minDate, maxDate, disabled, callback, defaultValues };
    ModalBox.set(screen('CalendarModal'), options);
  },
};

/** The same with a price below each day, once `getData` has brought the prices. */
export const priceCalendarApi: { showCalendar: ShowCalendar<[CalendarOptions['getData']?]> } = {
  showCalendar(minDate, maxDate, disabled, callback, defaultValues, getData) {
    const options = { minDate, maxDate, disabled, callback, defaultValues, getData };
    ModalBox.set(screen('PriceCalendarModal'), options);
  },
};
