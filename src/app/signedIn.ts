/**
 * What signing in takes and leads to: servers, accounts, texts, messaging, the tabs. It loads behind
 * the sign-in form, which shows without it; see `loadSignedIn`.
 */
export { Chat } from '@/messaging';
export { AccountInfo } from '@/net/AccountInfo';
export { session } from '@/net/session';
export { UtilFunc } from '@/net/UtilFunc';
export { checkForUpdate } from '@/workbench/updateNotice';
export { Index } from './Index';
export { accountTypeOf, loginUserResultOf } from './login/accounts';
export * as requests from './login/requests';
