/*
 * Finds the user with a given number and draws his profile with the buttons that fit him. `Lookup`
 * starts from what the client already knows and otherwise shows the wait, a failure or the no-data
 * page. Once it has a user, it tells the host and hands over to `Profile`. From there the chat,
 * the call and the homepage go out through what the host passed in, while `Booking` pushes web
 * pages on the navigator itself.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, type ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { PressBox } from '@/components/PressBox';
import { COLORS, TEXT, theme } from '@/components/theme';
import { screen, type Navigator } from '@/navigation';
import { joinAddress } from '@/net/address';
import { Text } from '@/platform/Text';
import { useLatest } from '@/platform/useLatest';
import { settings } from '@/settings';
import { imClient } from '@/messaging/core';
import type { IMNr, IMUser } from '@/messaging/core/records';
import { go, type Open } from '@/messaging/routes';
import { AntResult } from '../..';
import { ACCENT } from '../../colors';
import { Avatar } from '../Avatar';
import { Waiting } from '@/components/load/Waiting';
import { WhenStarted } from '../WhenStarted';
import { nameOf } from './contactGroups';
import { useLoading } from '@/components/load/Loading';

interface Props {
  userNr: IMNr;
  /** Opens the pages on which to book for the user. */
  navigator?: Navigator;
  /** Told who it is once that is known. */
  onGetContactUser?: (user: IMUser) => void;
  /** Asked to show the user's page on the website. */
  onOpenUrl?: (address: string) => void;
  /**
   * Gets the number just as it stands in the user's record. Without this callback the button is
   * still drawn, but a press does nothing.
   */
  onPhoneCall?: (phone: string) => void;
  routesChat?: Open<'chat'>;
}

/** What can be booked on the website: its name, its picture and its page. */
const offers: [string, ImageSourcePropType, string][] = [
  ['机票', require('@/images/booking/flight.png') as ImageSourcePropType, 'flights/index'],
  ['全球酒店', require('@/images/booking/hotel.png') as ImageSourcePropType, 'hotels/index'],
  ['签证', require('@/images/booking/visa.png') as ImageSourcePropType, 'visa/visaindex'],
  ['保险', require('@/images/booking/insurance.png') as ImageSourcePropType, 'insurance/index'],
  ['欧铁', require('@/images/booking/train.png') as ImageSourcePropType, 'eurail/index'],
  ['目的地', require('@/images/booking/destination.png') as ImageSourcePropType, 'travelproducts'],
];

/**
 * Escapes the code for use in a path as well as in a query: 'U/100' becomes 'U%2F100', where a
 * bare slash would start a new path segment. A missing code gives an empty text.
 */
const codeOf = ({ UserCode = '' }: IMUser) => encodeURIComponent(UserCode);

/**
 * The tiles are drawn without a navigator too; a press then has no effect.
 */
const Booking = ({ user, navigator }: { user: IMUser; navigator?: Navigator }) => (
  <View style={styles.section}>
    <Text role="heading" style={styles.heading}>
      为其预订
    </Text>
    <View style={styles.offers}>
      {offers.map(([name, picture, path]) => {
        // For the code 'U/100' the first offer gives 'flights/index?booker=U%2F100' behind the
        // domain. The paths in `offers` must have no query of their own, because the `?` is added
        // here.
        const url = joinAddress(settings.domain, `${path}?booker=${codeOf(user)}`);
        return (
          <PressBox
            key={name}
            style={({ pressed }) => [styles.offer, pressed && styles.pressed]}
            onPress={() =>
              navigator?.push({ component: screen('CustomWebView'), passProps: { url } })
            }
          >
            <Image source={picture} style={styles.picture} />
            <Text style={styles.offerName}>{name}</Text>
          </PressBox>
        );
      })}
    </View>
  </View>
);

const Action = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <PressBox style={({ pressed }) => [styles.action, pressed && styles.pressed]} onPress={onPress}>
    <Text style={styles.actionText}>{text}</Text>
  </PressBox>
);

/**
 * Selectable, so that the user can copy a number or a mail address.
 */
