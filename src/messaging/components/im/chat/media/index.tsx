import type { ImagePreviewProps } from './ImagePreview';
import { lazyView } from './lazyView';
import type { RatingPopupProps } from './RatingPopup';
import type { VideoPlayerProps } from './VideoPlayer';
import type { VoicePlayerProps } from './VoicePlayer';

export { prepareViews } from './lazyView';

const Preview = lazyView<ImagePreviewProps>(
  (views) => views.ImagePreview,
  (props) => props.onClick(),
);
/** Pictures over the whole window, one at a time. */
export const ImagePreview = (props: ImagePreviewProps) =>
  props.visible ? <Preview {...props} /> : null;

export const VideoPlayer = lazyView<VideoPlayerProps>(
  (views) => views.VideoPlayer,
  (props) => props.onClosedClick(),
);
export const VoicePlayer = lazyView<VoicePlayerProps>(
  (views) => views.VoicePlayer,
  (props) => props.onEndHandle(),
);
export const RatingPopup = lazyView<RatingPopupProps>(
  (views) => views.RatingPopup,
  (props) => props.onPopupVisible?.(false),
);
