import { areaScreens } from '@/navigation';

/** The screens of messaging, by the names under which the app opens them. */
export const messagingScreens = areaScreens(
  () => import('../lazy'),
  [
    'AddFriendScreen',
    'ChatListScreen',
    'ChatScreen',
    'ChatSettingsScreen',
    'ColleagueSelectScreen',
    'ContactsScreen',
    'ContactSelectScreen',
    'CustomerListScreen',
    'FriendDetailScreen',
    'FullTextScreen',
    'GroupListScreen',
    'LabelEditScreen',
    'LabelListScreen',
    'LabelMembersScreen',
    'NewFriendsScreen',
    'OrganizationScreen',
    'MessagesTab',
  ],
);
