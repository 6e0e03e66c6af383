/*
 * Builds sample order forms for development: a round trip at home and one abroad, as the props
 * that FlightOrderPage takes. The example turns these private orders into business ones when it is
 * opened, adding the employee and the breaches, and pushes the page with them. The properties hand
 * the private trip at home to the same page as it stands.
 */
import { demoFlight } from '@/booking/common/dev/demoFlight';
import { OnBusiness } from '@/booking/common/dev/OnBusiness';
import type { AirSummary } from '@/booking/common/flights';
import type { AreaExamples, Example } from '@/components/dev/Examples';
import { daysLater, timeInChina } from '@/i18n/times';
import { screen, type Given, type ScreenProps } from '@/navigation';
import { breaches } from './samples';

/**
 * Ten and sixteen days after today in China, so the return is six days after the way out. The cast
 * is needed because map gives string[] and not a pair.
 */
const days = [10, 16].map((later) => daysLater(timeInChina(), later)) as [string, string];
const guangzhou = { cityCode: 'CAN', cityName: '广州' };
const shanghai = { cityCode: 'SHA', cityName: '上海' };
const tokyo = { cityCode: 'TYO', cityName: '东京' };

type Order = Given<ScreenProps<'FlightOrderPage'>>;

const order = (ticketType: 0 | 1, selectedFlights: AirSummary[]): Order => ({
  param: {
    isPrivate: true,
    ticketType,
    tripType: 1,
    adultQty: 1,
    childQty: 0,
    departureDates: days,
  },
  employee: [],
  selectedFlights,
});

const atHome = order(0, [
  demoFlight(guangzhou, shanghai, days[0]),
  demoFlight(shanghai, guangzhou, days[1]),
]);
const abroad = order(1, [
  demoFlight(guangzhou, tokyo, days[0], 4860),
  demoFlight(tokyo, guangzhou, days[1], 4860),
]);

/**
 * Copies both the flight and its cabin, so atHome, which orderProperties also uses, stays without
 * these breaches. selectedCabin has to be set.
 */
const againstPolicy = ({ selectedCabin, ...flight }: AirSummary): AirSummary => ({
  ...flight,
  selectedCabin: { ...selectedCabin!, BreachPolicy: breaches },
});

const onBusiness = (title: string, given: Order) => (
  <OnBusiness
    title={title}
    open={(navigator, employee) => {
      const passProps = {
        ...given,
        param: { ...given.param, isPrivate: false },
        employee,
        selectedFlights: given.selectedFlights.map(againstPolicy),
      };
      navigator.push({ component: screen('FlightOrderPage'), passProps });
    }}
  />
);

/** Each opens the form; on business only for an employee who is signed in. */
export const orderExamples: Example[] = [
  {
    title: '因公，违背政策',
    Example: () => (
      <>
        {onBusiness('国内往返', atHome)}
        {onBusiness('国际往返', abroad)}
      </>
    ),
  },
];

export const orderProperties: AreaExamples['properties'] = { FlightOrderPage: atHome };
