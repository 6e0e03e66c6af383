/*
 * Shows one train with a choice of days above and its classes of seats below, and leads from a
 * class to the order form. A `TrainDetailStore`, made once for the page, is shared by all parts:
 * `TrainDays` is given it to change the day, `Head` reads the train from it, and `SeatClasses`
 * shows the state of its query. Pressing a class hands the train, the class and the search, as the
 * store then has them, to the order page.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { openSignedIn } from '@/booking/common/order/openSignedIn';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Card } from '@/components/Card';
import { HostScreen } from '@/components/HostScreen';
import { StateView } from '@/components/StateView';
import { COLORS, SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { screen, usePage } from '@/navigation';
import type { TrainDetailProps } from '../pages';
import { TrainCard } from '../show/TrainCard';
import { TrainDays } from '../show/TrainDays';
import { arrivalOf, departureOf, type SeatClassRow } from '../trains';
import { SeatClassLine } from './SeatClassLine';
import { TrainDetailStore } from './TrainDetailStore';

/** One train, its stops, and what each class of its seats costs. */
export const TrainDetailPage = observer((props: TrainDetailProps) => {
  const { employee, toChange, orderDetail, navigator } = props;
  // Takes the props of the first render; later ones don't reach the store.
  const [store] = useState(() => new TrainDetailStore(props));
  const page = usePage();
  // `clear` is returned, not called: React runs it as the cleanup when the page goes. It is handed
  // over without its object and has to work that way.
  useEffect(() => store.found.clear, [store]);

  // The store is read at the press, not at the render, so the request carries the day now chosen
  // and not the one the page was opened with.
  const book = (data: SeatClassRow) => {
    const { detail, request: param } = store;
    const passProps = { detail, data, param, employee, toChange, orderDetail };
    // Opens nothing unless there is a page to open from. The order form is reached through
    // `openSignedIn`, not pushed directly.
    if (page) openSignedIn(page, { component: screen('TrainOrderFillPage'), passProps });
  };
  return (
    <HostScreen title={locale.trains_detail} navigator={navigator}>
      <Head store={store} />
      {/* While it loads, another day stays in reach. */}
      <View style={styles.classes}>
        <SeatClasses store={store} onBook={book} />
      </View>
    </HostScreen>
  );
});

interface Props {
  store: TrainDetailStore;
}

/**
 * `detail` falls back on the last known train, so the card stays while another day loads or when
 * the train doesn't run. Times are worked out for `day`, the chosen one, even then.
 */
const Head = observer(({ store }: Props) => {
  const { detail, day } = store;
  return (
    <View style={styles.head}>
      <TrainCard
        train={{
          code: detail.train_code,
          from: detail.from_station,
          to: detail.arrive_station,
          departure: departureOf(day, detail),
          arrival: arrivalOf(day, detail),
          minutes: detail.cost_time,
        }}
      />
      <View style={styles.days}>
        <TrainDays store={store} />
      </View>
    </View>
  );
});

interface ClassesProps extends Props {
  onBook: (seatClass: SeatClassRow) => void;
}

/**
 * Taking the store apart in the parameters still happens within the observed render, so changes of
 * `data` and `found` redraw it.
 */
const SeatClasses = observer(({ store: { data, found }, onBook }: ClassesProps) => {
  // Rows that are already there stay during a load; the indicator is for a list that has nothing
  // yet.
  if (found.status === 'loading' && !data.length)
    return <ActivityIndicator toast text={locale.loading} />;
  // Must come before the test for an empty list: after a failed query for a new day `data` is
  // empty too, and the page would say that the train doesn't run.
  if (found.failure)
    return <StateView state="failed" text={found.failure} onAction={found.reload} />;
  // Reached without a failure, so the answer held no classes for this day.
  if (!data.length) return <StateView state="empty" text={locale.trains_notThatDay} />;
  return (
    <ScrollView>
      <Card style={styles.rows}>
        {data.map((seatClass, place) => (
          <SeatClassLine
            key={seatClass.type}
            seatClass={seatClass}
            isLast={place === data.length - 1}
            onPress={() => onBook(seatClass)}
          />
        ))}
      </Card>
      <View style={styles.end} />
    </ScrollView>
  );
});

/**
 * `classes` takes the height below the head, within which the list scrolls on its own.
 */
const styles = StyleSheet.create({
  // The bar's colour goes on around the card.
  head: { backgroundColor: COLORS.primary },
  days: { paddingVertical: SPACE.xs },
  classes: { flex: 1 },
  rows: { paddingVertical: 0 },
  end: { height: SPACE.m },
});
