import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { NOTE, NoteLine } from '@/booking/common/show/ListBars';
import { domain } from '@/globals';
import { locale } from '@/i18n/locale';
import { screen, usePage } from '@/navigation';

interface Props {
  /** Until then it keeps its place free: it moves no flight that somebody is about to press. */
  isThere: boolean;
}

/** What the agency does for whoever flies abroad; a press answers questions about it. */
export const TravelCare = observer(({ isThere }: Props) => {
  const page = usePage();
  if (!isThere) return <View style={{ height: NOTE }} />;
  const showAnswers = () =>
    page?.push({
      type: 'Bottom',
      component: screen('CustomWebView'),
      passProps: {
        url: `${domain}Sorvane/SorvaneInfo`,
        title: locale.flights_travelCareQuestions,
        showNavBar: true,
      },
    });
  return (
    <NoteLine icon="0xe70f" text={locale.flights_travelCare} ground="#fff" onPress={showAnswers} />
  );
});
