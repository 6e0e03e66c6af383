import { screen, type Navigator, type NavRoute } from '@/navigation';
import { pageFramework, type PageRouter } from '../../pageFramework';

const routeTo = (path: string) => ({ component: screen('PathPage'), passProps: { path } });

/** Other screens of the app have none. */
const pathOf = ({ component, passProps }: NavRoute) =>
  component === screen('PathPage') ? (passProps as { path: string }).path : '';

/** Shows the pages that are found by path on the app's own stack. */
const pathRouter = (navigator: Navigator): PageRouter => ({
  get stack() {
    return navigator.getCurrentRoutes().map(pathOf);
  },
  open: (path) => navigator.push(routeTo(path)),
  replace: (path) => navigator.replaceWithAnimation(routeTo(path)),
  back(count) {
    if (count === 1) return navigator.pop();
    const route = navigator.getCurrentRoutes().at(-1 - count);
    if (route) navigator.popToRoute(route);
  },
});

/** From the first of these pages on, views find their way by path. */
export function startRouting(navigator: Navigator) {
  pageFramework.router = pathRouter(navigator);
}

/** The app's screens tell their views themselves where to go. */
export function stopAfterLast() {
  if (!pageFramework.stack.some(Boolean)) pageFramework.router = undefined;
}
