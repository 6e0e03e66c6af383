import { HostScreen, type HostProps } from './HostScreen';
import { FriendAdd } from './views';

export const AddFriendScreen = ({ navigator }: HostProps) => (
  <HostScreen title="添加好友" navigator={navigator}>
    <FriendAdd navigator={navigator} />
  </HostScreen>
);
