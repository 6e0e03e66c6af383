import { restCall } from '@/net/facade';

/** For the one who booked, as long as the order is open. */
export const salesOrderCancel = restCall<object, { SOShortNr: string; OperatorUserCode: string }>(
  'ABIS.SalesOrderCancel',
);

export const psoCustomerActuallyApprovalAdd = restCall<
  /** `Flag`: 0 when the decision was entered. The state is the order's own from then on. */
  { Flag: number; CustomerDocStatusID?: number },
  { SOID: number; IsPass: boolean; UserCode: string }
>('Biz3.PSOCustomerActuallyApprovalAdd');

export const travelAdvisoryInfoStatistics = restCall<
  {
    StaffContact: { UserCode: string; StaffName: string; UserAVGScore: number };
    CustomerServiceCount: number;
  },
  { UserCode: string }
>('CRM.TravelAdvisoryInfoStatistics');
