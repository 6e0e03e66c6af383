/*
 * Shows the rows of FoundHotels in a growing list and turns its end into a footer. Reaching the
 * end, or a press on the footer, calls more(), which ignores calls while a page is loading. An
 * empty list stays blank while the search runs and says why only once it is over.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { GrowingList } from '@/booking/common/search/GrowingList';
import { NothingFound } from '@/booking/common/show/SearchProgress';
import { LoadMoreFooter } from '@/components/LoadMoreFooter';
import { Press } from '@/components/Press';
import { RetryLine } from '@/components/RetryLine';
import { SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import type { HotelSummary } from '../hotels';
import { keyOf, type FoundHotels } from './FoundHotels';
import { HotelCard } from './HotelCard';

interface Props {
  hotels: FoundHotels;
  isPrivate: boolean;
  onOpen: (hotel: HotelSummary) => void;
}

/** The hotels that were found, or why there are none. */
export const HotelRows = observer(({ hotels, isPrivate, onOpen }: Props) => (
  <GrowingList
    rows={hotels.rows}
    keyOf={keyOf}
    renderItem={({ item }) => <HotelCard hotel={item} isPrivate={isPrivate} onPress={onOpen} />}
    onEndReachedThreshold={0.5}
    onEndReached={hotels.more}
    ListEmptyComponent={hotels.isSearching ? null : <NothingFound run={hotels.run} />}
    ListFooterComponent={
      <View style={styles.end}>
        <End hotels={hotels} />
      </View>
    }
  />
));

const End = observer(({ hotels }: Pick<Props, 'hotels'>) => {
  // more and retry keep their this although they are taken off the object, because FoundHotels
  // binds its actions.
  const { end, more, retry } = hotels;
  if (end?.kind === 'loading') return <LoadMoreFooter />;
  // Covers a search that broke off as well as a page that failed; retry finds out which.
  if (end?.kind === 'failed') return <RetryLine message={end.failure} onRetry={retry} />;
  // Nothing to offer: the first page is still being polled, or every hotel is here.
  if (!end) return null;
  return (
    <Press style={styles.more} onPress={more}>
      <Text style={TEXT.note}>{locale.passengers_loadHint}</Text>
    </Press>
  );
});

const styles = StyleSheet.create({
  end: { minHeight: SPACE.s },
  more: { height: 44, alignItems: 'center', justifyContent: 'center' },
});
