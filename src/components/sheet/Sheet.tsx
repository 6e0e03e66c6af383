import { memo, useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardAvoider } from '@/platform/KeyboardAvoider';
import { Overlay } from '@/platform/Overlay';
import { FLEXBOX, theme } from '../theme';
import { useFocusInside } from './useFocusInside';
import { useOpenness } from './useOpenness';

export interface SheetProps {
  visible: boolean;
  /** Asked for by a tap beside the sheet, the back key and Escape. */
  onClose: () => void;
  /** The sheet is out of sight. */
  onGone?: () => void;
  children: ReactNode;
  /** What screen readers call it. */
  title?: string;
  /** Whether a tap beside the sheet closes it. */
  maskClosable?: boolean;
  /** Of the whole window that the sheet lies in. */
  style?: StyleProp<ViewStyle>;
  /** Of the sheet itself, and the colour over what it covers. */
  panelStyle?: StyleProp<ViewStyle>;
  shadeColor?: string;
}

/**
 * A white sheet that slides up from the bottom, over everything. Keep it drawn and change `visible`,
 * so that it can slide away.
 */
export function Sheet(props: SheetProps) {
  const { visible, onClose, onGone } = props;
  const [isDrawn, setIsDrawn] = useState(visible);
  if (visible && !isDrawn) setIsDrawn(true);
  if (!isDrawn) return null;
  return (
    <Overlay onBack={visible ? onClose : undefined}>
      <SlidingSheet
        {...props}
        onGone={() => {
          setIsDrawn(false);
          onGone?.();
        }}
      />
    </Overlay>
  );
}

function SlidingSheet(props: SheetProps & { onGone: () => void }) {
  const { visible, onClose, onGone, children, title, maskClosable = true } = props;
  const { style, panelStyle, shadeColor = theme.color.shade } = props;
  const { bottom } = useSafeAreaInsets();
  const panel = useRef<View>(null);
  const [height, setHeight] = useState<number>();
  const openness = useOpenness(visible, height !== undefined, onGone);
  useFocusInside(panel, visible);

  const translateY = openness.interpolate({
    inputRange: [0, 1],
    outputRange: [height ?? FLEXBOX.height, 0],
  });
  return (
    <KeyboardAvoider inset={bottom} style={[styles.window, style]}>
      <Animated.View
        style={[StyleSheet.absoluteFill, { backgroundColor: shadeColor, opacity: openness }]}
      >
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={visible && maskClosable ? onClose : undefined}
        />
      </Animated.View>
      <Animated.View
        ref={panel}
        role="dialog"
        aria-modal
        aria-label={title}
        tabIndex={-1}
        // A closing sheet still takes the second half of a double press, but does nothing with it.
        pointerEvents={visible ? 'auto' : 'none'}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.panel, { paddingBottom: bottom, transform: [{ translateY }] }, panelStyle]}
      >
        <Held visible={visible}>{children}</Held>
      </Animated.View>
    </KeyboardAvoider>
  );
}

/** What a closing sheet showed stays until it is out of sight, whatever its owner draws by then. */
const Held = memo(
  ({ children }: { visible: boolean; children: ReactNode }) => children,
  (_, next) => !next.visible,
);

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, flexDirection: 'column', justifyContent: 'flex-end' },
  panel: {
    maxHeight: '90%',
    borderTopLeftRadius: theme.radius.sheet,
    borderTopRightRadius: theme.radius.sheet,
    overflow: 'hidden',
    backgroundColor: theme.color.fill,
  },
});
