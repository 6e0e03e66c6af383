/*
 * Shows one user by his number and names the bar after him once the view has his record.
 */
import { useState } from 'react';
import { askToCall } from '@/components/askToCall';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useOpen } from '@/navigation';
import { FriendDetail } from '../components/im';
import type { IMNr } from '../core';

interface Props extends HostProps {
  userNr: IMNr;
}

export function FriendDetailScreen({ navigator, userNr }: Props) {
  const open = useOpen(navigator);
  // Stands until the record arrives. An empty Name falls back to the number: Name '' with IMNr
  // 10001 gives the title "10001".
  const [title, setTitle] = useState('联系人');
  return (
    <HostScreen title={title} navigator={navigator}>
      <FriendDetail
        userNr={userNr}
        navigator={navigator}
        onGetContactUser={({ Name, IMNr }) => setTitle(Name || String(IMNr))}
        onPhoneCall={askToCall}
        routesChat={(conversationType, peer) => open('ChatScreen', { conversationType, peer })}
      />
    </HostScreen>
  );
}
