import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

interface Props extends HostProps {
  /** Of the frame. */
  selectIndex?: number;
}

export const PosterVideoPage = ({ navigator }: Props) => (
  <HostScreen title="海报视频" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
