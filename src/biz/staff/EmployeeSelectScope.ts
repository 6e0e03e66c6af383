import type { BizAccountRecord } from '@/net/records';
import { PermissionInfo } from '@/net/services/PermissionInfo';

/** For whom somebody may book: the people of these departments, or himself alone. */
interface EmployeeScope {
  departmentCodes: readonly string[];
  /** His own, where there are no departments. */
  PersonCode?: string;
}

export function scopeOf({ Permission, DeptCode, EmpCode }: BizAccountRecord): EmployeeScope {
  const right = (key: string) =>
    PermissionInfo.hasPermission(Permission.DataAccessPermissions, key);
  const custom = right('BookingFor_Custom');
  const chosen = (Permission.AccessOUs ?? []).filter(
    ({ ResourcePropertyID }) => custom && ResourcePropertyID === custom.ResourcePropertyID,
  );
  const own = right('BookingFor_Organization') ? [DeptCode] : [];
  const departmentCodes = [...chosen.map(({ OUCode }) => OUCode), ...own].filter(Boolean);
  // Without departments the server would search the whole company.
  return departmentCodes.length ? { departmentCodes } : { departmentCodes, PersonCode: EmpCode };
}
