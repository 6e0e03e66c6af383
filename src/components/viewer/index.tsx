import { lazyViews } from '../lazyViews';
import type { ImagePreviewProps } from './ImagePreview';

const viewer = lazyViews(() => import('./ImagePreview'));

export const prepareViewer = viewer.prepare;

const Preview = viewer.view<ImagePreviewProps>(
  ({ ImagePreview: View }) => View,
  (props) => props.onClick(),
);
/** Pictures over the whole window, one at a time. */
export const ImagePreview = (props: ImagePreviewProps) =>
  props.visible ? <Preview {...props} /> : null;
