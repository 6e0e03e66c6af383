import { newId } from '../ids';

/** Kept at a time: who asks for an older one has long looked for something else. */
const KEPT_SEARCHES = 5;

/** What a search will find, and how often somebody has asked for it. */
export interface Job<Item> {
  items: Item[];
  turn: number;
}

/** Answers the id to ask with from then on. */
export function keepSearch<Item>(jobs: Map<string, Job<Item>>, items: Item[]) {
  const id = `HS${newId()}`;
  jobs.set(id, { items, turn: 0 });
  const [oldest] = jobs.keys();
  if (jobs.size > KEPT_SEARCHES) jobs.delete(oldest!);
  return id;
}
