/*
 * Shows one hotel as a single list, with the head above the room rates and the reason for an empty
 * or broken search below them. One store, made for the page, holds the hotel record, the prices
 * and the opened rooms; the head, the rows and the end draw from it. Mounting starts its requests
 * and leaving the page stops them.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { signIn } from '@/booking/common/order/openSignedIn';
import { GrowingList } from '@/booking/common/search/GrowingList';
import { SearchProgress } from '@/booking/common/show/SearchProgress';
import { HostScreen } from '@/components/HostScreen';
import { RetryLine } from '@/components/RetryLine';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { analytics } from '@/net/Analytics';
import { bookingUser } from '@/net/bookingUser';
import { Text } from '@/platform/Text';
import type { HotelDetailProps } from '../pages';
import { detailEvent } from './events';
import { HotelDetailStore } from './HotelDetailStore';
import { HotelHead } from './HotelHead';
import { RoomRateRow } from './RoomRateRow';
import { keyOf } from './roomRows';
import { shareHotel } from './shareHotel';
import { useBooking } from './useBooking';
import { usePictures } from './usePictures';

/** One hotel, and what its rooms cost on the days of the stay. */
export const HotelDetailPage = observer((props: HotelDetailProps) => {
  const { navigator, data, param, isPrivate, employee } = props;
  const stay = { param, isPrivate, employee };
  // The function form builds the store at the first draw only. Props that change later don't reach
  // it.
  const [store] = useState(() => new HotelDetailStore(props));
  const [viewer, showPictures] = usePictures();
  const page = usePage()!;
  const booking = useBooking(store, stay);
  // What start() returns stops both requests, and React calls it on unmount and before the effect
  // runs again. Data and param are compared by identity, so a fresh object with equal contents
  // would start the search over.
  useEffect(() => {
    analytics(detailEvent(data, param));
    return store.start();
  }, [store, data, param]);

  // A shared page carries the ShareCode of a user, so without one this press leads to signing in
  // and shares nothing itself. The detail is read at the press, so it has whatever has loaded by
  // then.
  const shareIt = () => {
    const user = bookingUser();
    if (user) shareHotel({ data, param, detail: store.detail }, user.ShareCode);
    else signIn(page, {});
  };
  // Read while drawing, so that the observer draws again when new rates change the list.
  const { prices, openRooms, roomInfoList } = store;
  return (
    <HostScreen
      title={locale.hotels_theHotelDetails}
      navigator={navigator}
      rightIcon="0xe6ef"
      rightLabel="分享"
      onRightClick={shareIt}
    >
      <GrowingList
        rows={roomInfoList}
        keyOf={keyOf}
        opened={openRooms.last}
        renderItem={({ item }) => (
          <RoomRateRow
            rowData={item}
            openRooms={openRooms}
            onPictures={showPictures}
            booking={booking}
          />
        )}
        ListHeaderComponent={<HotelHead store={store} onPictures={showPictures} {...stay} />}
        ListFooterComponent={<End store={store} />}
      />
      <SearchProgress
        isFinish={prices.status !== 'searching' && prices.status !== 'growing'}
        hasRows={roomInfoList.length > 0}
      />
      {viewer}
    </HostScreen>
  );
});

/** Why there are no rooms, or no more of them. */
const End = observer(({ store: { prices, retry } }: { store: HotelDetailStore }) => (
  <View style={styles.end}>
    {prices.status === 'none' && <Text style={styles.none}>{locale.hotels_noRooms}</Text>}
    {!!prices.failure && <RetryLine message={prices.failure} onRetry={retry} />}
  </View>
));

const styles = StyleSheet.create({
  // The word that more is coming may lie over it.
  end: { minHeight: SPACE.m },
  none: { ...TEXT.body, padding: SPACE.xl, textAlign: 'center', color: COLORS.textLight },
});
