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

/** What is behind a number of another kind: 6 stands for an order, whose own number comes with it. */
export const orderNrByNrGet = restCall<
  { SourceTypeID: number; OrderShortNr: string },
  { Nr: string; InputIDType: 4; OutputIDType: 1 }
>('ABIS.OrderNrByNrGet');
