/*
 * Puts the view for adding a friend under a titled bar and passes it no routes.
 */
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { FriendAdd } from '../components/im';

export const AddFriendScreen = ({ navigator }: HostProps) => (
  <HostScreen title="添加好友" navigator={navigator}>
    <FriendAdd />
  </HostScreen>
);
