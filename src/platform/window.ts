import { Dimensions, PixelRatio } from 'react-native';

/** The size of the app's window when the app started, in points. */
export const startWindow = { ...Dimensions.get('window'), pixelRatio: PixelRatio.get() };
