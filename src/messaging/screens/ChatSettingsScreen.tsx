/*
 * Hosts the settings of one conversation and maps the view's ways out to screens: the choice of
 * contacts, with the action that the view hands over, and the details of a user. The view's goBack
 * opens ContactsScreen instead of returning to the chat.
 */
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useOpen } from '@/navigation';
import { ChatDetail } from '../components/im';
import type { IMConversationType, IMNr } from '../core';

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
        routesChatDetailContactSelect={(action, conversationType, peer) =>
          open('ContactSelectScreen', { action, conversationType, peer })
        }
        routesFriendDetail={(userNr) => open('FriendDetailScreen', { userNr })}
        goBack={() => open('ContactsScreen')}
      />
    </HostScreen>
  );
}
