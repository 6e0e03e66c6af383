import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HostScreen } from '@/components/HostScreen';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Chat } from '@/messaging';
import { useOpen } from '@/navigation';
import { renewAccount } from '../account/update';
import { forEmployees, type EmployeeProps } from '../forEmployees';
import { Header, OVERLAP } from './Header';
import { HomeCards } from './HomeCards';
import { InviteBanner } from './InviteBanner';
import { Menu } from './Menu';
import { menuOf, type MenuEntry } from './menu';
import { useLookups } from './useLookups';
import { useMenu } from './useMenu';

interface Props {
  /** He has just signed in: nothing is newer than his record. */
  IsLogin?: boolean;
}

/** Where the employee of a client company begins: what he can do, where he goes next, what waits for him. */
export const BizTravelHome = forEmployees<Props>(
  observer(({ navigator, employee, IsLogin }: Props & EmployeeProps) => {
    const open = useOpen(navigator);
    const { trip, pending } = useLookups(employee);
    const openEntry = useMenu(navigator, employee, () => void pending.reloadBelow());

    // While an adviser is signed in, chats are his alone, and this does nothing.
    useEffect(() => void Chat.init(employee.Account), [employee.Account]);
    // It stands at once from what was known last; rights and rules may have changed since.
    useEffect(() => {
      if (!IsLogin) void renewAccount();
    }, [IsLogin]);

    const pressEntry = (entry: MenuEntry) => {
      // Who looks at the list knows; what is left shows when he comes back.
      if (entry === 'approvals') pending.edit(({ first }) => ({ first, total: 0 }));
      openEntry(entry);
    };
    return (
      <HostScreen title={locale.home_title} navigator={navigator}>
        <ScrollView contentContainerStyle={styles.content}>
          <Header employee={employee} onPress={() => open('MyAccount')} />
          <View style={styles.menu}>
            <Menu
              entries={menuOf(employee)}
              pending={pending.result?.total ?? 0}
              onPress={pressEntry}
            />
          </View>
          <HomeCards
            navigator={navigator}
            employee={employee}
            trip={trip}
            pending={pending}
            onBook={() => openEntry('flight')}
          />
          <InviteBanner onPress={() => open('InvitePage')} />
        </ScrollView>
      </HostScreen>
    );
  }),
);

const styles = StyleSheet.create({
  content: { paddingBottom: SPACE.l },
  menu: { marginTop: -OVERLAP - SPACE.s },
});
