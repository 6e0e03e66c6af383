import { Toast } from '@/components/Toast';
import { Alert } from '@/platform/Alert';
import { log } from '@/platform/log';
import { StatusBar } from '@/platform/StatusBar';

/** Shows pages by their path, "/pages/demo/chat?peer=10001". */
export interface PageRouter {
  /** The paths of the open pages, bottom first. */
  readonly stack: readonly string[];
  open(path: string): void;
  replace(path: string): void;
  back(count: number): void;
}

interface Modal {
  title?: string;
  content: string;
  showCancel?: boolean;
  onConfirm?: () => void;
}

/**
 * What the messaging views ask of the program around them, so that they can also stand on pages of
 * their own, which are found by path.
 */
export const pageFramework = {
  /** The app has none: its screens tell the views where to go, and a path leads nowhere. */
  router: undefined as PageRouter | undefined,

  open: (path: string) => routerFor(path)?.open(path),
  replace: (path: string) => routerFor(path)?.replace(path),
  back: (count = 1) => pageFramework.router?.back(count),
  get stack() {
    return pageFramework.router?.stack ?? [];
  },

  showModal({ title = '', content, showCancel = true, onConfirm }: Modal) {
    const confirm = { text: '确定', onPress: onConfirm };
    const buttons = showCancel ? [{ text: '取消', style: 'cancel' as const }, confirm] : [confirm];
    Alert.alert(title, content, buttons);
  },
  showToast: (text: string) => Toast.info(text),

  /** Turns a length of a design that is 750 wide into one on the screen. */
  pxTransform: (length: number) => Math.trunc(length) / 2,

  systemInfo: { statusBarHeight: StatusBar.currentHeight ?? 0 },
};

function routerFor(path: string) {
  const { router } = pageFramework;
  if (!router) log.debug(`No page shows ${path.split('?')[0]}`);
  return router;
}
