/*
 * Steps a day back or on, or opens the calendar, between the first and the last day on sale. Days
 * are compared as strings, which follows the calendar for the form "2027-01-21".
 */
import { observer } from 'mobx-react-lite';
import { DateBar } from '@/booking/common/show/ListBars';
import { daysLater } from '@/i18n/times';
import { calendarApi } from '@/pickers';
import { firstDay, isOnSale, lastDay } from '../days';

interface Props {
  store: { readonly day: string; setDepartureDate: (day: string) => void };
}

/** The day of travel, and the ways to another one for which there are tickets. */
export const TrainDays = observer(({ store }: Props) => {
  // `setDepartureDate` is called without its store, so it must be bound.
  const { day, setDepartureDate } = store;
  const move = (days: number) => () => {
    // Reads the store on the press, not the `day` of the last render, so quick presses add up.
    const next = daysLater(store.day, days);
    if (isOnSale(next)) setDepartureDate(next);
  };
  return (
    <DateBar
      day={day}
      hasBefore={day > firstDay()}
      hasAfter={day < lastDay()}
      onBefore={move(-1)}
      onAfter={move(1)}
      onChoose={() => calendarApi.showCalendar(firstDay(), lastDay(), true, setDepartureDate)}
    />
  );
});
