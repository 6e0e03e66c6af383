import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';
import { Picture } from '@/platform/Picture';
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
  return <Picture alt={code} uri={maps.get(code)} style={[{ width: size, height: size }, style]} />;
});
