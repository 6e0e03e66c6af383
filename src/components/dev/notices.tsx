/*
 * Shows what speaks to the user or fills a gap: toasts, alerts, navigation bars, icons, loading
 * signs, empty and retry states. Toasts and alerts appear on demand, so their examples are a line
 * of pressable words, built from an object that maps each word to the call it makes. The rest is
 * drawn in place, with handlers that do nothing.
 */
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/platform/Alert';
import { Text } from '@/platform/Text';
import { ActivityIndicator } from '../ActivityIndicator';
import { choosePicture } from '../choosePicture';
import { Icon } from '../Icon';
import { LoadMoreFooter } from '../LoadMoreFooter';
import { ModalBox } from '../ModalBox';
import { NavBar } from '../NavBar';
import { NoData } from '../NoData';
import { Press } from '../Press';
import { RetryLine } from '../RetryLine';
import { COLORS } from '../theme';
import { Toast } from '../Toast';
import type { Example } from './Examples';

/**
 * For properties that need a handler while the example is about looks.
 */
const nothing = () => undefined;

/** A line of words, each of which does something. */
const Actions = ({ actions }: { actions: Record<string, () => void> }) => (
  <View style={styles.actions}>
    {Object.entries(actions).map(([name, run]) => (
      <Press key={name} style={styles.action} onPress={run}>
        <Text style={styles.name}>{name}</Text>
      </Press>
    ))}
  </View>
);

/**
 * 25 characters repeated 30 times, 750 in all, to see how a dialog copes with more text than it
 * can show at once.
 */
const longText = '退改签规则：起飞前两小时以外收取票面价的百分之十。'.repeat(30);

/**
 * The keys serve as the words on the screen and as React keys, so they must differ; they appear in
 * the order written.
 */
const Toasts = () => (
  <Actions
    actions={{
      文字: () => Toast.info('手机号码格式不正确'),
      长文字: () => Toast.info('无法获取视频详情信息数据，请稍后再试!!!'.repeat(2)),
      // Two calls in one tap: the message put aside comes first and the success follows at once,
      // which shows how the two get along.
      离开后失败: () => {
        Toast.aside('取消订单：订单已出票，不能取消');
        Toast.success('保存成功');
      },
      成功: () => Toast.success('保存成功'),
      失败: () => Toast.fail('保存失败'),
      离线: () => Toast.offline('网络不给力'),
      // The callback given after the 3 shows a toast in its turn, so one notice leads to the next.
      三秒加载: () => Toast.loading('登录中...', 3, () => Toast.info('登录失败，请稍后再试!')),
      进行中: () => Toast.progress('正在设置语言...'),
      // Takes a toast down by hand, for instance the one started by the entry above, which is
      // given no duration.
      收起: () => Toast.hide(),
    }}
  />
);

const Alerts = () => (
  <Actions
    actions={{
      仅标题: () => Alert.alert('手机号码格式不正确'),
      // Neither button has an onPress, so either answer leads to nothing further.
      两个按钮: () =>
        Alert.alert('提示', '您确定要退出当前系统账号吗？', [
          { text: '取消', style: 'cancel' },
          { text: '确定' },
        ]),
      // The void drops the result: the example is about the choice, and the picture is not used.
      拍照或选择照片: () => void choosePicture(),
      长文字: () => Alert.alert('退改签', longText),
      // Each tap makes a new box, so no content is carried over from an earlier one.
      底部页面: () => new ModalBox().alert(<Text style={styles.name}>{longText}</Text>, '退改签'),
    }}
  />
);

export const notices: Example[] = [
  { title: 'Toast', Example: Toasts },
  { title: 'Alert, ModalBox', Example: Alerts },
  {
    title: 'NavBar',
    // The second title is too long for a line on purpose, next to an icon that takes up room at
    // the right.
    Example: () => (
      <>
        <NavBar title="联系人" rightText="添加" onRightClick={nothing} />
        <NavBar
          title="一个长得在一行里怎么也放不下的标题会在末尾被截断"
          rightIcon="0xe671"
          rightLabel="搜索"
          onRightClick={nothing}
        />
        <NavBar onlyBar title="价格明细" leftText="取消" rightText="确定" />
      </>
    ),
  },
  {
    title: 'Icon',
    // An icon code comes as a hexadecimal string or as a number. Both here name the same glyph,
    // since 0xe670 is 58992; the size is set once by property and once by style.
    Example: () => (
      <View style={styles.actions}>
        <Icon />
        <Icon icon="0xe670" size={24} color={COLORS.primary} />
        <Icon icon={58992} style={{ fontSize: 32 }} color={COLORS.secondary} />
      </View>
    ),
  },
  {
    title: 'ActivityIndicator, LoadMoreFooter',
    // The toast variant stands in a box with a fixed height, which gives it an area to lie in.
    Example: () => (
      <>
        <ActivityIndicator text="加载中..." />
        <ActivityIndicator size="large" color={COLORS.primary} />
        <View style={styles.box}>
          <ActivityIndicator toast text="加载中..." />
        </View>
        <LoadMoreFooter />
      </>
    ),
  },
  {
    title: 'NoData, small',
    // The later style wins, so this box is 400 high instead of 200.
    Example: () => (
      <View style={[styles.box, { height: 400 }]}>
        <NoData size="small" />
      </View>
    ),
  },
  {
    title: 'RetryLine',
    Example: () => <RetryLine message="网络不给力" onRetry={nothing} />,
  },
];

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingHorizontal: 15 },
  action: {
    height: 40,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: '#fff',
    justifyContent: 'center',
  },
  name: { fontSize: 15, lineHeight: 24, color: COLORS.textBase },
  box: { height: 200, backgroundColor: '#fff' },
});
