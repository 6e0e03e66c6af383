/*
 * Draws the pieces that a lone rate and a group of rates share: picture, name with its notes,
 * price and booking button. They keep no state of their own. Presses go to the callbacks passed
 * in, except for the notes, which open straight from the rate.
 */
import { StyleSheet, View } from 'react-native';
import { Price } from '@/booking/common/show/Price';
import { NEXT } from '@/booking/common/show/surfaces';
import { Icon } from '@/components/Icon';
import { Photo } from '@/components/Photo';
import { Press } from '@/components/Press';
import { PressBox } from '@/components/PressBox';
import { COLORS, hasLargeText, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import type { HotelRate } from '../rates';
import { badge } from './badge';
import { showRoomNotes } from './roomNotes';
import type { ShowPictures } from './usePictures';

/** What the cards of rooms are made of. */

interface PictureProps {
  rate: HotelRate;
  onPictures: ShowPictures;
}

/**
 * Without pictures the result is false, which React draws as nothing. No place is passed on a
 * press, so the viewer begins with the first picture, the one shown here.
 */
export const RoomPicture = ({ rate: { ImageList }, onPictures }: PictureProps) =>
  ImageList.length > 0 && (
    <PressBox aria-label={`${ImageList.length}张图片`} onPress={() => onPictures(ImageList)}>
      <Photo uri={ImageList[0]} style={styles.picture} />
      <View style={[badge.place, styles.count]}>
        <Icon icon="0xe625" size={12} color="#fff" />
        <Text style={badge.text}>{`${ImageList.length}张`}</Text>
      </View>
    </PressBox>
  );

/**
 * The outer view and the name let presses through to whatever lies below, which in a group is the
 * surface that unfolds it. Only 详情 takes a press for itself.
 */
export const RoomName = ({ rate }: { rate: HotelRate }) => (
  <View pointerEvents="box-none" style={styles.heading}>
    <View pointerEvents="none" style={styles.name}>
      <Text numberOfLines={hasLargeText ? 3 : 2} style={styles.nameText}>
        {rate.RoomName}
      </Text>
    </View>
    <Press style={styles.notes} onPress={() => showRoomNotes(rate)}>
      <Text style={TEXT.note}>详情</Text>
      <Icon icon="0xe62d" size={12} color={COLORS.textSecondary} />
    </Press>
  </View>
);

interface PriceProps {
  rate: HotelRate;
  /** Others cost more. */
  isLowest?: boolean;
  /**
   * Stands right before the bracket with the tax note; left out, the bracket stands alone.
   */
  unit?: string;
}

/**
 * Cents are rounded, not cut off: 980.4 is shown as 980 and 980.5 as 981. The rate itself keeps
 * its exact price.
 */
export const NightPrice = ({ rate, isLowest, unit = '' }: PriceProps) => (
  <View pointerEvents="none" style={styles.price}>
    <Price
      amount={Math.round(rate.AveragePrice)}
      size={20}
      suffix={isLowest ? locale.flights_priceUp : undefined}
    />
    <Text style={TEXT.caption}>{`${unit}(${locale.hotels_taxPrice})`}</Text>
  </View>
);

/**
 * The pressed colour goes on the inner view, so the margin that also takes presses stays
 * invisible.
 */
export const BookButton = ({ onPress }: { onPress: () => void }) => (
  <PressBox style={styles.reach} onPress={onPress}>
    {({ pressed }) => (
      <View style={[styles.book, pressed && { backgroundColor: NEXT.pressed }]}>
        <Text style={styles.bookText}>{locale.booking}</Text>
      </View>
    )}
  </PressBox>
);

/**
 * The negative margins give back what the larger press areas add. The button is 32 high and reach
 * makes it 42, but -5 above and below leaves 32 in the layout. In the same way notes counts 40 -
 * 18 = 22, one line of the name. Change each pair together.
 */
const styles = StyleSheet.create({
  picture: { width: 104, height: 92, borderRadius: 6 },
  count: { left: 4, bottom: 4 },
  heading: { flexDirection: 'row', gap: SPACE.s },
  name: { flex: 1 },
  nameText: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: COLORS.textBase },
  // It and the button are as tall as a finger needs, without making their rows taller.
  notes: {
    height: 40,
    marginVertical: -9,
    paddingLeft: SPACE.s,
    flexDirection: 'row',
    alignItems: 'center',
  },
  price: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: 3 },
  reach: { paddingVertical: 5, marginVertical: -5 },
  book: {
    height: 32,
    minWidth: 64,
    paddingHorizontal: SPACE.m,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: NEXT.fill,
  },
  bookText: { fontSize: 15, lineHeight: 20, fontWeight: 'bold', color: '#fff' },
});
