import { inTurnFor } from './inTurn';
import type * as Phone from './tabs';

/** A page that did not come by https has none: there only its own doings wait for each other. */
const locks = () => (navigator as { locks?: LockManager }).locks;

export const inTabTurn: typeof Phone.inTabTurn = (name, work) =>
  locks()?.request(name, work) ?? inTurnFor(name, work);
