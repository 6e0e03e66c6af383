/*
 * Adapts the general slider to a position in milliseconds, read out as a time.
 */
import type { ComponentProps } from 'react';
import { Slider } from '../Slider';
import { playTime } from './playTime';

const KEY_STEP_MS = 5000;

export interface PositionSliderProps extends Pick<
  ComponentProps<typeof Slider>,
  'onChange' | 'onRelease' | 'minimumTrackColor' | 'maximumTrackColor' | 'thumb' | 'style'
> {
  positionMs: number;
  /** Unknown while it loads. */
  durationMs?: number;
  timeText?: (ms?: number) => string;
}

/** Where a film is; white, for a dark ground. */
export const PositionSlider = (props: PositionSliderProps) => {
  // With an unknown duration the range ends at 0, so there is nowhere to seek to yet.
  const { positionMs, durationMs = 0, timeText = playTime, ...slider } = props;
  // The spread comes last, so a caller's `maximumTrackColor` wins over the white one.
  return (
    <Slider
      aria-label="播放进度"
      aria-valuetext={timeText(positionMs)}
      value={positionMs}
      maximum={durationMs}
      step={KEY_STEP_MS}
      maximumTrackColor="#fff"
      {...slider}
    />
  );
};
