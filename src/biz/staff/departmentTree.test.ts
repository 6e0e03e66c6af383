/*
 * Feeds departmentTree a jumbled list and checks the paths, the order of `flat` and the links
 * between the nodes.
 */
import { departmentTree } from './departmentTree';

/**
 * The name serves as the code too, so parents are given by name; left out, the parent counts as
 * null.
 */
const department = (NameCn: string, ParentDepartmentCode?: string | null) => ({
  DepartmentCode: NameCn,
  NameCn,
  ParentDepartmentCode,
});

test('departments stand under their own, whatever order they come in, and orphans nowhere', () => {
  // Ring is its own parent: the walk starts at the top departments and does not reach it, so it
  // cannot go round for ever.
  const { roots, flat } = departmentTree([
    department('East', 'North'),
    department('Sales', null),
    department('Lost', 'Closed'),
    department('Below the lost', 'Lost'),
    department('North', 'Sales'),
    department('Finance'),
    department('South', 'Sales'),
    department('Ring', 'Ring'),
  ]);
  expect(flat.map(({ path }) => path)).toEqual([
    'Sales',
    'Sales_North',
    'Sales_North_East',
    'Sales_South',
    'Finance',
  ]);
  expect(roots).toEqual([flat[0], flat[4]]);
  expect(flat[0]!.subDepartments).toEqual([flat[1], flat[3]]);
});
