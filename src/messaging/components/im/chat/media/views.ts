export { RatingPopup } from './RatingPopup';
export { VideoPlayer } from './VideoPlayer';
export { VoicePlayer } from './VoicePlayer';
