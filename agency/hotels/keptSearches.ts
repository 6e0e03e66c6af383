import { newId } from '../ids';

/** Kept at a time: who asks for an older one has long looked for something else. */
const KEPT_SEARCHES = 5;

/** How often somebody has asked for what a search has found. */
export type Job<Search> = Search & { turn: number };

/** Answers the id to ask with from then on. */
export function keepSearch<Search>(jobs: Map<string, Job<Search>>, search: Search) {
  const id = `HS${newId()}`;
  jobs.set(id, { ...search, turn: 0 });
  const [oldest] = jobs.keys();
  if (jobs.size > KEPT_SEARCHES) jobs.delete(oldest!);
  return id;
}
