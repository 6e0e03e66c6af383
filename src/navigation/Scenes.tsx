/*
 * Turns the navigator's routes up to `index` into items of the native stack, each holding one
 * `Scene`. Control runs both ways: a change in the navigator redraws the stack through `observer`,
 * and a screen that the system dismisses makes the navigator pop to the route beneath it, so the
 * two agree again.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ScreenStack, ScreenStackItem } from 'react-native-screens';
import { keyOf } from '@/platform/keyOf';
import { Shield } from '@/platform/Shield';
import { useReducedMotion } from '@/platform/useReducedMotion';
import type { Navigator } from './Navigator';
import { backgroundOf, motionOf } from './routes';
import { Scene } from './Scene';

/** What the system takes for it. */
const SLIDE_MS = 400;

/** Draws the stack with the phone's own screen transitions. */
export const Scenes = observer(({ navigator }: { navigator: Navigator }) => {
  // The hook has to stand first: behind `!navigator.animated` the `||` would skip it in some
  // renders, and React needs the same hooks in each.
  const isStill = useReducedMotion() || !navigator.animated;
  return (
    <View style={styles.fill}>
      <ScreenStack style={styles.fill}>
        {navigator.routes.slice(0, navigator.index + 1).map((route, position, shown) => {
          const { from, swipeBack } = motionOf(route);
          const slide = from === 'bottom' ? 'slide_from_bottom' : 'slide_from_right';
          // With three routes shown, position 2 is the top; when motion is off, it alone loses its
          // animation.
          const isTop = position === shown.length - 1;
          // A clear scene becomes a transparent modal, which leaves the one beneath visible.
          const clear = backgroundOf(route.component) === 'transparent';
          return (
            <ScreenStackItem
              key={keyOf(route)}
              screenId={keyOf(route)}
              activityState={2}
              style={StyleSheet.absoluteFill}
              headerConfig={{ hidden: true }}
              stackPresentation={clear ? 'transparentModal' : 'push'}
              gestureEnabled={position > 0 && swipeBack}
              stackAnimation={isTop && isStill ? 'none' : slide}
              replaceAnimation="push"
              onDismissed={() => navigator.popToRoute(shown[position - 1]!)}
            >
              <Scene route={route} navigator={navigator} />
            </ScreenStackItem>
          );
        })}
      </ScreenStack>
      <Shield
        key={keyOf(navigator.top)}
        slideMs={isStill ? 0 : SLIDE_MS}
        onDown={navigator.settle}
      />
    </View>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
