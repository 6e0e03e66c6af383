/*
 * Supplies example calls for accounts, company rules, roles, departments and employees, each with
 * the answer paths to be checked. Several of them write to the agency: they add an employee, open
 * an account, merge one or create a cost item. Where a write needs a record to work on, the
 * example creates or looks it up first, in the chain from `newEmployee` through `newAccount` to
 * the merge. Names and addresses that might clash on a second run carry the current time.
 */
import dayjs from 'dayjs';
import { services } from '@/net/services';
import type { ServiceExamples } from './ServiceExample';

/**
 * `OrderInfo` has no entries in this table; it is used to find an order for the approval routing
 * example.
 */
const {
  AccountInfo,
  ApproveInfo,
  CabinInfo,
  CostInfo,
  DepartmentInfo,
  EmployeeInfo,
  OrderInfo,
  PolicyInfo,
  ReasonInfo,
  RoleInfo,
} = services;

// People and things of the local agency's demo data.
const company = { CompanyCode: 'C5001' };
/**
 * One code serves as account number, user code and operator, so these examples act on and on
 * behalf of the same person.
 */
const booker = '500001';
/**
 * `as const` keeps the type of `ResourceID` at the literal 10; without it the type would widen to
 * number.
 */
const roles = { ResourceID: 10 } as const;

/**
 * Counts from the moment of the call in local time, so dates stay in the future however late the
 * examples are run. On 1 March, `day(3)` gives 4 March of that year.
 */
const day = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

/**
 * Both the example for the insert and the first step of `newAccount`, so each run of either one
 * sends another insert. The name, phone and passport number are the same every time; the
 * passport's end date is about 2.7 years ahead of the call.
 */
const newEmployee = () =>
  EmployeeInfo.insertClientManInfo({
    RoleID: 21,
    ApproveID: 71,
    ClientMan: {
      OperateID: booker,
      ...company,
      DepartmentCode: 'D5101',
      Name: '新同事',
      LastNameEn: 'XIN',
      FirstNameEn: 'TONGSHI',
      Sex: 'Female',
      Birthday: '1998-04-12',
      Annts: [{ Name: 'PHONE', Value: '13800130999', CountryAreaCode: '86' }],
      Proofs: [{ Name: 'PP', Value: 'E12345678', EndDate: day(1000) }],
    },
  });

/**
 * Opens an account in two steps, since the account is tied to a person who must exist beforehand.
 * It is an example by itself and also provides `mergeAccount` with an account that can be given
 * up.
 */
async function newAccount() {
  // Must be awaited before the account is requested, because the person's code comes from this
  // answer.
  const employee = await newEmployee();
  // The time in milliseconds makes the address differ from run to run: at 1700000000000 it begins
  // with `tongshi1700000000000`. If the insert gave no answer, the person's code is sent as an
  // empty string.
  return EmployeeInfo.establishAccount({
    PersonCode: employee?.Result.PersonCode ?? '',
    Email: `tongshi${Date.now()}@example.com`,
    PassWord: 'demo1234',
    RePassWord: 'demo1234',
    IP: '',
    OperateID: booker,
  });
}

/**
 * `mergeAccount` merges a newly opened account into the booker's, so no account that other
 * examples rely on is used up. `externalLoginBind` lists `Msg` as its field: this tells the test
 * to expect a message, where other entries must have an empty one. `getUserFace` takes several
 * accounts in one string, joined by a comma.
 */
