/*
 * Shows up to eight days as radio buttons in a grid and reports the one pressed. It keeps no
 * state: the picked day comes in through `day`, and a press changes nothing until the owner passes
 * a new one.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { roundYuan } from '@/booking/common/money';
import { SHADES } from '@/booking/common/show/surfaces';
import { PressBox } from '@/components/PressBox';
import { COLORS, hasLargeText, SPACE, TEXT, theme } from '@/components/theme';
import { showTime } from '@/i18n/times';
import type { DatePriceEntry } from '@/pickers';
import { Text } from '@/platform/Text';

interface Props {
  /**
   * Shown in the order given. `TravelDate` has to be unique, as it is the key of the cell.
   */
  days: readonly DatePriceEntry[];
  /** The picked one, "2027-01-30". */
  day: string;
  /**
   * Gets the `TravelDate` of the entry unchanged, with its time if it has one.
   */
  onPick: (day: string) => void;
}

/** Two lines of days, each with what the product costs at least. */
export const SalesDays = observer(({ days, day, onPick }: Props) => (
  <View role="radiogroup" style={styles.grid}>
    {days.slice(0, 2 * COLUMNS).map(({ TravelDate, SalesPrice }) => {
      // Compares beginnings, as "2027-01-30T00:00:00" has to match "2027-01-30".
      const checked = TravelDate.startsWith(day);
      return (
        <View key={TravelDate} style={styles.cell}>
          <PressBox
            role="radio"
            aria-checked={checked}
            style={({ pressed }) => [
              styles.day,
              checked && styles.picked,
              pressed && styles.pressed,
            ]}
            onPress={() => onPick(TravelDate)}
          >
            <Text numberOfLines={hasLargeText ? 2 : 1} style={styles.date}>
              {showTime(TravelDate, hasLargeText ? 'MM-DD\nddd' : 'MM-DD ddd')}
            </Text>
            <Text numberOfLines={1} style={styles.price}>
              {`¥ ${roundYuan(SalesPrice)}`}
            </Text>
          </PressBox>
        </View>
      );
    })}
  </View>
));

/**
 * Sets the width of a cell, 100 / 4 = 25%, as well as the number of days shown, 2 * 4 = 8.
 */
const COLUMNS = 4;
/**
 * Each cell has half of it as padding, so neighbours are 3 + 3 = 6 apart; the negative margin of
 * the grid takes the outer 3 away again.
 */
const GAP = 6;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  cell: { width: `${100 / COLUMNS}%`, padding: GAP / 2 },
  day: {
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: COLORS.line,
  },
  picked: { borderColor: COLORS.primary, backgroundColor: SHADES.settled },
  pressed: { backgroundColor: theme.color.fillTap },
  date: { ...TEXT.caption, textAlign: 'center', color: COLORS.textBase },
  price: { ...TEXT.note, marginTop: SPACE.xs / 2, fontVariant: ['tabular-nums'] },
});
