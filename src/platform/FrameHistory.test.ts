/*
 * Each case starts from page a, lets one thing happen to the history and compares the pages that
 * going back then yields.
 */
import { FrameHistory } from './FrameHistory';

/**
 * Uses the history up: goBack drops the current page before it answers, so a, b, c gives "b a".
 */
const steps = (history: FrameHistory) => {
  const pages: string[] = [];
  while (history.canGoBack) pages.push(history.goBack());
  return pages.join(' ');
};

test.each<[string, (history: FrameHistory) => void, string]>([
  ['a new page', () => undefined, ''],
  ['links', (history) => ['b', 'c'].forEach((page) => history.goTo(page)), 'b a'],
  [
    'a page that takes the place of the last one',
    (history) => {
      history.goTo('b');
      history.goTo('c', true);
    },
    'a',
  ],
  [
    'a server that leads on',
    (history) => {
      history.goTo('b');
      history.arrive('c');
    },
    'a',
  ],
  ['a form that the page sends by itself', (history) => history.arrive('b'), 'a'],
  [
    'a form, and back without the app',
    (history) => ['b', 'a'].forEach((page) => history.arrive(page)),
    '',
  ],
  ['the same page again', (history) => history.arrive('a'), ''],
])('the way back after %s', (_, happen, expected) => {
  const history = new FrameHistory('a');
  // Ends the wait for the first page; during it, an arriving b would replace a instead of
  // following it.
  history.arrive('a');
  happen(history);
  expect(steps(history)).toBe(expected);
});
