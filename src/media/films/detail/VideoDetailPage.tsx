import type { VideoDetail, VideoListItem } from '../records';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { StateView } from '@/components/StateView';

interface Props extends HostProps {
  /** From a list, or the whole record. */
  videoDetail: VideoListItem | VideoDetail;
  /** After the film was deleted. */
  Refresh?: () => void;
}

export const VideoDetailPage = ({ navigator }: Props) => (
  <HostScreen title="视频详情" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
