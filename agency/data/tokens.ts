import { randomUUID } from 'node:crypto';

interface Holder {
  UserCode: string;
  Platform: string;
  /** What the holder's chats say that they were written with. */
  Source: string;
}

/** The messaging tokens given out, with the user that each one speaks for. */
export const tokens = () => new Map<string, Holder>();

export function giveToken(given: ReturnType<typeof tokens>, holder: Holder) {
  const token = randomUUID().replaceAll('-', '');
  given.set(token, holder);
  return token;
}

/** Tokens that open the tour website, with the user codes of the staff who hold them. */
export const accessTokens = () => new Map<string, string>();

/** Tokens with which employees of client companies enter the train pages, once each. */
export const entryTokens = () => new Map<string, string>();

/** Employees who have entered, by what their browser keeps. */
export const employeeVisits = () => new Map<string, string>();
