import type { StaffInfo } from '../../net/records';
import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

interface Props extends HostProps {
  AccountNo?: string;
  UserInfo?: StaffInfo;
}

export const MyOrder = ({ navigator }: Props) => (
  <HostScreen title="我的跟单" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
