import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { pageError } from '@/components/pageError';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { joinAddress } from '@/net/address';
import { Text } from '@/platform/Text';
import { WebView } from '@/platform/WebView';
import { settings } from '@/settings';

interface Props extends HostProps {
  /** On the older mobile website. */
  path: string;
  title: string;
}

/** The website's own bar would stand below that of the app. */
const withoutBar = "document.querySelector('.bar.bar-nav.get-coupon-bar')?.remove(); true";

/** What an airline wants to be known. The page's own way back closes it, too. */
export const AirlineRulePopup = observer(({ path, title, navigator }: Props) => {
  const page = usePage();
  const [isLoading, setIsLoading] = useState(true);
  const mayLoad = (address: string) => {
    const isWayBack = address.split(/[?#]/)[0] === joinAddress(settings.olderSiteUrl, 'back');
    if (isWayBack) page?.pop();
    return !isWayBack;
  };
  return (
    <HostScreen title={<Title text={title} />} navigator={navigator}>
      <WebView
        source={{ uri: joinAddress(settings.olderSiteUrl, path) }}
        script={withoutBar}
        onLoadRequest={mayLoad}
        onLoadEnd={() => setIsLoading(false)}
        renderError={pageError}
      />
      <ActivityIndicator toast animating={isLoading} text={locale.loading} />
    </HostScreen>
  );
});

/** They are too long for the usual letters. */
const Title = ({ text }: { text: string }) => (
  <Text role="heading" numberOfLines={2} style={styles.title}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  title: {
    color: '#fff',
    fontSize: 13,
    lineHeight: 15,
    fontWeight: 'bold',
    textAlign: 'center',
  },
});
