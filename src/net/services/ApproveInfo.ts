import { restCall } from '../facade';
import { loggedCall } from '../loggedCall';

/** Which orders need approval, and the roles that approve, one after the other. */
export interface ApproveRule {
  ID: number;
  Name: string;
  ApproveContent: {
    /** No order does. */
    NoNeed?: boolean;
    /** Those that go against the travel policy. */
    ViolationApproval?: boolean;
    /** Those with travellers who are no employees. */
    HasPassenger?: boolean;
    PersonalPayment?: boolean;
    CompanyMonthPayment?: boolean;
    CompanyPayment?: boolean;
    CompanyCashAccount?: boolean;
  };
  Roles: { ID: number; SeqNr: number; Name: string }[];
}

interface ApprovalUser {
  UserCode: string;
  PersonCode: string;
}

/** For travellers named by the company, its own list of approvers stands in for the rules. */
export interface CompanyApproval {
  ApproveContent: {
    /** Product categories. */
    ApplyProducts: number[];
    /** Whose journeys it is about. */
    ApprovalUsers: ApprovalUser[];
    /** Who approves, step by step. */
    ApprovalPersons: { SeqNr: number; ApprovalUsers: ApprovalUser[] }[];
  };
}

/** One step of the way that an order takes to its approval. */
export interface ApproveRoutingPlan {
  SOID: number | string;
  RoleID: number;
  RoleName: string;
  SeqNr: number;
  CusApproveRoleUsers: { UserCode: string }[];
}

export class ApproveInfo {
  static getApproveRule = restCall<{ ApproveRules: ApproveRule[] }, { CompanyCode: string }>(
    'Biz3.CustomerApproveByCondition',
  );
  static getCustomerCompanyApproveByCompCode = loggedCall<
    { CusCompanyApproves: CompanyApproval[] },
    { CompanyCode: string }
  >('Biz3.CustomerCompanyApproveByCompCode');
  /** The rules that apply to an account. */
  static getCusApproveUserByUserCode = loggedCall<
    { ApproveRules: ApproveRule[] },
    { UserCodes: string }
  >('Biz3.CusApproveUserByUserCode');
  static addPSOCustomerApproveRouting = loggedCall<
    unknown,
    { CusApproveRoutingPlans: ApproveRoutingPlan[] }
  >('Biz3.PSOCustomerApproveRoutingAdd');
}
