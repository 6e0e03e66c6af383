import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SubmitBar } from '@/booking/common/show/BottomBar';
import { typeOf, type CertificateRecord } from '@/booking/common/travellers/certificates';
import { choosePicture } from '@/components/choosePicture';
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
    texts: { title: '请选择', camera: '拍照', album: '选择相册', cancel: '取消' },
    onError: (reason) => Toast.info(reason),
  });
  if (read) void photo.take(read);
}

/** Answers what was read from photos of a certificate, so that nobody has to type it. */
export function CertificateScanPage({ navigator, certificate, confirm }: Props) {
  const page = usePage()!;
  const [layout] = useState(() => layoutOf(typeOf(certificate)));
  const { sides, scan } = layout;
  const [photos] = useState(() => sides.map(() => new CertificatePhoto(layout.sourceOf)));
  const ask = useAsk({ loading: '正在识别证件...', failure: '识别失败，请重试' });
  useEffect(() => {
    analytics({ AccessURL: '证件识别', PageTypeCode: 'I', PageFunctionCode: 'OT' });
    return () => photos.forEach((photo) => photo.stop());
  }, [photos]);

  const submit = () => {
    const missing = sides.find((_, place) => !photos[place]!.isChosen);
    if (missing) return Toast.info(missing.missing);
    return ask(
      async (signal) => scan(await Promise.all(photos.map((photo) => photo.whenReady())), signal),
      (result) => page.answer(() => confirm?.(result)),
    );
  };
  return (
    <HostScreen title={layout.title} navigator={navigator}>
      <ScrollView style={styles.page}>
        {sides.map(({ title, sample }, place) => (
          <PhotoPair
            key={place}
            isStacked={sides.length === 1}
            title={title}
            sample={sample}
            photo={photos[place]!}
            onPress={() => void choosePhoto(photos[place]!)}
          />
        ))}
        <View style={styles.demands}>
          <Text style={styles.heading}>资料要求</Text>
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
