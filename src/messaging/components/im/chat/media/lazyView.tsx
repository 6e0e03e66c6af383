import { useEffect, useState, type ComponentType } from 'react';
import { Toast } from '@/components/Toast';
import { log } from '@/platform/log';
import { useLatest } from '@/platform/useLatest';
import { loadViews, type Views } from './loadViews';

let views: Views | undefined;

/** Loads the code of all of them, so that the first tap need not wait for the network. */
export const prepareViews = async () => {
  views ??= await loadViews();
};

/** A view whose code loads when it is first drawn. Without a network it asks to be closed. */
export function lazyView<Props extends object>(
  choose: (views: Views) => ComponentType<Props>,
  close: (props: Props) => void,
) {
  return function LazyView(props: Props) {
    const [, setIsReady] = useState(!!views);
    const latestProps = useLatest(props);
    useEffect(() => {
      if (views) return;
      let isOpen = true;
      prepareViews().then(
        () => isOpen && setIsReady(true),
        (error: unknown) => {
          log.debug('A view does not load', error);
          if (!isOpen) return;
          Toast.offline('无法连接到网络');
          close(latestProps.current);
        },
      );
      return () => {
        isOpen = false;
      };
    }, [latestProps]);
    const View = views && choose(views);
    return View ? <View {...props} /> : null;
  };
}
