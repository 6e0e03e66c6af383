import { turns } from '@/platform/inTurn';
import { layers } from '@/platform/Overlay';
import { ToastContainer, type ToastProps } from './ToastContainer';

let shown: number | undefined;

/**
 * One toast at a time; a replaced one never calls its close handler. Answers how to remove this
 * toast, which does nothing once another has taken its place.
 */
function show(toast: ToastProps) {
  Toast.hide();
  const id = layers.show({
    level: 'toast',
    isClear: toast.mask === false,
    content: (
      <ToastContainer
        {...toast}
        onClose={() => {
          remove();
          toast.onClose?.();
        }}
      />
    ),
  });
  const remove = () => {
    if (shown === id) Toast.hide();
  };
  shown = id;
  return remove;
}

const inTurn = turns();

/** Tells the user what happens, from screens and stores alike. Times are in seconds. */
export const Toast = {
  info(content: string, duration = 3, onClose?: () => void, mask = false) {
    return show({ type: 'info', content, duration, onClose, mask });
  },
  success(content: string, duration = 3, onClose?: () => void, mask = false) {
    return show({ type: 'success', content, duration, onClose, mask });
  },
  fail(content: string, duration = 3, onClose?: () => void, mask = false) {
    return show({ type: 'fail', content, duration, onClose, mask });
  },
  offline(content: string, duration = 3, onClose?: () => void, mask = false) {
    return show({ type: 'offline', content, duration, onClose, mask });
  },
  /**
   * Tells of a page that the user has left: at the top, and for its whole time. What he does meanwhile
   * has toasts of its own, which would take its place before he has read it.
   */
  aside(content: string) {
    const tell = (onClose: () => void) =>
      layers.show({
        level: 'toast',
        isClear: true,
        content: (
          <ToastContainer aside type="info" content={content} mask={false} onClose={onClose} />
        ),
      });
    void inTurn(async () => {
      let id = 0;
      await new Promise<void>((resolve) => (id = tell(resolve)));
      layers.remove(id);
    });
  },
  /** Keeps the page below out of reach; `onClose` runs only when the time is over. */
  loading(content: ToastProps['content'], duration = 60, onClose?: () => void, mask = true) {
    return show({ type: 'loading', content, duration, onClose, mask });
  },
  /** Stays until `hide` or the next toast. */
  progress(content: string) {
    return show({ type: 'progress', content, duration: 0 });
  },
  hide() {
    if (shown !== undefined) layers.remove(shown);
    shown = undefined;
  },
};
