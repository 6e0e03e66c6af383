/*
 * Draws one card of the room list: a lone rate that can be booked at once, or a group whose rates
 * unfold below it. isGroup decides which. Whether a group is open is kept in the OpenRooms store
 * and not in the row, so it outlasts a row that is taken away and drawn again. A press on a group
 * changes the store, and the observer then draws it anew.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { SHADES } from '@/booking/common/show/surfaces';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { doublePress } from '@/platform/lastPress';
import type { HotelRate } from '../rates';
import type { OpenRooms } from './OpenRooms';
import { RateTags } from './RateTags';
import { BookButton, NightPrice, RoomName, RoomPicture } from './RoomParts';
import { isGroup, type RoomGroup, type RoomRow } from './roomRows';
import type { ShowPictures } from './usePictures';

/**
 * Any language but 'EN' gets the zh picture. The paths have to be literal, because the bundler
 * resolves require before the app runs.
 */
const ribbons = {
  zh: require('@/images/room_preferential_cn.png') as ImageSourcePropType,
  en: require('@/images/room_preferential_en.png') as ImageSourcePropType,
};

interface Actions {
  onPictures: ShowPictures;
  /**
   * Gets a single rate, never a group: a group may join the description of one rate with the price
   * of another, so it could not be ordered.
   */
  booking: (rate: HotelRate) => void;
}

interface Props extends Actions {
  rowData: RoomRow;
  openRooms: OpenRooms;
}

/** One of the hotel's cheapest rates, or a kind of room with those that unfold below it. */
export const RoomRateRow = ({ rowData, openRooms, ...on }: Props) => (
  <Card style={styles.card}>
    {isGroup(rowData) ? (
      <Group group={rowData} openRooms={openRooms} {...on} />
    ) : (
      <CheapRate rate={rowData} {...on} />
    )}
  </Card>
);

/**
 * The ribbon comes last and so lies over the top left corner of the picture. Without a picture it
 * would cover the name, hence the extra padding above in that case.
 */
const CheapRate = ({ rate, onPictures, booking }: Actions & { rate: HotelRate }) => (
  <>
    <View style={[styles.room, !rate.ImageList.length && styles.belowRibbon]}>
      <RoomPicture rate={rate} onPictures={onPictures} />
      <View style={styles.facts}>
        <RoomName rate={rate} />
        <RateTags rate={rate} />
        <View pointerEvents="box-none" style={styles.end}>
          <NightPrice rate={rate} />
          <BookButton onPress={() => booking(rate)} />
        </View>
      </View>
    </View>
    <Image source={ribbons[locale.lang === 'EN' ? 'en' : 'zh']} style={styles.ribbon} />
  </>
);

interface GroupProps extends Actions {
  group: RoomGroup;
  openRooms: OpenRooms;
}

/**
 * While drawing it reads the map of open rooms, which is watched by reference only. It is drawn
 * again because toggle puts a new map in place; a change inside the old one would go unnoticed.
 */
const Group = observer(({ group, openRooms, onPictures, booking }: GroupProps) => {
  // Pairs of place and rate, in the order from when the group was opened, with new terms at the
  // end. The place is the key below, so a cheaper rate with the same terms takes over the element
  // that is already there.
  const rates = openRooms.of(group);
  const isOpen = rates.length > 0;
  // doublePress is passed and not called, so React runs it for the first drawing and keeps the
  // function it returns.
  const [isSecondHalf] = useState(doublePress);
  // It would close again what the first half has opened.
  const toggle = () => {
    if (!isSecondHalf()) openRooms.toggle(group);
  };
  // The rates stand outside the view with the pressable surface, so a press between two of them
  // does not fold the group.
  return (
    <>
      <View style={styles.room}>
        {/* Lies below the others, so that the whole row can be pressed. */}
        <Press
          aria-label={group.RoomName}
          aria-expanded={isOpen}
          style={styles.whole}
          onPress={toggle}
        />
        <RoomPicture rate={group} onPictures={onPictures} />
        <View pointerEvents="box-none" style={styles.facts}>
          <RoomName rate={group} />
          <View pointerEvents="none" style={styles.end}>
            <NightPrice rate={group} isLowest />
            <Icon icon={isOpen ? '0xe630' : '0xe634'} size={24} color={COLORS.primary} />
          </View>
        </View>
      </View>
      {isOpen && (
        <View style={styles.rates}>
          {rates.map(([place, rate]) => (
            <View key={place} style={styles.rate}>
              <View style={styles.terms}>
                <RateTags rate={rate} />
                <NightPrice rate={rate} unit={locale.hotels_everyroomPirce} />
              </View>
              <BookButton onPress={() => booking(rate)} />
            </View>
          ))}
        </View>
      )}
    </>
  );
});

/**
 * The negative offsets of whole and the negative margins of rates undo the card's padding, so both
 * reach its edges. In rates, marginTop overrides margin and keeps the gap above. The 92 of facts
 * is the height of the picture, which brings price and button level with its foot.
 */
const styles = StyleSheet.create({
  card: { padding: SPACE.s, overflow: 'hidden' },
  room: { flexDirection: 'row', gap: SPACE.s },
  whole: { position: 'absolute', top: -SPACE.s, right: -SPACE.s, bottom: -SPACE.s, left: -SPACE.s },
  belowRibbon: { paddingTop: SPACE.m },
  ribbon: { position: 'absolute', left: 0, top: 0, width: 70, height: 20 },
  facts: { flex: 1, minHeight: 92, justifyContent: 'space-between' },
  end: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  rates: { margin: -SPACE.s, marginTop: SPACE.s, backgroundColor: SHADES.opened },
  rate: {
    padding: SPACE.s,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
  },
  terms: { flex: 1, gap: 2 },
});
