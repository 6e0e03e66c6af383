import { useEffect, useState, type ComponentType } from 'react';
import { log } from '@/platform/log';
import { useLatest } from '@/platform/useLatest';
import { Toast } from './Toast';

/** Views whose code loads when the first of them is drawn, or earlier by `prepare`. */
export function lazyViews<Views>(load: () => Promise<Views>) {
  let views: Views | undefined;

  /** The first tap then need not wait for the network. */
  const prepare = async () => {
    views ??= await load();
  };

  /** Without a network the view asks to be closed. */
  function view<Props extends object>(
    choose: (views: Views) => ComponentType<Props>,
    close: (props: Props) => void,
  ) {
    return function LazyView(props: Props) {
      const [, setIsReady] = useState(!!views);
      const latestProps = useLatest(props);
      useEffect(() => {
        if (views) return;
        let isOpen = true;
        prepare().then(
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
  return { prepare, view };
}
