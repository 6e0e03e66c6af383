import { restCall } from '../../net/facade';

export const psoCustomerActuallyApprovalAdd = restCall<
  /** 0 when the decision was entered. */
  { Flag: number },
  { SOID: number; IsPass: boolean; UserCode: string }
>('Biz3.PSOCustomerActuallyApprovalAdd');

export const travelAdvisoryInfoStatistics = restCall<
  {
    StaffContact: { UserCode: string; StaffName: string; UserAVGScore: number };
    CustomerServiceCount: number;
  },
  { UserCode: string }
>('CRM.TravelAdvisoryInfoStatistics');
