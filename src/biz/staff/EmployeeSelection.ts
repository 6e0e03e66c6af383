import { makeAutoObservable, observable } from 'mobx';
import { hasRoomOnTrain } from '@/booking/common/travellers/trainLimit';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import type { PolicyKind } from '@/net/services/PolicyInfo';

const TRAIN = 3;

/** The rules by which employees go together. */
interface SelectionRules {
  productType: PolicyKind;
  /** Given, people of different travel policies may. */
  routetrip?: unknown;
}

/** Who is chosen. Every tick comes from here, wherever it shows. */
export class EmployeeSelection {
  /** By person code, in the order in which they were chosen. */
  private readonly chosen = observable.map<string, EmployeeRecord>([], { deep: false });

  constructor(
    private readonly rules: SelectionRules,
    before: readonly EmployeeRecord[] = [],
  ) {
    for (const employee of before) this.chosen.set(employee.PersonCode, employee);
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  get employees() {
    return [...this.chosen.values()];
  }

  has({ PersonCode }: EmployeeRecord) {
    return this.chosen.has(PersonCode);
  }

  /** Whoever travels under another policy than the first one cannot come along. */
  isBarred({ PolicyID }: EmployeeRecord) {
    const [first] = this.employees;
    return !this.rules.routetrip && !!first && (first.PolicyID || null) !== (PolicyID || null);
  }

  /** Chooses somebody, or takes him out again. */
  toggle(employee: EmployeeRecord) {
    if (this.chosen.delete(employee.PersonCode) || this.isBarred(employee)) return;
    if (this.rules.productType !== TRAIN || hasRoomOnTrain(this.chosen.size))
      this.chosen.set(employee.PersonCode, employee);
  }
}
