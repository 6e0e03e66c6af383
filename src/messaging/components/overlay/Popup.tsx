/*
 * Slides no state of its own in: whether the sheet shows depends on `visible` alone, and presses
 * are only reported to the caller. A bar with a left text, a title and a right text stands above
 * the children. The sheet takes either a given height at the bottom or the whole window. A press
 * beside it and going back both call `onClose`, as does the left text unless it has a handler of
 * its own.
 */
import type { ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '@/components/Press';
import { COLORS } from '@/components/theme';
import { Text } from '@/platform/Text';
import { ACCENT } from '../colors';
import { scaled } from '../kitStyles';
import { Cover } from '@/components/Cover';

/**
 * The event is optional because going back and the left text call `onClose` without one.
 */
type OnPress = (event?: GestureResponderEvent) => void;

interface Props {
  visible?: boolean;
  /** Of the sheet, in points; anything else fills the window. */
  height?: number | string;
  navbarLeftText?: string;
  navbarTitleText?: string;
  navbarRightText?: string;
  /** The popup stays until `visible` is false. */
  onClose?: OnPress;
  /** In place of `onClose`. */
  onNavbarLeft?: () => void;
  onNavbarTitle?: OnPress;
  onNavbarRight?: OnPress;
  compStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A sheet at the bottom with a bar of its own. */
export function Popup({ visible, height, compStyle, children, ...props }: Props) {
  // Defaults replace only what is undefined. An empty `navbarRightText` therefore removes the
  // right button, and without a title the middle is left out.
  const { navbarLeftText = '取消', navbarTitleText, navbarRightText = '确定' } = props;
  const { onClose, onNavbarLeft = () => onClose?.(), onNavbarTitle, onNavbarRight } = props;
  // The bottom inset is kept free in both forms, the top one only when the sheet fills the window.
  // A height of '300' becomes 300 points; '50%' is no number, and 0 counts as none, so both fill
  // the window.
  const { top, bottom } = useSafeAreaInsets();
  // Hiding unmounts the children, so state they hold is gone at the next opening. The return must
  // follow the hook above.
  if (!visible) return null;
  return (
    <Cover
      title={navbarTitleText}
      style={[styles.popup, compStyle]}
      maskStyle={styles.mask}
      dialogStyle={[
        { paddingBottom: bottom },
        Number(height)
          ? { height: Number(height), maxHeight: '100%' }
          : [styles.full, { paddingTop: top }],
      ]}
      onMaskPress={onClose}
      onBack={() => onClose?.()}
    >
      <View style={styles.bar}>
        <Press style={[styles.side, styles.left]} onPress={() => onNavbarLeft()}>
          <Text style={styles.sideText}>{navbarLeftText}</Text>
        </Press>
        {!!navbarTitleText && (
          <Press style={styles.middle} onPress={onNavbarTitle}>
            <Text numberOfLines={1} style={styles.title}>
              {navbarTitleText}
            </Text>
          </Press>
        )}
        {!!navbarRightText && (
          <Press style={[styles.side, styles.right]} onPress={onNavbarRight}>
            <Text style={[styles.sideText, styles.accent]}>{navbarRightText}</Text>
          </Press>
        )}
      </View>
      <View style={styles.content}>{children}</View>
    </Cover>
  );
}

/**
 * `flex-end` puts the sheet at the bottom edge. The bar is shared 2 to 6 to 2: in a window 375
 * wide, 345 remain inside the padding, which gives 69, 207 and 69.
 */
const styles = StyleSheet.create({
  popup: { justifyContent: 'flex-end' },
  full: { height: '100%' },
  mask: { backgroundColor: 'rgba(0,0,0,0.25)' },
  bar: {
    height: scaled(45),
    paddingHorizontal: scaled(15),
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
  },
  side: { flex: 2, justifyContent: 'center' },
  left: { alignItems: 'flex-start' },
  middle: { flex: 6, alignItems: 'center', justifyContent: 'center' },
  right: { alignItems: 'flex-end' },
  sideText: { fontSize: scaled(16), color: COLORS.textLight },
  title: { fontSize: scaled(18), color: COLORS.textBase },
  accent: { color: ACCENT },
  content: { flex: 1 },
});
