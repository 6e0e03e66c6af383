import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

export interface PictureSize {
  width: number;
  height: number;
}

export interface PictureProps {
  /** Without one its place stays empty. */
  uri?: string;
  /** One of the app's own pictures, in the place of an address. */
  own?: ImageSourcePropType;
  /** What it says; pictures that say nothing have none. */
  alt?: string;
  /**
   * How it takes the form of its place: cut, whole, or pulled. Of a picture with a headline, `top`
   * keeps that; the phone, which cannot, cuts it like others.
   */
  fit?: 'cover' | 'top' | 'contain' | 'stretch';
  onLoad?: (size: PictureSize) => void;
  onError?: () => void;
  style?: StyleProp<ImageStyle>;
}

/** A picture without more than long lists of them need. */
export const Picture = ({ uri, own, fit, onLoad, ...props }: PictureProps) => (
  <Image
    {...props}
    onLoad={({ nativeEvent }) => onLoad?.(nativeEvent.source)}
    fadeDuration={0}
    source={own ?? (uri ? { uri } : undefined)}
    resizeMode={fit === 'top' ? 'cover' : fit}
  />
);
