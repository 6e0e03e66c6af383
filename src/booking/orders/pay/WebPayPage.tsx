/*
 * Shows the payment site in a web view and passes what happens there to a WebPayStore, which
 * decides what loads, when it is late and how the payment ended.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import type { WebPayProps } from '@/booking/common/screenProps';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { HostScreen } from '@/components/HostScreen';
import { pageError } from '@/components/pageError';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { WebView } from '@/platform/WebView';
import { WebPayStore } from './WebPayStore';

/** Pays an order on the agency's payment site. The bar above it is always a way out. */
export const WebPayPage = observer(({ navigator, ...payment }: WebPayProps) => {
  const page = usePage();
  // Made once per page: a new store at each render would lose the address and the end reached so
  // far.
  const [store] = useState(() => new WebPayStore(payment, page));
  // The cleanup stops the time limit and reports the end through onClosed, however the page was
  // left.
  useEffect(() => {
    store.startLoading();
    return store.close;
  }, [store]);
  // Its attempt is the web view's key, so a retry replaces the view instead of reusing the stuck
  // one.
  const { first } = store;
  return (
    <HostScreen title={locale.booking_pay_immediately} navigator={navigator}>
      <WebView
        key={first.attempt}
        source={{ uri: first.address }}
        onLoadRequest={store.mayLoad}
        onNavigate={({ address }) => store.visit(address)}
        onLoadEnd={store.arrived}
        renderError={pageError}
      />
      {store.isLate && pageError(store.retry)}
      <ActivityIndicator toast animating={store.isLoading} text={locale.loading} />
    </HostScreen>
  );
});
