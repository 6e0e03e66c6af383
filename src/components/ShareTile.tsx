/*
 * Draws a pressable tile with a picture above a label, for one of a fixed set of targets. The
 * table of pictures also defines the type of the targets, so a name without a picture does not
 * compile.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';
import { Press } from './Press';
import { SPACE, TEXT } from './theme';

/**
 * Each path is written out because the bundler resolves `require` while building and cannot follow
 * a computed one.
 */
const pictures = {
  wechat: require('@/images/share/weixin.png'),
  moments: require('@/images/share/pengyouquan.png'),
  weibo: require('@/images/share/weibo.png'),
  qq: require('@/images/share/qq.png'),
  qzone: require('@/images/share/qqkongjian.png'),
  link: require('@/images/share/lianjie.png'),
} as const;

/**
 * Follows the table: a new entry there becomes a valid target by itself.
 */
export type ShareTarget = keyof typeof pictures;

interface Props {
  target: ShareTarget;
  label: string;
  /** The side of a white square that the picture stands on; else it stands alone. */
  square?: number;
  onPress: () => void;
}

/** One place where something can go. */
export const ShareTile = ({ target, label, square, onPress }: Props) => {
  const picture = pictures[target] as ImageSourcePropType;
  // With `square` at 50 the picture measures 30 by 30. Without it, or at 0, the picture is 45 by
  // 45 and the tile takes an equal share of its row's width.
  return (
    <Press style={[styles.tile, !square && styles.wide]} onPress={onPress}>
      {square ? (
        <View style={[styles.square, { width: square, height: square }]}>
          <Picture own={picture} style={{ width: square * 0.6, height: square * 0.6 }} />
        </View>
      ) : (
        <Picture own={picture} style={styles.picture} />
      )}
      <Text style={TEXT.note}>{label}</Text>
    </Press>
  );
};

const styles = StyleSheet.create({
  tile: { paddingVertical: SPACE.s, gap: SPACE.xs, alignItems: 'center' },
  wide: { flex: 1 },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: '#fff',
  },
  picture: { width: 45, height: 45 },
});
