import type { VideoPlayRecord } from '../records';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { StateView } from '@/components/StateView';

interface Props extends HostProps {
  VideoPlayLists: VideoPlayRecord[];
}

export const VideoViewerListPage = ({ navigator }: Props) => (
  <HostScreen title="播放列表" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
