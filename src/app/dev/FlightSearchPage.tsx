/*
 * Offers two buttons that each add a flight there and a flight back to the store of a travel
 * application and then close the page. A store without referenceTrips cannot take them, so Missing
 * is shown instead.
 */
import { StyleSheet, View } from 'react-native';
import { demoFlight } from '@/booking/common/dev/demoFlight';
import { addReferenceFlights } from '@/booking/common/flights/referenceFlights';
import type { FlightSearchProps } from '@/booking/common/screens';
import { Button } from '@/components/Button';
import { HostScreen } from '@/components/HostScreen';
import { SPACE } from '@/components/theme';
import { dateToString } from '@/i18n/dates';
import { usePage } from '@/navigation';
import { Missing } from '../standIns';

type Trip = NonNullable<FlightSearchProps['store']>;
/**
 * The same store with referenceTrips no longer optional; isReference narrows to it.
 */
type ReferenceTrip = Trip & Pick<Required<Trip>, 'referenceTrips'>;

/**
 * False for no store at all as well; an empty array still passes.
 */
const isReference = (store?: Trip): store is ReferenceTrip => !!store?.referenceTrips;

/**
 * Given to both flights for ticketType 1; for 0 demoFlight gets no price.
 */
const PRICE_ABROAD = 4860;

/** There and back, on the first day of the trip and on its last one. */
function flightsFor({ departures, arrivals, departureDates }: Trip, ticketType: 0 | 1) {
  // Takes the first city of each list and needs both a first and a second date. The way back swaps
  // the cities and uses the second date.
  const [from, to] = [departures[0]!, arrivals[0]!];
  const [start, end] = departureDates.map((date) => dateToString(new Date(date), 'yyyy-MM-dd'));
  const price = ticketType ? PRICE_ABROAD : undefined;
  return [demoFlight(from, to, start!, price), demoFlight(to, from, end!, price)];
}

/** Until there is a search for flights: finds two for a travel application. */
export function FlightSearchPage(props: FlightSearchProps) {
  const { store, title, navigator } = props;
  // Called before the early return, since hooks have to run in the same order on every render.
  const page = usePage();
  if (!isReference(store)) return <Missing {...props} />;
  const choose = (ticketType: 0 | 1) => {
    // The copy carries the chosen ticketType without writing it into the store itself.
    addReferenceFlights(store, flightsFor(store, ticketType), { ...store, ticketType });
    page?.pop();
  };
  return (
    <HostScreen title={title} navigator={navigator}>
      <View style={styles.choices}>
        <Button onClick={() => choose(0)}>选两个国内航班</Button>
        <Button onClick={() => choose(1)}>选两个国际航班</Button>
      </View>
    </HostScreen>
  );
}

const styles = StyleSheet.create({
  choices: { padding: SPACE.m, gap: SPACE.m },
});
