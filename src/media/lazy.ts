/** The screens that load with the first of them. */
export { FullScreenVideoPlayer } from './FullScreenVideoPlayer';
export { TextEditPage } from './TextEditPage';
