import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

export const VerAccount = ({ navigator }: HostProps) => (
  <HostScreen title="验证账号" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
