/** Runs what it is given one after the other, whatever came of the one before. */
export function turns() {
  let last: Promise<unknown> = Promise.resolve();
  return function inTurn<Result>(work: () => Promise<Result>) {
    const turn = last.then(work, work);
    last = turn;
    return turn;
  };
}

const queues = new Map<string, ReturnType<typeof turns>>();

/**
 * The same for all that changes one thing, whichever page it comes from. Servers take the records of
 * people as a whole: two changes of one person at once would undo each other.
 */
export function inTurnFor<Result>(name: string, change: () => Promise<Result>) {
  const queue = queues.get(name) ?? turns();
  queues.set(name, queue);
  return queue(change);
}
