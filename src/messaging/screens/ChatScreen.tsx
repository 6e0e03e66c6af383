import { useState } from 'react';
import { Keyboard } from 'react-native';
import { GuardedCall } from '../../components/load/GuardedCall';
import { screen, usePage, useOpen } from '../../navigation';
import { createAccessToken, ticketIdOf, ticketPage } from '../../net/tourPages';
import { Chat as ChatView } from '../components/im';
import type { IMConversationType, IMNr } from '../core/records';
import { HostScreen, type HostProps } from '../../components/HostScreen';
import type { ShareData } from './ShareData';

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
  const [tokenCall] = useState(() => new GuardedCall(page));

  const openTicket = async (id: string) => {
    const reply = await tokenCall.run(
      async () => {
        const token = await createAccessToken();
        return token ? { token } : null;
      },
      {
        loading: '获取票单入口所需数据...',
        failure: '获取不到Token，无法跳转，请稍后重试',
        expired: '数据请求失败，请稍后再试!',
      },
    );
    if (reply) open('CustomWebView', { url: ticketPage(reply.token, id) });
  };
  const openPage = (url: string) => {
    const ticket = ticketIdOf(url);
    if (ticket) void openTicket(ticket);
    else open('CustomWebView', { url });
  };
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
        onOpenUrl={openPage}
      />
    </HostScreen>
  );
}
