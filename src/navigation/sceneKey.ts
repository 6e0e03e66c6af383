import type { NavRoute } from './routes';

const keys = new WeakMap<NavRoute, string>();
let count = 0;

/** Scenes are told apart by their route record, so that a kept route keeps its state. */
export function sceneKey(route: NavRoute): string {
  const known = keys.get(route);
  if (known) return known;
  const key = `scene${++count}`;
  keys.set(route, key);
  return key;
}
