import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/Text';
import { Icon } from '../Icon';
import { Press } from '../Press';
import { COLORS, SPACE, TEXT } from '../theme';

interface Props {
  title: string;
  onClose: () => void;
  /** In place of the cross: "取消". */
  closeText?: string;
  /** What the sheet is for: "确定". A sheet whose rows answer a tap has none. */
  action?: string;
  onAction?: () => void;
}

/** The top line of a sheet: a cross, what it is about, and the button that takes what was chosen. */
export const SheetHeader = ({ title, onClose, closeText, action, onAction }: Props) => (
  <View style={styles.header}>
    <Press style={styles.side} aria-label={closeText ?? '关闭'} onPress={onClose}>
      {closeText ? (
        <Text style={styles.closeText}>{closeText}</Text>
      ) : (
        <Icon icon="0xe65f" size={20} color={COLORS.textLight} />
      )}
    </Press>
    <Text role="heading" numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    {action ? (
      <Press style={[styles.side, styles.right]} onPress={onAction}>
        <Text numberOfLines={1} style={styles.action}>
          {action}
        </Text>
      </Press>
    ) : (
      <View style={styles.side} />
    )}
  </View>
);

const styles = StyleSheet.create({
  header: {
    height: 50,
    paddingHorizontal: SPACE.xs,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
  title: { ...TEXT.heading, flex: 1, fontWeight: 'bold', textAlign: 'center' },
  side: { minWidth: 64, height: 44, paddingHorizontal: SPACE.s, justifyContent: 'center' },
  right: { alignItems: 'flex-end' },
  closeText: { ...TEXT.heading, color: COLORS.textLight },
  action: { ...TEXT.heading, color: COLORS.primary },
});
