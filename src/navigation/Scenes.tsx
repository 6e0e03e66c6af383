import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { ScreenStack, ScreenStackItem } from 'react-native-screens';
import type { Navigator } from './Navigator';
import { backgroundOf, motionOf } from './routes';
import { Scene } from './Scene';
import { sceneKey } from './sceneKey';

/** Draws the stack with the phone's own screen transitions. */
export const Scenes = observer(({ navigator }: { navigator: Navigator }) => (
  <ScreenStack style={styles.fill}>
    {navigator.routes.slice(0, navigator.index + 1).map((route, position, shown) => {
      const { from, swipeBack } = motionOf(route);
      const slide = from === 'bottom' ? 'slide_from_bottom' : 'slide_from_right';
      const isTop = position === shown.length - 1;
      const clear = backgroundOf(route.component) === 'transparent';
      return (
        <ScreenStackItem
          key={sceneKey(route)}
          screenId={sceneKey(route)}
          activityState={2}
          style={StyleSheet.absoluteFill}
          headerConfig={{ hidden: true }}
          stackPresentation={clear ? 'transparentModal' : 'push'}
          gestureEnabled={position > 0 && swipeBack}
          stackAnimation={isTop && !navigator.animated ? 'none' : slide}
          replaceAnimation="push"
          onDismissed={() => navigator.popToRoute(shown[position - 1]!)}
        >
          <Scene route={route} navigator={navigator} />
        </ScreenStackItem>
      );
    })}
  </ScreenStack>
));

const styles = StyleSheet.create({ fill: { flex: 1 } });
