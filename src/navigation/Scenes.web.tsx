/*
 * Draws each route as a layer that CSS moves: keyframes bring a new scene in, and transitions on
 * transform, opacity and visibility take it aside or out. `Scenes` lays the layers out in stack
 * order, with the leaving route last, and `MovingScene` derives its styles from its position
 * relative to `index`. Stable keys keep a layer mounted between renders, without which no
 * transition could run.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View, type ViewStyle } from 'react-native';
import { keyOf } from '@/platform/keyOf';
import { Shield } from '@/platform/Shield';
import { unscrollable } from '@/platform/unscrollable';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { TRANSITION_MS, type Navigator } from './Navigator';
import { backgroundOf, motionOf, type NavRoute } from './routes';
import { Scene } from './Scene';

/**
 * Where a scene starts when it comes and ends when it goes, by the side that `motionOf` names.
 */
const OFF = { right: 'translateX(100%)', bottom: 'translateY(100%)' };

interface Props {
  route: NavRoute;
  position: number;
  navigator: Navigator;
  isStill: boolean;
}

const isClear = ({ component }: NavRoute) => backgroundOf(component) === 'transparent';

/** Covered scenes stay mounted, hidden by visibility: their lists keep their place. */
const MovingScene = observer(({ route, position, navigator, isStill }: Props) => {
  // Keeps the value of the first render. Read afresh, a scene that was mounted without motion
  // would gain the keyframes once motion is allowed, and slide in although it has long been there.
  const [appeared] = useState(isStill);
  const { routes, index, leaving } = navigator;
  const { from } = motionOf(route);
  const presented = position === index;
  // The nearest opaque scene above, up to `index`. With `index` 2 and a clear scene at 1, scene 0
  // is covered by scene 2; while `index` is 1 it has no cover and stays visible through the clear
  // one.
  const cover = routes.slice(position + 1, index + 1).find((above) => !isClear(above));
  return (
    <View
      aria-hidden={!presented}
      pointerEvents={presented ? 'auto' : 'none'}
      style={[
        styles.scene,
        !appeared && (from === 'bottom' ? styles.fromBottom : styles.fromRight),
        isStill && styles.still,
        cover && [styles.covered, motionOf(cover).from === 'right' && styles.aside],
        (position > index || route === leaving) && [styles.hidden, { transform: OFF[from] }],
      ]}
    >
      <Scene route={route} navigator={navigator} />
    </View>
  );
});

/** Draws the stack with transitions that the browser runs beside the script. */
export const Scenes = observer(({ navigator }: { navigator: Navigator }) => {
  // The leaving route is no longer needed in `routes`: appended at the end, its layer keeps its
  // key and can finish sliding out.
  const { routes, leaving, top, animated } = navigator;
  const isStill = useReducedMotion() || !animated;
  useEffect(() => Keyboard.dismiss(), [top]);
  return (
    <View style={styles.stack}>
      {(leaving ? [...routes, leaving] : routes).map((route, position) => (
        <MovingScene
          key={keyOf(route)}
          route={route}
          position={position}
          navigator={navigator}
          isStill={isStill}
        />
      ))}
      <Shield key={keyOf(top)} slideMs={isStill ? 0 : TRANSITION_MS} onDown={navigator.settle} />
    </View>
  );
});

// The toolkit's types know no animations of the browser.
const webStyle = (style: Record<string, unknown>) => style as ViewStyle;
/**
 * Keyframes run when a layer is mounted, where a transition would have no earlier state to start
 * from.
 */
const slideFrom = (transform: string) =>
  webStyle({
    animationKeyframes: { from: { transform }, to: { transform: 'none' } },
    animationDuration: `${TRANSITION_MS}ms`,
    animationTimingFunction: 'ease-out',
  });

// Shown at once, hidden after the slide.
const hidden = webStyle({
  visibility: 'hidden',
  transitionProperty: 'transform, opacity, visibility',
});

const styles = StyleSheet.create({
  // The page that comes waits beside it.
  stack: { flex: 1, backgroundColor: '#000', ...unscrollable },
  scene: {
    ...StyleSheet.absoluteFill,
    ...webStyle({
      transitionProperty: 'transform, opacity',
      transitionDuration: `${TRANSITION_MS}ms`,
      transitionTimingFunction: 'ease-out',
    }),
  },
  still: webStyle({ transitionDuration: '0ms' }),
  fromRight: slideFrom(OFF.right),
  fromBottom: slideFrom(OFF.bottom),
  hidden,
  covered: { ...hidden, opacity: 0.8 },
  // So that its header does not run into the one that comes.
  aside: { transform: 'translateX(-30%)' },
});
