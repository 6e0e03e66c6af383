import { restCall } from '@/net/facade';
import type { BizPerson, Permission } from '@/net/records';

/** Accounts of client companies' employees; others are refused. */
export const US4 = 'US4';

export const bizPersonGet = restCall<
  BizPerson,
  { Person: string; OrganizaType: typeof US4; OperateID?: null }
>('Biz3.BizPersonGet');

export const accessPermissionByRoleIDGet = restCall<Permission, { RoleID: number | null }>(
  'Base.AccessPermissionByRoleIDGet',
);

/** Has a code sent by SMS. */
export const securityCodeGet = restCall<
  unknown,
  {
    LoginModeID: number;
    LoginName: string;
    IP: string;
    NetID: string;
    CountryAreaCode?: string;
    DomainName: string;
  }
>('CRM.SecurityCodeGet');

/** The advisers who serve a company, by their user codes. */
export const commissionerListGetByCompanyCode = restCall<
  { Commissioners?: { Account: string }[] | null },
  { CompanyCode: string }
>('CRM.CommissionerListGetByCompanyCode');
