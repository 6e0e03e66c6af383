/*
 * Lays a picture over the window and leaves through one onClose, whether the tap falls on the
 * picture or beside it, or the user goes back. It keeps no state, so the parent must stop
 * rendering it in onClose.
 */
import { StyleSheet } from 'react-native';
import { Cover } from '@/components/Cover';
import { Photo } from '@/components/Photo';
import { Press } from '@/components/Press';
import { theme } from '@/components/theme';

/** A face as wide as the window, until somebody taps. */
export const BigFace = ({ uri, onClose }: { uri: string; onClose: () => void }) => (
  <Cover
    title="头像"
    maskStyle={styles.shade}
    onMaskPress={onClose}
    onBack={onClose}
    style={styles.window}
    dialogStyle={styles.dialog}
  >
    <Press aria-label="关闭" activeOpacity={1} onPress={onClose}>
      <Photo uri={uri} ratio={1} fit="contain" style={styles.picture} />
    </Press>
  </Cover>
);

/**
 * Dialog and picture are transparent, so the shade shows wherever a picture fitted with "contain"
 * leaves its square free.
 */
const styles = StyleSheet.create({
  window: { justifyContent: 'center' },
  shade: { backgroundColor: theme.color.overlay },
  dialog: { width: '100%', backgroundColor: 'transparent' },
  picture: { backgroundColor: 'transparent' },
});
