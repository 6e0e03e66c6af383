/*
 * Draws a centred hint with a button that leads to the sign-in. A press pushes the login route and
 * hands the callback over in its passProps; the card keeps no state and does not learn how the
 * sign-in ends. What shows afterwards is up to the owner of the callback, which in MessagesTab
 * sets isSignedIn.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { GradientButton } from '@/components/bars';
import { COLORS, theme } from '@/components/theme';
import { screen, type Navigator } from '@/navigation';
import { StatusBar } from '@/platform/StatusBar';
import { Text } from '@/platform/Text';

/**
 * Both may be left out: without a navigator a press does nothing, and without a callback the login
 * route gets undefined for it.
 */
interface Props {
  navigator?: Navigator;
  /** Somebody has signed in. */
  callback?: () => void;
}

/** The sign-in finds its callback in the route of this name. */
const signIn = (navigator?: Navigator, callback?: () => void) =>
  navigator?.push({
    name: 'login',
    component: screen('TravellerLoginPage'),
    passProps: { callback },
  });

/** What the Messages tab shows after a sign-out. */
export const NotLoggedInCard = ({ navigator, callback }: Props) => (
  <View style={styles.page}>
    <StatusBar
      translucent
      animated
      showHideTransition="fade"
      backgroundColor="transparent"
      barStyle="light-content"
    />
    <Image
      source={require('./images/login_hint.png') as ImageSourcePropType}
      style={styles.picture}
    />
    <Text style={styles.text}>您尚未登录</Text>
    <Text style={styles.offer}>登录后可享1对1专属服务</Text>
    <GradientButton
      style={styles.button}
      activeOpacity={0.8}
      onPress={() => signIn(navigator, callback)}
    >
      <Text style={styles.caption}>登录</Text>
    </GradientButton>
  </View>
);

/**
 * Picture and button are both 200 wide, so their edges line up in the centred column.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  picture: { width: 200, height: 100 },
  text: { marginTop: 24, fontSize: 16, color: COLORS.textSecondary },
  offer: { marginTop: 10, marginBottom: 30, fontSize: 20, color: COLORS.textBase },
  button: {
    width: 200,
    height: 42,
    borderRadius: theme.radius.button,
    alignItems: 'center',
    justifyContent: 'center',
  },
  caption: { fontSize: 18, color: '#fff' },
});
