import { useEffect, useState } from 'react';
import { domain, events } from '@/globals';
import { Navigator, Scenes, usePage, type NavRoute, type Page } from '@/navigation';
import { CustomWebView } from './CustomWebView';

interface TabProps {
  /** The root navigator. */
  navigator: Navigator;
}

interface PageProps {
  url: string;
  disableActivityIndicator?: boolean;
  rootNavigator: Navigator;
  host: Page | null;
  /** Given by the tab's own stack. */
  navigator: Navigator;
}

const TabPage = ({ rootNavigator, navigator, ...props }: PageProps) => (
  <CustomWebView {...props} navigator={rootNavigator} innerNavigator={navigator} />
);

/** A tab with a page of the website, on a stack of its own: the page can give way to another one. */
function WebTab({ navigator, path }: TabProps & { path: string }) {
  const host = usePage();
  const [inner] = useState(() => new Navigator(pageRoute({ path, navigator, host })));
  // Pages look different to somebody who has signed in.
  useEffect(() => {
    const renew = () =>
      inner.replace(pageRoute({ path, navigator, host, disableActivityIndicator: true }));
    const stopListening = [events.on('Login', renew), events.on('Logout', renew)];
    return () => stopListening.forEach((stop) => stop());
  }, [inner, path, navigator, host]);
  return <Scenes navigator={inner} />;
}

interface PageOptions extends TabProps {
  path: string;
  host: Page | null;
  disableActivityIndicator?: boolean;
}

const pageRoute = ({ path, navigator, ...options }: PageOptions): NavRoute => ({
  component: TabPage,
  passProps: { ...options, url: domain + path, rootNavigator: navigator },
});

export const HomeWebTab = (props: TabProps) => <WebTab {...props} path="index/home" />;
export const TravelNotesWebTab = (props: TabProps) => <WebTab {...props} path="index/youji" />;
