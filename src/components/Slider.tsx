/*
 * Lets the user choose a number by dragging, by keys or through a screen reader's actions. While a
 * finger is down, the slider shows its own `dragged` value; otherwise it shows the owner's
 * `value`, so the owner has to store what the callbacks report. Refs hold the measured width and
 * the start of the drag, since handlers need them at once and no redraw depends on them.
 */
import { useRef, useState, type KeyboardEvent, type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type AccessibilityActionEvent,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { COLORS } from './theme';

interface Props {
  value: number;
  maximum?: number;
  /** Hears every place that the thumb is moved to. */
  onChange?: (value: number) => void;
  /** Hears where it is let go. */
  onRelease?: (value: number) => void;
  /** How far a key or a screen reader moves it. */
  step?: number;
  minimumTrackColor?: string;
  maximumTrackColor?: string;
  thumb?: ReactNode;
  'aria-label'?: string;
  /** What screen readers say in place of the number. */
  'aria-valuetext'?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Counts steps, not values; the infinite ones are cut to 0 or `maximum` by `within`.
 */
const stepsOfKeys: Record<string, number> = {
  ArrowLeft: -1,
  ArrowDown: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  Home: -Infinity,
  End: Infinity,
};

/** A value from 0 to `maximum`, chosen by a thumb on a track. */
export function Slider(props: Props) {
  const { value, maximum = 1, step = maximum / 20, thumb = <View style={styles.thumb} /> } = props;
  const { minimumTrackColor = COLORS.primary, maximumTrackColor = COLORS.line } = props;
  const width = useRef(0);
  // `x` and `pageX` stay as they were when the finger came down; `value` follows the drag, so that
  // `release` can report the last place without waiting for a redraw.
  const grip = useRef({ x: 0, pageX: 0, value: 0 });
  const [dragged, setDragged] = useState<number>();
  const shown = dragged ?? value;
  // The owner's value may lie outside the range, so the share is clamped; a `maximum` of 0 gives 0
  // instead of a division by zero.
  const part = maximum > 0 ? Math.max(0, Math.min(shown / maximum, 1)) : 0;

  const within = (wanted: number) => Math.max(0, Math.min(wanted, maximum));
  // Adds the way travelled on the page to the place of the first touch. On a width of 200 with
  // `maximum` 1, a touch at `x` 50 and `pageX` 80 that moves to `pageX` 130 gives 100, thus 0.5.
  // Before the width is measured, 1 stands in for it to avoid dividing by zero.
  const drag = ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    const x = grip.current.x + pageX - grip.current.pageX;
    const next = within((x / (width.current || 1)) * maximum);
    grip.current.value = next;
    setDragged(next);
    props.onChange?.(next);
  };
  // Also runs when the gesture is taken away, so the last value is reported then, too. From here
  // on `value` shows again; if the owner did not take the new one, the thumb jumps back.
  const release = () => {
    setDragged(undefined);
    props.onRelease?.(grip.current.value);
  };
  // A key has no moment of letting go, so both callbacks hear the same value. With the default
  // step of 0.05, one step up from 0.98 gives 1.03, cut to 1.
  const moveBy = (steps: number) => {
    const next = within(value + steps * step);
    props.onChange?.(next);
    props.onRelease?.(next);
  };
  const keys = {
    onKeyDown(event: KeyboardEvent) {
      const steps = stepsOfKeys[event.key];
      // Other keys, such as Tab, keep their usual effect.
      if (!steps) return;
      event.preventDefault();
      moveBy(steps);
    },
  };

  return (
    <View
      accessible
      tabIndex={0}
      role="slider"
      aria-label={props['aria-label']}
      aria-valuemin={0}
      aria-valuemax={maximum}
      aria-valuenow={shown}
      aria-valuetext={props['aria-valuetext']}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
        moveBy(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      onLayout={({ nativeEvent }) => (width.current = nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        // `locationX` counts from the view that was touched; track and thumb take no touches, so
        // that is the slider itself. Calling `drag` at once brings the thumb to the finger before
        // it moves.
        const { locationX, pageX } = event.nativeEvent;
        grip.current = { x: locationX, pageX, value };
        drag(event);
      }}
      onResponderMove={drag}
      onResponderRelease={release}
      onResponderTerminate={release}
      style={[styles.slider, props.style]}
      {...keys}
    >
      <View pointerEvents="none" style={[styles.track, { backgroundColor: maximumTrackColor }]}>
        <View style={{ width: `${part * 100}%`, backgroundColor: minimumTrackColor }} />
      </View>
      <View pointerEvents="none" style={[styles.place, { left: `${part * 100}%` }]}>
        {thumb}
      </View>
    </View>
  );
}

const THUMB = 16;
/**
 * `place` has no width and centres its content, so the thumb's middle lies on the value; at either
 * end it juts out by half of `THUMB`, 8 points.
 */
const styles = StyleSheet.create({
  slider: { height: 40, justifyContent: 'center', cursor: 'pointer' },
  track: { height: 3, borderRadius: 2, flexDirection: 'row', overflow: 'hidden' },
  place: { position: 'absolute', width: 0, alignItems: 'center' },
  thumb: {
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: '#fff',
    boxShadow: '0 1px 3px rgba(0,0,0,0.3)',
  },
});
