import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

export const ApplyAccount = ({ navigator }: HostProps) => (
  <HostScreen title="申请账号" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
