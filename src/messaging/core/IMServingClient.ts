import { joinAddress } from '../../net/address';
import { Refused, refusalOf } from '../../net/answers';
import { post, read, unreadable } from '../../net/http';
import {
  nrOf,
  withNrsAsText,
  withoutNulls,
  type IMContactList,
  type IMConversationSummary,
  type IMConversationType,
  type IMEmojiPack,
  type IMEmployee,
  type IMFutureFriendSummary,
  type IMGroup,
  type IMGuestGroup,
  type IMMessage,
  type IMNr,
  type IMOrganization,
  type IMUser,
  type IMUserTag,
} from './records';
import { ANSWER_MS } from './waiting';

/** The server answered, but not with what was asked for. */
export class IMServerError extends Refused {
  constructor(
    action: string,
    readonly status: number,
    /** What the server says about it. */
    readonly record: unknown,
  ) {
    super(refusalOf(record ?? {}) ?? '', `${action}: status ${status}`);
    this.name = 'IMServerError';
  }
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
const CHANGE = 2;
const DELETE = 3;

const memberChanges = (Action: number, nrs: IMNr[]) => nrs.map((IMNr) => ({ Action, IMNr }));

/** The numbers of the first list that the second lacks. */
function without(nrs: IMNr[], others: IMNr[]) {
  const known = new Set(others.map(nrOf));
  return nrs.filter((nr) => !known.has(nrOf(nr)));
}

/** The messaging server's answers to queries, over HTTP. */
export class IMServingClient {
  constructor(
    readonly address: string,
    readonly token: string,
  ) {}

  /** Fails unless the server answers with status 200 and something that can be read. */
  async invoke<Reply>(action: string, body: object = {}): Promise<Reply> {
    const address = joinAddress(this.address, `actions/IM/Proxy/${action}`);
    const { status, text } = await post(address, JSON.stringify(body), 'application/json', {
      headers: { token: this.token },
      limitMs: ANSWER_MS,
    });
    // Actions that have nothing to say may answer with an empty body.
    const reply = text ? read(text, 'JSON') : null;
    if (status !== 200) throw new IMServerError(action, status, reply);
    if (reply === undefined) throw unreadable();
    return withoutNulls(reply) as Reply;
  }

  private async list<Row>(action: string, body?: object) {
    return (await this.invoke<Row[] | null>(action, body)) ?? [];
  }

  private async chats(action: string, body: object) {
    return (await this.list<IMMessage>(action, body)).map(withNrsAsText);
  }

  getConversations() {
    return this.list<IMConversationSummary>('GetConversations');
  }

  /** The latest 50. */
  getHistoryMessages(Owner: IMNr, ConversationType: IMConversationType, Peer: IMNr) {
    const request = { Owner, ConversationType, Peer, LastN: 50 };
    return this.chats('GetHistoryMessages', request);
  }

  /** `StartTime` in UTC, with milliseconds; null asks for all. */
  getUnreadMessages(StartTime: string | null, Platform?: string) {
    return this.chats('GetUnreadMessages', { Platform, StartTime });
  }

  async getUsers(...UserNrs: IMNr[]) {
    if (!UserNrs.length) return [];
    const reply = await this.invoke<{ Users?: IMUser[] } | null>('GetUserOrGroups', { UserNrs });
    return reply?.Users ?? [];
  }

  async getGroups(...GroupNrs: IMNr[]) {
    if (!GroupNrs.length) return [];
    const reply = await this.invoke<{ Groups?: IMGroup[] } | null>('GetUserOrGroups', { GroupNrs });
    return reply?.Groups ?? [];
  }

  getAllEmojis() {
    return this.list<IMEmojiPack>('GetAllEmojis');
  }

  async upyunSignForFormAPI(Bucket: string, Date: string, Policy: string) {
    await this.invoke('UpyunSignForFormAPI', { Bucket, Date, Policy });
  }

  async getContacts() {
    return (await this.invoke<IMContactList | null>('GetContacts')) ?? {};
  }

  async employeesSearch(...search: EmployeeSearch) {
    const [PageNo, PageSize, ...rest] = search;
    const [CompanyCode = null, DepartmentCode = null, TeamCode = null, StaffName = null] = rest;
    const request = { PageNo, PageSize, CompanyCode, DepartmentCode, TeamCode, StaffName };
    return (
      (await this.invoke<{ Employees?: IMEmployee[] } | null>('EmployeesSearch', request)) ?? {}
    );
  }

  organizationGetAll() {
    return this.list<IMOrganization>('OrganizationGetAll');
  }

  async getGuests() {
    return (await this.invoke<IMGuestGroup | null>('GetGuests')) ?? {};
  }

  getUserTags() {
    return this.list<IMUserTag>('GetUserTags');
  }

  addUserTag(Name: string, memberNrs: IMNr[] = []) {
    const UserTagMembers = memberChanges(ADD, memberNrs);
    return this.invoke<{ TagID: number }>('SaveUserTag', { Action: ADD, Name, UserTagMembers });
  }

  async updateUserTag(ID: number, Name: string, oldNrs: IMNr[] = [], newNrs: IMNr[] = []) {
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
    return this.list<IMFutureFriendSummary>('GetFutureFriends', { FutureFlags });
  }
}
