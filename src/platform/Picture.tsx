import { Image, type ImageStyle, type StyleProp } from 'react-native';

export interface PictureProps {
  /** Without one its place stays empty. */
  uri?: string;
  /** What it says; pictures that say nothing have none. */
  alt?: string;
  style?: StyleProp<ImageStyle>;
}

/** A picture without more than long lists of them need. */
export const Picture = ({ uri, alt, style }: PictureProps) => (
  <Image alt={alt} fadeDuration={0} source={uri ? { uri } : undefined} style={style} />
);
