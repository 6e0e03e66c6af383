/*
 * Serves what client companies have set up for travel: employees, cost centres, policies, reasons
 * and rules of approval. Most answers are rows of shared lists narrowed to one company. The last
 * methods deal with orders: one names the approvers, another records a decision, and a third shows
 * the route. Approvers are given by `UserCode` and looked up among the people, so an unknown one
 * is refused.
 */
import type { Data } from '../data';
import { approveRules, companyApproves } from '../data/approvals';
import { findCompany } from '../data/companies';
import { employeeInfo, type Employee } from '../data/employees';
import { findPerson } from '../data/people';
import { findPolicy, policiesOf } from '../data/policies';
import { companyInsurance } from '../data/insurance';
import { policyReasons, travelReasons } from '../data/reasons';
import { finder } from '../data/search';
import { codes, flag, id, ids, list, optional, record, text, whole } from '../fields';
import { newId } from '../ids';
import { rest, type Method, type Methods } from '../method';
import { approvalRoute, decideOrder, nameApprovers } from '../orders/approval';
import { upToDate } from '../orders/progress';
import { summaryOf } from '../orders/summary';
import { page } from '../paging';
import { refuse } from '../refusal';

const within = <T extends { CompanyCode: string }>(rows: T[], code: string) =>
  rows.filter(({ CompanyCode }) => CompanyCode === code);

/** The same for every company, but only for companies. */
const forCompanies = (answer: object): Method =>
  rest({ CompanyCode: text }, ({ CompanyCode }) => {
    // Called only so that an unknown company is refused; its result is not needed.
    findCompany(CompanyCode);
    return answer;
  });

/** Whether what was typed names the employee. */
const isMeant = (employee: Employee, has: ReturnType<typeof finder>) =>
  [
    employee.PersonName,
    `${employee.PersonLastNameEN}${employee.PersonFirstNameEN}`,
    `${employee.PersonLastNameEN} ${employee.PersonFirstNameEN}`,
    employee.ThirdPartyID,
    ...employee.Annts.map(({ Value }) => Value),
  ].some(has);

/**
 * No list, or an empty one, sets no limit. Values are turned into text because the wanted ones are
 * texts: a `PolicyID` of 7 matches "7".
 */
const isAmong = (wanted: string[] | undefined, value: string | number | null) =>
  !wanted?.length || wanted.includes(String(value));

/**
 * Searches what `upToDate` gives back instead of the stored orders, so a decision is made on an
 * order's present state.
 */
const orderByID = ({ bookedOrders }: Data, SOID: number) =>
  upToDate(bookedOrders).find(({ ID }) => ID === SOID) ?? refuse('没有找到这个订单');

