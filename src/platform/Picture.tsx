import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

export interface PictureProps {
  /** Without one its place stays empty. */
  uri?: string;
  /** One of the app's own pictures, in the place of an address. */
  own?: ImageSourcePropType;
  /** What it says; pictures that say nothing have none. */
  alt?: string;
  style?: StyleProp<ImageStyle>;
}

/** A picture without more than long lists of them need. */
export const Picture = ({ uri, own, alt, style }: PictureProps) => (
  <Image alt={alt} fadeDuration={0} source={own ?? (uri ? { uri } : undefined)} style={style} />
);
