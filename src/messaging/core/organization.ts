import type { IMClient } from './IMClient';
import type { EmployeeSearch } from './IMServingClient';
import type { IMOrganization } from './records';
import { loadOnce, servingOf } from './starts';

export type { EmployeeSearch };

interface Organization {
  /** By the code of the unit above; those at the top have none. */
  children: Map<string, IMOrganization[]>;
  units: Map<string, IMOrganization>;
}

/** The company stays the same whoever signs in. */
const organizations = new WeakMap<IMClient, Organization>();

function organize(units: IMOrganization[]): Organization {
  const children = new Map<string, IMOrganization[]>();
  for (const unit of units) {
    const siblings = children.get(unit.ParentCode ?? '');
    if (siblings) siblings.push(unit);
    else children.set(unit.ParentCode ?? '', [unit]);
  }
  return { children, units: new Map(units.map((unit) => [unit.Code, unit])) };
}

/** The units below one, or those at the top. */
export async function findOrganizations(
  client: IMClient,
  parentCode = '',
): Promise<{ children?: IMOrganization[]; parent?: IMOrganization }> {
  if (!organizations.has(client)) await loadOnce(client, 'organization', () => load(client));
  const organization = organizations.get(client);
  return {
    children: organization?.children.get(parentCode),
    parent: parentCode ? organization?.units.get(parentCode) : undefined,
  };
}

async function load(client: IMClient) {
  const units = await servingOf(client).organizationGetAll();
  // One who may not see the company gets nothing; that must not hold for the next user.
  if (units.length) organizations.set(client, organize(units));
}

export async function findEmployees(client: IMClient, ...search: EmployeeSearch) {
  return servingOf(client).employeesSearch(...search);
}
