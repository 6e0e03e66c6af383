/*
 * Draws a shared page as a card of title, description and picture, leaving out the last two where
 * they are empty. It has no press handler of its own.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/components/theme';
import { Text } from '@/platform/Text';
import { Photo } from '@/components/Photo';
import { TITLE_LINES } from './card';
import type { ContentOf } from './readContent';

/**
 * The margin belongs to it because the picture's style takes the whole object and the card's width
 * counts it.
 */
const PICTURE = { width: 240, height: 100, margin: 3 };
const PADDING = 10;

/** A page that somebody recommends. */
export const ShareMessage = ({ data }: { data: ContentOf<'Share'> }) => (
  <View style={styles.card}>
    <Text numberOfLines={TITLE_LINES} style={styles.title}>
      {data.Title}
    </Text>
    <View style={styles.row}>
      {!!data.Desc && (
        <Text numberOfLines={2} style={styles.description}>
          {data.Desc}
        </Text>
      )}
      {!!data.PicUrl && <Photo uri={data.PicUrl} style={styles.picture} />}
    </View>
  </View>
);

/**
 * The card is 240 + 2 * (3 + 10) = 266 wide; less its padding that leaves 246, just the picture
 * with its margins. On a narrower place the picture shrinks.
 */
const styles = StyleSheet.create({
  card: {
    width: PICTURE.width + 2 * (PICTURE.margin + PADDING),
    maxWidth: '100%',
    padding: PADDING,
  },
  title: { fontSize: 16, lineHeight: 22, color: COLORS.textBase },
  // No window is wide enough for both, so the picture goes below the words.
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  description: { flexGrow: 1, fontSize: 14, lineHeight: 20, color: COLORS.textSecondary },
  picture: { ...PICTURE, flexShrink: 1 },
});
