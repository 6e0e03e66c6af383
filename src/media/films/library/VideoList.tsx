import type { StaffAccount } from '@/net/records';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { StateView } from '@/components/StateView';

interface Props extends HostProps {
  UserInfo: StaffAccount;
  /** Given: the adviser's own films and those he keeps. */
  type?: 'VideoCollection';
}

export const VideoList = ({ navigator }: Props) => (
  <HostScreen title="我的培训学院" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
