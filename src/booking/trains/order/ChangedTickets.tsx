/*
 * Shows whose tickets are being changed, with the class on the new train, and below them the
 * former train with what was paid for it. All of it comes from the first order of the trade and
 * from the first train of that order's first segment. The component only reads and changes
 * nothing.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { showYuan } from '@/booking/common/money';
import type { ChangedTrainOrder } from '@/booking/common/screenProps';
import { TravellerRows } from '@/booking/common/show/TravellerRows';
import { serviceFee } from '@/booking/common/trade/trainPrices';
import { certificateName } from '@/booking/common/travellers/certificates';
import { SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { ClassLine } from '../show/ClassLine';
import { TrainCard } from '../show/TrainCard';
import { ticketOn } from './ticketOn';

interface Props {
  order: ChangedTrainOrder;
  /** The class on the new train. */
  seatClass: string;
}

/** Whose tickets change, and the train that they were for. */
export const ChangedTickets = observer(({ order, seatClass }: Props) => {
  const [former] = order.Trade.Orders;
  // Any step that is missing ends in undefined, and then nothing at all is drawn, not even the
  // travellers.
  const train = former?.EurailP2P?.Segments[0]?.Trains[0];
  if (!former || !train) return null;
  // EurailP2P is certain here, since the train was found through it. Expenses has to be a list but
  // may be empty: the calculation is then left out while the total still shows.
  const [expense] = former.EurailP2P!.Expenses;
  // The line meant for a Latin name carries the ticket on the new class instead. A missing
  // certificate number becomes an empty text, so that "undefined" is never written. The
  // calculation is the ticket price, an x and the number of passengers, followed by the service
  // fee: two tickets at 553 are shown as 553 in yuan, then x2.
  return (
    <>
      <TravellerRows
        readOnly
        title={locale.booking_passenger_information}
        travellers={former.Passengers.map(({ ID, Name, CertType, CertNr = '' }) => ({
          code: String(ID),
          name: Name,
          latinName: ticketOn(seatClass),
          certificate: certificateName(CertType) + locale.state_colon + CertNr,
        }))}
      />
      <Text role="heading" style={styles.title}>
        {locale.trains_formerTrain}
      </Text>
      <TrainCard
        isOver
        train={{
          code: train.TrainNumber,
          from: train.DepartureStation.StationName,
          to: train.ArrivalStation.StationName,
          departure: train.DepartureTime,
          arrival: train.ArrivalTime,
          minutes: train.ElapsedTime,
        }}
      >
        <ClassLine
          name={train.CabinLevel}
          calculation={
            expense &&
            `${showYuan(expense.TicketPrice)}x${expense.PassengerQty}  ${serviceFee([former], former.TotalAmount)}`
          }
          price={former.TotalAmount}
        />
      </TrainCard>
    </>
  );
});

const styles = StyleSheet.create({
  title: { ...TEXT.heading, marginTop: SPACE.m, marginHorizontal: SPACE.xl, fontWeight: 'bold' },
});
