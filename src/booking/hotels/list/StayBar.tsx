/*
 * Shows above the hotel list the dates, guests and key words of the current search and lets them
 * be changed. Dates and key words go straight to methods of the store. The guests take a detour:
 * pressing their cell reads them from the request into a local draft, the popup works on that
 * draft, and confirming hands the result to store.edit.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View, type TextStyle } from 'react-native';
import { SearchField } from '@/components/input/SearchField';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { guestsOf, guestsText, type RoomGuests } from '../search/guests';
import { RoomGuestsPopup } from '../search/RoomGuestsPopup';
import type { HotelListStore } from './HotelListStore';

/** Over the list: what it was searched for, to change on the spot. */
export const StayBar = observer(({ store }: { store: HotelListStore }) => {
  // Read during the observer's render, so that MobX notes them as dependencies. Read only inside a
  // handler, a change of them would not draw the bar again.
  const { request, keyWords } = store;
  // Undefined until the guests cell is pressed, then what guestsOf makes of the request at that
  // moment. The popup replaces it through setDraft, and onConfirm is the only way to the store
  // that it is given.
  const [draft, setDraft] = useState<RoomGuests>();
  return (
    <View style={styles.bar}>
      <View style={styles.box}>
        <View style={styles.row}>
          <Press style={styles.cell} onPress={store.setCheckInDate}>
            <Text style={TEXT.note}>{locale.hotels_from}</Text>
            <Text style={styles.value}>{request.CheckInDate}</Text>
          </Press>
          <Press style={styles.cell} onPress={store.setCheckOutDate}>
            <Text style={TEXT.note}>{locale.hotels_to}</Text>
            <Text style={styles.value}>{request.CheckOutDate}</Text>
          </Press>
          <Press style={styles.cell} onPress={() => setDraft(guestsOf(request))}>
            <Text style={styles.guests}>{guestsText(request, '\n')}</Text>
          </Press>
        </View>
        <SearchField
          placeholder={locale.hotels_listSearchKey}
          value={keyWords}
          onType={store.setKeyWords}
          style={styles.field}
        />
      </View>
      <RoomGuestsPopup draft={draft} onDraft={setDraft} onConfirm={store.edit} />
    </View>
  );
});

/**
 * Digits of equal width keep the text from shifting when a date changes.
 */
const value: TextStyle = {
  fontWeight: 'bold',
  fontVariant: ['tabular-nums'],
  color: COLORS.textBase,
};

/**
 * The shared value is spread after the text style, so its weight, digits and colour win where both
 * set them. Two lines of guests at 16 points take 32, which fits the cell's height of 40.
 */
const styles = StyleSheet.create({
  bar: {
    padding: SPACE.s,
    paddingHorizontal: SPACE.m,
    backgroundColor: '#fff',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
  box: { borderRadius: 8, backgroundColor: COLORS.background },
  row: {
    marginHorizontal: SPACE.s,
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.line,
  },
  cell: { height: 40, flexDirection: 'row', alignItems: 'center' },
  value: { ...TEXT.note, ...value },
  guests: { ...TEXT.caption, ...value, lineHeight: 16, textAlign: 'right' },
  field: { backgroundColor: 'transparent' },
});
