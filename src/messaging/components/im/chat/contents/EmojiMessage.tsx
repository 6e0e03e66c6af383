import { Image } from 'react-native';
import type { Sound } from './soundContent';

/** A picture sent in place of words. */
export const EmojiMessage = ({ data }: { data: Sound<'Emoji'> }) => (
  <Image
    alt="动画表情"
    source={{ uri: data.Url }}
    resizeMode="contain"
    style={{ width: 100, height: 100 }}
  />
);
