/*
 * Offers a sheet of places to which the payment text can go. A press closes the sheet and hands
 * over to the PayOrderStore, which either shares to the chosen platform or copies. Whether the
 * sheet is visible is up to the parent, which is asked to hide it through onClose.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Press } from '../../components/Press';
import { Sheet } from '../../components/sheet/Sheet';
import { SheetCancel } from '../../components/sheet/SheetCancel';
import { SPACE, TEXT } from '../../components/theme';
import type { SharePlatform } from '../../platform/native';
import { Picture } from '../../platform/Picture';
import { Text } from '../../platform/Text';
import type { PayOrderStore } from './PayOrderStore';

interface Target {
  /**
   * Serves as the React key too, so no two targets may have the same one.
   */
  label: string;
  /**
   * What require returns has no useful type here; it is cast to an image source where it is drawn.
   */
  picture: unknown;
  /** None copies the text. */
  platform?: SharePlatform;
}

/**
 * Shown in this order, three to a row because each takes 33.33% of the width.
 */
const targets: Target[] = [
  { label: '微信', picture: require('../../images/share/weixin.png'), platform: 1 },
  { label: '朋友圈', picture: require('../../images/share/pengyouquan.png'), platform: 2 },
  { label: '微博', picture: require('../../images/share/weibo.png'), platform: 3 },
  { label: 'QQ', picture: require('../../images/share/qq.png'), platform: 4 },
  { label: 'QQ空间', picture: require('../../images/share/qqkongjian.png'), platform: 5 },
  { label: '复制文本', picture: require('../../images/share/lianjie.png') },
];

interface Props {
  store: PayOrderStore;
  visible: boolean;
  onClose: () => void;
}

/** Where the text with the link can go. */
export const ShareSheet = ({ store, visible, onClose }: Props) => {
  const choose = ({ platform }: Target) => {
    // Comes before the store is called, so the sheet is told to close however the sharing ends.
    onClose();
    // Tested for truth, so a platform numbered 0 would copy instead of share.
    if (platform) store.share(platform);
    else void store.copy();
  };
  return (
    <Sheet visible={visible} onClose={onClose} title="分享给订票人">
      <View style={styles.targets}>
        {targets.map((target) => (
          <Press key={target.label} style={styles.target} onPress={() => choose(target)}>
            <Picture own={target.picture as ImageSourcePropType} style={styles.picture} />
            <Text style={TEXT.note}>{target.label}</Text>
          </Press>
        ))}
      </View>
      <SheetCancel onPress={onClose} />
    </Sheet>
  );
};

const styles = StyleSheet.create({
  targets: { flexDirection: 'row', flexWrap: 'wrap', padding: SPACE.s },
  target: { width: '33.33%', paddingVertical: SPACE.s, gap: SPACE.xs, alignItems: 'center' },
  picture: { width: 45, height: 45 },
});