/** What the client companies of the agency have set up for their journeys. */
export const companyMethods: Methods = {
  EmployeeByCondition: rest(
    {
      PersonCode: optional(codes),
      CompanyCode: optional(text),
      DepartmentCode: optional(codes),
      Condition: optional(text),
      PolicyID: optional(ids),
      CostCenterID: optional(ids),
      PageSize: whole,
      PageCount: whole,
    },
    (query, { data }) => {
      // An empty list of people stands for nobody, never for everybody.
      if (!query.CompanyCode && !query.PersonCode) refuse('请指定公司或员工');
      const has = finder(query.Condition);
      // `PersonCode` does not go through `isAmong`, which takes an empty list for no limit. Here
      // an empty array is truthy and includes nobody, so it finds no one.
      const found = data.employees.filter(
        (one) =>
          (!query.PersonCode || query.PersonCode.includes(one.PersonCode)) &&
          (!query.CompanyCode || one.CompanyCode === query.CompanyCode) &&
          isAmong(query.DepartmentCode, one.DepartmentCode) &&
          isAmong(query.PolicyID, one.PolicyID) &&
          isAmong(query.CostCenterID, one.CostCenterID) &&
          isMeant(one, has),
      );
      // Only the employees on the page are written out in full, while `RowCount` counts all that
      // were found.
      return {
        EmployeeInfos: page(found, query.PageSize, query.PageCount).map((one) =>
          employeeInfo(one, data.costCenters),
        ),
        RowCount: found.length,
      };
    },
  ),

  CostGetList: rest({ CompanyCode: text }, ({ CompanyCode }, { data }) => ({
    CostDetails: within(data.costCenters, CompanyCode),
  })),
  CostInsert: rest(
    { CompanyCode: text, CostName: text, Remark: optional(text), CreateUser: text },
    ({ CompanyCode, CostName, Remark = '', CreateUser }, { data }) => {
      findCompany(CompanyCode);
      // Both lookups are there for their refusals: a cost centre needs a known company and a known
      // creator, though the creator is not stored.
      findPerson(data.people, CreateUser);
      if (!CostName.trim()) refuse('请输入成本中心名称');
      // Names are compared exactly and within one company, so two companies may use the same name.
      if (within(data.costCenters, CompanyCode).some((one) => one.CostName === CostName)) {
        refuse('该成本中心已存在');
      }
      const CostID = newId();
      // Goes to the front, so `CostGetList` shows the newest first.
      data.costCenters.unshift({ CostID, CostName, CompanyCode, Remark });
      return { CostID };
    },
  ),

  PolicyGetList: rest({ CompanyCode: text }, ({ CompanyCode }) => ({
    PolicyDetails: policiesOf(CompanyCode).map(({ PolicyID, PolicyName }) => ({
      PolicyID,
      PolicyName,
    })),
  })),
  PolicyByIDGet: rest({ PolicyID: whole }, ({ PolicyID }) => ({
    PolicyDetail: findPolicy(PolicyID),
  })),

  SysTravelReasonGetList: forCompanies({ Reasons: travelReasons }),
  SysPolicyReasonGetList: forCompanies({ Reasons: policyReasons }),
  ProductConfigureGet: forCompanies({ ProductConfigures: [{ Content: companyInsurance }] }),

  CustomerApproveByCondition: rest({ CompanyCode: text }, ({ CompanyCode }) => ({
    ApproveRules: within(approveRules, CompanyCode),
  })),
  CustomerCompanyApproveByCompCode: rest({ CompanyCode: text }, ({ CompanyCode }) => ({
    CusCompanyApproves: within(companyApproves, CompanyCode),
  })),
  CusApproveUserByUserCode: rest({ UserCodes: codes }, ({ UserCodes }, { data }) => {
    // Somebody without an employee record or without a rule adds undefined or null, which matches
    // no rule's ID.
    const rules = UserCodes.map((code) => {
      const { PersonCode } = findPerson(data.people, code);
      return data.employees.find((one) => one.PersonCode === PersonCode)?.ApproveID;
    });
    // Filtering the rules rather than mapping the users gives each rule once, even when several
    // users share it.
    return { ApproveRules: approveRules.filter(({ ID }) => rules.includes(ID)) };
  }),

  /** An approver decides on an order; `Flag` 0 is a success. */
  PSOCustomerActuallyApprovalAdd: rest(
    { SOID: id, IsPass: flag, UserCode: text },
    ({ SOID, IsPass, UserCode }, { data }) => {
      const order = orderByID(data, SOID);
      decideOrder(order, data, UserCode, IsPass);
      // The status is read after the decision, so the answer already reflects it.
      return { Flag: 0, CustomerDocStatusID: summaryOf(order).StatusID };
    },
  ),

  /**
   * The way of an order to its approval: without one nobody is asked. An app that has lost the answer
   * names it once more, which changes nothing.
   */
  PSOCustomerApproveRoutingAdd: rest(
    {
      CusApproveRoutingPlans: list(
        record({
          SOID: id,
          RoleID: whole,
          RoleName: text,
          SeqNr: whole,
          CusApproveRoleUsers: list(record({ UserCode: text })),
        }),
      ),
    },
    ({ CusApproveRoutingPlans: plans }, { data }) => {
      if (!plans.length) refuse('缺少审批步骤');
      // All steps are read and checked before the loop below changes anything: a missing approver
      // or unknown order in the last plan refuses the request before the first order is touched.
      const steps = plans.map(({ SOID, SeqNr, RoleName, CusApproveRoleUsers }) => {
        if (!CusApproveRoleUsers.length) refuse(`审批步骤“${RoleName}”没有审批人`);
        const UserCodes = CusApproveRoleUsers.map(
          (one) => findPerson(data.people, one.UserCode).UserCode,
        );
        return { order: orderByID(data, SOID), step: { SeqNr, RoleName, UserCodes } };
      });
      // Groups the steps by order, so each order gets its whole way in one call. Plans for the
      // orders 1, 1 and 2 lead to two calls, with two steps and one. The `Set` compares objects,
      // so `orderByID` must return the same object each time for the same `SOID`.
      for (const order of new Set(steps.map((one) => one.order))) {
        const way = steps.filter((one) => one.order === order).map(({ step }) => step);
        nameApprovers(order, way);
      }
    },
  ),

  /** By the id of the first product of an order. */
  PSOCusApproveRoutingBySOID: rest({ PSOID: id }, ({ PSOID }, { data }) => {
    // Only the first product counts: the id of an order's second product finds nothing and is
    // refused below.
    const order = data.bookedOrders.find(({ ProductSalesOrders: [first] }) => first?.ID === PSOID);
    return {
      CusApproveRoutings: approvalRoute(order ?? refuse('没有找到这个订单'), data.people),
    };
  }),
};
