import { autorun } from 'mobx';
import { memo, useEffect, useState } from 'react';
import { domain, events, globals } from '@/globals';
import { kindOf, Navigator, Scenes, screen, WEB_VIEW, type ScreenComponent } from '@/navigation';
import { BackKey } from '@/platform/BackKey';
import { leaveApp, setBackDepth } from '@/platform/backKey';
import { log } from '@/platform/log';
import { MyNativeModule } from '@/platform/native';
import { isWebAddress } from '@/platform/nativeParts';
import { LaunchScreen } from './LaunchScreen';

/** Tabs that show a page of the website: it goes back by itself. */
const pagesOfTabs: Record<string, string> = {
  mine: 'index/member',
  mudidi: 'index/home',
  brisel: 'index/youji',
};

/** A page of the website that has not loaded yet can't go back by itself. */
const tellPage = (address: unknown) => events.emit(String(address) as `http${string}`, '');

/** What the back key does once no screen has taken it. */
export function goBack(navigator: Navigator) {
  const { top, index, leaving } = navigator;
  if (leaving) return true; // the second half of a double press
  if (index === 0) {
    const page = pagesOfTabs[globals.componentName ?? ''];
    if (!page || !tellPage(domain + page)) leaveApp();
  } else if (top.goback) top.goback();
  else {
    const isPage = kindOf(top.component) === WEB_VIEW;
    if (!isPage || !tellPage((top.passProps as { url?: string }).url)) navigator.pop();
  }
  return true;
}

/** What chats link to comes from outside: anything but a page could start something on the device. */
export function openPage(navigator: Navigator, url: string) {
  if (isWebAddress(url)) navigator.push({ component: screen('CustomWebView'), passProps: { url } });
}

/** Websites learn it from the app's web views. */
const readVersion = () =>
  MyNativeModule.getAppVersion().then(
    (version) => void (globals.nativeVersion = version),
    (error: unknown) => log.debug('The version cannot be read', error),
  );

/** The one stack that carries every screen of the app. */
export const RootNavigator = memo(({ first = LaunchScreen }: { first?: ScreenComponent }) => {
  const [navigator] = useState(() => new Navigator({ component: first }));
  useEffect(() => autorun(() => setBackDepth(navigator.index + 1)), [navigator]);
  useEffect(() => events.on('openCusWebView', (url) => openPage(navigator, url)), [navigator]);
  useEffect(() => void readVersion(), []);
  return (
    <>
      <BackKey onPress={() => goBack(navigator)} />
      <Scenes navigator={navigator} />
    </>
  );
});
