/** The screens of messaging, by the names under which the app opens them. */
export { AddFriendScreen } from './AddFriendScreen';
export { ChatListScreen } from './ChatListScreen';
export { ChatScreen } from './ChatScreen';
export { ChatSettingsScreen } from './ChatSettingsScreen';
export { ContactsScreen } from './ContactsScreen';
export { ContactSelectScreen } from './ContactSelectScreen';
export { CustomerListScreen } from './CustomerListScreen';
export { FriendDetailScreen } from './FriendDetailScreen';
export { GroupListScreen } from './GroupListScreen';
export { LabelEditScreen } from './LabelEditScreen';
export { LabelListScreen } from './LabelListScreen';
export { LabelMembersScreen } from './LabelMembersScreen';
export { NewFriendsScreen } from './NewFriendsScreen';
export { OrganizationScreen } from './OrganizationScreen';
export { MessagesTab } from '../MessagesTab';
