/*
 * Gives the film, voice and rating views as components whose code sits behind a dynamic import.
 * Each view takes one function that picks the component and one that closes it through its own
 * props.
 */
import { lazyViews } from '@/components/lazyViews';
import { prepareViewer } from '@/components/viewer';
import type { RatingPopupProps } from './RatingPopup';
import type { VideoPlayerProps } from './VideoPlayer';
import type { VoicePlayerProps } from './VoicePlayer';

/** What plays and enlarges waits until a chat is open. */
const { prepare, view } = lazyViews(() => import('./views'));

/**
 * Rejects as soon as either of the two fails.
 */
export const prepareViews = () => Promise.all([prepareViewer(), prepare()]);

export const VideoPlayer = view<VideoPlayerProps>(
  (views) => views.VideoPlayer,
  (props) => props.onClosedClick(),
);
export const VoicePlayer = view<VoicePlayerProps>(
  (views) => views.VoicePlayer,
  (props) => props.onEndHandle(),
);
export const RatingPopup = view<RatingPopupProps>(
  (views) => views.RatingPopup,
  (props) => props.onPopupVisible?.(false),
);
