/*
 * Fake timers also hold `Date.now()` still, so the shield's time can be checked to the
 * millisecond: up just before its end, gone at it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { DOUBLE_PRESS_MS, lastPress } from './lastPress';
import { Shield } from './Shield';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  lastPress.time = 0;
});

test.each([
  ['the slide is over', 400, 0, 400],
  ['the double press is over', 0, 100, DOUBLE_PRESS_MS - 100],
])('a page takes presses once %s', (_, slideMs, sincePress, upMs) => {
  // With 0 the last press stays at time 0, so long ago that the slide alone decides.
  if (sincePress) lastPress.time = Date.now() - sincePress;
  const onDown = jest.fn();
  render(<Shield slideMs={slideMs} onDown={onDown} />);
  act(() => jest.advanceTimersByTime(upMs - 1));
  expect(screen.toJSON()).not.toBeNull();
  act(() => jest.advanceTimersByTime(1));
  expect(screen.toJSON()).toBeNull();
  expect(onDown).toHaveBeenCalledTimes(1);
});

// Without a slide or a recent press the shield is down from its first drawing.
test('what appears by itself takes presses at once', () => {
  render(<Shield />);
  expect(screen.toJSON()).toBeNull();
});
