/*
 * Draws one page of the viewer: the small picture lies beneath the full one until that has loaded.
 * It also hands the motion what it needs to move this page, under the page's place: the picture's
 * own size and the view to move.
 */
import { useCallback, useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { MovableView, type Movable } from '@/platform/MovableView';
import { Spinner } from '@/platform/Spinner';
import { Text } from '@/platform/Text';
import { reducedPicture } from '../reducedPicture';
import type { PreviewMotion } from './PreviewMotion';

interface Props {
  url: string;
  /** Its place in the row. */
  place: number;
  motion: PreviewMotion;
}

/** One picture in the middle of the window. Until it is there, its small form stands in for it. */
export function Picture({ url, place, motion }: Props) {
  // After a failure the small form stays, with the message over it; only loading removes it.
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  useEffect(() => {
    Image.getSize(
      url,
      (width, height) => motion.sizes.set(place, { width, height }),
      () => undefined, // `onError` tells of it
    );
  }, [url, place, motion]);
  // Has to stay the same function between renders: React calls a changed ref with null and then
  // again with the view, so each change of state would take the picture out and put it back.
  const follow = useCallback(
    (picture: Movable | null) => {
      // Null comes when the page is unmounted, so the map holds mounted pictures only. The size
      // stays in its own map.
      if (picture) motion.pictures.set(place, picture);
      else motion.pictures.delete(place);
    },
    [motion, place],
  );
  // The spinner and the message stand outside the movable view, so they keep to the middle when
  // the picture is moved. Without a fade the full picture covers the place at once when the small
  // one goes.
  return (
    <>
      <MovableView ref={follow} style={StyleSheet.absoluteFill}>
        {state !== 'loaded' && (
          <Image
            source={{ uri: reducedPicture(url) }}
            resizeMode="contain"
            style={styles.picture}
          />
        )}
        <Image
          source={{ uri: url }}
          resizeMode="contain"
          fadeDuration={0}
          style={styles.picture}
          onLoad={() => setState('loaded')}
          onError={() => setState('failed')}
        />
      </MovableView>
      {state === 'loading' && <Spinner color="#fff" size="large" style={styles.middle} />}
      {state === 'failed' && (
        <View style={styles.middle}>
          <Text style={styles.failure}>图片加载失败</Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  picture: StyleSheet.absoluteFill,
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  failure: { fontSize: 15, color: '#fff' },
});
