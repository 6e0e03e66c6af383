import { randomUUID } from 'node:crypto';

/** The messaging tokens given out, with the user that each one speaks for. */
export const tokens = () => new Map<string, { UserCode: string; Platform: string }>();

export function giveToken(given: ReturnType<typeof tokens>, UserCode: string, Platform: string) {
  const token = randomUUID().replaceAll('-', '');
  given.set(token, { UserCode, Platform });
  return token;
}
