import { demoChats, demoFriendRequests, demoFriends, demoGroups, demoTags } from './demo';

export interface AllowedUpload {
  bucket: string;
  /** In seconds since 1970. */
  expiration: number;
}

/** All that messaging keeps. Afresh for every sandbox, like the rest of the data. */
export const messaging = () => ({
  chats: demoChats(),
  groups: new Map(demoGroups().map((group) => [group.IMNr, group])),
  friends: demoFriends(),
  friendRequests: demoFriendRequests(),
  tags: demoTags(),
  allowedUploads: [] as AllowedUpload[],
});
