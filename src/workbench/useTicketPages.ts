import { useAsk } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { useOpen, type Navigator } from '@/navigation';
import { createAccessToken, tourPage } from '@/net/tourPages';

/** Opens pages of the tour website by their paths. They want to know who is looking. */
export function useTicketPages(navigator: Navigator) {
  const open = useOpen(navigator);
  const ask = useAsk({
    loading: '获取票单入口所需数据...',
    failure: '数据请求失败，请稍后再试!',
  });
  return function openTicketPage(path: string) {
    void ask(createAccessToken, ({ AccessToken }) => {
      if (AccessToken) open('CustomWebView', { url: tourPage(AccessToken, path) });
      else Toast.info('获取不到Token，无法跳转，请稍后重试');
    });
  };
}
