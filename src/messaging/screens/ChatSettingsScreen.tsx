import type { IMConversationType, IMNr } from '../core';
import { HostScreen, useOpen, type HostProps } from './HostScreen';
import { ChatDetail } from './views';

interface Props extends HostProps {
  conversationType: IMConversationType;
  peer: IMNr;
}

export function ChatSettingsScreen({ navigator, conversationType, peer }: Props) {
  const open = useOpen(navigator);
  return (
    <HostScreen title="聊天设置" navigator={navigator}>
      <ChatDetail
        conversationType={conversationType}
        peer={peer}
        navigator={navigator}
        routesChatDetailContactSelect={(
          action: string,
          conversationType: IMConversationType,
          peer: IMNr,
        ) => open('ContactSelectScreen', { action, conversationType, peer })}
        routesFriendDetail={(userNr: IMNr) => open('FriendDetailScreen', { userNr })}
        goBack={() => open('ContactsScreen')}
      />
    </HostScreen>
  );
}
