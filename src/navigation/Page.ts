import { createContext, useContext } from 'react';
import type { Navigator } from './Navigator';
import type { NavRoute, RouteTo } from './routes';

/**
 * The place of a screen on the stack, for work that goes on while the user moves about. It changes
 * the stack only while the screen is on top, so a late answer never disturbs another page.
 */
export class Page {
  /** The screen is gone; an answer that arrives now is of no use. */
  closed = false;
  private readonly endings = new Set<() => void>();
  private readonly reasonsToStay = new Set<() => boolean>();

  constructor(
    readonly navigator: Navigator,
    readonly route: NavRoute,
  ) {}

  get onTop() {
    return !this.closed && this.navigator.top === this.route;
  }

  push<Props>(route: RouteTo<Props>) {
    if (this.onTop) this.navigator.push(route);
  }

  replace<Props>(route: RouteTo<Props>) {
    if (this.onTop) this.navigator.replace(route);
  }

  /** Closes the screen itself, never the one below it. */
  pop() {
    if (this.onTop) this.navigator.pop();
  }

  /** Closes the screen and hands over what was chosen on it: once, however often that is pressed. */
  answer(handOver: () => void) {
    if (!this.onTop) return;
    this.pop();
    handOver();
  }

  /** Asked when the user wants to go back: whoever answers true sees to it that he stays. */
  onBack(staysFor: () => boolean) {
    this.reasonsToStay.add(staysFor);
    return () => {
      this.reasonsToStay.delete(staysFor);
    };
  }

  /** Whether the screen stays for now, although its user wants to go back. The newest reason comes first. */
  stays() {
    return [...this.reasonsToStay].reverse().some((staysFor) => staysFor());
  }

  /** Runs the operation when the screen goes; answers how to call that off. */
  onClose(ending: () => void) {
    this.endings.add(ending);
    return () => {
      this.endings.delete(ending);
    };
  }

  /** Called by the scene. */
  close() {
    this.closed = true;
    this.endings.forEach((ending) => ending());
    this.endings.clear();
  }
}

export const PageContext = createContext<Page | null>(null);

/** The page that the calling component is part of; null outside a scene. */
export const usePage = () => useContext(PageContext);
