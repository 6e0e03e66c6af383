/** The first screens take from `signedIn` only what comes through here, so that nobody waits for it. */
export const loadSignedIn = () => import('./signedIn');

export type SignedIn = Awaited<ReturnType<typeof loadSignedIn>>;
