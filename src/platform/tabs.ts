import { inTurnFor } from './inTurn';

/** Runs it while nothing else of this name runs, in any tab of the browser. The phone's app is alone. */
export const inTabTurn = <Result>(name: string, work: () => Promise<Result>): Promise<Result> =>
  inTurnFor(name, work);
