import { HostScreen, type HostProps } from '../components/HostScreen';
import { StateView } from '../components/StateView';

interface Props extends HostProps {
  /** After the face picture has changed. */
  onRefresh?: () => void;
}

export const PersonPage = ({ navigator }: Props) => (
  <HostScreen title="个人信息" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
