/*
 * Lists a traveller's accounts in a sheet that has no switch of its own: it is open as long as the
 * store's perAccounts holds something. Closing it therefore means emptying that array. An account
 * without a company name is shown as a personal one.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { List } from '@/components/list';
import { Sheet } from '@/components/sheet/Sheet';
import { COLORS, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import type { PersonAccount } from './requests';
import type { TravellerLoginStore } from './TravellerLoginStore';

interface Props {
  store: TravellerLoginStore;
  /**
   * Gets the pressed account. The press leaves perAccounts alone, so the sheet stays open until
   * that is emptied.
   */
  onChoose: (account: PersonAccount) => void;
}

/** Asks a traveller who has accounts with several companies for which of them he travels. */
export const AccountIdentityPopup = observer(({ store, onChoose }: Props) => (
  <Sheet
    title="账号身份"
    visible={store.perAccounts.length > 0}
    onClose={() => store.edit({ perAccounts: [] })}
  >
    <View style={styles.head}>
      <Text role="heading" style={styles.title}>
        账号身份
      </Text>
      <Text style={styles.hint}>请选择一个账号身份进行登录</Text>
    </View>
    <ScrollView style={styles.list}>
      {store.perAccounts.map((account) => (
        <List.Item key={account.UserCode} arrow="horizontal" onClick={() => onChoose(account)}>
          {account.CompanyName || '个人账号'}
        </List.Item>
      ))}
    </ScrollView>
  </Sheet>
));

/**
 * The list may shrink but not grow: a few accounts keep the sheet low, and many scroll inside it.
 */
const styles = StyleSheet.create({
  head: { paddingTop: 18, paddingBottom: 12, alignItems: 'center' },
  title: TEXT.title,
  hint: { marginTop: 4, fontSize: 14, lineHeight: 20, color: COLORS.textSecondary },
  list: { flexGrow: 0, flexShrink: 1, marginBottom: 16 },
});
