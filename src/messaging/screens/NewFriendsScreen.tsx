import type { IMNr } from '../core';
import { HostScreen, useOpen, type HostProps } from './HostScreen';
import { FriendNewList } from './views';

export function NewFriendsScreen({ navigator }: HostProps) {
  const open = useOpen(navigator);
  return (
    <HostScreen title="新的朋友" navigator={navigator}>
      <FriendNewList
        routesFriendDetail={(userNr: IMNr) => open('FriendDetailScreen', { userNr })}
      />
    </HostScreen>
  );
}
