import { HostScreen, type HostProps } from '../components/HostScreen';
import { StateView } from '../components/StateView';

interface Props extends HostProps {
  type: 'Image' | 'Video';
}

export const PosterTemplatePage = ({ navigator }: Props) => (
  <HostScreen navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
