import { prepareScreen } from '@/navigation';

/**
 * The first screens take from `signedIn` only what comes through here, so that nobody waits for it.
 * The tab that shows first comes along.
 */
export async function loadSignedIn() {
  const [signedIn] = await Promise.all([import('./signedIn'), prepareScreen('WorkbenchTab')]);
  return signedIn;
}

export type SignedIn = Awaited<ReturnType<typeof loadSignedIn>>;
