/*
 * Checks two rules of the store without a phone: how a film's length becomes whole seconds, and
 * how a layout's caption limits a title and resets its colour.
 */
import { runInAction } from 'mobx';
import { Player } from '@/platform/player';
import { filmLayouts } from './layouts';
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

// 150 characters go in. `fourth` cuts at 100 and has no `usualColor`, so 'Normal' keeps the chosen
// red; `short` has no limit and its own usual colour.
test.each([
  ['fourth', 100, '#FF2020'],
  ['short', 150, '#EC2914'],
] as const)('in the layout "%s" %s characters of a title stay', (layout, length, usual) => {
  const store = new PosterVideoStore(0, null, layout);
  const title = filmLayouts[layout].captions!.find(({ name }) => name.includes('BigTitle'))!;
  store.write(title, '长'.repeat(150), '#FF2020');
  expect(store.Template1BigTitleText).toHaveLength(length);
  expect(store.selectTitleColor).toBe('#FF2020');
  store.write(title, '标题', 'Normal');
  expect(store.selectTitleColor).toBe(usual);
});
