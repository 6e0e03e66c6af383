/*
 * Lists the new friends and opens the details of the one whose number the view reports.
 */
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useOpen } from '@/navigation';
import { FriendNewList } from '../components/im';

export function NewFriendsScreen({ navigator }: HostProps) {
  const open = useOpen(navigator);
  return (
    <HostScreen title="新的朋友" navigator={navigator}>
      <FriendNewList routesFriendDetail={(userNr) => open('FriendDetailScreen', { userNr })} />
    </HostScreen>
  );
}
