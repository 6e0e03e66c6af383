import { restCall, shaped } from '../facade';
import { code, listOrNone, orNull, record, text, textOrNumber, whole, word } from '../shapes';

/** A way to reach an employee; `Name` is "PHONE" or "Email", in any letter case. */
export interface EmployeeContact {
  Name: string;
  Value: string | null;
  CountryAreaCode?: string | number | null;
}

/** A certificate of an employee; `Name` is its type's code. */
export interface EmployeeProof {
  ProofID?: number | null;
  Name: string;
  CertificateName?: string;
  Value: string | null;
  Issuer?: string | null;
  IssuerDate?: string | null;
  StartDate?: string | null;
  EndDate?: string | null;
}

/** A frequent-flyer card: the name and number of the card, and the airline. */
export interface EmployeeMilescard {
  Name?: string | null;
  Value: string | null;
  Issuer?: string | null;
  EndDate?: string | null;
}

/** An employee of a client company, as a traveller. */
export interface EmployeeRecord {
  PersonCode: string;
  PersonName: string;
  PersonLastNameEN: string;
  PersonFirstNameEN: string;
  /** 0 female, 1 male. */
  Sex: number;
  Birthday: string | null;
  Nationality: string;
  CompanyCode: string;
  CompanyName: string;
  DepartmentCode: string;
  DepartmentName: string;
  PolicyID: number | null;
  PolicyName: string | null;
  CostCenterID: number | null;
  CostCenterName: string | null;
  PersonVips: { DisplayName: string }[];
  Annts: EmployeeContact[];
  Proofs: EmployeeProof[];
  Milescards: EmployeeMilescard[];
  RoleID: number | null;
  ApproveID: number | null;
}

const value = orNull(textOrNumber);

const employees = listOrNone(
  whole<EmployeeRecord>(
    record({
      PersonCode: textOrNumber,
      PersonName: word,
      Birthday: orNull(text),
      Annts: listOrNone(whole<EmployeeContact>(record({ Name: word, Value: value }))),
      Proofs: listOrNone(
        whole<EmployeeProof>(record({ Name: code, Value: value, EndDate: orNull(text) })),
      ),
      Milescards: listOrNone(
        whole<EmployeeMilescard>(record({ Name: value, Issuer: value, Value: value })),
      ),
    }),
  ),
);

export interface EmployeeQuery {
  /** One or several, joined by commas, as in the other codes and ids. */
  PersonCode?: string;
  CompanyCode?: string;
  DepartmentCode?: string | null;
  BizcommissionerUserCode?: string | null;
  /** Part of a name, a telephone number and the like. */
  Condition?: string | null;
  PolicyID?: string | null;
  CostCenterID?: string | number | null;
  PageSize: number;
  /** The number of the page, from 1. */
  PageCount: number;
}

/** What is known of an employee, on its way to the server. */
export interface ClientMan {
  /** Who enters it, by his user code. */
  OperateID: string;
  CompanyCode?: string;
  DepartmentCode?: string | null;
  DepartmentInfo?: string | null;
  Name?: string | null;
  Sex?: 'Female' | 'Male' | null;
  Birthday?: string | null;
  /** The company's own number for him. */
  ThirdPartyID?: string | null;
  LastNameEn?: string | null;
  FirstNameEn?: string | null;
  /** Two letters. */
  Nationality?: string | null;
  PolicyID?: number | null;
  CostCenterID?: number | null;
  CostCenterInfo?: string | null;
  Annts?: EmployeeContact[];
  Proofs?: EmployeeProof[];
  Milescards?: EmployeeMilescard[];
  /** Of a new one, and always empty. */
  LoginName?: null;
  PassWord?: null;
  WorkGroup?: null;
  Position?: null;
  Addrs?: null;
}

/** A new employee, or the changed record of one. */
export interface ClientManRecord {
  RoleID: number | null;
  ApproveID: number | null;
  /** Of a change only: who makes it, and the `PersonCode` of the employee. */
  Account?: string;
  Person?: string;
  ClientMan: ClientMan;
}

/** The form of an account for an employee. */
export interface EmployeeAccountForm {
  Email?: string;
  Phone?: string;
  PersonCode: string;
  PassWord: string;
  RePassWord: string;
  IP: string;
  /** Who opens the account. */
  OperateID: string;
  /** Always empty. */
  OperateId?: '';
  LoginName?: '';
  MemeberCardNo?: '';
}

/** An adviser who is online now. */
export interface StaffContact {
  UserCode: string;
  StaffName: string;
  StaffWorkPhone: string;
  UserCommentScore: { ObjectAVGScore: number };
  UserServiceCount: { CustomerServiceCount: number; FormulaCount: number };
}

export class EmployeeInfo {
  static insertClientManInfo = restCall<{ PersonCode: string }, ClientManRecord>(
    'Base.InsertClientManInfo',
  );
  static getList = shaped(
    restCall<{ EmployeeInfos: unknown; RowCount: number }, EmployeeQuery>(
      'Biz3.EmployeeByCondition',
    ),
    ({ EmployeeInfos, RowCount }) => ({ RowCount, EmployeeInfos: employees(EmployeeInfos) }),
  );
  static updateClientManInfo = restCall<unknown, ClientManRecord>('Base.UpdateClientManInfo');
  static establishAccount = restCall<{ Account: string }, EmployeeAccountForm>(
    'CRM.ClientManNoInsert',
  );
  static getOnlineStaffProfileGet = restCall<
    { StaffContacts: StaffContact[] },
    { UserCount: number; BizCommissionerCompanyCode: string }
  >('CRM.OnlineStaffProfileGet');
}
