import { inTurnFor } from './inTurn';
import type * as Phone from './tabs';

/** Pages that did not come by https have no locks; they are told apart by nothing but their luck. */
const locks = () => (navigator as { locks?: LockManager }).locks;

export const inTabTurn: typeof Phone.inTabTurn = (name, work) =>
  inTurnFor(name, async () => {
    const held = locks()?.request(name, work);
    return held ?? work();
  });
