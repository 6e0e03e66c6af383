import type { unscrollable as Unscrollable } from './unscrollable';

/** Only "clip" does that: with "hidden" the browser still scrolls a view into sight that gets the focus. */
export const unscrollable = { overflow: 'clip' } as unknown as typeof Unscrollable;
