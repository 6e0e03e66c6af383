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
  const [bottom, setBottom] = useState(0);
  const [keyboardTop, setKeyboardTop] = useState<number>();

  const measure = useCallback(
    () => view.current?.measureInWindow((_x, y, _width, height) => setBottom(y + height)),
    [],
  );
  useEffect(
    () =>
      onKeyboard((top) => {
        measure();
        setKeyboardTop(top);
      }),
    [measure],
  );
  // Who opens a panel sends the keyboard away. It takes its time, but the panel has its place now.
  const [lastPanelHeight, setLastPanelHeight] = useState(panelHeight);
  if (panelHeight !== lastPanelHeight) {
    setLastPanelHeight(panelHeight);
    if (panelHeight) setKeyboardTop(undefined);
  }

  const covered = keyboardTop === undefined ? 0 : bottom - keyboardTop;
  return (
    // Some phones make the window smaller instead.
    <View
      ref={view}
      onLayout={measure}
      style={[style, { paddingBottom: Math.max(0, covered - panelHeight) }]}
    >
      {children}
    </View>
  );
}
