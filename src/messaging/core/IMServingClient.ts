/*
 * Sends queries to the messaging server as JSON over POST and turns the answers into typed
 * records. All requests pass through `invoke`, which adds the token and rejects failed or
 * unreadable answers; `list` builds on it where rows are expected. An answer of the wrong form
 * makes list queries and the creation of a tag fail, while the other lookups fall back to an empty
 * object or list. An instance holds just its address and token, so its calls depend on no order.
 */
import { joinAddress } from '@/net/address';
import { Refused, refusalOf } from '@/net/answers';
import { post, read, unreadable } from '@/net/http';
import { listOf, number, record, type Shape } from '@/net/shapes';
import {
  IMContactList,
  IMConversationSummary,
  IMEmojiPack,
  IMEmployee,
  IMFutureFriendSummary,
  IMGroup,
  IMGuestGroup,
  IMMessage,
  IMOrganization,
  IMUser,
  IMUserTag,
  nrOf,
  type IMConversationType,
  type IMNr,
} from './records';
import { ANSWER_MS } from './waiting';

/** The server answered, but not with what was asked for. Unless it says why, nobody knows what it did. */
export function serverError(action: string, status: number, record: unknown) {
  // Becomes a `Refused` only when the reply gives a reason. An empty or unreadable reply is null
  // or undefined here and is searched as an empty object. Status and reply travel on the error for
  // callers that need more than the message.
  const message = `${action}: status ${status}`;
  const reason = refusalOf(record ?? {});
  const error = reason === undefined ? new Error(message) : new Refused(reason, message);
  return Object.assign(error, { status, record });
}

/** Page from 0, its size, company, department, team and name; null stands for any. */
export type EmployeeSearch = [
  pageNo: number,
  pageSize: number,
  companyCode?: string | null,
  departmentCode?: string | null,
  teamCode?: string | null,
  staffName?: string | null,
];

/** What a change does to a tag or to one of its members. */
const ADD = 1;
/**
 * Applies to the tag itself; members are only added or deleted.
 */
const CHANGE = 2;
const DELETE = 3;

/**
 * The parameter names are capitalised because they become the field names of the request.
 */
const memberChanges = (Action: number, nrs: IMNr[]) => nrs.map((IMNr) => ({ Action, IMNr }));

/** The numbers of the first list that the second lacks. */
function without(nrs: IMNr[], others: IMNr[]) {
  // Numbers are compared by what `nrOf` makes of them, but returned as they were given, in their
  // order.
  const known = new Set(others.map(nrOf));
  return nrs.filter((nr) => !known.has(nrOf(nr)));
}

/**
 * `getUsers` and `getGroups` ask the same action and read its answer through this one shape, each
 * taking its own list.
 */
const UsersOrGroups = record({}, { Users: listOf(IMUser), Groups: listOf(IMGroup) });
const Employees = record({}, { Employees: listOf(IMEmployee) });
const SavedTag = record({ TagID: number });

/** The messaging server's answers to queries, over HTTP. */
export class IMServingClient {
  constructor(
    readonly address: string,
    readonly token: string,
  ) {}

  /** Fails unless the server answers with status 200 and something that can be read. */
  async invoke(action: string, body: object = {}): Promise<unknown> {
    const address = joinAddress(this.address, `actions/IM/Proxy/${action}`);
    const { status, text } = await post(address, JSON.stringify(body), 'application/json', {
      headers: { token: this.token },
      limitMs: ANSWER_MS,
    });
    // Actions that have nothing to say may answer with an empty body.
    const reply = text ? read(text, 'JSON') : null;
    // Comes before the check for readability, so that an HTML error page with status 404 is
    // reported by its status. `reply` may be undefined here.
    if (status !== 200) throw serverError(action, status, reply);
    // Undefined marks text that could not be read; null, from an empty body, is a valid reply and
    // passes.
    if (reply === undefined) throw unreadable();
    return reply;
  }

  private async list<Row>(shape: Shape<Row>, action: string, body?: object) {
    // An empty body counts as no rows. An answer that is not a list fails, whereas single entries
    // that do not fit the shape are left out.
    const rows = listOf(shape)((await this.invoke(action, body)) ?? []);
    if (!rows) throw unreadable();
    return rows;
  }

