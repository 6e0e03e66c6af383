import { signIn } from '@/booking/common/order/openSignedIn';
import { useAsk } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { useOpen, usePage, type Navigator } from '@/navigation';
import { joinAddress } from '@/net/address';
import { bookingUser } from '@/net/bookingUser';
import { IM } from '@/net/services/IM';
import { settings } from '@/settings';

const FAILURE = 'token获取失败';

/** The page runs it when its reader ends the chat. It takes the script as it is, without escapes. */
const CLOSE = `window.postMessage('{"event":"goBack"}')`;

const chatPage = (token: string) =>
  joinAddress(
    settings.webChatUrl,
    `/Chat/Group?token=${encodeURIComponent(token)}&group=1&closeMode=exec&javascript=${CLOSE}`,
  );

/** Leads to an adviser who is there, as a web page. Whoever is nobody yet signs in first. */
export function useAdviserChat(navigator: Navigator) {
  const page = usePage();
  const open = useOpen(navigator);
  const ask = useAsk({ failure: FAILURE });

  return function openChat() {
    const UserCode = bookingUser()?.Account;
    if (!UserCode) {
      if (page) signIn(page, { callback: openChat });
      return;
    }
    void ask(
      (signal) => IM.getToken({ Platform: 'PC', UserCode, Source: 'VelunorApp' }, signal),
      ({ Token }) => {
        if (Token) open('CustomWebView', { url: chatPage(Token) });
        else Toast.info(FAILURE);
      },
    );
  };
}
