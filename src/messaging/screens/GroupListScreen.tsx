import type { IMConversationType, IMNr } from '../core';
import { HostScreen, useOpen, type HostProps } from './HostScreen';
import type { ShareData } from './ShareData';
import { GroupList } from './views';

interface Props extends HostProps {
  /** A page to share with the group that is chosen. */
  ShareData?: ShareData;
}

export function GroupListScreen({ navigator, ShareData }: Props) {
  const open = useOpen(navigator);
  return (
    <HostScreen title="我的群组" navigator={navigator}>
      <GroupList
        navigator={navigator}
        routesChat={(conversationType: IMConversationType, peer: IMNr) =>
          open('ChatScreen', { ShareData, conversationType, peer })
        }
      />
    </HostScreen>
  );
}
