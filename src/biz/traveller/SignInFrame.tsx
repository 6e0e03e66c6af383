/*
 * Gives the sign-in pages their common look: a navigation bar, then a scrolling part with a
 * coloured band, a panel that overlaps it and a footer. The main button of the forms is here too.
 * Taps are handled while the keyboard is open, so a button works at the first press.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GradientButton } from '@/components/bars/GradientButton';
import { NavBar, type NavBarProps } from '@/components/NavBar';
import { Panel } from '@/components/Panel';
import { COLORS } from '@/components/theme';
import { Text } from '@/platform/Text';

/**
 * What is not named here goes on to the `NavBar`, such as the title and the navigator.
 */
interface Props extends NavBarProps {
  /** Above the form. */
  intro?: ReactNode;
  /** At the end of the page. */
  footer?: ReactNode;
  /** The form. */
  children: ReactNode;
}

/**
 * `as const` keeps this a tuple of two colours instead of a `string[]` of unknown length.
 */
const GREENS = ['#1fb48f', COLORS.primary] as const;

/** The page of a sign-in form: a bar that runs on behind the form's panel. */
export const SignInFrame = ({ intro, footer, children, ...bar }: Props) => (
  <View style={styles.page}>
    <NavBar {...bar} />
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      bounces={false}
    >
      <LinearGradient colors={[COLORS.primary, '#45b99b']} style={styles.band}>
        {!!intro && <Text style={styles.intro}>{intro}</Text>}
      </LinearGradient>
      <Panel style={styles.panel}>{children}</Panel>
      <View style={styles.footer}>{footer}</View>
    </ScrollView>
  </View>
);

/** What the form is for. */
export const MainButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <View style={styles.space}>
    <GradientButton colors={GREENS} style={styles.button} onPress={onPress}>
      <Text style={styles.caption}>{title}</Text>
    </GradientButton>
  </View>
);

/**
 * How far the panel is drawn up over the band. The band's bottom padding grows by the same amount:
 * 56 + 20 makes 76, of which 20 stay free above the panel.
 */
const OVERLAP = 56;

/**
 * `content` grows to at least the height of the scroll view and `footer` takes what the form
 * leaves, so a short page has its footer at the bottom and a long one scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  content: { flexGrow: 1 },
  band: { paddingHorizontal: 24, paddingTop: 16, paddingBottom: OVERLAP + 20 },
  intro: { fontSize: 14, lineHeight: 22, color: '#fff' },
  panel: { marginTop: -OVERLAP, marginHorizontal: 20 },
  footer: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 24, paddingBottom: 8 },
  space: { marginTop: 28 },
  button: { height: 46, borderRadius: 23, alignItems: 'center', justifyContent: 'center' },
  caption: { fontSize: 18, lineHeight: 26, color: '#fff', fontWeight: 'bold' },
});
