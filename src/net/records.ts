import type { ApproveRule } from './services/ApproveInfo';
import type { CostDetail } from './services/CostInfo';
import type { EmployeeContact, EmployeeMilescard, EmployeeProof } from './services/EmployeeInfo';
import type { PolicyDetail } from './services/PolicyInfo';
import type { Refusal } from './ServingClient';

/** The account that an adviser signed in with, as the server sent it, but without any password. */
export interface StaffAccount {
  UserCode: string;
  PersonCode?: string;
  /** "INCU" marks internal staff. */
  OrganizaType?: string;
  /** What the adviser typed; an account that signed in by SMS code may lack it. */
  Account?: string;
}

/** An entry of "CRM.AccountInfoByUserCode". */
export interface AccountEntry {
  UserCode: string;
  UserName?: string;
  PersonCode?: string;
  PersonName?: string;
  FirstNameCN?: string;
  LastNameCN?: string;
  FirstNameEN?: string;
  LastNameEN?: string;
  PetName?: string;
  Title?: string;
  Birthday?: string;
  /** 1 male, 0 female. */
  Sex?: number;
  Email?: string;
  StaffWorkPhone?: string;
  UserLogo?: string;
  CompanyCode?: string;
  CompanyName?: string;
  CompanyNr?: string;
  CompanyAdminUserCode?: string;
  DepartmentCode?: string;
  DepartmentName?: string;
  DepartmentNr?: string;
  TeamCode?: string;
  TeamName?: string;
  OUSubTypeCode?: string;
  RoleNr?: string;
  IsVirtualAcount?: boolean;
  ShareCode?: string;
  DYOriginalURL?: string;
  SourceTypeCode?: string;
  SourceTypeName?: string;
  UserRegDate?: string;
}

/** The account of a traveller who signed in to book. */
export interface TravellerAccount extends AccountEntry {
  Phone?: string;
}

export interface AccountInfos extends Refusal {
  AccountInfos?: AccountEntry[];
}

export interface LoginUserDetail {
  Names?: string;
  LoginName?: string;
  /** Always empty. */
  PassWord: '';
  FirstNameCn?: string;
  LastNameCn?: string;
  FirstNameEn?: string;
  LastNameEn?: string;
  AccountNo?: string;
  Birthday?: string;
  /** 1 male, 0 female. */
  Sex?: number;
  StaffWorkPhone?: string;
  Email?: string;
  CompanyCode?: string;
  CompanyName?: string;
  Department?: string;
  DepartmentName?: string;
  TeamCode?: string;
  TeamName?: string;
  CompanyNo?: string;
  DepartmentNo?: string;
  Person?: string;
  OrganizaType?: string;
  IsVirtual?: boolean;
  ShareCode?: string;
  PetName?: string;
  SourceTypeCode?: string;
  SourceTypeName?: string;
  AccountRegDate?: string;
  Intro?: string;
  UserLogo?: string;
  Title?: string;
  CompanyAdminUserCode?: string;
}

/** The signed-in adviser's personal and organisation data; empty while it is not known. */
export interface LoginUserResult {
  DetailInfo?: LoginUserDetail;
  ACAccountNo?: string;
  /** The adviser's user code. */
  AccountNo?: string;
  Email?: string;
  Name?: string;
  OrganizaType?: string;
  PersonCode?: string;
  Role?: string;
  /** 1 male, 0 female. */
  Sex?: number;
  ShareCode?: string;
  /** The address of the picture of the adviser's Douyin code. */
  DYOriginalURL?: string;
}

/** An entry of "CRM.EmployeeGet"; empty while it is not known. */
export interface StaffInfo {
  UserCode?: string;
  PersonCode?: string;
  StaffCode?: string;
  StaffName?: string;
  WorkPhone?: string;
  UserLogo?: string;
  /** His WeChat code: the path of its picture. */
  WXOriginalUrl?: string;
  CompanyCode?: string;
  CompanyName?: string;
  DepartmentName?: string;
  Email?: string;
  Intro?: string;
  Address?: string;
  /** 1 male, 0 female. */
  Sex?: number;
  IMNr?: string;
  OUSubTypeCode?: string;
  /** The customers that he has served, and how they rate him. */
  UserServiceCount?: { CustomerServiceCount?: number };
  UserCommentScore?: { AVGScore?: number };
}

