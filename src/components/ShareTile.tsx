import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';
import { Press } from './Press';
import { SPACE, TEXT } from './theme';

const pictures = {
  wechat: require('@/images/share/weixin.png'),
  moments: require('@/images/share/pengyouquan.png'),
  weibo: require('@/images/share/weibo.png'),
  qq: require('@/images/share/qq.png'),
  qzone: require('@/images/share/qqkongjian.png'),
  link: require('@/images/share/lianjie.png'),
} as const;

export type ShareTarget = keyof typeof pictures;

interface Props {
  target: ShareTarget;
  label: string;
  onPress: () => void;
}

/** One place where something can go. */
export const ShareTile = ({ target, label, onPress }: Props) => (
  <Press style={styles.tile} onPress={onPress}>
    <Picture own={pictures[target] as ImageSourcePropType} style={styles.picture} />
    <Text style={TEXT.note}>{label}</Text>
  </Press>
);

const styles = StyleSheet.create({
  tile: { flex: 1, paddingVertical: SPACE.s, gap: SPACE.xs, alignItems: 'center' },
  picture: { width: 45, height: 45 },
});
