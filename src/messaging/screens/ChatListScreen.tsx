/*
 * Shows the conversations under a bar whose right button opens the contacts. The list just reports
 * which conversation to open; the screen turns its type and peer into the props of ChatScreen.
 */
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useOpen } from '@/navigation';
import { ChatList } from '../components/im';

/** Where the adviser sees who has written. */
export function ChatListScreen({ navigator }: HostProps) {
  const open = useOpen(navigator);
  return (
    <HostScreen
      title="Zimmo"
      leftText=" "
      navigator={navigator}
      rightIcon="0xe66a"
      rightLabel="联系人"
      onRightClick={() => open('ContactsScreen')}
    >
      <ChatList
        routesChat={(conversationType, peer) => open('ChatScreen', { conversationType, peer })}
      />
    </HostScreen>
  );
}
