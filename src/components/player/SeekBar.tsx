import { StyleSheet } from 'react-native';
import { Text } from '../../platform/Text';
import { playTime } from './playTime';
import { PositionSlider, type PositionSliderProps } from './PositionSlider';

/** Where a film is, between two times. */
export const SeekBar = (props: Omit<PositionSliderProps, 'style'>) => {
  const { positionMs, durationMs, timeText = playTime } = props;
  return (
    <>
      <Text style={styles.time}>{timeText(positionMs)}</Text>
      <PositionSlider {...props} style={styles.slider} />
      <Text style={styles.time}>{timeText(durationMs)}</Text>
    </>
  );
};

const styles = StyleSheet.create({
  time: {
    minWidth: 36,
    fontSize: 12,
    fontVariant: ['tabular-nums'],
    color: '#fff',
    textAlign: 'center',
  },
  slider: { flex: 1, marginHorizontal: 12 },
});
