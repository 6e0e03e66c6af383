import { serviceCall } from '../facade';

/** Applications of employees to travel, and the way they take to their approval. */
export class BusinessTrip {
  static BusinessTripApplicationCU = serviceCall<{ ID?: number }>('BIZ.BusinessTripApplicationCU');
  static BusinessTripApplicationByID = serviceCall<{ Detail?: object }, { ID: number }>(
    'BIZ.BusinessTripApplicationByID',
  );
  static ActuallyApprovalAdd = serviceCall<
    unknown,
    { BTAID: number; UserCode: string; IsPass: boolean; Remark: string }
  >('BIZ.ActuallyApprovalAdd');
  static BTAUpdateStatus = serviceCall<unknown, { ID: number; StatusID: number }>(
    'BIZ.BTAUpdateStatus',
  );
}
