import { restCall } from '../facade';

export interface Reason {
  ID: number;
  ReasonContent: string;
}

const reasons = restCall<{ Reasons: Reason[] }, { CompanyCode: string }>;

export class ReasonInfo {
  /** Why people travel. */
  static getTravelReasonList = reasons('Biz3.SysTravelReasonGetList');
  /** Why a booking goes against the travel policy. */
  static getPolicyReasonList = reasons('Biz3.SysPolicyReasonGetList');
}
