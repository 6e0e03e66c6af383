import { globals } from '@/globals';
import { screen } from '@/navigation/screens';
import type { UserKind } from './AccountInfo';
import type { BizAccountRecord, TravellerAccount } from './records';
import { session } from './session';
import { UtilFunc } from './UtilFunc';

const unknown = {
  /** The person code. */
  EmpCode: '',
  EmpName: '',
  FirstNameEn: '',
  LastNameEn: '',
  Sex: '' as 'M' | 'F' | '',
  Phone: '',
  Email: '',
  CorpCode: '',
  CorpName: '',
  DeptCode: '',
  DeptName: '',
  OUSubTypeCode: '',
  ShareCode: '',
};

type Fields = typeof unknown;
type Given = { [Field in keyof Fields]?: Fields[Field] | null };

/** Whoever books, in one shape. What is not known of him is empty. */
export interface BookingUser
  extends Fields, Partial<Pick<BizAccountRecord, 'PolicyDetail' | 'Permission'>> {
  /** Only employees travel under rules of their company, and book with the rights of their role. */
  kind: UserKind;
  /** The user code. */
  Account: string;
  /** The same as `EmpName`, under the name that travellers have it by. */
  PersonName: string;
}

/**
 * Who books: the employee of a client company while his home is open, else the traveller who signed
 * in since the app started, else the adviser. Nobody: the booking opens the travellers' sign-in.
 */
export function bookingUser(): BookingUser | undefined {
  const { employee, traveller, userCode } = session;
  if (employee && isBizHomeOpen()) return employeeUser(employee);
  if (traveller) return travellerUser(traveller);
  return userCode ? adviserUser(userCode) : undefined;
}

const isBizHomeOpen = () =>
  !!globals.navigatorInstance?.routes.some(
    ({ component }) => component === screen('BizTravelHome'),
  );

function userOf(kind: UserKind, Account: string, given: Given): BookingUser {
  const fields = Object.fromEntries(
    Object.entries(unknown).map(([name, empty]) => [name, given[name as keyof Fields] || empty]),
  ) as Fields;
  return { kind, Account, ...fields, PersonName: fields.EmpName };
}

const sexOf = (code?: number) => (code === 1 ? 'M' : code === 0 ? 'F' : '');

function employeeUser({ Account, PolicyDetail, Permission, MyInfo, ...record }: BizAccountRecord) {
  const ShareCode = MyInfo?.Result?.Account?.ShareCode;
  const user = userOf('employee', Account, { ...record, OUSubTypeCode: 'US4', ShareCode });
  return { ...user, PolicyDetail, Permission };
}

const travellerUser = (account: TravellerAccount) =>
  userOf('traveller', account.UserCode, {
    EmpCode: account.PersonCode,
    EmpName: account.PersonName,
    FirstNameEn: account.FirstNameEN,
    LastNameEn: account.LastNameEN,
    Sex: sexOf(account.Sex),
    Phone: account.Phone,
    Email: account.Email,
    CorpCode: account.CompanyCode,
    CorpName: account.CompanyName,
    DeptCode: account.DepartmentCode,
    DeptName: account.DepartmentName,
    OUSubTypeCode: account.OUSubTypeCode,
    ShareCode: account.ShareCode,
  });

/** Both records of him may still be on their way, as after a restart. */
function adviserUser(userCode: string) {
  const staff = UtilFunc.getStaffInfo();
  const { loginUserResult: login } = session;
  const detail = login.DetailInfo;
  return userOf('adviser', userCode, {
    EmpCode: staff.PersonCode || login.PersonCode,
    EmpName: staff.StaffName || login.Name,
    FirstNameEn: detail?.FirstNameEn,
    LastNameEn: detail?.LastNameEn,
    Sex: sexOf(staff.Sex ?? login.Sex),
    Phone: staff.WorkPhone || detail?.StaffWorkPhone,
    Email: staff.Email || login.Email,
    CorpCode: staff.CompanyCode || detail?.CompanyCode,
    CorpName: staff.CompanyName || detail?.CompanyName,
    DeptCode: detail?.Department,
    DeptName: staff.DepartmentName || detail?.DepartmentName,
    OUSubTypeCode: staff.OUSubTypeCode || login.OrganizaType,
    ShareCode: login.ShareCode,
  });
}
