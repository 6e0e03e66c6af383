import { Photo } from '@/components/Photo';
import type { ContentOf } from './readContent';

/** A picture sent in place of words. */
export const EmojiMessage = ({ data }: { data: ContentOf<'Emoji'> }) => (
  <Photo
    label="动画表情"
    uri={data.Url}
    fit="contain"
    style={{ width: 100, height: 100, backgroundColor: 'transparent' }}
  />
);
