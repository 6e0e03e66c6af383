/*
 * Draws a row for one class of seats, which can be pressed as long as `canBook` allows it. That
 * one answer governs the whole row: the press, the grey of the texts, the badge, and whether a
 * count or the word for none is shown. The row keeps no state and leaves the booking to `onPress`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Price } from '@/booking/common/show/Price';
import { PressBox } from '@/components/PressBox';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { locale, translate } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { canBook, type SeatClassRow } from '../trains';

interface Props {
  seatClass: SeatClassRow;
  /**
   * Leaves out the line below, which would otherwise double the edge of the list.
   */
  isLast: boolean;
  onPress: () => void;
}

/** A class of seats with its price and what is left, in columns of their own; booked by a press. */
export const SeatClassLine = observer(({ seatClass, isLast, onPress }: Props) => {
  // The price is a text: `620.5` is shown as the number 620.5, while a missing or unreadable one
  // falls back to 0.
  const { type, price, num } = seatClass;
  // Also decides between `num` with its unit and the text for none, so a count is not shown for a
  // class that can't be booked.
  const isOn = canBook(seatClass);
  return (
    <PressBox
      disabled={!isOn}
      onPress={onPress}
      style={({ pressed }) => [styles.row, isLast && styles.last, pressed && styles.pressed]}
    >
      <View style={styles.texts}>
        <Text style={[styles.type, locale.lang === 'EN' && styles.english, !isOn && styles.grey]}>
          {translate(type)}
        </Text>
        <View style={styles.price}>
          <Price amount={Number(price) || 0} size={20} color={isOn ? undefined : GREY} />
        </View>
        <Text style={styles.num}>{isOn ? num + locale.trains_tickets : locale.trains_none}</Text>
      </View>
      <View style={[styles.badge, !isOn && styles.off]}>
        <Text style={[styles.action, !isOn && styles.grey]}>{locale.booking}</Text>
      </View>
    </PressBox>
  );
});

/**
 * Stands below the component, which reads it no sooner than it renders, but must stay above
 * `styles`, which reads it at once.
 */
const GREY = COLORS.textSecondary;

/**
 * The fixed widths of type, count and badge make columns that line up from row to row, with the
 * price taking what is left. `english` is smaller because its names have the same 76 to fit in.
 * `grey` comes last in the style lists, so that its colour and weight win.
 */
const styles = StyleSheet.create({
  row: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
  },
  last: { borderBottomWidth: 0 },
  pressed: { backgroundColor: theme.color.fillTap },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'baseline' },
  type: { ...TEXT.heading, width: 76, fontWeight: 'bold' },
  english: { fontSize: 13, lineHeight: 18 },
  price: { flex: 1, alignItems: 'flex-start' },
  num: { ...TEXT.note, width: 52, textAlign: 'right', fontVariant: ['tabular-nums'] },
  badge: {
    width: 64,
    height: 32,
    marginLeft: SPACE.m,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: '#fe796f',
  },
  off: { backgroundColor: COLORS.background },
  action: { fontSize: 15, lineHeight: 20, fontWeight: 'bold', color: '#fff' },
  grey: { fontWeight: 'normal', color: GREY },
});
