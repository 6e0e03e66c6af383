import { useState, type ReactNode } from 'react';
import { EmptyScreen, Navigator, Page } from '../../../src/navigation';
import { PageContext } from '../../../src/navigation/Page';

/** A page of the app, from the moment on in which it begins to slide in. */
export function InPage({ children }: { children: ReactNode }) {
  const [page] = useState(() => {
    const route = { component: EmptyScreen };
    return new Page(new Navigator(route), route);
  });
  return <PageContext.Provider value={page}>{children}</PageContext.Provider>;
}
