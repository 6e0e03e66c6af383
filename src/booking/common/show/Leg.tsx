import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';

interface Stop {
  name?: string;
  note?: string;
}

interface Props {
  from: Stop;
  to: Stop;
  /** What goes there. */
  vehicle?: string;
  /** How long it takes. */
  duration?: string;
  /** It no longer counts. */
  isOver?: boolean;
}

/**
 * One flight or train of an order that an adviser follows: whole names, the first thing people ask him
 * for. Where people book, the times come first: `Way`.
 */
export const Leg = ({ from, to, vehicle, duration, isOver }: Props) => (
  <View style={styles.leg}>
    <End stop={from} isOver={isOver} />
    <View style={[styles.way, !vehicle && styles.bareWay]}>
      {!!vehicle && <Text style={styles.vehicle}>{vehicle}</Text>}
      <View style={styles.track} />
      {!!duration && <Duration text={duration} />}
    </View>
    <End stop={to} isOver={isOver} isLast />
  </View>
);

const End = ({ stop, isOver, isLast }: { stop: Stop; isOver?: boolean; isLast?: boolean }) => (
  <View style={styles.end}>
    <Text style={[styles.name, isLast && styles.last, isOver && styles.over]}>{stop.name}</Text>
    <Text style={[TEXT.caption, isLast && styles.last, isOver && styles.over]}>{stop.note}</Text>
  </View>
);

const Duration = ({ text }: { text: string }) => (
  <View style={styles.duration}>
    <Icon icon="0xe6c8" size={12} color={COLORS.textSecondary} />
    <Text style={TEXT.caption}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  leg: { flexDirection: 'row', gap: SPACE.xs },
  end: { flex: 1 },
  name: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: COLORS.textBase },
  last: { textAlign: 'right' },
  over: { color: COLORS.textSecondary },
  way: { width: 62, alignItems: 'center', gap: 2 },
  /** In line with the middle of the names. */
  bareWay: { paddingTop: 12 },
  vehicle: { ...TEXT.caption, color: COLORS.textBase },
  track: { height: 1, alignSelf: 'stretch', backgroundColor: COLORS.line },
  duration: { flexDirection: 'row', alignItems: 'center', gap: 3 },
});
