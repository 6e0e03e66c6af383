/*
 * Draws the card of one train line: a `Way` for each train, the total, and then the travellers
 * with their seats. Whether a later order took the travellers over has been settled before, in
 * `visible`; here it decides if the card appears at all, if its journeys are marked as over and if
 * the travellers are listed.
 */
import { OrderOrigin } from '@/booking/common/codes';
import { Block, Line, Total } from '@/booking/common/show/Block';
import { lineKind, travellerTypeName } from '@/booking/common/show/names';
import { Way } from '@/booking/common/show/Way';
import { TEXT } from '@/components/theme';
import { clock, dayMark, dayOf, hoursAndMinutes } from '@/i18n/times';
import { Text } from '@/platform/Text';
import type { ShownLine, ShownTraveller } from './blocks';
import { Travellers } from './Travellers';

/** The seat stands behind the ticket's number, which is longer where it has a point. */
const seatOf = ({ TicketNrDisplay = '' }: Pick<ShownTraveller, 'TicketNrDisplay'>) =>
  TicketNrDisplay.slice(TicketNrDisplay.includes('.') ? 12 : 10)
    .trim()
    .replace('厢', '厢   ');

/**
 * The minutes come as text. Without a leading digit the result is empty, so '' or 'soon' never
 * becomes NaN; '150' is parsed to 150 and shows as 2h30m.
 */
const travelTime = (minutes = '') =>
  /^\d+/.test(minutes) ? hoursAndMinutes(parseInt(minutes, 10)) : '';

/** Of a change or refund whose travellers were all taken over, nothing shows. */
export const TrainBlock = ({ line }: { line: ShownLine }) => {
  const { TrainDetails: trains, PSOPassengers, PSOTypeID, visible } = line;
  // The original booking keeps its card even when nobody is left on it. A line with no travellers
  // at all is not visible either, so as a change or refund it disappears as well.
  if (!visible && PSOTypeID !== OrderOrigin.booked) return null;
  // The first train's class stands for the whole card, both beside the total and in each
  // traveller's row.
  const seatClass = trains[0]?.CabinClass ?? '';
  return (
    <Block title={`火车票信息${lineKind(PSOTypeID)}`}>
      {trains.map((train, index) => (
        <Way
          key={index}
          from={{
            time: clock(train.DepartureDate),
            place: train.DepartureTrainStationName || train.DepartureCity || '',
            date: dayOf(train.DepartureDate),
          }}
          to={{
            time: clock(train.ArrivalDate),
            days: dayMark(train.DepartureDate, train.ArrivalDate),
            place: train.ArrivalTrainStationName || train.ArrivalCity || '',
            date: dayOf(train.ArrivalDate),
          }}
          vehicle={train.TrainNr ?? ''}
          duration={travelTime(train.ElapsedTime)}
          isOver={!visible}
        />
      ))}
      <Line />
      <Total amount={line.TotalAmount}>
        <Text style={TEXT.note}>{`退改签  ${seatClass}`}</Text>
      </Total>
      {visible && (
        <>
          <Line />
          <Travellers
            travellers={PSOPassengers}
            beside={({ PassengerTypeCode }) =>
              `${travellerTypeName(PassengerTypeCode)}  ${seatClass}`
            }
            below={seatOf}
          />
        </>
      )}
    </Block>
  );
};
