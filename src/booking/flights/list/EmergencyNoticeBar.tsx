import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { NoteLine } from '@/booking/common/show/ListBars';
import { domain } from '@/globals';
import { locale } from '@/i18n/locale';
import { useOpen, usePage, type Navigator } from '@/navigation';
import { Alert } from '@/platform/Alert';
import { useLatest } from '@/platform/useLatest';

interface Props {
  situation: { Info_Content: string };
  navigator: Navigator;
}

/** A list draws its lines anew whenever it is sorted. */
const told = new WeakSet<object>();

/** What travellers to a place have to know now: told at once, and again by a press on the line. */
export const EmergencyNoticeBar = observer(({ situation, navigator }: Props) => {
  const open = useOpen(navigator);
  const more = () => open('CustomWebView', { url: `${domain}member/immigration` });
  const alertModal = () =>
    Alert.alert(
      locale.flights_emergency,
      situation.Info_Content,
      [
        { text: locale.flights_emergencyMore, onPress: more },
        { text: locale.confirm, style: 'destructive' },
      ],
      { cancelable: true },
    );
  const latest = useLatest(alertModal);
  const page = usePage();
  useEffect(() => {
    // Whoever has gone on meanwhile reads the line when he comes back.
    if (told.has(situation) || page?.onTop === false) return;
    told.add(situation);
    latest.current();
  }, [situation, page, latest]);
  return (
    <NoteLine
      icon="0xf001"
      label={locale.flights_emergency + locale.state_colon}
      text={situation.Info_Content}
      ground="#fefcec"
      onPress={alertModal}
    />
  );
});
