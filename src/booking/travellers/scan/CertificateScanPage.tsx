/*
 * Collects a photo of each side of a certificate and answers what was read from them. The
 * certificate's type picks a layout, which gives the sides, their samples and the way of scanning.
 * Each side has its own `CertificatePhoto`, which loads while the user goes on; submitting waits
 * for them all before the scan.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SubmitBar } from '@/booking/common/show/BottomBar';
import { typeOf, type CertificateRecord } from '@/booking/common/travellers/certificates';
import { choosePicture } from '@/components/choosePicture';
import { pictureSources } from '@/components/pictureSources';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useAsk } from '@/components/load/useSubmit';
import { SPACE, TEXT } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { analytics } from '@/net/Analytics';
import { Text } from '@/platform/Text';
import { CertificatePhoto } from './CertificatePhoto';
import { layoutOf } from './layouts';
import { PhotoPair } from './PhotoPair';
import type { CertificateScanResult } from './recognition';

interface Props extends HostProps {
  /** Its type says what is photographed. */
  certificate: CertificateRecord;
  confirm?: (result: CertificateScanResult) => void;
}

async function choosePhoto(photo: CertificatePhoto) {
  const read = await choosePicture({
    quality: 0.5,
    texts: pictureSources(),
    onError: (reason) => Toast.info(reason),
  });
  // Not awaited: `take` reports its own failures, and submitting waits through `whenReady`.
  if (read) void photo.take(read);
}

/** Answers what was read from photos of a certificate, so that nobody has to type it. */
export function CertificateScanPage({ navigator, certificate, confirm }: Props) {
  const page = usePage()!;
  // Chosen once per mount, together with the photos that use its `sourceOf`; a later change of
  // `certificate` alters neither.
  const [layout] = useState(() => layoutOf(typeOf(certificate)));
  const { sides, scan } = layout;
  const [photos] = useState(() => sides.map(() => new CertificatePhoto(layout.sourceOf)));
  const ask = useAsk({ loading: locale.passengers_reading, failure: locale.passengers_notRead });
  useEffect(() => {
    analytics({ AccessURL: '证件识别', PageTypeCode: 'I', PageFunctionCode: 'OT' });
    // A photo that arrives after this changes nothing and shows no message.
    return () => photos.forEach((photo) => photo.stop());
  }, [photos]);

  const submit = () => {
    // A photo still on its way counts as chosen. If several sides are missing, only the first is
    // named.
    const missing = sides.find((_, place) => !photos[place]!.isChosen);
    if (missing) return Toast.info(missing.missing);
    // `Promise.all` keeps the order of the sides, which `scanIDCard` needs: front, then back. If a
    // photo fails while it is waited for, `whenReady` throws and nothing is scanned.
    return ask(
      async (signal) => scan(await Promise.all(photos.map((photo) => photo.whenReady())), signal),
      (result) => page.answer(() => confirm?.(result)),
    );
  };
  return (
    <HostScreen title={layout.title} navigator={navigator}>
      <ScrollView style={styles.page}>
        {sides.map(({ name, sample }, place) => (
          <PhotoPair
            key={name}
            isStacked={sides.length === 1}
            name={name}
            sample={sample}
            photo={photos[place]!}
            onPress={() => void choosePhoto(photos[place]!)}
          />
        ))}
        <View style={styles.demands}>
          <Text style={styles.heading}>{locale.passengers_demands}</Text>
          <Text style={TEXT.note}>{layout.demands}</Text>
        </View>
      </ScrollView>
      <SubmitBar text={locale.booking_submit} onPress={() => void submit()} />
    </HostScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  demands: { margin: SPACE.m, marginHorizontal: SPACE.xl, gap: SPACE.xs },
  heading: { ...TEXT.body, fontWeight: 'bold' },
});
