/*
 * Opens the train website inside the app. trainSite yields the entrance for the employee; until it
 * is there a notice waits or offers another try, and then the web view loads it. Navigations are
 * recorded in a ref, which the back key and the error view consult to tell how far the employee
 * has come. Reaching the site's Home, or going back from its first train page, pops the screen.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HostScreen } from '@/components/HostScreen';
import { useLoading } from '@/components/load/Loading';
import { Waiting } from '@/components/load/Waiting';
import { StatusStrip } from '@/components/StatusStrip';
import { COLORS } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { joinAddress } from '@/net/address';
import { BackKey } from '@/platform/BackKey';
import { WebView, type WebViewHandle } from '@/platform/WebView';
import { settings } from '@/settings';
import { forEmployees, type EmployeeProps } from '../forEmployees';
import { trainSite } from './trainSite';

/**
 * Query and fragment are cut off before comparing, so Train?x=1 counts as Train, but the rest has
 * to match in full: Train/Index must be named by itself.
 */
const isSitePage = (address: string, ...paths: string[]) =>
  paths.some((path) => joinAddress(settings.bizUrl, path) === address.split(/[?#]/)[0]);

/** The website where employees book trains. The token in its first address opens it only once. */
export const TrainBookingWebView = forEmployees(
  observer(({ navigator, employee }: EmployeeProps) => {
    const page = usePage();
    const view = useRef<WebViewHandle>(null);
    // A ref and not state: goBack and renderError need the latest value when they run, and no
    // navigation has to draw the screen again.
    const shown = useRef({ address: '', canGoBack: false });
    const [isLoading, setIsLoading] = useState(true);
    const { result: entrance, failure, reload } = useLoading(() => trainSite(employee));
    useEffect(() => {
      // The hint waits for an entrance, as the notice covers the time before. What Toast.loading
      // returns becomes the cleanup of the effect, run when loading ends or the screen goes.
      if (!entrance || !isLoading) return undefined;
      return Toast.loading(locale.loading, 60, () => Toast.info(locale.loadingFailed));
    }, [entrance, isLoading]);

    const navigate = (next: typeof shown.current) => {
      shown.current = next;
      if (isSitePage(next.address, 'Home')) page?.pop();
    };
    const goBack = () => {
      const { address, canGoBack } = shown.current;
      // On either address of the first train page, back leaves the screen even if the web view has
      // history, which would lead to the entrance again.
      if (canGoBack && !isSitePage(address, 'Train', 'Train/Index')) view.current?.goBack();
      else page?.pop();
      return true;
    };
    const notice = (reason: string | undefined, retry: () => void, onlyBar = false) => (
      <HostScreen title={locale.orderDatail_bookTrain} navigator={navigator} onlyBar={onlyBar}>
        <Waiting failure={reason} onRetry={retry} />
      </HostScreen>
    );

    if (!entrance) return notice(failure, () => void reload());
    return (
      <View style={styles.page}>
        <BackKey onPress={goBack} />
        <StatusStrip height={20} />
        <WebView
          key={entrance}
          ref={view}
          source={{ uri: entrance }}
          onNavigate={navigate}
          onLoadEnd={() => setIsLoading(false)}
          renderError={(retry) => {
            // While the last address is still the initial one or the entrance, another try fetches
            // a new entrance, because a token works only once. Further on, the page itself is
            // loaded again.
            const hasEntered = !['', entrance].includes(shown.current.address);
            return (
              <View style={StyleSheet.absoluteFill}>
                {notice(locale.loadingFailed, hasEntered ? retry : () => void reload(), true)}
              </View>
            );
          }}
        />
      </View>
    );
  }),
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.primary },
});
