/** What plays and enlarges waits for the first tap on a picture, a voice or a film. */
export const loadViews = () => import('./views');

export type Views = Awaited<ReturnType<typeof loadViews>>;
