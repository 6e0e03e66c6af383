/*
 * Shows a row of share targets and reports which one was pressed; the sharing itself is left to
 * the caller.
 */
import { StyleSheet, View } from 'react-native';
import { ShareTile } from '@/components/ShareTile';
import { COLORS, forText, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';

/**
 * The const assertion keeps each label, type and target as a literal, so the callback's parameter
 * is a union of exactly these entries. A new entry here widens that union, and callers that tell
 * targets apart must then handle it.
 */
const targets = [
  { label: '微信好友', type: 'WechatSession', target: 'wechat' },
  { label: '微信朋友圈', type: 'WechatTimeline', target: 'moments' },
  { label: 'QQ', type: 'QQ', target: 'qq' },
  { label: '新浪微博', type: 'SinaWeibo', target: 'weibo' },
] as const;

interface Props {
  /**
   * Receives the whole entry and not just its name, so the caller can pick either type or target.
   */
  clickItem: (target: (typeof targets)[number]) => void;
}

/** Where a saved poster could go next. */
export const PosterShareRow = ({ clickItem }: Props) => (
  <View style={styles.block}>
    <Text style={styles.title}>分享</Text>
    <View style={styles.row}>
      {targets.map((one) => (
        <ShareTile
          key={one.type}
          target={one.target}
          label={one.label}
          onPress={() => clickItem(one)}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { backgroundColor: '#fff' },
  title: {
    ...TEXT.body,
    height: forText(60),
    lineHeight: 60,
    paddingHorizontal: SPACE.m,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.line,
  },
  row: { flexDirection: 'row' },
});
