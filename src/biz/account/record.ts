import { AccountInfo } from '@/net/AccountInfo';
import { joinAddress } from '@/net/address';
import { answerOf } from '@/net/answers';
import type { BizAccountRecord, BizPerson, BizPersonInfo, Permission } from '@/net/records';
import type { EmployeeContact } from '@/net/services/EmployeeInfo';
import { PermissionInfo } from '@/net/services/PermissionInfo';
import { log } from '@/platform/log';
import { settings } from '@/settings';
import { accessPermissionByRoleIDGet, bizPersonGet, US4 } from '../requests';

export type ContactKind = 'PHONE' | 'EMAIL';

/** The position of the contact that counts: the first telephone, the last mail; -1 for none. */
export function contactPosition(contacts: BizPerson['Annts'], kind: ContactKind) {
  const isMeant = ({ Name }: EmployeeContact) => Name?.toUpperCase() === kind;
  const list = contacts ?? [];
  return kind === 'PHONE' ? list.findIndex(isMeant) : list.findLastIndex(isMeant);
}

export const contactOf = (contacts: BizPerson['Annts'], kind: ContactKind) =>
  contacts?.[contactPosition(contacts, kind)]?.Value ?? '';

/** Everything that the app reads about an employee, from what the servers know of him. */
export function accountRecord(MyInfo: BizPersonInfo, Permission: Permission): BizAccountRecord {
  const { Account, Company, Information, Annts, PolicyDetail } = MyInfo.Result;
  return {
    Account: Account.AccountNo,
    CorpCode: Company.CompanyCode,
    CorpName: Company.CompanyName,
    DeptCode: Company.DepartmentCode ?? '',
    DeptName: Company.DepartmentName ?? '',
    EmpCode: Account.PersonCode,
    EmpName: Information.FullName ?? '',
    FirstNameEn: Information.FirstNameEn ?? '',
    LastNameEn: Information.LastNameEn ?? '',
    Sex: Information.Sex ?? '',
    Email: contactOf(Annts, 'EMAIL'),
    Phone: contactOf(Annts, 'PHONE'),
    Tel: Account.Mobile || Account.Email || '',
    PolicyDetail,
    Permission,
    IsWait: !!PermissionInfo.hasPermission(Permission.DataAccessPermissions, 'Order_Self'),
    IsHotel: Company.IsHotel ?? true,
    IsTrain: Company.IsTrain ?? true,
    CompanyApproveTypeID: Company.CompanyApproveTypeID ?? 1,
    MyInfo,
  };
}

export const fetchPerson = async (Person: string, signal?: AbortSignal) => {
  const request = { Person, OrganizaType: US4, OperateID: null } as const;
  return (await answerOf(() => bizPersonGet(request, signal))).Result;
};

/** Nobody waits longer for his face before he can go to work. */
const PICTURE_SECONDS = 3;

/** Where the hosts of pictures have it. */
export const pictureAddress = (Path?: string) =>
  Path ? joinAddress(settings.faceUrl, Path) : undefined;

/** People do without a picture, and without the host of pictures. */
export async function fetchPicture(Account: string) {
  try {
    const ask = (signal: AbortSignal) => AccountInfo.getUserFace({ Account }, signal);
    return pictureAddress((await answerOf(ask, PICTURE_SECONDS)).Result.Path);
  } catch (error) {
    log.debug('No picture', error);
    return undefined;
  }
}

/** What the servers keep of an employee beside his person record; fails when one says no or nothing. */
export async function completeAccount(Result: BizPerson) {
  const [UserImage, { Result: permission }] = await Promise.all([
    fetchPicture(Result.Account.AccountNo),
    answerOf(() => accessPermissionByRoleIDGet({ RoleID: Result.Account.RoleID })),
  ]);
  return accountRecord({ Result, UserImage }, permission);
}

/** The account of whoever has just proved who he is. */
export const fetchAccount = async (personCode: string) =>
  completeAccount(await fetchPerson(personCode));
