import type { AccountEntry, TravellerAccount } from '@/net/records';

/** How a traveller signed in. */
export const LOGIN_TYPE = { password: 1, code: 2, weChat: 3 } as const;
export type LoginType = (typeof LOGIN_TYPE)[keyof typeof LOGIN_TYPE];

/** The account of the signed-in traveller, one at a time for the whole app. */
export interface TravellerAccountRecord extends TravellerAccount {
  /** These three repeat user code, person code and name under the names that booking screens read. */
  Account: string;
  EmpCode?: string;
  EmpName?: string;
  LoginType: LoginType;
}

export const travellerRecord = (
  entry: AccountEntry,
  LoginType: LoginType,
): TravellerAccountRecord => ({
  ...entry,
  Account: entry.UserCode,
  EmpCode: entry.PersonCode,
  EmpName: entry.PersonName,
  LoginType,
});

/** Advisers and employees of client companies have records of other kinds. */
export const isTraveller = (user: unknown): user is TravellerAccountRecord =>
  typeof user === 'object' && user !== null && 'UserCode' in user && 'LoginType' in user;
