import { HostScreen, type HostProps } from '../components/HostScreen';
import { StateView } from '../components/StateView';
import type { StaffAccount } from '../net/records';

interface Props extends HostProps {
  UserInfo: StaffAccount;
}

export const DailyPosterListPage = ({ navigator }: Props) => (
  <HostScreen navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
