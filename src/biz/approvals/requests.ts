import { restCall } from '@/net/facade';

export const psoCustomerActuallyApprovalAdd = restCall<
  /** 0 when the decision was entered. */
  { Flag: number },
  { SOID: number; IsPass: boolean; UserCode: string }
>('Biz3.PSOCustomerActuallyApprovalAdd');
