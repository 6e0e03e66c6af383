import { answerOf } from '../../net/answers';
import { DepartmentInfo } from '../../net/services/DepartmentInfo';
import { departmentTree, type DepartmentNode } from './departmentTree';
import { SingleChoice } from './SingleChoice';

/** The departments of a company, each below the one that it is part of. */
export class OrganizationStore {
  readonly choice: SingleChoice<DepartmentNode>;

  constructor(CompanyCode: string, departmentCode?: string | null) {
    const load = async () => {
      const query = { CompanyCode, DepartmentInvalid: false };
      const { Result } = await answerOf(() => DepartmentInfo.getList(query));
      return departmentTree(Result.Deparments).flat;
    };
    this.choice = new SingleChoice(
      {
        load,
        keyOf: ({ department }) => department.DepartmentCode,
        nameOf: ({ department }) => department.NameCn,
      },
      departmentCode,
    );
  }
}
