/*
 * Gives out messaging tokens and reads a user's contacts, groups and messages. `GetToken` stores
 * who holds a token in `data.tokens`, where `GetTokenInfo` finds him again. The other methods do
 * not ask for a token but take the `Owner`, whom `findUser` turns into the `IMNr` under which
 * chats and groups are kept.
 */
import { findByLogin, type Person } from '../data/people';
import { giveToken } from '../data/tokens';
import { codes, optional, text, whole } from '../fields';
import { conversationsOf, messageFor, unreadSince } from '../messaging/chats';
import { partnersOf } from '../messaging/customers';
import { friendsOf } from '../messaging/friends';
import { groupsOf, knownGroups } from '../messaging/groups';
import { emojiPacks } from '../messaging/resources';
import { findUser, usersOf } from '../messaging/users';
import { service, type Methods } from '../method';
import { page } from '../paging';
import { refuse } from '../refusal';

/**
 * Picks the fields one by one, so that the rest of the person, such as his password, stays out of
 * the answer.
 */
const messagingUser = (person: Person) => ({
  IMNr: person.IMNr,
  UserCode: person.UserCode,
  PersonCode: person.PersonCode,
  Name: person.PersonName,
  CustomerService: {
    WorkPhone: person.StaffWorkPhone,
    UserCommentScore: person.UserCommentScore,
    UserServiceCount: person.UserServiceCount,
  },
});

const owner = { Owner: text };

export const IM: Methods = {
  GetToken: service(
    {
      Platform: text,
      Source: text,
      UserCode: optional(text),
      UserName: optional(text),
      Password: optional(text),
    },
    ({ Platform, Source, UserCode, UserName, Password }, { data }) => {
      // A `UserCode` finds an account that is not closed; without one the login name is looked up.
      // An empty `UserCode` counts as none.
      const person = UserCode
        ? data.people.find((one) => one.UserCode === UserCode && !one.isClosed)
        : findByLogin(data.people, UserName ?? '', 4);
      // The password is compared only when the login name was used. An unknown account and a wrong
      // password get the same answer.
      if (!person || (!UserCode && person.password !== Password)) {
        // The refusal carries `IsSuccess` too, so a client can read the same field in both cases.
        return refuse('没有这个即时通讯账号', { IsSuccess: false });
      }
      const Token = giveToken(data.tokens, { UserCode: person.UserCode, Platform, Source });
      return { IsSuccess: true, Token, User: messagingUser(person) };
    },
  ),

  GetTokenInfo: service({ Token: text }, ({ Token }, { data }) => {
    const holder = data.tokens.get(Token) ?? refuse('令牌无效，请重新登录');
    // The token holds only the `UserCode`, the platform and the source. `IMNr` is looked up at
    // each call and is undefined if the person is no longer found.
    return { ...holder, IMNr: data.people.find((one) => one.UserCode === holder.UserCode)?.IMNr };
  }),

  /** Asked for the one or the other. */
  GetUserOrGroups: service(
    { UserNrs: optional(codes), GroupNrs: optional(codes) },
    ({ UserNrs, GroupNrs }, { data }) => ({
      Users: UserNrs && usersOf(data, UserNrs),
      Groups: GroupNrs && knownGroups(data, GroupNrs),
    }),
  ),

  GetContacts: service(owner, ({ Owner }, { data }) => ({
    Groups: groupsOf(data, findUser(data, Owner).IMNr),
    Users: friendsOf(data, Owner).map((User) => ({ User })),
  })),

  /** With whom a user has written, the latest first. Pages begin at 0. */
  GetRecentlyContacts: service(
    { ...owner, PageSize: whole, PageNo: whole },
    ({ Owner, PageSize, PageNo }, { data }) => {
      // The full list is needed even for one page, because `TotalResults` counts all partners;
      // `PageNo` 0 becomes page 1 for `page`.
      const partners = partnersOf(data, findUser(data, Owner));
      return { TotalResults: partners.length, Users: page(partners, PageSize, PageNo + 1) };
    },
  ),

  GetUnreadMessages: service({ ...owner, Platform: text }, ({ Owner }, { data }) => ({
    UnreadMessages: unreadSince(data, findUser(data, Owner).IMNr),
  })),

  GetConversations: service(owner, ({ Owner }, { data }) => ({
    Conversations: conversationsOf(data, findUser(data, Owner).IMNr),
  })),

  GetHistoryMessages: service({ ...owner, Peer: text }, ({ Owner, Peer }, { data }) => ({
    Messages: data.messaging.chats
      .thread('C2C', findUser(data, Owner).IMNr, Peer)
      .map((chat) => messageFor(Owner, chat)),
  })),

  GetAllEmojis: service({}, () => ({ Packs: emojiPacks })),

  RecommandGroups: service(owner, () => ({ Groups: [] })),
};
