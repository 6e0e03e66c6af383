import { useCallback, useEffect, useRef, useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { onKeyboard } from './keyboard';

interface Props {
  /** How much at the bottom may lie under the keyboard: a panel that was opened in its place. */
  panelHeight?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Ends its content where the keyboard on the screen begins. */
export function AboveKeyboard({ panelHeight = 0, style, children }: Props) {
  const view = useRef<View>(null);
  const keyboardTop = useRef<number>(undefined);
  const [covered, setCovered] = useState(0);

  const measure = useCallback(() => {
    const top = keyboardTop.current;
    if (top === undefined) setCovered(0);
    else view.current?.measureInWindow((_x, y, _width, height) => setCovered(y + height - top));
  }, []);
  useEffect(
    () =>
      onKeyboard((top) => {
        keyboardTop.current = top;
        measure();
      }),
    [measure],
  );
  // Who opens a panel sends the keyboard away. It takes its time, but the panel has its place now.
  const [lastPanelHeight, setLastPanelHeight] = useState(panelHeight);
  if (panelHeight !== lastPanelHeight) {
    setLastPanelHeight(panelHeight);
    if (panelHeight) setCovered(0);
  }

  const paddingBottom = Math.max(0, covered - panelHeight);
  return (
    // Some phones make the window smaller instead.
    <View ref={view} onLayout={measure} style={[style, { paddingBottom }]}>
      {children}
    </View>
  );
}
