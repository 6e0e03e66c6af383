import { Dimensions, PixelRatio } from 'react-native';

/** On a wide screen the app stands in the middle, as wide as a large phone; see index.html. */
const MAX_WIDTH = 480;

const { width, height } = Dimensions.get('window');
export const startWindow = {
  width: Math.min(width, MAX_WIDTH),
  height,
  pixelRatio: PixelRatio.get(),
};
