/*
 * Offers three ways to a poster: the daily ones, one made from a picture template, and one made
 * with a video. Each way is a card whose main area opens a page, and the first two carry a second
 * button of their own, for the news and for the records. Pictures and videos share one template
 * page and differ only in the type passed to it. Nothing is loaded or kept here; the account comes
 * in from outside and is handed on where it is needed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/Card';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { useOpen } from '@/navigation';
import type { StaffAccount } from '@/net/records';
import { Alert } from '@/platform/Alert';
import { Text } from '@/platform/Text';

interface Props extends HostProps {
  /**
   * Required, unlike on the records page, because its UserCode is read without a check when the
   * records are opened.
   */
  UserInfo: StaffAccount;
}

/**
 * A template literal keeps its line breaks and leading spaces, so the blank lines here part the
 * points in the alert too, and indenting the text would change what is shown.
 */
const NEWS = `
1.海报生成无需手动点击,切换列表页即可自动生成当天最新海报。

 2.海报只允许生成当天的，以往的海报只能查看，无法生成。

 3.取消“早中晚报”生成记录，生成时间在列表页可查看到。`;

/**
 * Needs nothing from the component, so it stands outside and remains the same function over all
 * renders.
 */
const showNews = () => Alert.alert('更新要点如下:', NEWS, [{ text: '确定' }]);

/** The ways to a poster. */
export function PosterEntrance({ navigator, UserInfo }: Props) {
  const open = useOpen(navigator);
  return (
    <HostScreen navigator={navigator} title="海报">
      <Way
        icon="0xe653"
        color="#fa8c16"
        name="早中晚报"
        onPress={() => open('DailyPosterListPage', { UserInfo })}
      >
        <Press style={styles.extra} aria-label="更新要点" onPress={showNews}>
          <View style={styles.badge}>
            <Text style={styles.badgeText}>i</Text>
          </View>
        </Press>
      </Way>
      <Way
        icon="0xe736"
        color={COLORS.primary}
        name="自选海报"
        onPress={() => open('PosterTemplatePage', { type: 'Image' })}
      >
        <Press
          style={styles.extra}
          onPress={() => open('PosterRecordPage', { UserCode: UserInfo.UserCode, UserInfo })}
        >
          <Text style={styles.records}>生成记录</Text>
        </Press>
      </Way>
      <Way
        icon="0xe629"
        color="#6495ed"
        name="海报视频"
        onPress={() => open('PosterTemplatePage', { type: 'Video' })}
      />
    </HostScreen>
  );
}

interface WayProps {
  icon: string;
  color: string;
  name: string;
  /**
   * Belongs to the main area only; a press on the children does not set it off.
   */
  onPress: () => void;
  /** Does something of its own. */
  children?: ReactNode;
}

/**
 * The children are placed beside the pressable area and not inside it. Nested, the small button
 * would lie within the target of the large one; side by side, each has its own ground. The main
 * area takes all the width that the children leave, and the row stretches both to the full height
 * of the card.
 */
const Way = ({ icon, color, name, onPress, children }: WayProps) => (
  <Card style={styles.row}>
    <Press style={styles.way} onPress={onPress}>
      <View style={[styles.icon, { backgroundColor: color }]}>
        <Icon icon={icon} size={24} color="#fff" />
      </View>
      <Text style={TEXT.heading}>{name}</Text>
    </Press>
    {children}
  </Card>
);

/**
 * The card's own padding is set to 0 and given to the pressable parts instead, so that a press
 * near the edge of the card still counts. The icon's radius of 22 is half of its 44, which makes
 * it a circle, and so is 10 of 20 for the badge.
 */
const styles = StyleSheet.create({
  row: { padding: 0, flexDirection: 'row', alignItems: 'stretch' },
  way: { flex: 1, padding: SPACE.m, flexDirection: 'row', alignItems: 'center' },
  icon: {
    width: 44,
    height: 44,
    marginRight: SPACE.m,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
  },
  extra: { paddingHorizontal: SPACE.m, justifyContent: 'center' },
  badge: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#e5484d',
  },
  // The letter has nothing below its line, so it would seem to stand too high.
  badgeText: { marginTop: 3, fontSize: 13, lineHeight: 18, fontWeight: 'bold', color: '#fff' },
  records: { ...TEXT.body, color: COLORS.textSecondary },
});
