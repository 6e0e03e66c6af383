import { Dimensions, PixelRatio } from 'react-native';

/** In a wide window the app stands in the middle, as wide as a large phone; see index.html. */
const place = document.getElementById('root');

const { width, height } = Dimensions.get('window');
export const startWindow = {
  width: place?.clientWidth ?? width,
  height,
  pixelRatio: PixelRatio.get(),
  textScale: PixelRatio.getFontScale(),
};
