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
  PolicyDetail?: PolicyDetail;
  Permission: { DataAccessPermissions: DataAccessPermission[] };
  /** The whole record of the person. */
  MyInfo?: { Result?: { Account?: { ShareCode?: string } } };
}
