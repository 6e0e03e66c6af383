import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Picture } from './Picture';

/** Fills a page from behind; a low window cuts the picture's sky, never its ground. */
export const BackPicture = ({ own }: { own: ImageSourcePropType }) => (
  <View style={styles.window}>
    <View style={styles.frame}>
      <Picture own={own} style={styles.picture} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden', justifyContent: 'flex-end' },
  frame: { width: '100%', aspectRatio: 390 / 844, minHeight: '100%' },
  picture: { width: '100%', height: '100%' },
});
