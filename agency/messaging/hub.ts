/*
 * Defines the chat hub: how a token becomes a user, and what a connected user can call. `arrive`
 * and `leave` follow the connections, and `method` asks for that presence before it runs a
 * handler. The handlers change the sandbox's data first and tell the people concerned afterwards,
 * so a refused change is announced to nobody.
 */
import { oneOf, optional, text } from '../fields';
import type { Hub, HubConnection } from '../hub/types';
import { refuse } from '../refusal';
import type { Sandbox } from '../sandbox';
import { letAnswer } from './answers';
import { arrive, leave, tell, write } from './connections';
import { chatMessage } from './content';
import { acceptFriendship, askForFriendship, endFriendship } from './friends';
import { groupMethods } from './groupMethods';
import { method } from './hubMethod';
import { findUser } from './users';

/** Who holds a messaging token. */
export function holderOf(token: string, { data }: Sandbox) {
  // Tokens are held by `UserCode` while messaging goes by `IMNr`, hence the step through the
  // people. Somebody unknown and somebody without a messaging number are refused alike.
  const holder = data.tokens.get(token) ?? refuse('令牌无效，请重新登录');
  const person = data.people.find(({ UserCode }) => UserCode === holder.UserCode);
  return { user: person?.IMNr ?? refuse('没有这个即时通讯账号'), platform: holder.Platform };
}

/** What the user's newest token on this platform says of the app that he writes with. */
function sourceOf({ user, platform, sandbox }: HubConnection) {
  const { UserCode } = findUser(sandbox.data, user);
  // A Map keeps the order of insertion, so the last match is the newest token. Without a match the
  // source is empty.
  const holders = [...sandbox.data.tokens.values()];
  return (
    holders.findLast((one) => one.UserCode === UserCode && one.Platform === platform)?.Source ?? ''
  );
}

const conversation = { ConversationType: oneOf('C2C', 'Group'), Peer: text };
const friend = { FriendIMNr: text };
/**
 * A function, so that the time is that of the notice and not of the start.
 */
const at = () => ({ CreateTime: new Date().toISOString() });

/** Tells two people of each other. */
function tellBoth(sandbox: Sandbox, type: 'AddFriend' | 'DelFriend', one: string, other: string) {
  // Each hears the other's number: for 1001 and 10126, the first is sent 10126 and the second
  // 1001.
  for (const [user, UserIMNr] of [
    [one, other],
    [other, one],
  ] as const) {
    const notice = { NotifyType: type, ...at(), [`${type}Content`]: { UserIMNr } };
    tell(sandbox, [user], 'OnSNSNotify', notice);
  }
}

export const chatHub: Hub = {
  name: 'Chat',
  authenticate: holderOf,
  connected: arrive,
  disconnected: leave,
  methods: {
    GetLoginUser: method({}, (_, user, { data }) => findUser(data, user)),

    SendChat: method(
      { ...conversation, ChatMessage: chatMessage },
      ({ Peer, ConversationType, ChatMessage }, sender, sandbox, by) => {
        const source = sourceOf(by);
        const written = { sender, type: ConversationType, peer: Peer, content: ChatMessage };
        // Written before `letAnswer`, which needs the finished chat.
        const chat = write(sandbox, { ...written, source, by });
        letAnswer(sandbox, chat);
        return chat.MessageId;
      },
    ),

    /** Comes for every chat that arrives, read or not: it only says that the chat has arrived. */
    SetReadMessage: method(conversation, () => null),

    SetUserReadMessage: method({ MessageId: text }, ({ MessageId }, user, { data }) => {
      // Only for this reader; what others have not read stays as it is.
      data.messaging.chats.unreadOf(user).delete(MessageId);
    }),

    SetUserReadBatchMessage: method(conversation, ({ ConversationType, Peer }, user, { data }) => {
      data.messaging.chats.readAll(ConversationType, user, Peer);
    }),

    AddFriend: method(
      { ...friend, Wording: optional(text) },
      ({ FriendIMNr, Wording = '' }, UserIMNr, sandbox) => {
        // The notice carries the time of the stored request, so both agree.
        const { CreateTime } = askForFriendship(sandbox.data, UserIMNr, FriendIMNr, Wording);
        const AddFriendReqContent = { UserIMNr, Wording };
        const notice = { NotifyType: 'AddFriendReq', CreateTime, AddFriendReqContent };
        tell(sandbox, [FriendIMNr], 'OnSNSNotify', notice);
      },
    ),

    FriendResponse: method(
      { ...friend, ResponseType: oneOf('Agree') },
      ({ FriendIMNr }, user, sandbox) => {
        // The roles turn round here: the friend is the one who asked, and the user who agrees is
        // the one asked.
        acceptFriendship(sandbox.data, FriendIMNr, user);
        tellBoth(sandbox, 'AddFriend', user, FriendIMNr);
      },
    ),

    DeleteFriend: method(friend, ({ FriendIMNr }, user, sandbox) => {
      endFriendship(sandbox.data, user, FriendIMNr);
      tellBoth(sandbox, 'DelFriend', user, FriendIMNr);
    }),

    ...groupMethods,
  },
};
