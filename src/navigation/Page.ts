import { createContext, useContext } from 'react';
import type { Navigator } from './Navigator';
import type { NavRoute } from './routes';

/** The place of a screen on the stack, for work that goes on while the user moves about. */
export class Page {
  /** The screen is gone; an answer that arrives now is of no use. */
  closed = false;

  constructor(
    readonly navigator: Navigator,
    readonly route: NavRoute,
  ) {}

  get onTop() {
    return !this.closed && this.navigator.top === this.route;
  }
}

export const PageContext = createContext<Page | null>(null);

/** The page that the calling component is part of; null outside a scene. */
export const usePage = () => useContext(PageContext);
