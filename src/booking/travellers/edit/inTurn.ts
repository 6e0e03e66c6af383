import { turns } from '@/platform/inTurn';

const queues = new Map<string, ReturnType<typeof turns>>();

/** Whole records are sent: two changes of one person at once would undo each other. */
export function inTurn<Result>(PersonCode: string, change: () => Promise<Result>) {
  const queue = queues.get(PersonCode) ?? turns();
  queues.set(PersonCode, queue);
  return queue(change);
}
