import { Image, type ImageStyle, type StyleProp } from 'react-native';

export interface PictureProps {
  uri: string;
  style?: StyleProp<ImageStyle>;
}

/** A picture from a server, without more than long lists of them need. */
export const Picture = ({ uri, style }: PictureProps) => <Image source={{ uri }} style={style} />;
