import { StyleSheet } from 'react-native';
import { Card } from '../components/Card';
import { HostScreen } from '../components/HostScreen';
import { Icon } from '../components/Icon';
import { Press } from '../components/Press';
import { COLORS, SPACE, TEXT } from '../components/theme';
import { screen, useOpen, type Navigator } from '../navigation';
import { AccountInfo } from '../net/AccountInfo';
import { Alert } from '../platform/Alert';
import { Text } from '../platform/Text';
import { AdviserCard } from './AdviserCard';

const Row = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Press style={styles.row} onPress={onPress}>
    <Text style={TEXT.heading}>{title}</Text>
    <Icon icon="0xe677" size={16} color={COLORS.textLighter} />
  </Press>
);

/** The adviser's own page. */
export function MinePage({ navigator }: { navigator: Navigator }) {
  const open = useOpen(navigator);
  const signOut = () => {
    AccountInfo.removeUserInfo();
    navigator.resetTo({ name: 'Login', component: screen('Login') });
  };
  const exitLogin = () =>
    Alert.alert('提示', '您确定要退出当前系统账号吗？', [
      { text: '取消', style: 'cancel' },
      { text: '确定', onPress: signOut },
    ]);
  return (
    <HostScreen title="个人数据" leftText=" ">
      <AdviserCard />
      <Card style={styles.rows}>
        <Row title="隐私政策" onPress={() => open('PrivacyPolicy')} />
        <Row title="服务协议" onPress={() => open('ServiceAgreement')} />
        <Row title="退出登录" onPress={exitLogin} />
      </Card>
    </HostScreen>
  );
}

const styles = StyleSheet.create({
  rows: { padding: 0, overflow: 'hidden' },
  row: {
    height: 50,
    paddingHorizontal: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
});
