/*
 * Builds the client when the module is first loaded, so all importers share one instance and its
 * state, whichever export they use.
 */
import { IMClient } from './IMClient';

/** The one messaging client of the app. */
export const imClient = new IMClient();
export default imClient;

export { IMChat } from './IMChat';
export { IMConversation } from './IMConversation';
export { IMFutureFriend } from './IMFutureFriend';
export { imDisplayFormat } from './imDisplayFormat';
export { IMUtils } from './IMUtils';
export { pagePaths } from './pagePaths';
export * from './records';
