import { useLayoutEffect, useState } from 'react';
import { COLORS } from '@/components/theme';
import { globals } from '@/globals';
import { stopPush } from '@/messaging/push';
import { usePage, type Page } from '@/navigation';
import { isAdviserStored } from '@/net/adviserRecord';
import { LaunchPicture } from '@/platform/LaunchPicture';
import { StatusBar } from '@/platform/StatusBar';
import { whenDrawn } from '@/platform/whenDrawn';
import { consent } from './consent';
import { loadSignedIn } from './loadSignedIn';
import { Login } from './Login';
import { Failed } from './standIns';

/** Goes on to the tabs when an adviser is signed in, else to the sign-in. Fails without their code. */
async function goOn(page: Page) {
  const signedIn = (await isAdviserStored()) ? await loadSignedIn() : undefined;
  const account = await signedIn?.AccountInfo.getAsyncUserInfo().catch(() => undefined);
  // The tabs ask servers as soon as they show.
  if (account) await consent;
  // The question for consent takes the first launch screen away; the next one starts again.
  if (page.closed) return;
  globals.navigatorInstance = page.navigator;
  if (signedIn && account) {
    page.replace({ name: 'Index', component: signedIn.Index });
    await whenDrawn();
    void signedIn.Chat.init(account.UserCode);
  } else {
    void consent.then(stopPush);
    page.replace({ name: 'Login', component: Login, passProps: { signedOut: true } });
  }
}

/** Shows the app's picture while it looks who is signed in. */
export function LaunchScreen() {
  const page = usePage();
  const [failed, setFailed] = useState(false);
  // Not after the picture is painted: the user waits for what comes next.
  useLayoutEffect(() => {
    if (page && !failed) goOn(page).catch(() => setFailed(true));
  }, [page, failed]);
  if (failed) return <Failed onRetry={() => setFailed(false)} />;
  return (
    <>
      <StatusBar
        translucent
        animated
        showHideTransition="fade"
        backgroundColor="transparent"
        barStyle="dark-content"
      />
      <LaunchPicture />
    </>
  );
}

LaunchScreen.unsafeAreaViewOptions = { backgroundColor: COLORS.launchGround };
