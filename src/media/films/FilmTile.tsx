import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AvatarImage } from '@/components/AvatarImage';
import { Photo } from '@/components/Photo';
import { Press } from '@/components/Press';
import { hasLargeText, TEXT } from '@/components/theme';
import { UtilFunc } from '@/net/UtilFunc';
import { Text } from '@/platform/Text';
import { coverOf } from './addresses';
import type { VideoListItem } from './records';

interface Props {
  film: VideoListItem;
  /** Of its picture. */
  height: number;
  /** Leaves the picture to who uploaded it. */
  isTitleBelow?: boolean;
  onPress: (film: VideoListItem) => void;
}

/** A film in a grid, as wide as its place there. */
export const FilmTile = observer(({ film, height, isTitleBelow, onPress }: Props) => {
  const { Title, UserCode, PersonName } = film;
  return (
    <Press onPress={() => onPress(film)}>
      <View style={styles.frame}>
        <Photo uri={coverOf(film)} style={{ height }} />
        <View style={styles.band}>
          {!isTitleBelow && (
            <Text numberOfLines={hasLargeText ? 3 : 2} style={styles.title}>
              {Title}
            </Text>
          )}
          <View style={styles.uploader}>
            <AvatarImage
              pathType={1}
              imagePath={UtilFunc.getUserPicture(UserCode, 2)}
              imgWidth={24}
              imgHeight={24}
            />
            <Text numberOfLines={1} style={styles.name}>
              {PersonName}
            </Text>
          </View>
        </View>
      </View>
      {isTitleBelow && (
        <Text numberOfLines={hasLargeText ? 3 : 2} style={styles.titleBelow}>
          {Title}
        </Text>
      )}
    </Press>
  );
});

/**
 * Around each of two tiles in a row, and around all rows: what they leave free of the width is the same
 * beside each.
 */
export const gridGap = (freeWidth: number) => ({ padding: freeWidth / 6 });

const styles = StyleSheet.create({
  frame: { borderRadius: 8, overflow: 'hidden' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: 8,
    paddingVertical: 5,
    gap: 3,
    backgroundColor: 'rgba(51,51,51,0.7)',
  },
  title: { fontSize: 14, lineHeight: 20, color: '#fff' },
  uploader: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1, fontSize: 13, lineHeight: 18, color: '#fff' },
  titleBelow: { ...TEXT.body, marginTop: 4 },
});
