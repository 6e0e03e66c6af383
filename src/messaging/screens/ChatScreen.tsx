/*
 * Hosts one conversation. The type and peer from the props go to the chat view, which reports back
 * the conversation it got and the links to open. The bar's title follows that report, and its
 * right button leads to the settings of the same conversation.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useOpen } from '@/navigation';
import { Chat as ChatView } from '../components/im';
import type { IMConversationType, IMNr } from '../core/records';
import type { ShareData } from './ShareData';
import { useWebLinks } from './useWebLinks';

interface Props extends HostProps {
  conversationType: IMConversationType;
  peer: IMNr;
  /** A page that its reader sends to this conversation. */
  ShareData?: ShareData;
}

/** One conversation of the adviser. */
export function ChatScreen({ navigator, conversationType, peer, ShareData }: Props) {
  // Stands in the bar until onGetConversation brings a displayName.
  const [title, setTitle] = useState('聊天');
  const open = useOpen(navigator);
  const openUrl = useWebLinks(navigator);

  return (
    <HostScreen
      title={title}
      navigator={navigator}
      rightIcon="0xe68a"
      rightLabel="聊天设置"
      onRightClick={() => {
        // Puts the keyboard away before the settings open, as nothing else here does.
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
