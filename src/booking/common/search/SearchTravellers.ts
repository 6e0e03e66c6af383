import { makeAutoObservable, observable, runInAction } from 'mobx';
import type { BookingUser } from '@/net/bookingUser';
import { answerOf } from '@/net/answers';
import { EmployeeInfo, type EmployeeRecord } from '@/net/services/EmployeeInfo';
import { log } from '@/platform/log';

/** For the booker's own record: so often it is asked for, and so long after a failure. */
const ATTEMPTS = 4;
const PAUSE_MS = 3000;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** For travellers of whom only the name and the like are known. */
export const NO_PAPERS = { Annts: [], Proofs: [], Milescards: [] };

const sexes = { M: 1, F: 0, '': undefined };

/** The booker as a traveller, until his whole record has come. */
const travellerSelf = (user: BookingUser) =>
  ({
    ...NO_PAPERS,
    PersonCode: user.EmpCode,
    PersonName: user.EmpName,
    PolicyID: user.PolicyDetail?.PolicyID,
    PolicyName: user.PolicyDetail?.PolicyName,
    DepartmentName: user.DeptName,
    Sex: sexes[user.Sex],
  }) as unknown as EmployeeRecord;

/** Nobody, 0 and nothing are the same: no policy. */
const hasPolicyOf = (one: EmployeeRecord, other: EmployeeRecord) =>
  (one.PolicyID || null) === (other.PolicyID || null);

/** Who travels on business: the booker himself, colleagues, or both. */
export class SearchTravellers {
  /** The lists are given this very list, into which the booker's record comes later. */
  readonly employees: EmployeeRecord[];
  private readonly myself?: EmployeeRecord;

  constructor(user: BookingUser | undefined, settled: readonly EmployeeRecord[] = []) {
    this.employees = observable.array([...settled], { deep: false });
    this.myself = user && travellerSelf(user);
    makeAutoObservable<this, 'myself'>(
      this,
      { employees: false, myself: false },
      { autoBind: true },
    );
  }

  /** 陈立群、林晓 */
  get names() {
    return this.employees.map(({ PersonName }) => PersonName).join('、');
  }

  get isForMyself() {
    return this.place >= 0;
  }

  private get place() {
    return this.employees.findIndex(({ PersonCode }) => PersonCode === this.myself?.PersonCode);
  }

  /** Takes the booker in or out. Whoever travels under another policy than he cannot come along. */
  toggleMyself() {
    const { myself, employees } = this;
    if (this.isForMyself) employees.splice(this.place, 1);
    else if (myself)
      this.choose([myself, ...employees.filter((colleague) => hasPolicyOf(colleague, myself))]);
  }

  choose(employees: readonly EmployeeRecord[]) {
    this.employees.splice(0, this.employees.length, ...employees);
  }

  /** Orders need his certificates, too. Nobody waits for them: there is time until the order. */
  async completeMyself(signal: AbortSignal) {
    const { myself } = this;
    if (!myself || !this.employees.includes(myself)) return;
    for (let attempt = 1; attempt <= ATTEMPTS && !signal.aborted; attempt++) {
      try {
        const [record] = await fetchEmployee(myself.PersonCode, signal);
        const place = this.employees.indexOf(myself);
        if (record && place >= 0) runInAction(() => (this.employees[place] = record));
        return;
      } catch (error) {
        log.debug("The booker's record has not come", error);
        await pause(PAUSE_MS);
      }
    }
  }
}

async function fetchEmployee(PersonCode: string, signal: AbortSignal) {
  const query = { PersonCode, CostCenterID: null, PageSize: 20, PageCount: 1 };
  const { Result } = await answerOf(() => EmployeeInfo.getList(query, signal));
  return Result.EmployeeInfos;
}
