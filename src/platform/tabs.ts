import { inTurnFor } from './inTurn';

/** Runs it while nothing else of this name runs, in any tab of the browser. */
export const inTabTurn = <Result>(name: string, work: () => Promise<Result>): Promise<Result> =>
  inTurnFor(name, work);

/**
 * Runs it unless another tab runs something of this name; answers whether it ran, once it has ended. The
 * phone's app is alone.
 */
export async function unlessElsewhere(_name: string, work: () => Promise<void>): Promise<boolean> {
  await work();
  return true;
}
