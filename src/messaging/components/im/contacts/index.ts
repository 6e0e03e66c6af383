export { contactPictures } from './contactPictures';
export { ContactItem, type ContactItemProps } from './ContactItem';
export { ContactList, type ContactListProps } from './ContactList';
export { matchUser } from './contactGroups';
export { FriendList, type FriendListProps } from './FriendList';
