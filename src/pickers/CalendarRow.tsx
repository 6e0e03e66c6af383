/*
 * Draws the two kinds of row in the calendar: the heading of a month and a week of days. A press
 * on a day that is not disabled passes its date up through onItemClick; the rows keep no state of
 * their own. Both kinds are memoized, so a row whose props stay the same is not drawn again after
 * a choice.
 */
import type { Dayjs } from 'dayjs';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { showYuan } from '@/booking/common/money';
import { PressBox } from '@/components/PressBox';
import { COLORS, forText, TEXT, theme } from '@/components/theme';
import { Text } from '@/platform/Text';
import type { CalendarDayCell, CalendarWeek } from './calendarData';

/**
 * MonthList reckons its offsets from these two heights and the styles below use them as well. A
 * row with any other height would shift those after it away from their reckoned places.
 */
export const HEADER_HEIGHT = 50;
export const WEEK_HEIGHT = 55;

export const MonthHeader = memo(({ month, isFirst }: { month: Dayjs; isFirst: boolean }) => (
  <View style={[styles.month, !isFirst && styles.divided]}>
    <Text style={styles.monthText}>{month.format('YYYY年MM月')}</Text>
  </View>
));

interface WeekProps {
  week: CalendarWeek;
  /** Whether the days have a line for their price. */
  hasPrices?: boolean;
  onItemClick: (date: Dayjs) => void;
}

/**
 * An empty slot still takes up a cell of equal width, which keeps the days of a partly filled week
 * under their weekdays. For memo to help, onItemClick must stay the same function between renders;
 * the store's bound choose does.
 */
export const WeekRow = memo(({ week, hasPrices, onItemClick }: WeekProps) => (
  <View style={styles.week}>
    {week.map((cell, slot) =>
      cell ? (
        <DayCell key={slot} cell={cell} hasPrices={hasPrices} onItemClick={onItemClick} />
      ) : (
        <View key={slot} style={styles.cell} />
      ),
    )}
  </View>
));

interface CellProps extends Omit<WeekProps, 'week'> {
  cell: CalendarDayCell;
}

function DayCell({ cell, hasPrices, onItemClick }: CellProps) {
  const { date, day, disabled, chosen, salesPrice } = cell;
  // A price of 0 is passed on as undefined, as if there were none.
  const price = showYuan(salesPrice || undefined);
  // Dayjs takes undefined for the present moment, so isSame finds today. The chosen styles come
  // last and win: a chosen day has white figures even if it is disabled. Trimming removes the
  // blank that an empty price leaves in the label.
  return (
    <PressBox
      disabled={disabled}
      aria-label={`${date.format('YYYY年M月D日')} ${price}`.trim()}
      onPress={() => onItemClick(date)}
      style={styles.cell}
    >
      <View
        style={[
          styles.circle,
          date.isSame(undefined, 'day') && styles.today,
          chosen && styles.chosen,
        ]}
      >
        <Text style={[styles.day, disabled && styles.disabled, chosen && styles.chosenDay]}>
          {day}
        </Text>
      </View>
      {hasPrices && (
        <Text numberOfLines={1} style={[styles.price, disabled && styles.disabled]}>
          {price}
        </Text>
      )}
    </PressBox>
  );
}

/**
 * Leaves 55 − 32 = 23 of a week's height for the price line.
 */
const CIRCLE = 32;

const styles = StyleSheet.create({
  month: {
    height: HEADER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: COLORS.line },
  monthText: { ...TEXT.heading, fontWeight: 'bold' },
  week: { height: WEEK_HEIGHT, flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
  },
  day: { fontSize: 16, lineHeight: 20, textAlign: 'center', color: COLORS.textBase },
  disabled: { color: theme.color.textDisabled },
  today: { borderWidth: 1, borderColor: COLORS.primary },
  chosen: { backgroundColor: COLORS.primary },
  chosenDay: { color: '#fff' },
  // Keeps its place where there is none.
  price: { height: forText(16), fontSize: 12, lineHeight: 16, color: COLORS.price },
});
