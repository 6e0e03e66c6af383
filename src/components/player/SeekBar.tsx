import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '../../platform/Text';
import { Slider } from '../Slider';
import { playTime } from './playTime';

const KEY_STEP_MS = 5000;

interface Props extends Pick<
  ComponentProps<typeof Slider>,
  'onChange' | 'onRelease' | 'minimumTrackColor' | 'thumb'
> {
  positionMs: number;
  /** Unknown while it loads. */
  durationMs?: number;
  timeText?: (ms?: number) => string;
}

/** Where a film is, between two times; white, for a dark ground. */
export function SeekBar({ positionMs, durationMs, timeText = playTime, ...slider }: Props) {
  const position = timeText(positionMs);
  return (
    <>
      <Text style={styles.time}>{position}</Text>
      <Slider
        aria-label="播放进度"
        aria-valuetext={position}
        value={positionMs}
        maximum={durationMs ?? 0}
        step={KEY_STEP_MS}
        maximumTrackColor="#fff"
        style={styles.slider}
        {...slider}
      />
      <Text style={styles.time}>{timeText(durationMs)}</Text>
    </>
  );
}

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
