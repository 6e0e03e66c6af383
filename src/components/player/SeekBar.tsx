/*
 * Sets the position slider between the time reached and the whole length. It returns a fragment,
 * so the parent has to lay the three out in a row for the slider's `flex: 1` to fill the width
 * between the times.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/platform/Text';
import { playTime } from './playTime';
import { PositionSlider, type PositionSliderProps } from './PositionSlider';

interface Props extends Omit<PositionSliderProps, 'style'> {
  timeColor?: string;
}

/** Where a film is, between two times. */
export const SeekBar = ({ timeColor = '#fff', ...props }: Props) => {
  // `timeText` stays in `props` too, so the slider reads out the same format.
  const { positionMs, durationMs, timeText = playTime } = props;
  const time = [styles.time, { color: timeColor }];
  return (
    <>
      <Text style={time}>{timeText(positionMs)}</Text>
      <PositionSlider {...props} style={styles.slider} />
      <Text style={time}>{timeText(durationMs)}</Text>
    </>
  );
};

const styles = StyleSheet.create({
  time: {
    minWidth: 36,
    fontSize: 12,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
  },
  slider: { flex: 1, marginHorizontal: 12 },
});
