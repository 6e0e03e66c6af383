/*
 * Shows the first pending item and the next journey of the employee, and opens the matching page
 * when one is pressed. Both lookups come from the parent and load independently, so each card
 * appears when its own result is there. Pages opened for a pending item get RefreshEvent, through
 * which they have the pending lookup load again.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Card } from '@/components/Card';
import type { HostProps } from '@/components/HostScreen';
import { RetryLine } from '@/components/RetryLine';
import { locale } from '@/i18n/locale';
import { useOpen } from '@/navigation';
import type { BizAccountRecord } from '@/net/records';
import type { PendingItem } from './lookups';
import { PendingCard } from './PendingCard';
import { NoTripCard, TripCard } from './TripCard';
import type { Lookups } from './useLookups';

interface Props extends HostProps, Lookups {
  employee: BizAccountRecord;
  onBook: () => void;
}

/** What waits for the employee and where he goes next, each as soon as it is known. */
export const HomeCards = observer((props: Props) => {
  const { navigator, employee, trip, pending, onBook } = props;
  const open = useOpen(navigator);
  // Goes along to the order page from both cards.
  const user = {
    AccountNo: employee.Account,
    LoginAccount: employee.MyInfo.Result.Account.UserName ?? '',
  };
  const RefreshEvent = () => void pending.reloadBelow();
  // The ID is converted to what each page takes: a number for an application, a string for an
  // order.
  const openPending = ({ ID, BookerID, isApplication }: PendingItem) =>
    isApplication
      ? open('BusinessTripApplicationDetailPage', { ID: Number(ID), type: 1, RefreshEvent })
      : open('OrderDetailPage', {
          ...user,
          OrderId: String(ID),
          BookerID,
          IsApproval: true,
          RefreshEvent,
        });

  const { first } = pending.result ?? {};
  const { journey } = trip.result ?? {};
  // One line stands for both lookups, and the trip's message goes first if both failed; retry
  // still reloads each one that failed.
  const failure = trip.failure ?? pending.failure;
  const retry = () => {
    if (trip.failure) void trip.reload();
    if (pending.failure) void pending.reload();
  };
  // The loading card is for the first load only: during a later one the earlier result stays.
  // NoTripCard needs a result without a journey, so it shows neither while loading nor after a
  // first failure.
  return (
    <>
      {trip.status === 'loading' && !trip.result && (
        <Card style={styles.loading}>
          <ActivityIndicator text={locale.home_journeyLoad} />
        </Card>
      )}
      {failure && <RetryLine message={failure} onRetry={retry} />}
      {first && <PendingCard item={first} onPress={() => openPending(first)} />}
      {journey && (
        <TripCard
          journey={journey}
          onPress={() =>
            open('OrderDetailPage', {
              ...user,
              OrderId: String(journey.SOShortNr),
              BookerID: String(journey.BookerID),
            })
          }
        />
      )}
      {trip.result && !journey && <NoTripCard onBook={onBook} />}
    </>
  );
});

const styles = StyleSheet.create({
  // As high as the card that takes its place, so that what lies below stays there.
  loading: { height: 154, justifyContent: 'center' },
});
