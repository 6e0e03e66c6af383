import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { maps, prepareEmojiPictures } from './pictures';

interface Props {
  /** With its brackets. */
  code: string;
  size: number;
  style?: StyleProp<ImageStyle>;
}

/** The picture of one code; its place stays empty until the pictures have been loaded. */
export const EmojiPicture = observer(({ code, size, style }: Props) => {
  useEffect(() => void prepareEmojiPictures(), []);
  const uri = maps.get(code);
  return (
    <Image
      alt={code}
      fadeDuration={0}
      source={uri ? { uri } : undefined}
      style={[{ width: size, height: size }, style]}
    />
  );
});
