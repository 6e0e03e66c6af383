import type { IMClient } from './IMClient';
import type { IMOrganization, IMEmployee } from './records';

/** Page from 0, its size, company, department, team and name; null stands for any. */
export type EmployeeSearch = [
  number,
  number,
  (string | null)?,
  (string | null)?,
  (string | null)?,
  (string | null)?,
];

export function findOrganizations(
  client: IMClient,
  parentCode?: string,
): Promise<{ children?: IMOrganization[]; parent?: IMOrganization }> {
  throw new Error('findOrganizations is not written yet');
}
export function findEmployees(
  client: IMClient,
  ...search: EmployeeSearch
): Promise<{ Employees?: IMEmployee[] }> {
  throw new Error('findEmployees is not written yet');
}
