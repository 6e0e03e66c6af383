import { AccountInfo } from '../../net/AccountInfo';
import { joinAddress } from '../../net/address';
import { answerOf, done } from '../../net/answers';
import type { BizAccountRecord, BizPerson, BizPersonInfo, Permission } from '../../net/records';
import {
  EmployeeInfo,
  type ClientManRecord,
  type EmployeeContact,
} from '../../net/services/EmployeeInfo';
import { PermissionInfo } from '../../net/services/PermissionInfo';
import { session } from '../../net/session';
import { log } from '../../platform/log';
import { settings } from '../../settings';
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

/** People do without a picture, and without the host of pictures. */
async function fetchPicture(Account: string) {
  try {
    const { Result } = await answerOf(() => AccountInfo.getUserFace({ Account }));
    return Result.Path ? joinAddress(settings.faceUrl, Result.Path) : undefined;
  } catch (error) {
    log.debug('No picture', error);
    return undefined;
  }
}

/** The account of whoever has just proved who he is; fails when a server says no or nothing. */
export async function fetchAccount(personCode: string) {
  const Result = await fetchPerson(personCode);
  const [UserImage, { Result: permission }] = await Promise.all([
    fetchPicture(Result.Account.AccountNo),
    answerOf(() => accessPermissionByRoleIDGet({ RoleID: Result.Account.RoleID })),
  ]);
  return accountRecord({ Result, UserImage }, permission);
}

const sexes = { M: 'Male', F: 'Female' } as const;

/** A person's record as the server takes it back: always as a whole. */
export function clientManRecord(person: BizPerson): ClientManRecord {
  const { Account, Company, Information } = person;
  return {
    RoleID: Account.RoleID,
    Person: Account.PersonCode,
    Account: Account.AccountNo,
    ApproveID: person.ApproveRule?.ID ?? null,
    ClientMan: {
      OperateID: Account.AccountNo,
      CompanyCode: Company.CompanyCode,
      DepartmentCode: Company.DepartmentCode ?? null,
      Name: Information.FullName ?? null,
      Sex: Information.Sex ? sexes[Information.Sex] : null,
      Birthday: Information.Birthday ?? null,
      ThirdPartyID: Information.ThirdPartyID ?? null,
      Annts: person.Annts ?? [],
      Proofs: person.Proofs ?? [],
      CostCenterID: person.CostDetail?.CostID ?? null,
      PolicyID: person.PolicyDetail?.PolicyID ?? null,
      LastNameEn: Information.LastNameEn ?? null,
      FirstNameEn: Information.FirstNameEn ?? null,
      Nationality: Information.CountryCode ?? null,
      Milescards: person.Milescards ?? [],
    },
  };
}

/** Takes over what has changed of the employee; every screen follows. Not once he has left. */
export async function keepMyInfo(MyInfo: BizPersonInfo) {
  const { employee } = session;
  if (employee?.Account !== MyInfo.Result.Account.AccountNo) return;
  await AccountInfo.setEmployee(accountRecord(MyInfo, employee.Permission));
}

/** Has the server take over the changed record of the employee, and then the app. */
export async function updatePerson(MyInfo: BizPersonInfo, Result: BizPerson) {
  const reply = await done(() => EmployeeInfo.updateClientManInfo(clientManRecord(Result)));
  await keepMyInfo({ ...MyInfo, Result });
  return reply;
}
