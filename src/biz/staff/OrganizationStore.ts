import { SingleChoice } from '@/components/choice/SingleChoice';
import { fetchDepartments, type DepartmentNode } from './departmentTree';

/** The departments of a company, each below the one that it is part of. */
export class OrganizationStore {
  readonly choice: SingleChoice<DepartmentNode>;

  constructor(CompanyCode: string, departmentCode?: string | null) {
    this.choice = new SingleChoice(
      {
        load: async (signal) => (await fetchDepartments(CompanyCode, signal)).flat,
        keyOf: ({ department }) => department.DepartmentCode,
        nameOf: ({ department }) => department.NameCn,
      },
      departmentCode,
    );
  }
}
