/*
 * Picks the flights out of a trade's orders and draws them in one card, followed by a single list
 * of the people who fly. Each flight shows its legs first and its fares after them. The full list
 * of orders travels down along with the single flight, because legs, fares and the fate of a
 * ticket are worked out against the other orders too.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { isFlight } from '@/booking/common/codes';
import { useAirlineNames, withAirlineNames } from '@/booking/common/show/airlineNames';
import { CabinPriceRow } from '@/booking/common/show/CabinPriceRow';
import { FlightLegCard } from '@/booking/common/show/FlightLegCard';
import { OrderPeople } from '@/booking/common/show/OrderPeople';
import { flightFares, flightLegs } from '@/booking/common/trade/flightLegs';
import type { MergedOrder } from '@/booking/common/trade/mergedTrade';
import { fateOf } from '@/booking/common/trade/ticketStates';
import { FormCard, Inside } from '@/components/form/FormCard';
import { COLORS, SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { flightPeople } from './people';

/** All flights of an order with what became of them, and whoever flies. */
export const FlightCard = observer(({ orders }: { orders: readonly MergedOrder[] }) => {
  const flights = orders.filter(({ OrderType }) => isFlight(OrderType));
  const hasFlights = flights.length > 0;
  // Stands before the return below because hooks may not be skipped between renders. The flag
  // tells it whether there are flights to name airlines for.
  useAirlineNames(hasFlights);
  if (!hasFlights) return null;
  return (
    <FormCard title={locale.order_flights}>
      <Inside>
        {flights.map((order, place) => (
          <View key={place} style={[styles.order, place > 0 && styles.next]}>
            <Flights orders={orders} order={order} />
          </View>
        ))}
        <OrderPeople people={flightPeople(orders, flights)} />
      </Inside>
    </FormCard>
  );
});

interface FlightsProps {
  orders: readonly MergedOrder[];
  order: MergedOrder;
}

const Flights = observer(({ orders, order }: FlightsProps) => {
  const { Passengers } = order;
  // The flight counts as over once each passenger's ticket has left it. The length is tested
  // first, since every() is true for an empty list, and a ticket without a known fate keeps the
  // flight current.
  const isOver = Passengers.length > 0 && Passengers.every((one) => fateOf(orders, one)?.hasLeft);
  return (
    <>
      {flightLegs(orders, order).map((leg, place) => (
        <FlightLegCard key={place} data={withAirlineNames(leg)} isOver={isOver} />
      ))}
      {flightFares(orders, order).map((fare, place) => (
        <CabinPriceRow key={place} data={fare} endorseText={fare.Rule} />
      ))}
    </>
  );
});

const styles = StyleSheet.create({
  order: { gap: SPACE.s, paddingBottom: SPACE.xs },
  next: {
    paddingTop: SPACE.s,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
  },
});
