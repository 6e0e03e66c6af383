import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View, type ViewStyle } from 'react-native';
import { TRANSITION_MS, type Navigator } from './Navigator';
import { backgroundOf, motionOf, type NavRoute } from './routes';
import { Scene } from './Scene';
import { sceneKey } from './sceneKey';

const OFF = { right: 'translateX(100%)', bottom: 'translateY(100%)' };

interface Props {
  route: NavRoute;
  position: number;
  navigator: Navigator;
}

/** Covered scenes stay mounted, hidden by visibility: their lists keep their place. */
const MovingScene = observer(({ route, position, navigator }: Props) => {
  const [still] = useState(() => !navigator.animated);
  const { from } = motionOf(route);
  const presented = position === navigator.index;
  const above = position > navigator.index || route === navigator.leaving;
  const next = navigator.routes[position + 1];
  const seenThrough =
    position === navigator.index - 1 && backgroundOf(next!.component) === 'transparent';
  return (
    <View
      aria-hidden={!presented}
      pointerEvents={presented ? 'auto' : 'none'}
      style={[
        styles.scene,
        !still && (from === 'bottom' ? styles.fromBottom : styles.fromRight),
        above && { transform: OFF[from] },
        !presented && !seenThrough && styles.hidden,
      ]}
    >
      <Scene route={route} navigator={navigator} />
    </View>
  );
});

/** Draws the stack with transitions that the browser runs beside the script. */
export const Scenes = observer(({ navigator }: { navigator: Navigator }) => {
  const { routes, leaving, top } = navigator;
  useEffect(() => Keyboard.dismiss(), [top]);
  return (
    <View style={styles.stack}>
      {(leaving ? [...routes, leaving] : routes).map((route, position) => (
        <MovingScene
          key={sceneKey(route)}
          route={route}
          position={position}
          navigator={navigator}
        />
      ))}
    </View>
  );
});

// The toolkit's types know no animations of the browser.
const webStyle = (style: Record<string, unknown>) => style as ViewStyle;
const slideFrom = (transform: string) =>
  webStyle({
    animationKeyframes: { from: { transform }, to: { transform: 'none' } },
    animationDuration: `${TRANSITION_MS}ms`,
    animationTimingFunction: 'ease-out',
  });

const styles = StyleSheet.create({
  stack: { flex: 1, overflow: 'hidden' },
  scene: {
    ...StyleSheet.absoluteFill,
    ...webStyle({
      transitionProperty: 'transform, visibility',
      transitionDuration: `${TRANSITION_MS}ms`,
      transitionTimingFunction: 'ease-out',
    }),
  },
  fromRight: slideFrom(OFF.right),
  fromBottom: slideFrom(OFF.bottom),
  hidden: webStyle({ visibility: 'hidden' }),
});
