/*
 * Lays out the sign-in page: two tabs, for a password or an SMS code, above a link for companies
 * without an account. One BizLoginStore, made with the page, serves both forms, so what was typed
 * outlives a change of tab. After the first render the store is asked to prepare, which may fill
 * in the last account. If the page is the only route, the back key has to be pressed twice to
 * leave.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { AppSign } from '@/components/AppSign';
import { UnderlinedTabs } from '@/components/bars/UnderlinedTabs';
import type { HostProps } from '@/components/HostScreen';
import { NavBar } from '@/components/NavBar';
import { Panel } from '@/components/Panel';
import { Press } from '@/components/Press';
import { COLORS } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { useHeading, useOpen, usePage } from '@/navigation';
import { BackKey } from '@/platform/BackKey';
import { BackPicture } from '@/platform/BackPicture';
import { Text } from '@/platform/Text';
import { BizLoginStore } from './BizLoginStore';
import { CodeForm, PasswordForm } from './SignInForms';

const SECOND_PRESS_MS = 2000;

/** Where nothing lies below, the back key leaves the app: not by a single press. */
function LeaveKey() {
  // Minus infinity makes the first press count as a late one, since the difference is then
  // infinite.
  const lastPress = useRef(-Infinity);
  const ask = () => {
    const now = Date.now();
    // False lets the press through, true keeps it here. After a press at 10000, one at 11500
    // leaves, as 1500 is below 2000; one at 12000 only asks again.
    if (now - lastPress.current < SECOND_PRESS_MS) return false;
    lastPress.current = now;
    // The toast takes seconds, so it stays for 2, just as long as a second press counts.
    Toast.info('再按一次退出应用', SECOND_PRESS_MS / 1000);
    return true;
  };
  return <BackKey onPress={ask} />;
}

/** Where the employees of client companies sign in. */
export const BizLoginPage = observer(({ navigator }: HostProps) => {
  const page = usePage()!;
  const open = useOpen(navigator);
  const heading = useHeading();
  // The initialiser runs once per mount. A store made on each render would lose the typed text and
  // a running request.
  const [store] = useState(() => new BizLoginStore(page));
  const [tab, setTab] = useState(0);
  const Form = tab === 0 ? PasswordForm : CodeForm;
  const isAlone = navigator.getCurrentRoutes().length === 1;
  // The void matters: an effect may return only a clean-up function, and prepare returns a
  // promise.
  useEffect(() => void store.prepare(), [store]);
  return (
    <View style={styles.page}>
      <BackPicture own={require('@/images/login_bg.png') as ImageSourcePropType} />
      {isAlone && <LeaveKey />}
      <NavBar transparent navigator={navigator} leftText={isAlone ? ' ' : undefined} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        bounces={false}
      >
        <AppSign
          ref={heading}
          picture={require('@/images/icon_biz.png') as ImageSourcePropType}
          name={locale.appName}
        />
        <Panel>
          <UnderlinedTabs
            titles={[locale.ordinaryLogin, locale.fastLogin]}
            chosen={tab}
            onChoose={setTab}
          />
          <Form store={store} navigator={navigator} />
        </Panel>
        <Press role="link" style={styles.apply} onPress={() => open('ApplyAccount')}>
          <Text style={styles.question}>{locale.noAccount}</Text>
          <Text style={[styles.question, styles.link]}>{locale.applyAccount}</Text>
        </Press>
      </ScrollView>
    </View>
  );
});

/**
 * The flexGrow of content gives the automatic top margin of apply room to work: on a tall screen
 * the link sinks to the bottom, on a short one it scrolls.
 */
const styles = StyleSheet.create({
  // The picture's sky, until it is there.
  page: { flex: 1, backgroundColor: '#0a5041' },
  content: { flexGrow: 1, paddingTop: 24, paddingHorizontal: 20, paddingBottom: 12 },
  // On the light ground of the picture.
  apply: {
    minHeight: 44,
    marginTop: 'auto',
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: 6,
  },
  question: { fontSize: 14, lineHeight: 20, color: COLORS.textLight },
  link: { color: COLORS.textBase, textDecorationLine: 'underline' },
});
