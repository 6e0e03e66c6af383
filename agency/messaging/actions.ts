/*
 * Maps the names of the messaging server's plain requests to functions that check their arguments
 * and then read or change the sandbox's data. A request passes through `action`, which checks the
 * fields and hands typed values to the part that does the work. Some are wrapped in `staffOnly` as
 * well, which looks at the user before the arguments are checked, so a customer is refused
 * whatever he sent. The work itself is left to the neighbouring modules, and nothing is kept here
 * between requests.
 */
import type { Data } from '../data';
import {
  list,
  oneOf,
  optional,
  record,
  text,
  whole,
  anything,
  date,
  type Args,
  type Check,
} from '../fields';
import { page } from '../paging';
import { refuse } from '../refusal';
import type { Sandbox } from '../sandbox';
import { conversationsOf, messageFor, readersOf, unreadSince } from './chats';
import { guestsOf } from './customers';
import { friendsOf, requestsTo } from './friends';
import { groupsOf, knownGroups } from './groups';
import { employees, organisation } from './organisation';
import { emojiPacks } from './resources';
import { ADD, CHANGE, DELETE, saveTag, tagsOf } from './tags';
import { signUpload } from './uploads';
import { findUser, isStaff, usersOf } from './users';

/**
 * Takes the arguments unchecked, as they came in; the user is the one asking, not one named in the
 * arguments.
 */
type Action = (args: unknown, user: string, sandbox: Sandbox) => unknown;

/**
 * Builds an action from its fields and its work. Missing arguments count as an empty object, so an
 * action whose fields are all optional can be called without any. The work gets the sandbox's
 * data, not the sandbox, and so cannot reach its connections.
 */
const action =
  <S extends Record<string, Check<unknown>>>(
    fields: S,
    run: (args: Args<S>, user: string, data: Data) => unknown,
  ): Action =>
  (args, user, { data }) =>
    run(record(fields)(args ?? {}, '') as Args<S>, user, data);

/** Only the agency's own people see its customers and its organisation. */
const staffOnly =
  (run: Action): Action =>
  (args, user, sandbox) =>
    isStaff(findUser(sandbox.data, user)) ? run(args, user, sandbox) : refuse('您没有查看的权限');

/** What users ask the messaging server for outside the hub. */
export const actions: Record<string, Action> = {
  GetConversations: action({}, (_, user, data) => conversationsOf(data, user)),

  /** The latest ones, oldest first. */
  GetHistoryMessages: action(
    { Owner: text, ConversationType: oneOf('C2C', 'Group'), Peer: text, LastN: whole },
    ({ Owner, ConversationType, Peer, LastN }, user, data) => {
      // `Owner` comes from the client, so it has to agree with the user who is asking.
      if (Owner !== user) refuse('只能查看自己的聊天记录');
      // Called for its refusal alone, the list is dropped: without it, somebody outside a group
      // could read the group's chats.
      readersOf(data, ConversationType, user, Peer);
      const thread = data.messaging.chats.thread(ConversationType, user, Peer);
      // Threads grow at the end, so the slice keeps the newest: of 50 chats, a `LastN` of 20 gives
      // the 31st to the 50th. A shorter thread comes whole.
      return thread.slice(-LastN).map((chat) => messageFor(user, chat));
    },
  ),

  GetUnreadMessages: action(
    { StartTime: optional(date), Platform: optional(text) },
    ({ StartTime }, user, data) => unreadSince(data, user, StartTime),
  ),

  /** Unknown numbers are left out. */
  GetUserOrGroups: action(
    { UserNrs: optional(list(text)), GroupNrs: optional(list(text)) },
    ({ UserNrs, GroupNrs }, _, data) => ({
      Users: UserNrs && usersOf(data, UserNrs),
      Groups: GroupNrs && knownGroups(data, GroupNrs),
    }),
  ),

  GetContacts: action({}, (_, user, data) => ({
    Groups: groupsOf(data, user),
    Users: friendsOf(data, user).map((User) => ({ User })),
  })),

  GetAllEmojis: action({}, () => emojiPacks),

  GetFutureFriends: action({ FutureFlags: optional(anything) }, (_, user, data) =>
    requestsTo(data, user),
  ),

  GetGuests: staffOnly(action({}, (_, user, data) => guestsOf(data, findUser(data, user)))),

  OrganizationGetAll: staffOnly(action({}, (_, _user, data) => organisation(data))),

  /** Pages begin at 0. */
  EmployeesSearch: staffOnly(
    action(
      {
        PageNo: whole,
        PageSize: whole,
        CompanyCode: optional(text),
        DepartmentCode: optional(text),
        TeamCode: optional(text),
        StaffName: optional(text),
      },
      ({ PageNo, PageSize, ...search }, _, data) => ({
        Employees: page(employees(data, search), PageSize, PageNo + 1),
      }),
    ),
  ),

  GetUserTags: action({}, (_, user, data) => tagsOf(data, user)),

  SaveUserTag: action(
    {
      Action: oneOf(ADD, CHANGE, DELETE),
      ID: optional(whole),
      Name: optional(text),
      UserTagMembers: optional(list(record({ Action: oneOf(ADD, DELETE), IMNr: text }))),
    },
    (change, user, data) => saveTag(data, user, change),
  ),

  UpyunSignForFormAPI: action(
    { Bucket: text, Date: text, Policy: text },
    ({ Bucket, Date, Policy }, _, data) => signUpload(data, Bucket, Date, Policy),
  ),
};
