import { Dimensions, PixelRatio } from 'react-native';

const { width, height } = Dimensions.get('window');

/**
 * The size of the app's window when the app started, in points. Upright: whoever asks first may do so
 * while a film lies on its side.
 */
export const startWindow = {
  width: Math.min(width, height),
  height: Math.max(width, height),
  pixelRatio: PixelRatio.get(),
  /** How much larger than usual the user has all texts. */
  textScale: PixelRatio.getFontScale(),
};
