import { messagingUser } from '@/net/services/messagingUser';

/** Where bookers can be written to; empty for one without a chat account. */
const numbers = new Map<string, Promise<string>>();

/** Asks once for each booker, however many orders are his, and again after a failure. */
export function chatNumberOf(userCode: string): Promise<string> {
  const known = numbers.get(userCode);
  if (known) return known;
  const asked = messagingUser(userCode).then(({ User }) => User?.IMNr ?? '');
  numbers.set(userCode, asked);
  asked.catch(() => numbers.delete(userCode));
  return asked;
}

/** He may get an account yet: the next one who wants to write to him asks again. */
export const forgetChatNumber = (userCode: string) => numbers.delete(userCode);
