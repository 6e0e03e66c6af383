import { useLayoutEffect } from 'react';
import { ModalBox } from '../components/ModalBox';
import { globals } from '../globals';
import { LanguageType } from '../i18n/LanguageType';
import { Chat } from '../messaging/Chat';
import { usePage, type Page } from '../navigation';
import { AccountInfo } from '../net/AccountInfo';
import { initData } from '../pickers/calendarData';
import { StatusBar } from '../platform/StatusBar';
import { consent } from './consent';
import { Index } from './Index';
import { Login } from './Login';
import { Backdrop, GROUND } from './login/Backdrop';

/** Goes on to the tabs when an adviser is signed in, else to the sign-in. */
async function goOn(page: Page) {
  const account = await AccountInfo.getAsyncUserInfo().catch(() => undefined);
  // The tabs ask servers as soon as they show.
  if (account) await consent;
  // The question for consent takes the first launch screen away; the next one starts again.
  if (page.closed) return;
  ModalBox.init({ navigator: page.navigator });
  initData();
  if (account) {
    void Chat.init(account.UserCode);
    page.replace({ name: 'Index', component: Index });
  } else {
    void consent.then(() => Chat.logout());
    page.replace({ name: 'Login', component: Login });
  }
}

/** Shows the app's picture while it looks who is signed in. */
export function LaunchScreen() {
  const page = usePage();
  // Not after the picture is painted: the user waits for what comes next.
  useLayoutEffect(() => {
    // The older screens read their texts here; every start begins in Chinese.
    globals.lan = LanguageType.setType();
    if (page) void goOn(page);
  }, [page]);
  return (
    <>
      <StatusBar
        translucent
        animated
        showHideTransition="fade"
        backgroundColor="transparent"
        barStyle="dark-content"
      />
      <Backdrop />
    </>
  );
}

LaunchScreen.unsafeAreaViewOptions = { backgroundColor: GROUND };
