import type { VideoComment } from '../records';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { StateView } from '@/components/StateView';

interface Props extends HostProps {
  VideoComments: VideoComment[];
}

export const VideoCommentListPage = ({ navigator }: Props) => (
  <HostScreen title="评论列表" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
