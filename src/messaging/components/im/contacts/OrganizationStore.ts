import { makeAutoObservable } from 'mobx';
import { imClient } from '@/messaging/core';
import type { IMEmployee, IMOrganization } from '@/messaging/core/records';
import { Loading } from '@/components/load/Loading';

/** What a unit consists of: further units, or the people of a department. */
interface Level {
  units: readonly IMOrganization[];
  employees?: readonly IMEmployee[];
}

/** From the last keystroke to the search. */
const PAUSE_MS = 300;
const MOST_FOUND = 20;
/** A department is shown whole. */
const ALL = 9999;

async function findEmployees(...search: Parameters<typeof imClient.findEmployees>) {
  const { Employees = [] } = await imClient.findEmployees(...search);
  return Employees.map((one) => ({ ...one, FaceUrlPath: one.UserLogo }));
}

const codeIf = (kind: string, unit?: IMOrganization) =>
  unit?.ScopeTypeID === kind ? unit.Code : undefined;

/** One level of the company, and the search for people in it. */
export class OrganizationStore {
  /** As typed. */
  filter = '';
  /** The name that was searched for; empty while the level itself shows. */
  currentFilter = '';
  readonly level = new Loading(() => this.loadLevel());
  readonly found = new Loading(() => this.search());
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly parentCode: string | undefined,
    /** Told the unit whose level this is as soon as it is known; nothing at the top. */
    private readonly tellUnit: (unit?: IMOrganization) => void,
  ) {
    makeAutoObservable<this, 'timer' | 'parentCode' | 'tellUnit'>(
      this,
      { level: false, found: false, timer: false, parentCode: false, tellUnit: false },
      { autoBind: true },
    );
  }

  type(text: string) {
    this.filter = text;
    clearTimeout(this.timer);
    this.timer = setTimeout(this.startSearch, PAUSE_MS);
  }

  /** Back to the level as it was. */
  cancelSearch() {
    clearTimeout(this.timer);
    this.found.clear();
    this.filter = '';
    this.currentFilter = '';
  }

  close() {
    this.cancelSearch();
    this.level.clear();
  }

  private startSearch() {
    this.currentFilter = this.filter.trim();
    this.found.clear();
    void (this.currentFilter ? this.found : this.level).reload();
  }

  private async loadLevel(): Promise<Level> {
    const { parent: unit, children: units = [] } = await imClient.findOrganizations(
      this.parentCode,
    );
    this.tellUnit(unit);
    const department = codeIf('Department', unit);
    if (!department) return { units };
    return { units: [], employees: await findEmployees(0, ALL, undefined, department) };
  }

  /** Only below the unit that shows. */
  private async search() {
    const name = this.currentFilter;
    const { parent } = await imClient.findOrganizations(this.parentCode);
    const scope = [codeIf('Company', parent), codeIf('Department', parent)] as const;
    return findEmployees(0, MOST_FOUND, ...scope, undefined, name);
  }
}
