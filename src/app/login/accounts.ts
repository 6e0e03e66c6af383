/*
 * Turns what sign-in deals with into the forms that others expect: a typed account into a type
 * number, and an account entry into the record with the older field names. Both are pure
 * functions. In the record the `userCode` argument fills the two outer account numbers, while the
 * one inside `DetailInfo` comes from the entry. Email, sex, share code and some others stand both
 * inside and outside, so a changed field may need changing twice.
 */
import { isEmail, isPhoneNumber } from '@/net/checks';
import type { AccountEntry, LoginUserResult } from '@/net/records';

/** What the typed account is to the servers: an e-mail address, a mobile number or anything else. */
export function accountTypeOf(account: string): 1 | 2 | 4 {
  // The e-mail check comes first, so the phone check sees only what failed it.
  if (isEmail(account)) return 1;
  // Text that passes neither check, such as a staff number, gives 4. The value 3 is not in use.
  return isPhoneNumber(account) ? 2 : 4;
}

/** The record that messages, posters and web pages read, in the form that they know. */
export const loginUserResultOf = (userCode: string, entry: AccountEntry): LoginUserResult => ({
  DetailInfo: {
    Names: entry.PersonName,
    LoginName: entry.UserName,
    PassWord: '',
    FirstNameCn: entry.FirstNameCN,
    LastNameCn: entry.LastNameCN,
    FirstNameEn: entry.FirstNameEN,
    LastNameEn: entry.LastNameEN,
    AccountNo: entry.UserCode,
    Birthday: entry.Birthday,
    Sex: entry.Sex,
    StaffWorkPhone: entry.StaffWorkPhone,
    Email: entry.Email,
    CompanyCode: entry.CompanyCode,
    CompanyName: entry.CompanyName,
    Department: entry.DepartmentCode,
    DepartmentName: entry.DepartmentName,
    TeamCode: entry.TeamCode,
    TeamName: entry.TeamName,
    CompanyNo: entry.CompanyNr,
    DepartmentNo: entry.DepartmentNr,
    Person: entry.PersonCode,
    OrganizaType: entry.OUSubTypeCode,
    IsVirtual: entry.IsVirtualAcount,
    ShareCode: entry.ShareCode,
    PetName: entry.PetName,
    SourceTypeCode: entry.SourceTypeCode,
    SourceTypeName: entry.SourceTypeName,
    AccountRegDate: entry.UserRegDate,
    Intro: ' ',
    UserLogo: entry.UserLogo,
    Title: entry.Title,
    CompanyAdminUserCode: entry.CompanyAdminUserCode,
  },
  ACAccountNo: userCode,
  AccountNo: userCode,
  Email: entry.Email,
  Name: entry.PersonName,
  OrganizaType: entry.OUSubTypeCode,
  PersonCode: entry.PersonCode,
  Role: entry.RoleNr,
  Sex: entry.Sex,
  ShareCode: entry.ShareCode,
  DYOriginalURL: entry.DYOriginalURL,
});
