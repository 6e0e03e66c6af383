/**
 * The older chat page with its list, as it was before the present chat. Nothing in the app leads
 * here but the developer's page, so this is a loading module of its own: who reads his messages
 * doesn't wait for it.
 */
export { ChatRoomPage } from './ChatRoomPage';
export { ConversationListPage } from './ConversationListPage';
export { SystemNoticeListPage } from './notices/SystemNoticeListPage';
export { PathPage } from './pages/PathPage';
export { ImLoginPage } from './signIn/ImLoginPage';
