import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { PlayMark } from '../PlayMark';
import { Photo } from '@/components/Photo';
import type { ContentOf } from './readContent';

/** Heights of covers by the width of 1, kept so that a row that comes back has its size at once. */
const proportions = new Map<string, number>();

/** Most films are of this form. */
const UNKNOWN = 9 / 16;
/** No film is higher, whatever stands in place of its cover. */
const HIGHEST = 3;

/** The cover of a film. */
export function VideoMessage({ data: { PicUrl } }: { data: ContentOf<'Video'> }) {
  const proportion = useProportion(PicUrl);
  const width = proportion < 1 ? 200 : 100;
  return (
    <View role="img" aria-label="视频" style={[styles.box, { width, height: width * proportion }]}>
      <Photo uri={PicUrl} style={styles.picture} />
      <PlayMark size={50} />
    </View>
  );
}

function useProportion(url: string) {
  const [, drawAgain] = useState(0);
  useEffect(() => {
    if (!url || proportions.has(url)) return;
    Image.getSize(
      url,
      (width, height) => {
        if (!(width > 0 && height > 0)) return;
        proportions.set(url, Math.min(height / width, HIGHEST));
        drawAgain((count) => count + 1);
      },
      () => undefined, // the box stays as it is
    );
  }, [url]);
  return proportions.get(url) ?? UNKNOWN;
}

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, backgroundColor: 'transparent' },
  box: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#000' },
});
