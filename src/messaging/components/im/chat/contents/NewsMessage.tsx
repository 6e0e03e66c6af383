/*
 * Lays out a list of articles as one card in which each article is a link of its own. The first is
 * drawn as a picture with its title on a dark bar, the rest as rows of title and thumbnail, and a
 * press hands the address of that article to openLink together with the handler.
 */
import { StyleSheet, View } from 'react-native';
import { openLink } from '@/components/openLink';
import { Press } from '@/components/Press';
import { COLORS } from '@/components/theme';
import { Text } from '@/platform/Text';
import { card } from './card';
import { Photo } from '@/components/Photo';
import type { ContentOf } from './readContent';

interface Props {
  /**
   * readContent gives this only if there is at least one article, so first can be read without a
   * check; others may be empty, and then the card ends below the picture.
   */
  data: ContentOf<'News'>;
  onOpenUrl?: (address: string) => void;
}

/** Articles: the first with a large picture, the others in rows below it. */
export const NewsMessage = ({ data: { first, others }, onOpenUrl }: Props) => (
  <View style={card}>
    <Press role="link" activeOpacity={0.8} onPress={() => openLink(first.Url, onOpenUrl)}>
      <Photo uri={first.PicUrl} style={styles.picture} />
      <View style={styles.bar}>
        <Text numberOfLines={1} style={styles.headline}>
          {first.Title}
        </Text>
      </View>
    </Press>
    {others.map(({ Title, PicUrl, Url }, index) => (
      <Press
        key={index}
        role="link"
        style={[styles.row, index > 0 && styles.line]}
        onPress={() => openLink(Url, onOpenUrl)}
      >
        <Text numberOfLines={1} style={styles.title}>
          {Title}
        </Text>
        <Photo uri={PicUrl} style={styles.thumbnail} />
      </Press>
    ))}
  </View>
);

/**
 * The bar covers the lowest 35 of the picture's 130. A line is drawn from the second row on, as
 * the first borders on the picture.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: 130 },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 35,
    paddingHorizontal: 10,
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  headline: { fontSize: 14, color: '#fff' },
  row: { padding: 10, flexDirection: 'row', alignItems: 'center' },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: COLORS.line },
  title: { flex: 1, marginRight: 10, fontSize: 14, color: COLORS.textBase },
  thumbnail: { width: 40, height: 40 },
});