/** What the WeChat sign-in of the phone answers. */
export interface WeChatUserInfo {
  /** -1: it failed. */
  Code?: number;
  openid: string;
  unionid: string;
  nickname: string;
  headimgurl: string;
}

export interface AirportTable {
  AirportCode: string;
  AirportName: string;
}

/** A right of the signed-in user. */
export interface DataAccessPermission {
  SysKey: string;
  ResourcePropertyID?: number;
}

/** How a company lets its people travel. */
interface CompanyRules {
  IsHotel?: boolean | null;
  IsTrain?: boolean | null;
  /** 1: every order is approved by itself. 2: a journey is approved before anything is booked. */
  CompanyApproveTypeID?: 1 | 2 | null;
}

/** All that the agency knows of an employee of a client company. Much of it may be missing. */
export interface BizPerson {
  Account: {
    /** The user code. */
    AccountNo: string;
    /** The name to sign in with. */
    UserName?: string | null;
    PersonCode: string;
    RoleID: number | null;
    RoleName?: string | null;
    Mobile?: string | null;
    Email?: string | null;
    ShareCode?: string | null;
  };
  Information: {
    FullName?: string | null;
    FirstNameEn?: string | null;
    LastNameEn?: string | null;
    Sex?: 'M' | 'F' | '' | null;
    Birthday?: string | null;
    CountryCode?: string | null;
    /** The company's own number for him. */
    ThirdPartyID?: string | null;
  };
  Company: CompanyRules & {
    CompanyCode: string;
    CompanyName: string;
    DepartmentCode?: string | null;
    DepartmentName?: string | null;
    /** With the departments above. */
    DepartmentRootName?: string | null;
  };
  Annts?: EmployeeContact[] | null;
  PolicyDetail?: PolicyDetail | null;
  CostDetail?: CostDetail | null;
  ApproveRule?: ApproveRule | null;
  Proofs?: EmployeeProof[] | null;
  Milescards?: EmployeeMilescard[] | null;
}

export interface BizPersonInfo {
  Result: BizPerson;
  /** The address of his picture, once he has one. */
  UserImage?: string;
}

/** What somebody's role lets him do. */
export interface Permission {
  DataAccessPermissions: DataAccessPermission[];
  /** The departments that a right is about; the right has the same `ResourcePropertyID`. */
  AccessOUs?: { ResourcePropertyID: number; OUCode: string }[] | null;
}

/** The account of an employee of a client company who books, with what his role lets him do. */
export interface BizAccountRecord {
  /** The user code. */
  Account: string;
  CorpCode: string;
  CorpName: string;
  DeptCode: string;
  DeptName: string;
  /** The person code. */
  EmpCode: string;
  EmpName: string;
  FirstNameEn: string;
  LastNameEn: string;
  Sex: 'M' | 'F' | '';
  Email: string;
  Phone: string;
  /** What he can sign in with beside his name. */
  Tel: string;
  PolicyDetail?: PolicyDetail | null;
  Permission: Permission;
  /** He approves what others book. */
  IsWait: boolean;
  /** He may book hotels, and trains. */
  IsHotel: boolean;
  IsTrain: boolean;
  CompanyApproveTypeID: 1 | 2;
  /** The whole record of the person; everything above but the rights comes from it. */
  MyInfo: BizPersonInfo;
}

/** Who signed in last for a client company: offered again at the next sign-in. */
export interface BizLoginRecord {
  /** What he signed in with. */
  Account: string;
  /** Always empty. */
  Password: '';
  /** The user code. */
  AccountNo: string;
  Name: string;
  PersonCode: string;
}
