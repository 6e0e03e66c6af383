import { answerOf } from '@/net/answers';
import { DepartmentInfo, type Department } from '@/net/services/DepartmentInfo';

export interface DepartmentNode {
  department: Department;
  /** The names from the top department down to this one. */
  path: string;
  subDepartments: DepartmentNode[];
}

/**
 * A company's departments below each other. `flat` has them all, each followed by those below it.
 * Whatever hangs under no top department is in neither.
 */
export function departmentTree(departments: readonly Department[]) {
  const flat: DepartmentNode[] = [];
  const nodesUnder = (code: string | null, above: string): DepartmentNode[] =>
    departments
      .filter(({ ParentDepartmentCode }) => (ParentDepartmentCode || null) === code)
      .map((department) => {
        const path = above + department.NameCn;
        const node: DepartmentNode = { department, path, subDepartments: [] };
        flat.push(node);
        node.subDepartments = nodesUnder(department.DepartmentCode, `${path}_`);
        return node;
      });
  return { roots: nodesUnder(null, ''), flat };
}

/** Those of a company that are not closed. */
export async function fetchDepartments(CompanyCode: string, signal?: AbortSignal) {
  const request = { CompanyCode, DepartmentInvalid: false };
  const { Result } = await answerOf(() => DepartmentInfo.getList(request, signal));
  return departmentTree(Result.Deparments);
}
