/** `imViews`: what shows conversations, chats and people, for any host. */
export { IMApp as default } from './IMApp';
export { ChatList } from './ChatList';
export { Avatar } from './Avatar';
export { InputView } from './chat/input';
export { ContactList, FriendList } from './contacts';
export { FriendDetail } from './contacts/FriendDetail';
export { CustomerList } from './contacts/CustomerList';
export { GroupList } from './contacts/GroupList';
export { OrganizationList } from './contacts/OrganizationList';
export { FriendNewList } from './contacts/FriendNewList';
export { FriendAdd } from './contacts/FriendAdd';
export { FriendValidation } from './contacts/FriendValidation';
export { MyConsultant } from './contacts/MyConsultant';
export { LabelList } from './contacts/LabelList';
export { LabelAddEdit } from './contacts/LabelAddEdit';
export { LabelMembers } from './contacts/LabelMembers';
export { ContactSelect } from './contacts/ContactSelect';
export { ChatDetail, InputItem } from './settings';
