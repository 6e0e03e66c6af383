/** What plays and enlarges waits until a chat is open. */
export const loadViews = () => import('./views');

export type Views = Awaited<ReturnType<typeof loadViews>>;
