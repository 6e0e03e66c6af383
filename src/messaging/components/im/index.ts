/** `imViews`: what shows conversations, chats and people, for any host. */
export { IMApp as default } from './IMApp';
export { ChatList } from './ChatList';
export { Avatar } from './Avatar';
export { InputView } from './chat/input';
export { ContactList, FriendList } from './contacts';
