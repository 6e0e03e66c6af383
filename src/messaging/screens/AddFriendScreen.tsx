import { FriendAdd } from '../components/im';
import { HostScreen, type HostProps } from '../../components/HostScreen';

export const AddFriendScreen = ({ navigator }: HostProps) => (
  <HostScreen title="添加好友" navigator={navigator}>
    <FriendAdd />
  </HostScreen>
);
