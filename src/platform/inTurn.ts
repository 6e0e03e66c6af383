/** Runs what it is given one after the other, whatever came of the one before. */
export function turns() {
  let last: Promise<unknown> = Promise.resolve();
  return function inTurn<Result>(work: () => Promise<Result>) {
    const turn = last.then(work, work);
    last = turn;
    return turn;
  };
}
