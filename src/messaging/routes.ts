import { imClient } from './core';
import type { IMClientRoutes } from './core/pagePaths';
import { pageFramework } from './pageFramework';

export type { IMClientRoutes };

/** How a host opens a view that another one leads to. */
export type Open<Name extends keyof IMClientRoutes> = (
  ...args: Parameters<IMClientRoutes[Name]>
) => void;

/** A view's way to another one: its host opens it, or else the page framework does. */
export function go<Name extends keyof IMClientRoutes>(
  open: Open<Name> | undefined,
  name: Name,
  ...args: Parameters<IMClientRoutes[Name]>
) {
  if (open) open(...args);
  else pageFramework.open(pathOf(name, ...args));
}

export function pathOf<Name extends keyof IMClientRoutes>(
  name: Name,
  ...args: Parameters<IMClientRoutes[Name]>
) {
  const build = imClient.routes[name] as (...given: Parameters<IMClientRoutes[Name]>) => string;
  return build(...args);
}
