import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { ActivityIndicator } from '../../components/ActivityIndicator';
import { AvatarImage } from '../../components/AvatarImage';
import { HostScreen } from '../../components/HostScreen';
import { useLoading } from '../../components/load/Loading';
import { Press } from '../../components/Press';
import { RetryLine } from '../../components/RetryLine';
import { COLORS, SPACE, TEXT } from '../../components/theme';
import { locale } from '../../i18n/locale';
import { Chat } from '../../messaging';
import { useOpen, useReturn } from '../../navigation';
import type { BizAccountRecord } from '../../net/records';
import { Picture } from '../../platform/Picture';
import { Text } from '../../platform/Text';
import { useLatest } from '../../platform/useLatest';
import { renewAccount } from '../account/update';
import { forEmployees, type EmployeeProps } from '../forEmployees';
import { fetchPending, fetchTrip } from './lookups';
import { Menu } from './Menu';
import { approvesJourneys, menuOf, type MenuEntry } from './menu';
import { PendingCard } from './PendingCard';
import { NoTripCard, TripCard } from './TripCard';
import { useMenu } from './useMenu';

interface HeaderProps {
  employee: BizAccountRecord;
  onPress: () => void;
}

/** Whose home it is, on a picture that goes on below the bar. */
const Header = observer(({ employee, onPress }: HeaderProps) => (
  <View style={styles.header}>
    <Picture
      fit="top"
      own={require('./images/home_user_info_bg.jpg') as ImageSourcePropType}
      style={styles.picture}
    />
    <Press aria-label={locale.myAccount} style={styles.person} onPress={onPress}>
      <AvatarImage
        pathType={1}
        imagePath={employee.MyInfo.UserImage}
        imgWidth={48}
        imgHeight={48}
        imgBorderColor="#fff"
        imgBorderWidth={2}
      />
      <View style={styles.names}>
        <Text style={styles.company}>{employee.CorpName}</Text>
        <Text style={styles.name}>
          {[employee.EmpName, employee.DeptName].filter(Boolean).join(' · ')}
        </Text>
      </View>
    </Press>
  </View>
));

const InviteBanner = observer(({ onPress }: { onPress: () => void }) => (
  <Press style={styles.banner} onPress={onPress}>
    <Picture
      own={require('./images/invitationentry.jpg') as ImageSourcePropType}
      style={styles.picture}
    />
    <Text style={styles.invite}>{locale.home_invite}</Text>
    <Text style={styles.inviteHint}>{locale.home_invite_hint}</Text>
  </Press>
));

/** Where the employee of a client company begins: what he can do, where he goes next, what waits for him. */
export const BizTravelHome = forEmployees(
  observer(({ navigator, employee }: EmployeeProps) => {
    const open = useOpen(navigator);
    const latest = useLatest(employee);
    const trip = useLoading(() => fetchTrip(latest.current));
    const pending = useLoading((signal) => fetchPending(latest.current, signal));
    const renewPending = () => void pending.reload();
    const openEntry = useMenu(navigator, employee, renewPending);

    // While an adviser is signed in, chats are his alone, and this does nothing.
    useEffect(() => void Chat.init(employee.Account), [employee.Account]);
    // It stands at once from what was known last; rights and rules may have changed since.
    useEffect(() => void renewAccount(), []);
    useReturn(() => {
      void trip.reload();
      renewPending();
    });

    const pressEntry = (entry: MenuEntry) => {
      // Who looks at the list knows; what is left shows when he comes back.
      if (entry === 'approvals') pending.edit(({ first }) => ({ first, total: 0 }));
      openEntry(entry);
    };
    const { total = 0, first } = pending.result ?? {};
    const { journey } = trip.result ?? {};
    const isApplication = approvesJourneys(employee);
    const failure = trip.failure ?? pending.failure;
    const retry = () => {
      if (trip.failure) void trip.reload();
      if (pending.failure) renewPending();
    };
    const openPending = () => {
      const { ID, BookerID } = first!;
      if (isApplication) {
        return open('BusinessTripApplicationDetailPage', {
          ID: Number(ID),
          type: 1,
          RefreshEvent: renewPending,
        });
      }
      return open('OrderDetailPage', {
        OrderId: String(ID),
        BookerID,
        LoginAccount: employee.MyInfo.Result.Account.UserName ?? '',
        AccountNo: employee.Account,
        IsApproval: true,
        RefreshEvent: renewPending,
      });
    };
    const openTrip = () =>
      open('OrderDetailPage', {
        OrderId: String(journey!.SOShortNr),
        BookerID: String(journey!.BookerID),
        LoginAccount: employee.MyInfo.Result.Account.UserName ?? '',
        AccountNo: employee.Account,
      });

    return (
      <HostScreen title={locale.home_title} navigator={navigator}>
        <ScrollView contentContainerStyle={styles.content}>
          <Header employee={employee} onPress={() => open('MyAccount')} />
          <View style={styles.menu}>
            <Menu entries={menuOf(employee)} pending={total} onPress={pressEntry} />
          </View>
          {trip.status === 'loading' && !trip.result && (
            <ActivityIndicator text={locale.home_journeyLoad} />
          )}
          {failure && <RetryLine message={failure} onRetry={retry} />}
          {first && (
            <PendingCard item={first} isApplication={isApplication} onPress={openPending} />
          )}
          {journey && <TripCard journey={journey} onPress={openTrip} />}
          {trip.result && !journey && <NoTripCard onBook={() => openEntry('flight')} />}
          <InviteBanner onPress={() => open('InvitePage')} />
        </ScrollView>
      </HostScreen>
    );
  }),
);

/** So far the menu reaches into the picture. */
const OVERLAP = 36;

const styles = StyleSheet.create({
  content: { paddingBottom: SPACE.l },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  header: { minHeight: 136, paddingBottom: OVERLAP, backgroundColor: COLORS.primary },
  person: {
    minHeight: 72,
    paddingHorizontal: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
  },
  names: { flex: 1 },
  company: { ...TEXT.title, color: '#fff' },
  name: { ...TEXT.note, color: '#fff' },
  menu: { marginTop: -OVERLAP - SPACE.s },
  banner: {
    margin: SPACE.m,
    marginTop: SPACE.s,
    aspectRatio: 345 / 110,
    paddingLeft: SPACE.m,
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
  },
  invite: { ...TEXT.title, color: '#8a3a12' },
  inviteHint: { ...TEXT.note, width: '58%', color: '#8a3a12' },
});
