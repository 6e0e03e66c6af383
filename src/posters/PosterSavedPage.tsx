import { HostScreen, type HostProps } from '../components/HostScreen';
import { StateView } from '../components/StateView';

interface Props extends HostProps {
  type?: 'video';
}

export const PosterSavedPage = ({ navigator }: Props) => (
  <HostScreen navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
