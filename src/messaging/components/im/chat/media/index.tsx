import type { ImagePreviewProps } from './ImagePreview';
import { openedLater } from './openedLater';
import type { RatingPopupProps } from './RatingPopup';
import type { VideoPlayerProps } from './VideoPlayer';
import type { VoicePlayerProps } from './VoicePlayer';

export { prepareViews } from './openedLater';

const Preview = openedLater<ImagePreviewProps>(
  (views) => views.ImagePreview,
  (props) => props.onClick(),
);
/** Pictures over the whole window, one at a time. */
export const ImagePreview = (props: ImagePreviewProps) =>
  props.visible ? <Preview {...props} /> : null;

export const VideoPlayer = openedLater<VideoPlayerProps>(
  (views) => views.VideoPlayer,
  (props) => props.onClosedClick(),
);
export const VoicePlayer = openedLater<VoicePlayerProps>(
  (views) => views.VoicePlayer,
  (props) => props.onEndHandle(),
);
export const RatingPopup = openedLater<RatingPopupProps>(
  (views) => views.RatingPopup,
  (props) => props.onPopupVisible?.(false),
);
