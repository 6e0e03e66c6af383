import { ImageBackground, StyleSheet, type ImageSourcePropType } from 'react-native';

export const LaunchScreen = () => (
  <ImageBackground
    source={require('../images/launch_bg.png') as ImageSourcePropType}
    style={StyleSheet.absoluteFill}
  />
);
