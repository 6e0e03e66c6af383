/*
 * Draws the frame that pickers share: a header with two buttons and a title, inside a `Sheet`,
 * with the caller's content below. It holds no state of its own. The buttons only call back, so
 * the sheet stays open until the owner sets `visible` to false.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/platform/Text';
import { Press } from '../Press';
import { theme } from '../theme';
import { Sheet } from './Sheet';
import { textWidth } from './textWidth';

/**
 * A part left out of a caller's table is drawn without any style, since the default table is not
 * merged in.
 */
export interface PickerSheetStyles {
  sheet?: ViewStyle;
  header?: ViewStyle;
  headerItem?: ViewStyle;
  actionText?: TextStyle;
  title?: TextStyle;
}

export interface PickerSheetProps {
  visible: boolean;
  title?: string;
  okText: string;
  dismissText: string;
  onOk: () => void;
  /**
   * Called by the cancel button and also by whatever else closes a `Sheet`, such as the back key.
   */
  onDismiss: () => void;
  /** Whether a tap beside the sheet closes it. */
  maskClosable?: boolean;
  /** Replaces the whole table. */
  styles?: PickerSheetStyles;
  children: ReactNode;
}

/** Characters of a title that fit on one line of the narrowest phone. */
const TITLE_ROOM = 6;

/** The sheet of the pickers: a title between "cancel" and "confirm", and wheels below. */
export function PickerSheet(props: PickerSheetProps) {
  const { visible, title = '', okText, dismissText, onOk, onDismiss, children } = props;
  // An undefined `maskClosable` is passed on as it is, and `Sheet` then takes it as true.
  const { maskClosable, styles = pickerSheetStyles } = props;
  return (
    <Sheet
      visible={visible}
      onClose={onDismiss}
      title={title}
      maskClosable={maskClosable}
      style={styles.sheet}
    >
      <View style={styles.header}>
        <Press activeOpacity={1} style={styles.headerItem} onPress={onDismiss}>
          <Text style={styles.actionText}>{dismissText}</Text>
        </Press>
        <View style={styles.headerItem}>
          <Text
            numberOfLines={2}
            style={[styles.title, textWidth(title) > TITLE_ROOM && longTitle]}
          >
            {title}
          </Text>
        </View>
        <Press activeOpacity={1} style={styles.headerItem} onPress={onOk}>
          <Text style={styles.actionText}>{okText}</Text>
        </Press>
      </View>
      {children}
    </Sheet>
  );
}

/**
 * Two lines of 18 make 36, which fits the header's height of 44. It is applied after
 * `styles.title`, so for a long title it also overrides a caller's size.
 */
const longTitle: TextStyle = { fontSize: 14, lineHeight: 18 };
const text: TextStyle = { color: '#fff', fontSize: 18, textAlign: 'center' };

/**
 * Exported so that a caller can spread it and change single parts, as a table of its own replaces
 * this one completely.
 */
export const pickerSheetStyles: PickerSheetStyles = StyleSheet.create({
  sheet: { flex: 1, flexDirection: 'column', justifyContent: 'flex-end' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    borderBottomWidth: 1,
    borderBottomColor: '#e7e7e7',
    backgroundColor: theme.color.brand,
  },
  headerItem: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  actionText: text,
  title: text,
});
