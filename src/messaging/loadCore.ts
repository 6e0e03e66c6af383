/** The messaging client, which the first screens of the app do without. */
export const loadCore = () => import('./lazy');

export type Core = Awaited<ReturnType<typeof loadCore>>;
