import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

/** The picture behind the launch and the sign-in; a low window cuts its sky, never its ground. */
export const LaunchPicture = () => (
  <View style={styles.window}>
    <View style={styles.frame}>
      <Image
        source={require('../images/launch_bg.png') as ImageSourcePropType}
        style={styles.picture}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden', justifyContent: 'flex-end' },
  frame: { width: '100%', aspectRatio: 390 / 844, minHeight: '100%' },
  picture: { width: '100%', height: '100%' },
});
