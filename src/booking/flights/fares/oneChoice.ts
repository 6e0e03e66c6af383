import type { Page } from '@/navigation';

const choosing = new WeakSet<Page>();

/** One choice at a time, however often and wherever on a page somebody presses. */
export async function oneChoice(page: Page, choose: () => Promise<unknown>) {
  if (choosing.has(page)) return;
  choosing.add(page);
  try {
    await choose();
  } finally {
    choosing.delete(page);
  }
}
