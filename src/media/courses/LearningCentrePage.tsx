import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

interface Props extends HostProps {
  UserCode?: string;
}

export const LearningCentrePage = ({ navigator }: Props) => (
  <HostScreen title="学习中心" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
