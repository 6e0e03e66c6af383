import { makeAutoObservable, observableRef } from 'mobx';
import type { NavRoute, RouteTo } from './routes';

export const TRANSITION_MS = 300;

/** A stack of routes. All scenes stay alive; only the presented one shows. */
export class Navigator {
  /** Bottom first. Routes above the presented one were left there by `jumpTo`. */
  routes: readonly NavRoute[];
  /** The position of the presented route. */
  index = 0;
  /** Left the stack and still slides out. */
  leaving: NavRoute | null = null;
  /** Whether the last change moves the scenes or just swaps them. */
  animated = false;
  /** What the stack becomes once the presented route has arrived. */
  private kept: readonly NavRoute[] | null = null;
  private lastPush = { component: null as unknown, time: 0 };

  constructor(first: NavRoute) {
    this.routes = [first];
    makeAutoObservable<this, 'kept' | 'lastPush'>(
      this,
      { routes: observableRef, leaving: observableRef, kept: false, lastPush: false },
      { autoBind: true },
    );
  }

  get top(): NavRoute {
    return this.routes[this.index]!;
  }

  getCurrentRoutes(): NavRoute[] {
    return [...this.routes];
  }

  push<Props>(route: RouteTo<Props>) {
    // A double tap opens one page, not two.
    const now = Date.now();
    const { component, time } = this.lastPush;
    if (component === route.component && now - time < TRANSITION_MS && this.animated) return;
    this.lastPush = { component: route.component, time: now };
    this.show([...this.upToTop(), route]);
  }

  pop() {
    const below = this.upToTop().slice(0, -1);
    // Nor does one close two.
    if (below.length && !this.leaving) this.show(below);
  }

  popToTop() {
    if (this.index > 0) this.show(this.routes.slice(0, 1));
  }

  popToRoute(route: NavRoute) {
    const position = this.routes.indexOf(route);
    if (position >= 0 && position < this.index) this.show(this.routes.slice(0, position + 1));
  }

  replace<Props>(route: RouteTo<Props>) {
    this.show([...this.upToTop().slice(0, -1), route], false);
  }

  resetTo<Props>(route: RouteTo<Props>) {
    this.show([route], false);
  }

  /** Presents a route of the stack; those above it stay, ready to be jumped back to. */
  jumpTo(route: NavRoute) {
    const position = this.routes.indexOf(route);
    if (position < 0) return;
    this.animated = true;
    this.index = position;
  }

  immediatelyResetRouteStack(routes: readonly NavRoute[]) {
    if (routes.length) this.show(routes, false);
  }

  /** Slides the route in and then drops the one that it covers. */
  replaceWithAnimation<Props>(route: RouteTo<Props>) {
    const kept = this.upToTop();
    this.showThenKeep([...kept, route], [...kept.slice(0, -1), route]);
  }

  /** Slides the route in and then leaves the stack as the given routes with this one on top. */
  immediatelyResetRouteStackWithAnimation(routes: readonly NavRoute[], route: NavRoute) {
    this.showThenKeep([...this.upToTop(), route], [...routes, route]);
  }

  /** Without what a route that still slides in takes the place of: nobody comes back to that. */
  private upToTop() {
    return this.kept ?? this.routes.slice(0, this.index + 1);
  }

  /** Called by the drawing, once its scenes stand. */
  settle() {
    this.leaving = null;
    if (this.kept) this.show(this.kept, false);
  }

  private show(routes: readonly NavRoute[], animated = true) {
    const { top } = this;
    this.leaving = animated && !routes.includes(top) ? top : null;
    this.kept = null;
    this.animated = animated;
    this.routes = routes;
    this.index = routes.length - 1;
  }

  private showThenKeep(shown: readonly NavRoute[], kept: readonly NavRoute[]) {
    this.show(shown);
    this.kept = kept;
  }
}
