import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { theme } from '../theme';
import { ROW, SHOWN_ROWS } from './landing';
import { Wheel, type WheelProps } from './Wheel';

export interface WheelColumn extends Pick<WheelProps, 'rowCount' | 'labelOf' | 'row' | 'name'> {
  /** A new key starts a new wheel; under an old one the wheel turns to its new row. */
  key: string;
}

interface WheelsProps {
  columns: readonly WheelColumn[];
  onRow: (column: number, row: number) => void;
}

/** Characters of the wheels' size that fit side by side on the narrowest phone. */
const ROOM = 20;
/** From an edge to the row in the middle. */
const BESIDE = ((SHOWN_ROWS - 1) / 2) * ROW;
const FADE = ['#fff', 'rgba(255,255,255,0.35)'] as const;

/** Wheels side by side: a band marks the chosen rows, the others fade towards the edges. */
export const Wheels = ({ columns, onRow }: WheelsProps) => (
  <View style={styles.wheels}>
    <View style={styles.band} />
    {columns.map(({ key, ...column }, place) => (
      <Wheel
        key={`${place} ${key}`}
        {...column}
        room={ROOM / columns.length - 0.5}
        onRow={(row) => onRow(place, row)}
      />
    ))}
    <LinearGradient colors={FADE} pointerEvents="none" style={[styles.fade, styles.top]} />
    <LinearGradient
      colors={[FADE[1], FADE[0]]}
      pointerEvents="none"
      style={[styles.fade, styles.bottom]}
    />
  </View>
);

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', height: SHOWN_ROWS * ROW, paddingHorizontal: 8 },
  band: {
    position: 'absolute',
    left: 8,
    right: 8,
    top: BESIDE,
    height: ROW,
    borderRadius: theme.radius.l,
    backgroundColor: theme.color.fillBody,
  },
  fade: { position: 'absolute', left: 0, right: 0, height: BESIDE },
  top: { top: 0 },
  bottom: { bottom: 0 },
});
