/*
 * Looks up the roles of a company and the users who hold given roles.
 */
import { restCall } from '../facade';
import { loggedCall } from '../loggedCall';

/** The role of employees; approval rules name those who approve by it. */
export interface Role {
  ID: number;
  RoleName: string;
}

export interface UserRole {
  UserCode: string;
  UserName: string;
}

interface UserRoleQuery {
  /**
   * The literal type lets callers pass no other value, here and in `getsUserRole`; the optional
   * fields below may be left out.
   */
  ResourceID: 10;
  RoleIDs: number | string;
  DepartmentCode?: string;
  SeqNr?: number;
  Name?: string;
}

export class RoleInfo {
  static getsUserRole = restCall<{ Roles: Role[] }, { ResourceID: 10; CompanyCode: string }>(
    'Base.RoleMTRGetList',
  );
  static getUserRoleList = loggedCall<{ UserRoles: UserRole[] }, UserRoleQuery>(
    'Base.UserRoleByResourceIDAndRoleIDGet',
  );
}
