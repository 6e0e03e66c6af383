import { reaction } from 'mobx';
import { SENT_ORDERS, storage } from '@/globals';
import { AccountInfo } from '@/net/AccountInfo';
import { session } from '@/net/session';
import { log } from '@/platform/log';
import { whenIdle } from '@/platform/whenIdle';

async function goOn() {
  await whenIdle();
  const isAny = await storage.load(SENT_ORDERS).then(
    () => true,
    () => false,
  );
  if (!isAny) return;
  // An employee's record of an earlier start is read when somebody needs it.
  await AccountInfo.getEmployee().catch(() => undefined);
  await (await import('@/booking/lazy')).resumeOrders();
}

/**
 * Orders that were on their way when the app ended go on as soon as their booker is back. Whoever has none
 * doesn't even load the code for it. Answers how to stop.
 */
export const watchOrders = () =>
  reaction(
    () => session.people.join(),
    () => void goOn().catch((error: unknown) => log.debug('Orders wait for a return', error)),
    { fireImmediately: true },
  );
