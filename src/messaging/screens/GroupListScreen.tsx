/*
 * Lists the groups and opens the chosen one as a chat. ShareData goes on to ChatScreen untouched,
 * so a page shared from the contacts still arrives; without one the prop is undefined.
 */
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useOpen } from '@/navigation';
import { GroupList } from '../components/im';
import type { ShareData } from './ShareData';

interface Props extends HostProps {
  /** A page to share with the group that is chosen. */
  ShareData?: ShareData;
}

export function GroupListScreen({ navigator, ShareData }: Props) {
  const open = useOpen(navigator);
  return (
    <HostScreen title="我的群组" navigator={navigator}>
      <GroupList
        routesChat={(conversationType, peer) =>
          open('ChatScreen', { ShareData, conversationType, peer })
        }
      />
    </HostScreen>
  );
}
