/*
 * Builds an employee's personal invitation link and offers two ways to pass it on, sharing to a
 * platform or copying to the clipboard. The main button only sets `isSharing`, which opens the
 * sheet; the sheet's callbacks then run `share` or `copy` with the link made during this render.
 * Both helpers report by toast, so the page keeps no state about how they ended. `Rewards` loads
 * its own data from the account and the share code.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, type ImageSourcePropType } from 'react-native';
import { Button } from '@/components/Button';
import { HostScreen } from '@/components/HostScreen';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { ShareSheet } from '@/components/sheet/ShareSheet';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { joinAddress } from '@/net/address';
import { Alert } from '@/platform/Alert';
import { copyText } from '@/platform/clipboard';
import { MyNativeModule, type SharePlatform } from '@/platform/native';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';
import { settings } from '@/settings';
import { forEmployees } from '../forEmployees';
import { Rewards } from './Rewards';

const picture = require('./images/invitation.png') as ImageSourcePropType;

/**
 * One string with a line break between the rules, since the alert takes its message as a single
 * text.
 */
const rules = [
  '1.已经领取并注册的新会员显示在这里；',
  '2.注册后并成功下单的，邀请人获得100元现金劵奖励；',
  '3.现金劵只能用于国际机票，可以用于因公流程也可以用于因私流程；',
].join('\n');

const showRules = () => Alert.alert('活动规则', rules, [{ text: '确定' }]);

async function copy(link: string) {
  // `copyText` answers with a truth value, and the toast depends on it: success is announced only
  // after the awaited answer, not on the tap.
  if (await copyText(link)) Toast.success('复制成功');
  else Toast.info('复制失败，请稍后再试');
}

/**
 * A rejected share ends here as a toast, so the sheet's callback can drop the promise with `void`.
 */
const share = (Url: string, platform: SharePlatform) =>
  MyNativeModule.shareToPlatform(
    {
      Title: '送你100元差旅费，快来领取哦！',
      Text: 'Tovanta是差旅出行预订一站式解决方案平台，很多企业都在用哦！',
      Url,
    },
    platform,
  ).catch(() => Toast.info('分享失败，请稍后再试'));

/** The employee's invitation, and what it has earned him. */
export const InvitePage = forEmployees(({ navigator, employee: { Account, MyInfo } }) => {
  const [isSharing, setIsSharing] = useState(false);
  // Without a share code the button shows its label with nothing after it, and `Rewards` still
  // gets a string.
  const ShareCode = MyInfo.Result.Account.ShareCode ?? '';
  // The account is encoded because it stands in a query: `a&b` becomes `a%26b` and stays one
  // `userCode` value.
  const link = joinAddress(
    settings.bizUrl,
    `Register/Invite?userCode=${encodeURIComponent(Account)}`,
  );
  return (
    <HostScreen title="邀请有礼" navigator={navigator}>
      <ScrollView contentContainerStyle={styles.content}>
        <Picture own={picture} style={styles.picture} />
        <Button type="primary" style={styles.button} onClick={() => setIsSharing(true)}>
          {`发送我的专属邀请码 ${ShareCode}`}
        </Button>
        <Rewards UserCode={Account} ShareCode={ShareCode} />
        <Press style={styles.rules} onPress={showRules}>
          <Text style={TEXT.note}>活动规则 </Text>
          <Icon icon="0xe751" size={16} color={COLORS.textSecondary} />
        </Press>
      </ScrollView>
      <ShareSheet
        title="邀请有礼"
        platforms={[1, 2]}
        onShare={(platform) => void share(link, platform)}
        copyLabel="复制链接"
        onCopy={() => void copy(link)}
        visible={isSharing}
        onClose={() => setIsSharing(false)}
      />
    </HostScreen>
  );
});

const styles = StyleSheet.create({
  content: { paddingVertical: SPACE.l, paddingBottom: SPACE.xl },
  picture: { width: '80%', aspectRatio: 1, alignSelf: 'center' },
  button: { marginHorizontal: SPACE.m, marginTop: SPACE.l },
  rules: { marginTop: SPACE.l, alignSelf: 'center', flexDirection: 'row', alignItems: 'center' },
});
