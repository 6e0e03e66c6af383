/*
 * Draws the sample of a certificate's side together with a box to press for the user's own photo.
 * The box follows the observable state of the `CertificatePhoto`: a spinner while it loads, the
 * picture once there is content, otherwise an icon. What a press does is left to the parent.
 */
import { observer } from 'mobx-react-lite';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import type { CertificatePhoto } from './CertificatePhoto';

interface Props {
  /** "身份证正面" */
  name: string;
  sample: ImageSourcePropType;
  /**
   * Handed on whole and read only inside `Content`, so a change of its state redraws the box's
   * inside and not the sample.
   */
  photo: CertificatePhoto;
  /** The only one: larger, below its sample, and named by the page. */
  isStacked?: boolean;
  onPress: () => void;
}

/** How a side of a certificate has to look, and beside it the user's own photo of it. */
export const PhotoPair = observer(({ name, sample, photo, isStacked, onPress }: Props) => (
  <Card style={styles.card}>
    {!isStacked && <Text style={styles.title}>{name}</Text>}
    <View style={isStacked ? styles.stack : styles.pair}>
      <Image source={sample} style={isStacked ? styles.large : styles.half} />
      <Press
        aria-label={locale.passengers_addPhoto + name}
        style={[isStacked ? styles.large : styles.half, styles.box]}
        onPress={onPress}
      >
        <Content photo={photo} />
      </Press>
    </View>
  </Card>
));

const Content = observer(({ photo: { isLoading, content } }: Pick<Props, 'photo'>) => {
  // Has to come first: an earlier photo's content stays until the new one arrives, and shows again
  // if that one fails.
  if (isLoading) return <ActivityIndicator color={COLORS.primary} />;
  if (!content) return <Icon icon="0xe872" size={36} color={COLORS.primary} />;
  return <Image source={{ uri: `data:image/jpeg;base64,${content}` }} style={styles.photo} />;
});

/**
 * Width to height, 1.6. With an automatic height, a box 160 wide becomes 100 high.
 */
const PROPORTIONS = 640 / 400;

/**
 * Two halves of 48.5% leave a gap of 3% between them.
 */
const styles = StyleSheet.create({
  card: { gap: SPACE.s },
  title: { ...TEXT.heading, fontWeight: 'bold' },
  pair: { flexDirection: 'row', justifyContent: 'space-between' },
  stack: { alignItems: 'center', gap: SPACE.m },
  half: { width: '48.5%', height: 'auto', aspectRatio: PROPORTIONS, borderRadius: 6 },
  large: { width: '72%', height: 'auto', aspectRatio: PROPORTIONS, borderRadius: 8 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.primary,
    backgroundColor: '#f3faf8',
    overflow: 'hidden',
  },
  photo: { width: '100%', height: '100%' },
});
