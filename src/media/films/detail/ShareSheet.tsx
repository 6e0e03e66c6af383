/*
 * Offers to share a page by copying its address to the clipboard. The caller owns whether the
 * sheet is visible: copying and cancelling both only call onClose, and the sheet stays until
 * visible changes.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { Sheet } from '@/components/sheet/Sheet';
import { SheetCancel } from '@/components/sheet/SheetCancel';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { copyText } from '@/platform/clipboard';
import { Text } from '@/platform/Text';

interface Props {
  /** The page that is shared. */
  address: string;
  visible: boolean;
  onClose: () => void;
}

export const ShareSheet = ({ address, visible, onClose }: Props) => {
  // Closing comes first, so the sheet does not wait for the clipboard. The message needs the
  // result and therefore follows the await; copyText has to report failure as false, since a
  // rejection would skip both messages.
  const copy = async () => {
    onClose();
    const isCopied = await copyText(address);
    Toast.info(isCopied ? '链接复制成功' : '链接复制失败，请稍后重试');
  };
  return (
    <Sheet title="分享" maskClosable={false} visible={visible} onClose={onClose}>
      <View style={styles.entries}>
        <Entry icon="0xe6de" color={COLORS.textLight} text="复制链接" onPress={copy} />
      </View>
      <SheetCancel onPress={onClose} />
    </Sheet>
  );
};

interface EntryProps {
  icon: string;
  color: string;
  text: string;
  onPress: () => void;
}

/**
 * With flex: 1 a lone entry is centred over the whole width, and further ones would share it
 * equally.
 */
const Entry = ({ icon, color, text, onPress }: EntryProps) => (
  <Press style={styles.entry} onPress={onPress}>
    <Icon icon={icon} size={36} color={color} />
    <Text style={TEXT.note}>{text}</Text>
  </Press>
);

const styles = StyleSheet.create({
  entries: { paddingVertical: SPACE.m, flexDirection: 'row' },
  entry: { flex: 1, gap: SPACE.xs, alignItems: 'center' },
});