  getConversations() {
    return this.list(IMConversationSummary, 'GetConversations');
  }

  /** The latest 50. */
  getHistoryMessages(Owner: IMNr, ConversationType: IMConversationType, Peer: IMNr) {
    const request = { Owner, ConversationType, Peer, LastN: 50 };
    return this.list(IMMessage, 'GetHistoryMessages', request);
  }

  /** `StartTime` in UTC, with milliseconds; null asks for all. */
  getUnreadMessages(StartTime: string | null, Platform?: string) {
    // Without a `Platform` the field is missing from the JSON, but a null `StartTime` is sent as
    // null.
    return this.list(IMMessage, 'GetUnreadMessages', { Platform, StartTime });
  }

  async getUsers(...UserNrs: IMNr[]) {
    // With no numbers there is nothing to ask, so no request is made.
    if (!UserNrs.length) return [];
    return UsersOrGroups(await this.invoke('GetUserOrGroups', { UserNrs }))?.Users ?? [];
  }

  async getGroups(...GroupNrs: IMNr[]) {
    if (!GroupNrs.length) return [];
    return UsersOrGroups(await this.invoke('GetUserOrGroups', { GroupNrs }))?.Groups ?? [];
  }

  getAllEmojis() {
    return this.list(IMEmojiPack, 'GetAllEmojis');
  }

  /**
   * Resolves without a value: permission shows only in that it does not reject. `IMImageUploader`
   * waits for this before it sends a picture.
   */
  async upyunSignForFormAPI(Bucket: string, Date: string, Policy: string) {
    await this.invoke('UpyunSignForFormAPI', { Bucket, Date, Policy });
  }

  async getContacts() {
    return IMContactList(await this.invoke('GetContacts')) ?? {};
  }

  async employeesSearch(...search: EmployeeSearch) {
    const [PageNo, PageSize, ...rest] = search;
    // The defaults replace undefined, which JSON would drop, so all four fields are always sent. A
    // search for (0, 20, undefined, 'D1') sends 'D1' as the department and null for company, team
    // and name.
    const [CompanyCode = null, DepartmentCode = null, TeamCode = null, StaffName = null] = rest;
    const request = { PageNo, PageSize, CompanyCode, DepartmentCode, TeamCode, StaffName };
    return Employees(await this.invoke('EmployeesSearch', request)) ?? {};
  }

  organizationGetAll() {
    return this.list(IMOrganization, 'OrganizationGetAll');
  }

  async getGuests() {
    return IMGuestGroup(await this.invoke('GetGuests')) ?? {};
  }

  getUserTags() {
    return this.list(IMUserTag, 'GetUserTags');
  }

  async addUserTag(Name: string, memberNrs: IMNr[] = []) {
    const UserTagMembers = memberChanges(ADD, memberNrs);
    const request = { Action: ADD, Name, UserTagMembers };
    // The caller needs the new `TagID`, so a reply without one is a failure, even though the
    // server may have saved the tag by then.
    const saved = SavedTag(await this.invoke('SaveUserTag', request));
    if (!saved) throw unreadable();
    return saved;
  }

  async updateUserTag(ID: number, Name: string, oldNrs: IMNr[] = [], newNrs: IMNr[] = []) {
    // Sends only the differences: from 1, 2, 3 to 2, 3, 4 it adds 4 and deletes 1, and leaves 2
    // and 3 unmentioned. With both lists omitted, the request carries no member changes.
    const UserTagMembers = [
      ...memberChanges(ADD, without(newNrs, oldNrs)),
      ...memberChanges(DELETE, without(oldNrs, newNrs)),
    ];
    await this.invoke('SaveUserTag', { Action: CHANGE, ID, Name, UserTagMembers });
  }

  async deleteUserTag(ID: number) {
    await this.invoke('SaveUserTag', { Action: DELETE, ID });
  }

  getFutureFriends(FutureFlags?: number) {
    return this.list(IMFutureFriendSummary, 'GetFutureFriends', { FutureFlags });
  }
}
