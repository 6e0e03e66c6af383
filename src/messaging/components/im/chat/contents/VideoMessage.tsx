import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { PlayMark } from '../PlayMark';
import { KeptPicture } from './KeptPicture';
import type { Sound } from './soundContent';

/** Heights of covers by the width of 1, kept so that a row that comes back has its size at once. */
const proportions = new Map<string, number>();

/** Most films are of this form. */
const UNKNOWN = 9 / 16;

/** The cover of a film. */
export function VideoMessage({ data: { PicUrl } }: { data: Sound<'Video'> }) {
  const proportion = useProportion(PicUrl);
  const width = proportion < 1 ? 200 : 100;
  return (
    <View aria-label="视频" style={[styles.box, { width, height: width * proportion }]}>
      <KeptPicture uri={PicUrl} style={StyleSheet.absoluteFill} />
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
        proportions.set(url, height / width);
        drawAgain((count) => count + 1);
      },
      () => undefined, // the box stays as it is
    );
  }, [url]);
  return proportions.get(url) ?? UNKNOWN;
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#000' },
});
