import { StyleSheet, View } from 'react-native';
import { ShareTile, type ShareTarget } from '@/components/ShareTile';
import { SheetCancel } from '@/components/sheet/SheetCancel';
import { COLORS, FLEXBOX, SPACE, TEXT, theme } from '@/components/theme';
import { Text } from '@/platform/Text';

const targets: [target: ShareTarget, label: string][] = [
  ['link', '复制链接'],
  ['wechat', '微信好友'],
  ['moments', '朋友圈'],
  ['weibo', '微博'],
];

/** Four of them stand side by side. */
const square = () => (FLEXBOX.width - 125) / 4;

interface Props {
  /** Takes the place of the target: 0 is the link, all others are the platforms of these numbers. */
  onShare: (place: number) => void;
  onClose: () => void;
}

/** Where a page can go, and what its sender gets for it. */
export const SharePanel = ({ onShare, onClose }: Props) => (
  <View style={styles.panel}>
    <View style={styles.head}>
      <Text role="heading" style={TEXT.title}>
        分享有奖
      </Text>
      <Text style={styles.offer}>
        产品分享给小伙伴完成下单，您与小伙伴均可获赠<Text style={styles.gift}>10元</Text>
        通用立减现金券好礼哦！
      </Text>
    </View>
    <View style={styles.targets}>
      {targets.map(([target, label], place) => (
        <ShareTile
          key={target}
          target={target}
          label={label}
          square={square()}
          onPress={() => onShare(place)}
        />
      ))}
    </View>
    <View style={styles.cancel}>
      <SheetCancel onPress={onClose} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  panel: { backgroundColor: theme.color.fillBody },
  head: { paddingTop: SPACE.l, paddingHorizontal: SPACE.xl, gap: SPACE.s, alignItems: 'center' },
  offer: { ...TEXT.body, color: COLORS.textLight, textAlign: 'center' },
  gift: { fontSize: 20, fontWeight: 'bold', color: COLORS.textWrong },
  targets: { paddingVertical: SPACE.s, flexDirection: 'row', justifyContent: 'space-evenly' },
  cancel: { backgroundColor: '#fff' },
});
