/*
 * Gathers what a hotel search needs: destination, days, rooms, guests in each room and, unless
 * isPrivate is set, the travellers. The rows read the request from the store as they render and,
 * being observers, follow its changes. Edits go back through the store's methods, while history,
 * the choice of travellers and the search itself are left to the parent's callbacks. The one state
 * kept here is the draft of the guests, which reaches the store only once it is confirmed.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import {
  DAY_TEXT,
  PickedRow,
  PLACE_TEXT,
  SearchButton,
  SearchRow,
  TravellersRow,
} from '@/booking/common/show/SearchRows';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Picker } from '@/components/picker';
import { Press } from '@/components/Press';
import { COLORS, hasLargeText, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { counted } from '../show/counted';
import { guestsOf, guestsText, type RoomGuests } from './guests';
import type { HotelQueryStore } from './HotelQueryStore';
import { RoomGuestsPopup } from './RoomGuestsPopup';

interface StoreProps {
  /**
   * Its setDistrict, setCheckInDate, setCheckOutDate and edit are handed on as bare functions, so
   * they have to work without being called on the store.
   */
  store: HotelQueryStore;
}

interface Props extends StoreProps {
  onHistory: () => void;
  onTravellers: () => void;
  onSearch: () => void;
}

/** Where to, from when to when, and for whom. */
export const SearchForm = observer(({ store, onHistory, onTravellers, onSearch }: Props) => {
  const { travellers, isPrivate } = store;
  return (
    <Card style={styles.card}>
      <Destination store={store} onHistory={onHistory} />
      <Days store={store} />
      <RoomsRow store={store} />
      <GuestsRow store={store} />
      {!isPrivate && (
        <TravellersRow
          names={travellers.names}
          isForMyself={travellers.isForMyself}
          onForMyself={travellers.toggleMyself}
          onChoose={onTravellers}
        />
      )}
      <SearchButton onPress={onSearch} />
    </Card>
  );
});

const Destination = observer(({ store, onHistory }: Pick<Props, 'store' | 'onHistory'>) => {
  // Null in a new request. Then the question where to go stands in its place, and styles.missing,
  // coming last in the list, overrides the look of a chosen place.
  const { DistrictName } = store.request;
  return (
    <View style={[styles.line, styles.destination]}>
      <Press style={styles.grow} onPress={store.setDistrict}>
        <Text style={TEXT.note}>{locale.hotels_destination}</Text>
        <Text numberOfLines={2} style={[PLACE_TEXT, !DistrictName && styles.missing]}>
          {DistrictName || locale.hotels_whereTo}
        </Text>
      </Press>
      <Press style={styles.history} onPress={onHistory}>
        <Icon icon="0xe670" size={18} color={theme.color.brandTap} />
        <Text style={styles.historyText}>{locale.hotels_history}</Text>
      </Press>
    </View>
  );
});

/**
 * The nights are read from the store rather than worked out here. For 2 of them counted() puts 共
 * before the number, except in English, which gets the number, a space and the unit.
 */
const Days = observer(({ store }: StoreProps) => {
  const { CheckInDate, CheckOutDate } = store.request;
  return (
    <View style={[styles.line, styles.days]}>
      <Day label={locale.checkIn} date={CheckInDate} onPress={store.setCheckInDate} />
      <View style={styles.nights}>
        <Text maxFontSizeMultiplier={1.1} style={styles.nightsText}>
          {counted(store.getDiffDays, locale.night, '共')}
        </Text>
      </View>
      <Day isLast label={locale.checkOut} date={CheckOutDate} onPress={store.setCheckOutDate} />
    </View>
  );
});

interface DayProps {
  label: string;
  /** 2027-01-15 */
  date: string;
  /**
   * Aligns the day to the right edge, so that the two days stand on either side of the nights.
   */
  isLast?: boolean;
  onPress: () => void;
}

/**
 * Needs no observer: Days reads the store and passes plain text. 2027-01-15 shows as 2027/01/15.
 */
const Day = ({ label, date, isLast, onPress }: DayProps) => (
  <Press style={[styles.grow, isLast && styles.last]} onPress={onPress}>
    <Text style={TEXT.note}>{label}</Text>
    <Text style={DAY_TEXT}>{date.replaceAll('-', '/')}</Text>
  </Press>
);

const MOST_ROOMS = 2;

/**
 * The picker deals in lists with an entry for each column, so the one count is wrapped for value
 * and unwrapped in onChange. Places 0 and 1 become the choices 1 and 2.
 */
const RoomsRow = observer(({ store }: StoreProps) => (
  <Picker
    cols={1}
    title={locale.roomNum}
    data={Array.from({ length: MOST_ROOMS }, (_, place) => ({
      value: place + 1,
      label: counted(place + 1, locale.jian),
    }))}
    value={[store.request.RoomCount]}
    triggerType="onPress"
    onChange={([rooms]) => store.edit({ RoomCount: Number(rooms) })}
  >
    <PickedRow title={locale.roomNum} />
  </Picker>
));

const GuestsRow = observer(({ store }: StoreProps) => {
  // Undefined while the popup is closed, and taken anew from the request at each press, so a
  // cancelled draft leaves no trace. guestsOf picks just the three fields of the guests:
  // confirming can't write old dates or rooms back through store.edit. The array of ages is still
  // the one in the request, so changes have to build a new array instead of writing into it.
  const [draft, setDraft] = useState<RoomGuests>();
  return (
    <>
      <SearchRow
        title={locale.hotels_everyroom}
        value={guestsText(store.request)}
        onPress={() => setDraft(guestsOf(store.request))}
      />
      <RoomGuestsPopup draft={draft} onDraft={setDraft} onConfirm={store.edit} />
    </>
  );
});

/** Large dates leave no room between them. */
const betweenLabels: ViewStyle = {
  position: 'absolute',
  top: SPACE.s,
  left: '38%',
  right: '38%',
  alignItems: 'center',
};

/**
 * With large text the nights leave the flow of the row and take the middle 24% of its width, which
 * is 100 less 38 on each side. Otherwise they sit between the days, which share the remaining
 * width equally.
 */
const styles = StyleSheet.create({
  card: { paddingTop: SPACE.xs },
  grow: { flex: 1 },
  last: { alignItems: 'flex-end' },
  line: { flexDirection: 'row', alignItems: 'center' },
  destination: { minHeight: 76, paddingVertical: SPACE.s },
  missing: { color: COLORS.textSecondary, fontWeight: 'normal' },
  history: { minWidth: 60, minHeight: 44, alignItems: 'center', justifyContent: 'center', gap: 2 },
  historyText: { ...TEXT.caption, color: theme.color.brandTap },
  days: {
    minHeight: 76,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.listBorder,
  },
  nights: {
    ...(hasLargeText ? betweenLabels : { paddingHorizontal: SPACE.s }),
    borderRadius: 11,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.textLighter,
  },
  nightsText: { ...TEXT.caption, lineHeight: 21, color: COLORS.textBase },
});
