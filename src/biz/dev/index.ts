/*
 * Gathers the examples of this area for the gallery, and the properties with which its screens can
 * be opened on their own. Galleries come from the neighbouring modules under their titles; the
 * properties are keyed by screen name, and callbacks among them mostly do nothing. The screens for
 * employees are worked out from bizScreens rather than listed.
 */
import type { AreaExamples } from '@/components/dev/Examples';
import { Toast } from '@/components/Toast';
import type { ScreenName } from '@/navigation';
import { bizScreens } from '../screens';
import { ClientManInfo } from '../staff/ClientManInfo';
import { approvals } from './approvals';
import { employeeChoices } from './employeeChoices';
import { home } from './home';
import { referenceFlights } from './referenceFlights';
import { staffPickers } from './staffPickers';
import { travellers } from './travellers';

/** Of 陈立群. */
const colleague = new ClientManInfo({ Account: '500001', CorpCode: 'C5001' }, () => {});

/** Where people sign in, or ask for an account. */
const forAnybody: ScreenName[] = [
  'TravellerLoginPage',
  'Register',
  'ForgetPassword',
  'NewPassword',
  'BindPhone',
  'BizLoginPage',
  'AreaNumber',
  'ApplyAccount',
  'VerAccount',
  'ResetPassword',
];

/**
 * Both employee steps get the same `colleague`, so what one changes in it the other sees.
 * forEmployees takes each name in bizScreens that isn't in forAnybody: a new screen counts as one
 * for employees until it is listed there. NewPassword, for example, has properties here but is
 * left out of forEmployees.
 */
export const examples: AreaExamples = {
  gallery: {
    差旅首页: home,
    旅客登录: travellers,
    员工选择: employeeChoices,
    员工与组织: staffPickers,
    参考行程: referenceFlights,
    审批: approvals,
  },
  properties: {
    NewPassword: { cellPhoneNum: '13600000001', verificationCode: '000000' },
    EmployeeAddWizard: { refresh: () => {} },
    EmployeePolicyStep: { store: colleague, leave: () => {} },
    EmployeeAccountStep: { store: colleague, leave: () => {}, personCode: '610001' },
    AreaNumber: { getAreaNumber: (code: string) => void Toast.info(code) },
    ResetPassword: { account: '13900000001', verCode: '000000', accType: 2 },
    EmployeeSelectPage: { staffData: [], productType: 0 },
    // For 林婉清 and for 何佩珊.
    OrderApprovalListPage: { AccountNo: '500002', CompanyID: 'C5001', RefreshEvent: () => {} },
    ApplicationApprovalListPage: {
      AccountNo: '500005',
      CompanyID: 'C5002',
      RefreshEvent: () => {},
    },
    // Of 周雨桐.
    BusinessTripApplicationListPage: { AccountNo: '500004' },
    BusinessTripApplicationDetailPage: { ID: 600003 },
    UpdataProofInfo: { ProofType: 'PP', ProofName: '护照', ProofNum: '' },
    AddAirCade: { CadeName: '', CadeNum: '', IsAdd: true, Index: -1 },
    EditMyAccountInfo: { Type: 'PHONE', Title: '手机号码', Content: '' },
  },
  forEmployees: (Object.keys(bizScreens) as ScreenName[]).filter(
    (one) => !forAnybody.includes(one),
  ),
};
