import type { Search } from '../flights/search';

interface Job {
  isAbroad: boolean;
  answers: Iterator<object>;
  last?: object;
}

/** The searches that the app asks about, by their ids, and how large they are made for measuring. */
export const flightSearches = () => ({
  jobs: new Map<string, Job>(),
  size: {} as Pick<Search, 'flights' | 'answers'>,
});
