/*
 * Draws a row of small square pictures that scrolls sideways, and a placeholder as tall as that
 * row. A press on a picture hands the larger addresses of all of them to the callback, together
 * with its own position, so the viewer opens at the one pressed. Neither component keeps state.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Photo } from '@/components/Photo';
import { PressBox } from '@/components/PressBox';
import { SPACE } from '@/components/theme';
import { Text } from '@/platform/Text';
import { hotelPicture } from '../pictures';
import { badge } from './badge';
import type { ShowPictures } from './usePictures';

/**
 * The placeholder takes its height from this too; if the two differed, whatever lies below would
 * jump once the pictures come.
 */
const SIZE = 100;

interface Props {
  names: readonly string[];
  onPictures: ShowPictures;
}

/** The hotel's pictures side by side, with their number over the end of the row. */
export const PictureStrip = ({ names, onPictures }: Props) => {
  // It has the order and length of names, so a position in the row is also one in this list: the
  // third picture passes 2, and usePictures begins with urls[2]. Filtering only one of the lists
  // would open the wrong picture.
  const large = names.map((name) => hotelPicture(name, '420x300')!);
  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {names.map((name, place) => (
          <PressBox
            key={place}
            aria-label={`图片${place + 1}`}
            onPress={() => onPictures(large, place)}
          >
            <Photo uri={hotelPicture(name, '150x110')} style={styles.picture} />
          </PressBox>
        ))}
      </ScrollView>
      <View pointerEvents="none" style={[badge.place, styles.count]}>
        <Text style={badge.text}>{`${names.length}图`}</Text>
      </View>
    </View>
  );
};

/** Keeps their place until it is known which there are: nothing below moves then. */
export const PicturesToCome = ({ children }: { children: ReactNode }) => (
  <View style={styles.toCome}>{children}</View>
);

const styles = StyleSheet.create({
  row: { paddingHorizontal: SPACE.m, gap: 6 },
  picture: { width: SIZE, height: SIZE, borderRadius: 6 },
  count: { right: SPACE.s, bottom: 6 },
  toCome: { height: SIZE, justifyContent: 'center' },
});
