/*
 * Draws rows of seats that can be ticked, with a window at both ends and the aisle between the two
 * sides. It keeps no state: a press reports row and letter through onToggle, and the tick appears
 * once the owner supplies rows in which that seat is checked.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressBox } from '@/components/PressBox';
import { SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import type { Seat, SeatRow } from './seats';

interface Props {
  /**
   * Each row is a pair: the seats left of the aisle, then those right of it.
   */
  rows: readonly SeatRow[];
  /**
   * The row counts from 0, unlike the number that is read out for a seat.
   */
  onToggle: (row: number, code: string) => void;
}

/** Part of a carriage, between its windows, as one stands in it. */
export const SeatMap = observer(({ rows, onToggle }: Props) => (
  <View style={styles.carriage}>
    {rows.map(([left, right], row) => (
      <View key={row} style={styles.row}>
        <Text style={styles.window}>{locale.trains_window}</Text>
        <Seats seats={left} row={row} onToggle={onToggle} />
        <Text style={styles.aisle}>{locale.trains_aisle}</Text>
        <Seats seats={right} row={row} onToggle={onToggle} />
        <Text style={styles.window}>{locale.trains_window}</Text>
      </View>
    ))}
  </View>
));

interface SeatsProps extends Pick<Props, 'onToggle'> {
  seats: readonly Seat[];
  row: number;
}

/**
 * Returns the seats without a box around them, so they are direct children of the row and its gap
 * separates them too. The letter is enough as a key within one side. Row 0 with 'A' is announced
 * as "1A", and the checkbox role with its state says what the colour and the tick say to the eye.
 */
const Seats = ({ seats, row, onToggle }: SeatsProps) =>
  seats.map(({ code, checked }) => (
    <PressBox
      key={code}
      role="checkbox"
      aria-checked={checked}
      aria-label={`${row + 1}${code}`}
      onPress={() => onToggle(row, code)}
      style={({ pressed }) => [styles.place, pressed && styles.pressed]}
    >
      <View style={[styles.back, checked && styles.chosen]}>
        <Text style={[styles.letter, checked && styles.white]}>{code}</Text>
      </View>
      <View style={[styles.seat, checked && styles.chosen]} />
      {checked && (
        <View style={styles.tick}>
          <Icon icon="0xe678" size={11} color={theme.color.brandTap} />
        </View>
      )}
    </PressBox>
  ));

/**
 * Shared by the back and the cushion, so both parts of a seat keep the same outline.
 */
const EDGE = '#9fc9bd';

/**
 * The sizes depend on each other: a back of 40, a margin of 2 and a cushion of 8 fill the 50 of a
 * place, and the cushion has its full width of 42. Whoever changes one must change the rest. The
 * tick is positioned absolutely and juts out at the corner, so ticking a seat moves nothing.
 */
const styles = StyleSheet.create({
  carriage: {
    marginHorizontal: SPACE.m,
    marginBottom: SPACE.m,
    paddingVertical: SPACE.m,
    gap: SPACE.m,
    borderRadius: 8,
    backgroundColor: theme.color.fillBody,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  window: { ...TEXT.caption, minWidth: 20, textAlign: 'center' },
  aisle: { ...TEXT.caption, minWidth: 32, textAlign: 'center' },
  place: { width: 42, height: 50, alignItems: 'center' },
  pressed: { opacity: 0.7 },
  back: {
    width: 38,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: EDGE,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: '#fff',
  },
  seat: {
    width: 42,
    height: 8,
    marginTop: 2,
    borderWidth: 1,
    borderColor: EDGE,
    borderRadius: 4,
    backgroundColor: '#fff',
  },
  chosen: { borderColor: theme.color.brandTap, backgroundColor: theme.color.brandTap },
  tick: {
    position: 'absolute',
    top: -6,
    right: -4,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.color.brandTap,
    borderRadius: 9,
    backgroundColor: '#fff',
  },
  letter: { ...TEXT.heading, lineHeight: 20, fontWeight: 'bold' },
  white: { color: '#fff' },
});