const Line = ({ children }: { children: ReactNode }) => (
  <Text selectable style={styles.line}>
    {children}
  </Text>
);

const Profile = observer(({ user, ...props }: Props & { user: IMUser }) => {
  const { onOpenUrl, onPhoneCall, routesChat, navigator } = props;
  // `Phone` and `Email` may be missing or empty. Below they are turned into booleans with `!!`
  // before `&&`, because an empty text would otherwise be left as a bare child of a `View`, which
  // React Native does not allow outside `Text`.
  const { IMNr, Phone, Email, FaceUrlPath } = user;
  // Used only when the host passed `onOpenUrl`. Otherwise the avatar gets no click handler at all,
  // rather than one that does nothing.
  const home = joinAddress(settings.domain, `homepage/adviserHome/${codeOf(user)}`);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={[styles.section, styles.person]}>
        <Avatar
          imgSize={60}
          faceUrlPath={FaceUrlPath}
          onClick={onOpenUrl && (() => onOpenUrl(home))}
        />
        <View style={styles.names}>
          <Text style={styles.name}>{nameOf(user)}</Text>
          <Text style={styles.nickname}>昵称:{nameOf(user)}</Text>
        </View>
      </View>
      <View style={styles.section}>
        <Line>Pelno: {IMNr}</Line>
        {!!Phone && <Line>手机: {Phone}</Line>}
        {!!Email && <Line>邮箱: {Email}</Line>}
      </View>
      {imClient.canTalk(user) && (
        <Action text="开始聊天" onPress={() => go(routesChat, 'chat', 'C2C', IMNr)} />
      )}
      {!!Phone && <Action text="拨打电话" onPress={() => onPhoneCall?.(Phone)} />}
      <Booking user={user} navigator={navigator} />
    </ScrollView>
  );
});

const Lookup = observer((props: Props) => {
  // The number is used twice: for the request, and for a look at the users already at hand, whose
  // first match is given to `useLoading` as the value to start with.
  const { userNr } = props;
  const lookup = useLoading(
    () => imClient.findOrPrepareUser(userNr),
    imClient.findUsers([userNr])[0],
  );
  const { result: user, status, failure } = lookup;
  // `props` is a new object on each render. Read through this ref, it stays out of the effect's
  // dependencies, so the host is told again when another user object comes, but not merely because
  // it passed a new callback.
  const latest = useLatest(props);
  useEffect(() => {
    if (user) latest.current.onGetContactUser?.(user);
  }, [user, latest]);
  // The order matters. A user who is there is shown whatever the status says, so a reload or its
  // failure does not take the profile away. Only a finished lookup without a user means no data;
  // anything else is a wait, or a failure with a retry.
  if (user) return <Profile user={user} {...props} />;
  if (status === 'ready') return <AntResult noData />;
  return <Waiting failure={failure} onRetry={() => void lookup.reload()} />;
});

/** Somebody's profile: how to reach him, and what to book for him. */
export const FriendDetail = (props: Props) => (
  <WhenStarted>
    <Lookup {...props} />
  </WhenStarted>
);

const styles = StyleSheet.create({
  page: { gap: 10, paddingBottom: 20 },
  section: { paddingHorizontal: 15, paddingVertical: 12, backgroundColor: '#fff' },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1 },
  name: { fontSize: 18, lineHeight: 26, color: COLORS.textBase },
  nickname: { fontSize: 14, lineHeight: 20, color: COLORS.textSecondary },
  line: { fontSize: 15, lineHeight: 28, color: COLORS.textBase },
  action: {
    height: 44,
    marginHorizontal: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius.button,
    backgroundColor: ACCENT,
  },
  actionText: { fontSize: 16, color: '#fff' },
  pressed: { opacity: 0.7 },
  heading: { ...TEXT.body, color: COLORS.textLight },
  offers: { flexDirection: 'row', flexWrap: 'wrap' },
  offer: { width: '25%', alignItems: 'center', paddingTop: 12 },
  picture: { width: 60, height: 60, marginBottom: 5 },
  offerName: { fontSize: 14, lineHeight: 20, color: COLORS.textBase },
});
