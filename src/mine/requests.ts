import { serviceCall } from '@/net/facade';

/** Makes an uploaded picture the face of a member of the staff. */
export const userLogoCU = serviceCall<object, { UserCode?: string; Logo: string }>(
  'CRM.UserLogoCU',
);

export const staffDYOrginalURL = serviceCall<
  object,
  { PersonCode?: string; DYOriginalURL: string }
>('CRM.StaffDYOrginalURL');

/** State 1 closes the accounts. */
export const batchUpdateEmployeeState = serviceCall<
  object,
  { Employees: readonly (string | undefined)[]; State: 1; OrganizaType?: string }
>('CRM.BatchUpdateEmployeeState');