const accounts: ServiceExamples = {
  'AccountInfo.checkAccountPhone': [
    () => AccountInfo.checkAccountPhone({ Phone: '13900000001' }),
    'Result.Flag',
  ],
  'AccountInfo.updateAccount': [
    () => AccountInfo.updateAccount({ AccountNo: booker, PetName: '小陈' }),
    'Result.AccountNo',
  ],
  'AccountInfo.getAccount': [
    () => AccountInfo.getAccount({ AccountNo: booker }),
    'Result.Name',
    'Result.ShareCode',
  ],
  'AccountInfo.getAccountInfoByUserCode': [
    () => AccountInfo.getAccountInfoByUserCode({ UserCodes: booker }),
    'AccountInfos.PersonName',
  ],
  'AccountInfo.getAccountInfo': [() => AccountInfo.getAccountInfo([booker]), 'EmpName'],
  'AccountInfo.getUserFace': [
    () => AccountInfo.getUserFace({ Account: `${booker},200001` }),
    'Result.Path',
    'Result.UserFaces.Account',
  ],
  'AccountInfo.getShareTerraceByUID': [
    () => AccountInfo.getShareTerraceByUID({ UID: 'unknown' }),
    'Result.ShareTerrace',
  ],
  'AccountInfo.mergeAccount': [
    async () =>
      AccountInfo.mergeAccount({
        UserCode: booker,
        MergedUserCode: (await newAccount())?.Result.Account,
      }),
    'UserCode',
  ],
  // Refused: nobody has asked for an SMS code.
  'AccountInfo.externalLoginBind': [
    () =>
      AccountInfo.externalLoginBind({
        PhoneNumber: '13900000001',
        AreaCode: '86',
        Provider: 2,
        ProviderName: 'WeChat',
        ProviderUserId: 'demo',
        ProviderNickName: 'demo',
        ProviderUnionId: 'demo',
        SecurityCode: '000000',
      }),
    'Msg',
  ],
};

/**
 * `company` is passed whole where the code is the sole condition and spread where more are needed.
 * `costInsert` puts the time into the name, so repeated runs add differently named items. The
 * mapping, cabin name and policy detail entries list no paths, so their answers are checked just
 * for being truthy and for an empty `Msg`. Paths follow the spelling of the answers, as in
 * `Deparments`; correcting one here would make the test look for a field that is not there.
 */
