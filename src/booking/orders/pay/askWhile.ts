import { reaction } from 'mobx';
import type { Loading } from '@/components/load/Loading';
import type { Trade } from '@/net/services/Trade';

const PAUSE_MS = 3000;

/** An order that a page shows. */
export type ShownOrder = Pick<Loading<Trade>, 'result' | 'reloadBelow'>;

/** Asks again and again how an order stands, for as long as something is awaited. Answers how to stop. */
export function askWhile(order: ShownOrder, isAwaited: () => boolean) {
  let timer: ReturnType<typeof setInterval> | undefined;
  let asking: Promise<void> | undefined;
  const ask = () => {
    asking ??= order.reloadBelow().finally(() => (asking = undefined));
  };
  const stop = reaction(
    isAwaited,
    (goesOn) => {
      clearInterval(timer);
      if (!goesOn) return;
      ask();
      timer = setInterval(ask, PAUSE_MS);
    },
    { fireImmediately: true },
  );
  return () => {
    stop();
    clearInterval(timer);
  };
}
