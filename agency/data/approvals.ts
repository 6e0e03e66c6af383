/** The roles of a company's employees. The agency gives them ids of its own for each company. */
export const roles = [
  { ID: 20, RoleName: '差旅预订人', CompanyCode: 'C5001' },
  { ID: 21, RoleName: '普通员工', CompanyCode: 'C5001' },
  { ID: 22, RoleName: '部门经理', CompanyCode: 'C5001' },
  { ID: 23, RoleName: '财务总监', CompanyCode: 'C5001' },
  { ID: 24, RoleName: '行政助理', CompanyCode: 'C5001' },
  { ID: 30, RoleName: '差旅预订人', CompanyCode: 'C5002' },
  { ID: 31, RoleName: '普通员工', CompanyCode: 'C5002' },
  { ID: 32, RoleName: '部门经理', CompanyCode: 'C5002' },
  { ID: 33, RoleName: '财务总监', CompanyCode: 'C5002' },
];

/** Whose approval a rule asks for, in order. */
const steps = (...ids: number[]) =>
  ids.map((ID, index) => ({
    ID,
    SeqNr: index + 1,
    Name: roles.find((role) => role.ID === ID)!.RoleName,
  }));

const nothing = {
  NoNeed: false,
  ViolationApproval: false,
  HasPassenger: false,
  PersonalPayment: false,
  CompanyMonthPayment: false,
  // Two names for payment by the company at once: some callers read the one, some the other.
  CompanyPayment: false,
  CompanyCashAccount: false,
};

const byCompany = { CompanyMonthPayment: true, CompanyPayment: true, CompanyCashAccount: true };

export const approveRules = [
  {
    ID: 71,
    Name: '超标需部门经理审批',
    CompanyCode: 'C5001',
    ApproveContent: { ...nothing, ViolationApproval: true, HasPassenger: true },
    Roles: steps(22),
  },
  {
    ID: 72,
    Name: '公司付款需两级审批',
    CompanyCode: 'C5001',
    ApproveContent: { ...nothing, ...byCompany, ViolationApproval: true },
    Roles: steps(22, 23),
  },
  {
    ID: 73,
    Name: '无需审批',
    CompanyCode: 'C5001',
    ApproveContent: { ...nothing, NoNeed: true },
    Roles: [],
  },
  {
    ID: 81,
    Name: '出差申请两级审批',
    CompanyCode: 'C5002',
    ApproveContent: { ...nothing, ...byCompany, ViolationApproval: true, HasPassenger: true },
    Roles: steps(32, 33),
  },
];

/** For the journeys of these people the company names the approvers itself. */
export const companyApproves = [
  {
    CompanyCode: 'C5001',
    ApproveContent: {
      ApplyProducts: [2, 3, 8, 9],
      ApprovalUsers: [{ UserCode: '500003', PersonCode: '600003', Name: '郑伟民' }],
      ApprovalPersons: [
        { SeqNr: 1, ApprovalUsers: [{ UserCode: '500002', PersonCode: '600002', Name: '林婉清' }] },
      ],
    },
  },
];
