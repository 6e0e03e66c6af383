import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { onKeyboard } from './keyboard';

interface Props {
  /** How much at the bottom may lie under the keyboard: a panel that was opened in its place. */
  panelHeight?: number;
  /** What the content itself leaves free at the bottom, for the system's bar. The keyboard covers that, too. */
  inset?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Leaves the keyboard to a part of the page that has its own way with it: nobody makes room twice. */
const LeaveToPart = createContext<((isLeft: boolean) => void) | undefined>(undefined);

/** Ends its content where the keyboard on the screen begins. */
export function AboveKeyboard({ panelHeight = 0, inset = 0, style, children }: Props) {
  const view = useRef<View>(null);
  const [bottom, setBottom] = useState(0);
  const [keyboardTop, setKeyboardTop] = useState<number>();

  const takeOver = useContext(LeaveToPart);
  const [isLeft, leaveToPart] = useState(false);
  useLayoutEffect(() => {
    takeOver?.(true);
    return () => takeOver?.(false);
  }, [takeOver]);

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

  const covered = isLeft || keyboardTop === undefined ? 0 : bottom - keyboardTop;
  return (
    // Some phones make the window smaller instead.
    <View
      ref={view}
      onLayout={measure}
      style={[style, { paddingBottom: Math.max(0, covered - panelHeight - inset) }]}
    >
      <LeaveToPart value={leaveToPart}>{children}</LeaveToPart>
    </View>
  );
}
