import { FriendNewList } from '../components/im';
import { HostScreen, useOpen, type HostProps } from './HostScreen';

export function NewFriendsScreen({ navigator }: HostProps) {
  const open = useOpen(navigator);
  return (
    <HostScreen title="新的朋友" navigator={navigator}>
      <FriendNewList routesFriendDetail={(userNr) => open('FriendDetailScreen', { userNr })} />
    </HostScreen>
  );
}
