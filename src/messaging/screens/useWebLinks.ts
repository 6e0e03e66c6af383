import { useState } from 'react';
import { GuardedCall } from '../../components/load/GuardedCall';
import { useOpen, usePage, type Navigator } from '../../navigation';
import { createAccessToken, ticketIdOf, ticketPage } from '../../net/tourPages';

/** Opens the web pages that chats lead to. Those of tickets want to know who is looking. */
export function useWebLinks(navigator: Navigator) {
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
  return (url: string) => {
    const ticket = ticketIdOf(url);
    if (ticket) void openTicket(ticket);
    else open('CustomWebView', { url });
  };
}
