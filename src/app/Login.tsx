/*
 * Shows the sign-in form over the launch picture and leaves the work to a StaffLoginStore that is
 * made once per mount. Input goes into that store, and observer draws the screen again when a
 * value read here changes. Two effects start by themselves: hasAccountInfo, if isLogin holds at
 * the start, and prepare, which first waits for consent. The consent row writes agreeClause,
 * without which signing in stops at a message.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { AppSign } from '@/components/AppSign';
import { ConsentRow } from '@/components/choice/ConsentRow';
import { COLORS } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { screen, usePage, type Page } from '@/navigation';
import { isPhoneNumber } from '@/net/checks';
import { Alert } from '@/platform/Alert';
import { device } from '@/platform/device';
import { LaunchPicture } from '@/platform/LaunchPicture';
import { log } from '@/platform/log';
import { MyNativeModule } from '@/platform/native';
import { whenIdle } from '@/platform/whenIdle';
import { consent } from './consent';
import { loadSignedIn } from './loadSignedIn';
import { SignInPanel } from './login/SignInPanel';
import { StaffLoginStore } from './StaffLoginStore';

/** Reads the device and calls the server unasked, so it waits for the user's consent. */
async function prepare(store: StaffLoginStore, page: Page) {
  await consent;
  // The user may have left the screen during the wait, and then neither the device is read nor the
  // server asked.
  if (page.closed) return;
  void MyNativeModule.MobSDKInit();
  store.edit({ IP: await device.ipAddress() });
  await whenIdle();
  const { checkForUpdate } = await loadSignedIn();
  // Awaited so that a failure reaches the catch in Login, which logs it and leaves the form
  // usable.
  await checkForUpdate(page);
}

interface Props {
  /** Whoever opens the form has looked already, and it shows at once. */
  signedOut?: boolean;
}

/** Where advisers sign in. */
export const Login = observer(({ signedOut = false }: Props) => {
  const page = usePage()!;
  // The initializer runs at the first render only, so a later change of signedOut has no effect on
  // the store.
  const [store] = useState(() => new StaffLoginStore(page, signedOut));
  // The form is there when the screen is first painted.
  useLayoutEffect(() => {
    if (store.isLogin) void store.hasAccountInfo();
  }, [store]);
  useEffect(() => {
    prepare(store, page).catch((error: unknown) => log.debug('Sign-in not prepared', error));
  }, [store, page]);

  const askForCode = () => {
    // A number that fails the check brings up an alert, and no code is requested.
    if (isPhoneNumber(store.phoneNr)) void store.getVerCode();
    else Alert.alert('手机号码格式不正确');
  };
  const signIn = () => {
    // Comes before both calls below, so without agreement neither of them is made.
    if (!store.agreeClause) {
      Toast.info('请先阅读该应用的隐私政策说明以及服务协议');
      return;
    }
    void MyNativeModule.submitMobSDKInfo();
    void store.loginEvent();
  };
  return (
    <View style={styles.fill}>
      <LaunchPicture />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        bounces={false}
      >
        <View style={styles.form}>
          {!store.isLogin && (
            <>
              <AppSign
                picture={require('@/images/logo.png') as ImageSourcePropType}
                name="Ormida管理系统"
              />
              <SignInPanel store={store} onSignIn={signIn} onAskForCode={askForCode} />
            </>
          )}
        </View>
        <ConsentRow
          agreed={store.agreeClause}
          onChange={(agreeClause) => store.edit({ agreeClause })}
          onServiceAgreement={() =>
            page.push({ name: 'ServiceAgreement', component: screen('ServiceAgreement') })
          }
          onPrivacyPolicy={() =>
            page.push({ name: 'PrivacyPolicy', component: screen('PrivacyPolicy') })
          }
        />
      </ScrollView>
    </View>
  );
});

// Set on what observer returns, because that is the component which routes carry, not the function
// inside it.
Object.assign(Login, { unsafeAreaViewOptions: { backgroundColor: COLORS.launchGround } });

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 2 },
  form: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 20, paddingVertical: 24 },
});
