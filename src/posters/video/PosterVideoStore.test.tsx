/*
 * Checks how a film's length becomes the clip's: rounded down to whole seconds and held between 1
 * and 30, with 30 for an unknown length.
 */
import { runInAction } from 'mobx';
import { Player } from '../../platform/player';
import { PosterVideoStore } from './PosterVideoStore';

test.each([
  [12_800, 12],
  [45_000, 30],
  [400, 1],
  // Of a recording that does not tell its length.
  [undefined, 30],
])('of a film of %s ms, %s seconds are kept', (durationMs, seconds) => {
  const store = new PosterVideoStore();
  runInAction(() => (store.player = Object.assign(new Player('film.mp4'), { durationMs })));
  expect(store.duration).toBe(seconds);
});
