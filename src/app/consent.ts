import { storage } from '@/globals';

let agreed: () => void;

/**
 * Settles once the user has agreed to the legal texts. Whatever reads the device or calls a server
 * unasked waits for it.
 */
export const consent = new Promise<void>((resolve) => {
  agreed = resolve;
});

/** Whether the user agreed on an earlier start. */
export async function wasConsentGiven(): Promise<boolean> {
  const answer = await storage.load({ key: 'FIRSTKEY' }).catch(() => undefined);
  if (answer === 'noFirst') agreed();
  return answer === 'noFirst';
}

export function giveConsent() {
  void storage.save({ key: 'FIRSTKEY', data: 'noFirst' });
  void storage.save({ key: 'OPENPUSH', data: true });
  agreed();
}
