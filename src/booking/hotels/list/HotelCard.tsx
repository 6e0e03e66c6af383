/*
 * Draws one hotel as a pressable card, leaving out names and stars that are missing. On a business
 * stay that breaks the policy, the card gets extra space at its bottom and a tag is laid over it
 * as a sibling. memo spares a card whose props are the same as before.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Price } from '@/booking/common/show/Price';
import { StarRating } from '@/booking/common/show/StarRating';
import { Card } from '@/components/Card';
import { Photo } from '@/components/Photo';
import { COLORS, hasLargeText, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import type { HotelSummary } from '../hotels';
import { hotelPicture } from '../pictures';
import { BreachTag } from '../show/BreachTag';
import { Facilities } from '../show/Facilities';

interface Props {
  hotel: HotelSummary;
  /** The travel policy counts only for stays on business. */
  isPrivate: boolean;
  /**
   * Is handed the hotel itself, so one function can serve all rows; a new function on each render
   * would undo the memo.
   */
  onPress: (hotel: HotelSummary) => void;
}

/** A hotel in the list: its picture, what it is called, and from what price on it has rooms. */
export const HotelCard = memo(function HotelCard({ hotel, isPrivate, onPress }: Props) {
  // A missing Star counts as 0, which hides the rating. The price has no such default: undefined
  // is passed on as it is, since rounding it would give NaN.
  const { HotelName, HotelEName, Star = 0, Price: price, LogoFilename } = hotel;
  const breaksPolicy = !isPrivate && hotel.IsPolicyViolated;
  const card = (
    <Card style={[styles.card, breaksPolicy && styles.aboveBreach]} onPress={() => onPress(hotel)}>
      <Photo uri={hotelPicture(LogoFilename, '150x110')} style={styles.picture} />
      <View style={styles.facts}>
        {!!HotelName && (
          <Text numberOfLines={hasLargeText ? 3 : 2} style={styles.name}>
            {HotelName}
          </Text>
        )}
        {!!HotelEName && (
          <Text numberOfLines={1} style={TEXT.caption}>
            {HotelEName}
          </Text>
        )}
        <View style={styles.class}>
          {Star > 0 && <StarRating starNumber={Star} starStyle={styles.stars} />}
          <Facilities list={hotel.FacilityList} />
        </View>
        <View style={styles.price}>
          <Price
            amount={price === undefined ? undefined : Math.round(price)}
            size={22}
            suffix={locale.flights_priceUp}
          />
        </View>
      </View>
    </Card>
  );
  if (!breaksPolicy) return card;
  // No button may lie in another one.
  return (
    <View>
      {card}
      <View style={styles.breach}>
        <BreachTag PolicyViolations={hotel.PolicyViolations} />
      </View>
    </View>
  );
});

/**
 * Scaled to this width, a 150x110 picture is 96.8 high, hence the 97 below. The left edge of the
 * tag is reckoned from it too, with the card's padding and gap as the two SPACE.s.
 */
const PICTURE = 132;

/**
 * The 34 of aboveBreach must leave room for the tag, which is placed absolutely, 6 above the
 * bottom, and takes no space itself.
 */
const styles = StyleSheet.create({
  card: { padding: SPACE.s, flexDirection: 'row', gap: SPACE.s },
  // The form in which the picture host cuts them.
  picture: { width: PICTURE, height: 97, borderRadius: 6 },
  facts: { flex: 1, minHeight: 97 },
  name: { fontSize: 16, lineHeight: 21, fontWeight: 'bold', color: COLORS.textBase },
  class: { marginTop: 4, flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  stars: { fontSize: 13, lineHeight: 17 },
  aboveBreach: { paddingBottom: 34 },
  breach: { position: 'absolute', left: SPACE.m + PICTURE + 2 * SPACE.s, bottom: 6 },
  price: { flex: 1, alignItems: 'flex-end', justifyContent: 'flex-end' },
});
