import dayjs from 'dayjs';
import { makeAutoObservable } from 'mobx';
import { fetchPolicy, policyLines } from '@/booking/common/policy/travelPolicy';
import { Loading } from '@/components/load/Loading';
import { countedPage, PagedList } from '@/components/load/PagedList';
import { locale } from '@/i18n/locale';
import { answerOf, within } from '@/net/answers';
import type { BizAccountRecord } from '@/net/records';
import { EmployeeInfo, type EmployeeQuery, type EmployeeRecord } from '@/net/services/EmployeeInfo';
import { PassengerInfo } from '@/net/services/PassengerInfo';
import type { PolicyContent, PolicyKind } from '@/net/services/PolicyInfo';
import { EmployeeFilterStore } from './EmployeeFilterStore';
import { scopeOf } from './EmployeeSelectScope';

const PAGE_SIZE = 20;
const RECENT_DAYS = 10;
const RECENT_PEOPLE = 3;

/** So long the list waits for the names above it, which would push its rows away under a finger. */
const PATIENCE_MS = 1500;

type Person = Pick<EmployeeRecord, 'PersonCode'>;

/** The employees for whom somebody may book. */
export class EmployeeSelectStore {
  readonly employeeList = new PagedList((page, signal) =>
    this.getEmployeeByCondition(page, signal),
  );
  /** Who travelled lately. */
  readonly PSOPassengerList = new Loading((signal) => this.getPSOPassengerByBookerID(signal));
  readonly filter: EmployeeFilterStore;
  /** What is typed; it counts from the next search on. */
  condition = '';
  /** Those whom no search and no filter can leave. */
  private readonly scope: Partial<EmployeeQuery>;
  private filtered: Partial<EmployeeQuery> = {};
  /** What the list shows, whatever is typed meanwhile. */
  private query: Partial<EmployeeQuery>;
  private recentCame?: Promise<unknown>;
  private readonly policies = new Map<number | null, PolicyContent>();

  constructor(
    private readonly user: BizAccountRecord,
    /** Looks for fellow workers. */
    private readonly withoutUser = false,
  ) {
    const { departmentCodes, PersonCode } = scopeOf(user);
    this.filter = new EmployeeFilterStore(user.CorpCode, departmentCodes);
    const DepartmentCode = departmentCodes.join() || null;
    this.scope = { PersonCode, CompanyCode: user.CorpCode, DepartmentCode };
    this.query = this.scope;
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  open() {
    this.filter.load();
    this.recentCame = within(PATIENCE_MS, this.PSOPassengerList.reload()).catch(() => undefined);
    void this.employeeList.reload();
  }

  type(condition: string) {
    this.condition = condition;
  }

  search() {
    this.query = { ...this.scope, ...this.filtered, Condition: this.condition.trim() || null };
    void this.employeeList.reload();
  }

  /** Whether the list leaves people out by their department or policy. */
  get isFiltered() {
    return !!this.filtered.DepartmentCode || !!this.filtered.PolicyID;
  }

  /** Until then the ticks of the filter change nothing. */
  applyFilter() {
    const { departmentCodes, tickedPolicy } = this.filter;
    this.filtered = {
      ...(departmentCodes.length && { DepartmentCode: departmentCodes.join() }),
      PolicyID: tickedPolicy?.toString(),
    };
    this.search();
  }

  /** Somebody new is there, and may be one of those who are shown. */
  refresh() {
    this.condition = '';
    this.search();
  }

  private async getEmployeeByCondition(PageCount: number, signal: AbortSignal) {
    const request = { ...this.query, PageSize: PAGE_SIZE, PageCount };
    const { Result } = await answerOf(() => EmployeeInfo.getList(request, signal));
    await this.recentCame;
    const { EmployeeInfos, RowCount } = Result;
    const { rows, complete } = countedPage(EmployeeInfos, RowCount, PageCount, PAGE_SIZE);
    return { rows: rows.filter(this.isOffered), complete };
  }

  private async getPSOPassengerByBookerID(signal: AbortSignal) {
    const now = dayjs();
    const request = {
      BookerID: this.user.Account,
      StartDate: now.subtract(RECENT_DAYS, 'day').format(),
      EndDate: now.format(),
      PageSize: RECENT_PEOPLE,
      PageCount: 1,
    };
    const { PSOPassengerList } = await answerOf(() =>
      PassengerInfo.getPSOPassengerByBookerID(request, signal),
    );
    return this.getEmployeeByMyself(PSOPassengerList ?? [], signal);
  }

  /** Those of them for whom the user may book. */
  private async getEmployeeByMyself(people: readonly Person[], signal: AbortSignal) {
    const { PersonCode: onlyOne } = this.scope;
    const codes = people
      .slice(0, RECENT_PEOPLE)
      .filter((one) => this.isOffered(one) && (!onlyOne || one.PersonCode === onlyOne))
      .map(({ PersonCode }) => PersonCode);
    // Without any code the server would search everybody.
    if (!codes.length) return [];
    const request = {
      ...this.scope,
      PersonCode: codes.join(),
      PageSize: RECENT_PEOPLE,
      PageCount: 1,
    };
    const { Result } = await answerOf(() => EmployeeInfo.getList(request, signal));
    return Result.EmployeeInfos;
  }

  /** A policy's rules for one kind of booking, a line for each. */
  async getPolicy(PolicyID: number | null, kind: PolicyKind) {
    const policy = this.policies.get(PolicyID) ?? (await fetchPolicy(PolicyID));
    this.policies.set(PolicyID, policy);
    return policyLines(policy, kind).join('\n') || locale.noData;
  }

  private isOffered({ PersonCode }: Person) {
    return !!PersonCode && !(this.withoutUser && PersonCode === this.user.EmpCode);
  }
}
