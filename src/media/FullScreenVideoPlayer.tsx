import { HostScreen, type HostProps } from '../components/HostScreen';
import { StateView } from '../components/StateView';

interface Props extends HostProps {
  playUrl?: string | null;
  navigationTitle?: string;
}

export const FullScreenVideoPlayer = ({ navigator }: Props) => (
  <HostScreen navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
