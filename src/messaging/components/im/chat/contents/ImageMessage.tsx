import { Photo } from '@/components/Photo';
import { reducedPicture } from '@/components/viewer/reducedPicture';
import { IMUtils } from '@/messaging/core/IMUtils';
import { pageFramework } from '@/messaging/pageFramework';
import type { ContentOf } from './readContent';

/** Design lengths. Nothing that people look at in a chat is higher, whatever it says of itself. */
const MAX_WIDTH = 170;
const MAX_HEIGHT = 2000;

/** The small form of a picture. Its place is kept while it loads, and when it can't be loaded. */
export function ImageMessage({ data: { Url, Width, Height } }: { data: ContentOf<'Image'> }) {
  const { width, height } = IMUtils.calcImageSize(Width, Height, MAX_WIDTH);
  return (
    <Photo
      label="图片"
      uri={reducedPicture(Url)}
      style={{
        width: pageFramework.pxTransform(width),
        height: pageFramework.pxTransform(Math.min(height, MAX_HEIGHT)),
      }}
    />
  );
}
