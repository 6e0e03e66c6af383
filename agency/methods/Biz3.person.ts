/*
 * Joins what the data holds on one employee into a single answer, and turns a company's
 * application for accounts into a mail. The lookup starts from the employee and follows the codes
 * stored there to role, company, policy, cost centre and approval rule. Neither method stores
 * anything itself: one only reads the sandbox's data, the other hands its text to the sandbox to
 * send.
 */
import { approveRules, roles } from '../data/approvals';
import { departmentName, departmentPath, findCompany } from '../data/companies';
import { findEmployee } from '../data/employees';
import { findPolicy } from '../data/policies';
import { oneOf, optional, text } from '../fields';
import { rest, type Methods } from '../method';
import { refuse } from '../refusal';
import { demoSettings } from '../settings';

/**
 * Indexed by an employee's numeric Sex, so the order counts: 0 gives F and 1 gives M.
 */
const sexes = ['F', 'M'];

export const personMethods: Methods = {
  /** All that is known of an employee who has an account. */
  BizPersonGet: rest(
    { Person: text, OrganizaType: oneOf('US4'), OperateID: optional(text) },
    ({ Person }, { data }) => {
      const employee = findEmployee(data.employees, Person);
      // An employee record alone is not enough. Without a person of the same PersonCode the
      // request ends here, so the answer below can read the account unchecked.
      const account =
        data.people.find(({ PersonCode }) => PersonCode === Person) ?? refuse('该员工尚未开通账号');
      const { CompanyCode, DepartmentCode, RoleID, Sex } = employee;
      const { CompanyName, CompanyApproveTypeID, IsHotel, IsTrain } = findCompany(CompanyCode);
      return {
        Account: {
          AccountNo: account.UserCode,
          UserName: account.UserName,
          PersonCode: Person,
          RoleID,
          RoleName: roles.find(({ ID }) => ID === RoleID)?.RoleName ?? null,
          Mobile: account.Phone || null,
          Email: account.Email || null,
          ShareCode: account.ShareCode,
        },
        Information: {
          FullName: employee.PersonName,
          FirstNameEn: employee.PersonFirstNameEN,
          LastNameEn: employee.PersonLastNameEN,
          Sex: Sex === null ? null : sexes[Sex],
          Birthday: employee.Birthday ?? null,
          CountryCode: employee.Nationality,
          ThirdPartyID: employee.ThirdPartyID,
        },
        Company: {
          CompanyCode,
          CompanyName,
          CompanyApproveTypeID,
          IsHotel,
          IsTrain,
          DepartmentCode,
          DepartmentName: departmentName(DepartmentCode),
          DepartmentRootName: departmentPath(DepartmentCode),
        },
        Annts: employee.Annts,
        PolicyDetail: employee.PolicyID && findPolicy(employee.PolicyID),
        CostDetail: data.costCenters.find(({ CostID }) => CostID === employee.CostCenterID) ?? null,
        ApproveRule: approveRules.find(({ ID }) => ID === employee.ApproveID) ?? null,
        Proofs: employee.Proofs,
        Milescards: employee.Milescards,
      };
    },
  ),

  /** A company that wants accounts for its people; the sales staff hears of it by mail. */
  BIZCompanyApplyCU: rest(
    {
      ID: optional(text),
      CustomerCompanyName: text,
      ContactPerson: text,
      ContactMobile: text,
      ContactEmail: text,
      Content: optional(text),
    },
    ({ ID: _new, ...form }, sandbox) => {
      // Content is split off because it may be blank. Each of the other fields has to hold more
      // than spaces.
      const { Content = '', ...required } = form;
      if (Object.values(required).some((value) => !value.trim())) refuse('请填写完整的申请信息');
      // An empty Content is dropped, so the mail's text does not end in a separator with nothing
      // after it.
      const lines = [...Object.values(required), Content].filter(Boolean);
      sandbox.send(demoSettings().serviceMail, `企业差旅开户申请：${lines.join('，')}`);
    },
  ),
};
