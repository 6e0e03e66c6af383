/*
 * Draws one train as a card that can be pressed: its way and times on top, beside them the lowest
 * price or a note that nothing is left, and below a count for each class. Everything is worked out
 * from the record and the day while rendering, and the card keeps no state of its own.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Price } from '@/booking/common/show/Price';
import { Way } from '@/booking/common/show/Way';
import { Card } from '@/components/Card';
import { COLORS, hasLargeText, SPACE, TEXT } from '@/components/theme';
import { locale, translate } from '@/i18n/locale';
import { hoursAndMinutes } from '@/i18n/times';
import { Text } from '@/platform/Text';
import {
  daysUnderway,
  isFull,
  lowestPrice,
  seatedClasses,
  type SeatClassRow,
  type TrainRecord,
} from '../trains';

interface Props {
  train: TrainRecord;
  /** On which it leaves. */
  day: string;
  /**
   * Is given the train, so a list can hand the same function to every row; a new function for each
   * row would defeat the memo below.
   */
  onPress: (train: TrainRecord) => void;
}

/** A train of the list: when it goes, what it costs, and what is left in each class. */
export const TrainRow = memo(function TrainRow({ train, day, onPress }: Props) {
  // Decides both the look of the card and whether a price stands there, so the two cannot
  // disagree.
  const hasNone = isFull(train);
  return (
    <Card style={[styles.card, hasNone && styles.full]} onPress={() => onPress(train)}>
      <View style={styles.top}>
        <Way
          isInList
          from={{ time: train.from_time, place: train.from_station }}
          to={{
            time: train.arrive_time,
            days: daysUnderway(day, train),
            place: train.arrive_station,
          }}
          vehicle={train.train_code}
          duration={hoursAndMinutes(train.cost_time)}
        />
        <View style={styles.price}>
          {hasNone ? (
            <Text style={styles.none}>{locale.trains_none}</Text>
          ) : (
            <Price amount={lowestPrice(train)} suffix={locale.flights_priceUp} />
          )}
        </View>
      </View>
      <View style={styles.classes}>
        {seatedClasses(train).map((one) => (
          <Left key={one.type} {...one} />
        ))}
      </View>
    </Card>
  );
});

const Left = ({ type, num }: SeatClassRow) => {
  // A count that is missing or not a number becomes 0: '320' gives 320, undefined gives NaN and so
  // 0.
  const count = Number(num) || 0;
  // English goes without the word for tickets after the number, as in "name:320".
  const text = `${translate(type).trim()}:${count}${locale.lang === 'EN' ? '' : locale.trains_tickets}`;
  return <Text style={[styles.left, count > 0 && styles.some]}>{text}</Text>;
};

/**
 * Evaluated once at load, so the arrangement for large text is settled then. The border is there
 * on ordinary cards too, in white, so a full train differs in colour but not in size. At 23% four
 * classes fit a line with their gaps; with large text, 47% leaves two.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 12, gap: SPACE.s, borderWidth: 1, borderColor: '#fff' },
  // On a darker ground its texts would be hard to read.
  full: { backgroundColor: COLORS.containerBg, borderColor: COLORS.line },
  top: hasLargeText ? { gap: 2 } : { flexDirection: 'row', gap: SPACE.s },
  price: { minWidth: 88, alignItems: 'flex-end' },
  none: { ...TEXT.body, color: COLORS.textLight },
  classes: { flexDirection: 'row', flexWrap: hasLargeText ? 'wrap' : 'nowrap', columnGap: 4 },
  // Columns, unless a number is very long.
  left: {
    ...TEXT.caption,
    minWidth: hasLargeText ? '47%' : '23%',
    color: COLORS.textSecondary,
    fontVariant: ['tabular-nums'],
  },
  some: { color: COLORS.textBase },
});
