/**
 * All of messaging that loads when it is first needed: client and screens come through this one
 * module. `areaScreens` says why.
 */
export * from './core';
export { AddFriendScreen } from './screens/AddFriendScreen';
export { ChatListScreen } from './screens/ChatListScreen';
export { ChatScreen } from './screens/ChatScreen';
export { ChatSettingsScreen } from './screens/ChatSettingsScreen';
export { ColleagueSelectScreen } from './screens/ColleagueSelectScreen';
export { ContactsScreen } from './screens/ContactsScreen';
export { ContactSelectScreen } from './screens/ContactSelectScreen';
export { CustomerListScreen } from './screens/CustomerListScreen';
export { FriendDetailScreen } from './screens/FriendDetailScreen';
export { FullTextScreen } from './screens/FullTextScreen';
export { GroupListScreen } from './screens/GroupListScreen';
export { LabelEditScreen } from './screens/LabelEditScreen';
export { LabelListScreen } from './screens/LabelListScreen';
export { LabelMembersScreen } from './screens/LabelMembersScreen';
export { NewFriendsScreen } from './screens/NewFriendsScreen';
export { OrganizationScreen } from './screens/OrganizationScreen';
export { MessagesTab } from './MessagesTab';
