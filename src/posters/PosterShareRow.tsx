import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Press } from '../components/Press';
import { COLORS, SPACE, TEXT } from '../components/theme';
import { Picture } from '../platform/Picture';
import { Text } from '../platform/Text';

const targets = [
  { label: '微信好友', type: 'WechatSession', picture: require('../images/share/weixin.png') },
  {
    label: '微信朋友圈',
    type: 'WechatTimeline',
    picture: require('../images/share/pengyouquan.png'),
  },
  { label: 'QQ', type: 'QQ', picture: require('../images/share/qq.png') },
  { label: '新浪微博', type: 'SinaWeibo', picture: require('../images/share/weibo.png') },
] as const;

interface Props {
  clickItem: (target: (typeof targets)[number]) => void;
}

/** Where a saved poster could go next. */
export const PosterShareRow = ({ clickItem }: Props) => (
  <View style={styles.block}>
    <Text style={styles.title}>分享</Text>
    <View style={styles.row}>
      {targets.map((target) => (
        <Press key={target.type} style={styles.target} onPress={() => clickItem(target)}>
          <Picture own={target.picture as ImageSourcePropType} style={styles.picture} />
          <Text style={styles.label}>{target.label}</Text>
        </Press>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { backgroundColor: '#fff' },
  title: {
    ...TEXT.body,
    height: 60,
    lineHeight: 60,
    paddingHorizontal: SPACE.m,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.line,
  },
  row: { flexDirection: 'row', justifyContent: 'space-around' },
  target: { flex: 1, paddingBottom: SPACE.s, alignItems: 'center' },
  picture: { width: 45, height: 45, margin: 10 },
  label: { fontSize: 12, color: COLORS.textBase },
});