const companies: ServiceExamples = {
  'CostInfo.getList': [
    () => CostInfo.getList(company),
    'Result.CostDetails.CostID',
    'Result.CostDetails.CostName',
  ],
  'CostInfo.costInsert': [
    () =>
      CostInfo.costInsert({
        ...company,
        CostName: `新项目 ${Date.now()}`,
        Remark: '',
        CreateUser: booker,
      }),
    'Result.CostID',
  ],
  'ApproveInfo.getApproveRule': [
    () => ApproveInfo.getApproveRule(company),
    'Result.ApproveRules.ID',
    'Result.ApproveRules.Name',
  ],
  'ApproveInfo.getCustomerCompanyApproveByCompCode': [
    () => ApproveInfo.getCustomerCompanyApproveByCompCode(company),
    'Result.CusCompanyApproves.ApproveContent.ApplyProducts',
    'Result.CusCompanyApproves.ApproveContent.ApprovalUsers.PersonCode',
    'Result.CusCompanyApproves.ApproveContent.ApprovalPersons.ApprovalUsers.UserCode',
  ],
  'ApproveInfo.getCusApproveUserByUserCode': [
    () => ApproveInfo.getCusApproveUserByUserCode({ UserCodes: booker }),
    'Result.ApproveRules.ApproveContent.ViolationApproval',
    'Result.ApproveRules.Roles.SeqNr',
  ],
  'ApproveInfo.addPSOCustomerApproveRouting': [
    async () => {
      // One order is enough for the routing, hence a page size of 1; pages are counted from 0 in
      // this call.
      const trades = { UserCode: booker, StatusID: 2, PageNo: 0, PageSize: 1 };
      // Looked up at run time, since the order's ID is not among the constants above.
      const waiting = await OrderInfo.getBizSimTrades(trades);
      // The order's `InnerID.ID` becomes the plan's `SOID`. With no answer or an empty `Trades`
      // list it falls back to 0, so the request is still sent. The plan has a single step, `SeqNr`
      // 1, with one user to approve it.
      return ApproveInfo.addPSOCustomerApproveRouting({
        CusApproveRoutingPlans: [
          {
            SOID: waiting?.Result.Trades[0]?.InnerID.ID ?? 0,
            RoleID: 22,
            RoleName: '部门经理',
            SeqNr: 1,
            CusApproveRoleUsers: [{ UserCode: '500002' }],
          },
        ],
      });
    },
  ],
  'RoleInfo.getsUserRole': [
    () => RoleInfo.getsUserRole({ ...roles, ...company }),
    'Result.Roles.ID',
    'Result.Roles.RoleName',
  ],
  'RoleInfo.getUserRoleList': [
    () => RoleInfo.getUserRoleList({ ...roles, RoleIDs: 22, DepartmentCode: 'D5101' }),
    'Result.UserRoles.UserCode',
    'Result.UserRoles.UserName',
  ],
  'PolicyInfo.getList': [
    () => PolicyInfo.getList(company),
    'Result.PolicyDetails.PolicyID',
    'Result.PolicyDetails.PolicyName',
  ],
  'PolicyInfo.getPolicy': [
    () => PolicyInfo.getPolicy({ PolicyID: 41 }),
    'Result.PolicyDetail.PolicyContent.PolicyDomestic.HighestCabin',
    'Result.PolicyDetail.PolicyContent.PolicyInternational.HighestCabin',
    'Result.PolicyDetail.PolicyContent.PolicyHotel.ConfigCityPriceLimits.Cities.Name',
    'Result.PolicyDetail.PolicyContent.PolicyDomesticTrain.BerthClassLimit',
  ],
  'PolicyInfo.getPolicyDetail': [
    () => PolicyInfo.getPolicyDetail(0, { HighestCabin: 'Y', LatestBooking: 3 }),
  ],
  'PolicyInfo.hotelMapping': [() => PolicyInfo.hotelMapping(4)],
  'PolicyInfo.trainMapping': [() => PolicyInfo.trainMapping('rz2')],
  'CabinInfo.getCabinList': [() => CabinInfo.getCabinList(), 'value', 'label'],
  'CabinInfo.getCabinName': [() => CabinInfo.getCabinName('Y')],
  'DepartmentInfo.getList': [
    () => DepartmentInfo.getList({ ...company, DepartmentInvalid: false }),
    'Result.Deparments.DepartmentCode',
    'Result.Deparments.NameCn',
    'Result.Deparments.ParentDepartmentCode',
  ],
  'EmployeeInfo.getList': [
    () => EmployeeInfo.getList({ ...company, Condition: '王', PageSize: 20, PageCount: 1 }),
    'Result.RowCount',
    'Result.EmployeeInfos.PersonCode',
    'Result.EmployeeInfos.PersonLastNameEN',
    'Result.EmployeeInfos.DepartmentName',
    'Result.EmployeeInfos.PolicyName',
    'Result.EmployeeInfos.CostCenterName',
    'Result.EmployeeInfos.Annts.Value',
    'Result.EmployeeInfos.Proofs.Value',
    'Result.EmployeeInfos.Milescards',
  ],
  'EmployeeInfo.insertClientManInfo': [newEmployee, 'Result.PersonCode'],
  'EmployeeInfo.updateClientManInfo': [
    () =>
      EmployeeInfo.updateClientManInfo({
        RoleID: 20,
        ApproveID: 71,
        Account: booker,
        Person: '600001',
        ClientMan: { OperateID: booker, Name: '陈立群', Sex: 'Male' },
      }),
  ],
  'EmployeeInfo.establishAccount': [newAccount, 'Result.Account'],
  'EmployeeInfo.getOnlineStaffProfileGet': [
    () =>
      EmployeeInfo.getOnlineStaffProfileGet({ UserCount: 2, BizCommissionerCompanyCode: 'C5001' }),
    'Result.StaffContacts.StaffName',
    'Result.StaffContacts.StaffWorkPhone',
    'Result.StaffContacts.UserCommentScore.ObjectAVGScore',
    'Result.StaffContacts.UserServiceCount.CustomerServiceCount',
  ],
  'ReasonInfo.getTravelReasonList': [
    () => ReasonInfo.getTravelReasonList(company),
    'Result.Reasons.ID',
    'Result.Reasons.ReasonContent',
  ],
  'ReasonInfo.getPolicyReasonList': [
    () => ReasonInfo.getPolicyReasonList(company),
    'Result.Reasons.ReasonContent',
  ],
};

/** Accounts, companies, their policies and their staff. */
export const staffExamples = { ...accounts, ...companies };
