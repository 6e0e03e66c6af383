/*
 * Draws the chosen flights of an order in one card, leg after leg, together with what a traveller
 * of one age group pays. getFlightInfo and getCabinInfo shape the rows from the same order and leg
 * index. With ticketType 0 a price row follows each leg, otherwise a single one follows the last
 * leg. Being an observer, the component draws again when observable data that it reads changes.
 */
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { flightsOf } from '@/booking/common/flights/flightsOf';
import { totalYuan } from '@/booking/common/money';
import type { FlightOrderProps } from '@/booking/common/screenProps';
import { CabinPriceRow } from '@/booking/common/show/CabinPriceRow';
import { FlightLegCard } from '@/booking/common/show/FlightLegCard';
import { cityOf } from '@/booking/common/show/flightTexts';
import { Card } from '@/components/Card';
import { COLORS, SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import type { PassengerAgeSection } from '@/net/services/PassengerInfo';
import { backToLeg, hasLegList } from '../list/backToLeg';
import { ticketPrice } from './ticketPrices';

interface Ordered extends Pick<FlightOrderProps, 'param' | 'selectedFlights'> {
  /** Whose price shows. */
  age?: PassengerAgeSection;
}

/** 去, 回, or the number of the leg. */
function getLeg({ param: { departureDates } }: Ordered, leg: number) {
  // Three or more departure dates give numbered legs, so leg 0 shows as "1". With one or two dates
  // leg 0 is the way out and leg 1 the way back.
  if (departureDates.length > 2) return String(leg + 1);
  return leg ? locale.booking_return : locale.booking_go;
}

const getFlightInfo = (order: Ordered, leg: number) => {
  // The leg must be an index into selectedFlights, as nothing here checks it. The component keeps
  // to that by mapping over the same array.
  const flight = order.selectedFlights[leg]!;
  const city = `${cityOf(flight.Departure)} - ${cityOf(flight.Arrival)}`;
  return {
    title: { leg: getLeg(order, leg), date: flight.DepartureDate, city },
    list: flightsOf(flight),
  };
};

/** What one traveller pays for it, as the order bills it. At home each leg has a price, abroad the last one. */
function getCabinInfo({ param, selectedFlights, age = 'ADT' }: Ordered, leg: number) {
  const flight = selectedFlights[leg]!;
  const { CabinName, DiscountRate } = flight.selectedCabin ?? {};
  // Prices this one flight. Abroad the row is drawn for the last leg alone, so the price of the
  // whole journey is read from the last flight.
  const { ticket, tax } = ticketPrice([flight], age);
  // At home Price is the ticket alone and the tax goes into the line beneath. Abroad Price comes
  // from totalYuan over both, and the line beneath names the two parts.
  if (param.ticketType === 0)
    return {
      CabinName,
      DiscountRate,
      Price: ticket,
      ExtraPrice: `${locale.flights_enginePlusFuel}:¥${tax}`,
    };
  const parts = `${locale.booking_ticket_price}¥${ticket} ${locale.booking_taxation}¥${tax}`;
  return { CabinName, DiscountRate, Price: totalYuan([ticket, tax]), ExtraPrice: parts };
}

/** The chosen flights, each with the way back to where it was chosen. */
export const OrderedFlights = observer((order: Ordered) => {
  const { navigator } = usePage()!;
  const { param, selectedFlights } = order;
  // Both hasLegList and backToLeg look for the page by this name. Where hasLegList finds none for
  // a leg, its card gets no onBackPress.
  const list = param.ticketType === 0 ? 'DomesticFlightListPage' : 'IntlFlightListPage';
  return (
    <Card style={styles.flights}>
      {selectedFlights.map((flight, leg) => (
        <Fragment key={leg}>
          {leg > 0 && <View style={styles.line} />}
          <FlightLegCard
            data={getFlightInfo(order, leg)}
            onBackPress={
              hasLegList(navigator, list, leg) ? () => backToLeg(navigator, list, leg) : undefined
            }
          />
          {(param.ticketType === 0 || leg === selectedFlights.length - 1) && (
            <CabinPriceRow
              data={getCabinInfo(order, leg)}
              endorseText={flight.selectedCabin?.Rule || locale.flights_rulesOfAirline}
            />
          )}
        </Fragment>
      ))}
    </Card>
  );
});

const styles = StyleSheet.create({
  flights: { gap: SPACE.s },
  line: { height: 1, marginHorizontal: -SPACE.m, backgroundColor: COLORS.background },
});
