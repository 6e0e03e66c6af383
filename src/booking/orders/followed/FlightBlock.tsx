/*
 * Draws the flights of one order line as a block: heading, each flight with its plane, then prices
 * and travellers. Between two flights stands either the wait at a stop or, when the direction
 * changes, the day of the flight back. Times are texts without a zone, which decides where
 * durations may be worked out. routeOf and flightTime hold the rules for texts and can be used
 * apart from the component.
 */
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Product } from '@/booking/common/codes';
import { showYuan } from '@/booking/common/money';
import { Block, Line, Total } from '@/booking/common/show/Block';
import { airlineLogo } from '@/booking/common/show/flightTexts';
import { lineKind } from '@/booking/common/show/names';
import { BETWEEN } from '@/booking/common/show/surfaces';
import { Way } from '@/booking/common/show/Way';
import { Photo } from '@/components/Photo';
import { COLORS, TEXT } from '@/components/theme';
import { clock, dayMark, hoursAndMinutes, minutesBetween, showTime } from '@/i18n/times';
import { CabinInfo } from '@/net/services/CabinInfo';
import { Text } from '@/platform/Text';
import type { ShownLine } from './blocks';
import type { Flight } from './records';
import { Travellers } from './Travellers';

interface Props {
  line: ShownLine;
  /**
   * Called with codes as the flights hold them, so it must accept undefined.
   */
  getAirportName: (code: string | undefined) => string;
}

/** 01.21(星期四) */
const longDay = (time: string | undefined) => showTime(time, 'MM.DD(dddd)');

/** Only the ends of the whole trip, unless it leads back to its start. */
export function routeOf(places = '') {
  // '广州-北京-哈尔滨' becomes '广州-哈尔滨'. '广州-东京-广州' stays whole, since its ends alone would read '广州-广州'
  // and hide where the trip went.
  const [first, ...others] = places.split('-');
  // Undefined when there is no '-' in the text; a single place or an empty text is then returned
  // as it is.
  const last = others.at(-1);
  return last === undefined || last === first ? places : `${first}-${last}`;
}

/** Abroad, take-off and landing are times of different zones: nobody can tell their distance. */
export function flightTime({ ElapsedTime, TakeOffDate, ArrivalDate }: Flight, category?: number) {
  // What the order tells wins, even abroad. '02:35' gives '02h35m' with its leading zero kept, and
  // '3' without minutes gives '3h00m'.
  if (ElapsedTime) {
    const [hours, minutes = '00'] = ElapsedTime.split(':');
    return `${hours}h${minutes}m`;
  }
  // For other categories both clocks count as the same zone: 14:30 to 17:05 gives '2h35m'. An
  // empty text means that the duration is unknown.
  return category === Product.internationalFlight
    ? ''
    : hoursAndMinutes(minutesBetween(TakeOffDate, ArrivalDate));
}

/** Days are counted from there: when the way begins that a flight belongs to. */
const startOf = (flights: readonly Flight[], { Direction }: Flight) =>
  flights.find((one) => one.Direction === Direction)?.TakeOffDate;

/**
 * Day marks count from the first flight with the same Direction, so a flight back that starts days
 * later begins again at its own day. The order of the flights matters: each is compared with the
 * one before it, and the first supplies the heading's date and the cabin.
 */
export const FlightBlock = observer(({ line, getAirportName }: Props) => {
  // TicketDetails, TicketExpenses and PSOPassengers must be lists, though they may be empty.
  const { TicketDetails: flights, TicketExpenses, PSOPassengers, ProductCategoryID } = line;
  // Undefined for a line without flights; the heading then still shows the route, hence the
  // optional reads below.
  const [first] = flights;
  // Just the first expense is shown as fare and tax, and without one that text is left out. The
  // total comes from the line itself, not from these prices.
  const [prices] = TicketExpenses;
  return (
    <Block title="机票信息" aside={<Text style={styles.state}>{line.CustomerDocStatusCName}</Text>}>
      <Text style={styles.journey}>
        {`${longDay(first?.TakeOffDate)}  ${routeOf(line.Intro)} ${lineKind(line.PSOTypeID)}`.trim()}
      </Text>
      {flights.map((flight, index) => (
        <Fragment key={index}>
          {index > 0 && (
            <Between
              earlier={flights[index - 1]!}
              flight={flight}
              place={getAirportName(flight.DepartureAirport)}
            />
          )}
          <View style={styles.flight}>
            <Way
              from={{
                time: clock(flight.TakeOffDate),
                days: dayMark(startOf(flights, flight), flight.TakeOffDate),
                place: getAirportName(flight.DepartureAirport),
                terminal: flight.DepartureTerminal,
              }}
              to={{
                time: clock(flight.ArrivalDate),
                days: dayMark(startOf(flights, flight), flight.ArrivalDate),
                place: getAirportName(flight.ArrivalAirport),
                terminal: flight.ArrivalTerminal,
              }}
              duration={flightTime(flight, ProductCategoryID)}
            />
            <Plane flight={flight} />
          </View>
        </Fragment>
      ))}
      <Line />
      <Total amount={line.TotalAmount}>
        <Text style={TEXT.note}>
          {CabinInfo.getCabinName(first?.CabinClass) + (first?.CabinCode ?? '')}
        </Text>
        {prices && (
          <Text style={TEXT.note}>
            {`票价 ${showYuan(prices.TicketPrice)} 税费 ${showYuan(prices.Tax)}`}
          </Text>
        )}
      </Total>
      {PSOPassengers.length > 0 && <Line />}
      <Travellers travellers={PSOPassengers} />
    </Block>
  );
});

/** Where people change planes, and for how long; a flight back begins with its day instead. */
const Between = ({
  earlier,
  flight,
  place,
}: {
  earlier: Flight;
  flight: Flight;
  place: string;
}) => {
  // A new direction isn't a change of planes: the days between the ways would otherwise appear as
  // a wait.
  if (earlier.Direction !== flight.Direction)
    return <Text style={styles.journey}>{longDay(flight.TakeOffDate)}</Text>;
  // Landing and the next take-off are read on the clocks of the place of change, so this needs no
  // exception for flights abroad. 11:05 to 13:10 is a wait of 125 minutes.
  const wait = hoursAndMinutes(minutesBetween(earlier.ArrivalDate, flight.TakeOffDate));
  return <Text style={BETWEEN}>{`经停  ${wait}  中转地 ${place}`}</Text>;
};

const Plane = ({ flight }: { flight: Flight }) => {
  // The empty defaults keep the word 'undefined' out of the joined flight number, and an empty
  // carrier also leaves out the logo.
  const { CarrierAirline = '', CarrierFlightNr = '', AirEquipmentType } = flight;
  return (
    <View style={styles.plane}>
      {!!CarrierAirline && (
        <Photo uri={airlineLogo(CarrierAirline)} fit="contain" style={styles.logo} />
      )}
      <Text style={TEXT.caption}>{CarrierAirline + CarrierFlightNr}</Text>
      {!!AirEquipmentType && <Text style={TEXT.caption}>{`机型${AirEquipmentType}`}</Text>}
    </View>
  );
};

const styles = StyleSheet.create({
  state: { ...TEXT.body, color: COLORS.price },
  journey: { ...TEXT.body, fontSize: 14 },
  flight: { gap: 8 },
  plane: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  logo: { width: 16, height: 16, borderRadius: 3, backgroundColor: 'transparent' },
});
