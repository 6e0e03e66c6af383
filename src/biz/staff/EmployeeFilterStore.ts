/*
 * Keeps what is ticked and unfolded in the employee filter, without searching for anybody itself.
 * load fetches the departments and the policies side by side; ticks are held by code, apart from
 * the loaded tree, and departmentCodes brings the two together for whoever applies the filter.
 */
import { makeAutoObservable, observable } from 'mobx';
import { Loading } from '@/components/load/Loading';
import { answerOf } from '@/net/answers';
import { PolicyInfo, type PolicyDetail } from '@/net/services/PolicyInfo';
import { fetchDepartments, type departmentTree } from './departmentTree';

/** What the filter of the employees offers, and what is ticked in it. */
export class EmployeeFilterStore {
  readonly departments: Loading<ReturnType<typeof departmentTree>>;
  readonly policies: Loading<PolicyDetail[]>;
  /** By their codes. */
  private readonly tickedDepartments = observable.set<string>();
  private readonly openDepartments = observable.set<string>();
  tickedPolicy: number | null = null;

  constructor(
    CompanyCode: string,
    /** Nobody may look into others. */
    private readonly scope: readonly string[],
  ) {
    this.departments = new Loading((signal) => fetchDepartments(CompanyCode, signal));
    this.policies = new Loading(async (signal) => {
      const { Result } = await answerOf(() => PolicyInfo.getList({ CompanyCode }, signal));
      return Result.PolicyDetails;
    });
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  load() {
    void this.departments.reload();
    void this.policies.reload();
  }

  isInScope(code: string) {
    return this.scope.includes(code);
  }

  isTicked(code: string) {
    return this.tickedDepartments.has(code);
  }

  tick(code: string) {
    // Set.delete tells whether the code was there, so one call both unticks and decides: a first
    // tick of D1 adds it, a second removes it.
    if (!this.tickedDepartments.delete(code)) this.tickedDepartments.add(code);
  }

  /** Whether the departments below this one show. */
  isOpen(code: string) {
    return this.openDepartments.has(code);
  }

  turn(code: string) {
    if (!this.openDepartments.delete(code)) this.openDepartments.add(code);
  }

  /** One at the most. */
  tickPolicy(id: number) {
    this.tickedPolicy = this.tickedPolicy === id ? null : id;
  }

  /** In the order of the tree. */
  get departmentCodes() {
    // While no tree is loaded there is nothing to walk through, so the answer is empty even if
    // codes are ticked. A ticked code that the tree lacks is left out as well.
    const { flat = [] } = this.departments.result ?? {};
    return flat
      .map(({ department }) => department.DepartmentCode)
      .filter((code) => this.isTicked(code));
  }
}
