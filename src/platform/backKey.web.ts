import type { BackListener } from './backKey';

/**
 * The browser's back button and Escape stand for the phone's back key. The browser only tells of a
 * step back that it has already made, so there is one history entry for every step that the app
 * offers; a step that the app used for something else is put back.
 */
const listeners: BackListener[] = [];
/** Steps that the app offers, and entries that the history holds for them. */
let wanted = 1;
let depth = 0;
let travelling = false;

export function onBackKey(listener: BackListener): () => void {
  listeners.push(listener);
  return () => {
    const position = listeners.lastIndexOf(listener);
    if (position >= 0) listeners.splice(position, 1);
  };
}

/** A page cannot close its window, so it gives way to one that says so. */
export const leaveApp = () => location.replace('/closed.html');

export function setBackDepth(steps: number) {
  wanted = steps;
  matchHistory();
}

function pressBack() {
  if (![...listeners].reverse().some((listener) => listener())) leaveApp();
}

function pressKey({ key, isComposing, target }: KeyboardEvent) {
  // In the middle of Chinese input Escape belongs to the input method.
  if (key !== 'Escape' || isComposing) return;
  const input = (target as Element).closest?.<HTMLElement>('input, textarea');
  // As on the phone, the first press only ends the typing. A dialog closes at once.
  if (input && !input.closest('[aria-modal]')) input.blur();
  else pressBack();
}

/** Links in the frame of a foreign page add entries that belong to no step: only a key skips them. */
function travel(steps: number) {
  const { navigation } = window;
  const entry = navigation?.entries()[navigation.currentEntry!.index + steps];
  if (entry) navigation.traverseTo(entry.key);
  else stepBack();
}

const BEAT_MS = 50;
const BEATS = 5;

/**
 * Where a browser knows no keys, this may lead back in such a frame only, and nobody hears of it: then it
 * takes another step. Beats, since a busy script hears late, and a step too many would press the back key.
 */
function stepBack() {
  history.back();
  let beats = 0;
  const clock = setInterval(() => {
    if (travelling && ++beats < BEATS) return;
    clearInterval(clock);
    if (travelling) stepBack();
  }, BEAT_MS);
}

function matchHistory() {
  if (travelling) return;
  while (depth < wanted) history.pushState({ depth: ++depth }, '');
  if (depth > wanted) {
    travelling = true;
    travel(wanted - depth);
  }
}

if (typeof window !== 'undefined') {
  // After a reload the entries of the last run are still there.
  depth = (history.state as { depth?: number } | null)?.depth ?? 0;
  window.addEventListener('popstate', ({ state }: PopStateEvent) => {
    const before = depth;
    depth = (state as { depth?: number } | null)?.depth ?? 0;
    if (travelling) travelling = false;
    else if (depth < before) pressBack();
    matchHistory();
  });
  // The toolkit's inputs let no key through to those who hear it later.
  window.addEventListener('keydown', pressKey, { capture: true });
  matchHistory();
}
