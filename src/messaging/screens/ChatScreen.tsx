import { useState } from 'react';
import { Keyboard } from 'react-native';
import { screen, usePage, useOpen } from '../../navigation';
import { Chat as ChatView } from '../components/im';
import type { IMConversationType, IMNr } from '../core/records';
import { HostScreen, type HostProps } from '../../components/HostScreen';
import type { ShareData } from './ShareData';
import { useWebLinks } from './useWebLinks';

interface Props extends HostProps {
  conversationType: IMConversationType;
  peer: IMNr;
  /** A page that its reader sends to this conversation. */
  ShareData?: ShareData;
  /** "chat-list" after a group was made: the way back leads to the conversations. */
  routerName?: string;
}

/** One conversation of the adviser. */
export function ChatScreen({ navigator, conversationType, peer, ShareData, routerName }: Props) {
  const [title, setTitle] = useState('聊天');
  const open = useOpen(navigator);
  const page = usePage();
  const openUrl = useWebLinks(navigator);
  const goToList = () => (page ?? navigator).replace({ component: screen('ChatListScreen') });

  return (
    <HostScreen
      title={title}
      navigator={navigator}
      onLeftClick={routerName === 'chat-list' ? goToList : undefined}
      rightIcon="0xe68a"
      rightLabel="聊天设置"
      onRightClick={() => {
        Keyboard.dismiss();
        open('ChatSettingsScreen', { conversationType, peer });
      }}
    >
      <ChatView
        conversationType={conversationType}
        peer={peer}
        ShareData={ShareData}
        onGetConversation={({ displayName }) => setTitle(displayName)}
        onOpenUrl={openUrl}
      />
    </HostScreen>
  );
}
