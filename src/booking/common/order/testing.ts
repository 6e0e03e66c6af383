import type { BookingUser } from '@/net/bookingUser';
import { OrderInfo } from '@/net/services/OrderInfo';
import { PassengerInfo } from '@/net/services/PassengerInfo';
import type { Submission } from './submission';

/** For tests: orders that 陈立群 places at the local agency. */

export const BOOKER = '500001';

/** As he books: tests add what he may do. */
export const booker = {
  Account: BOOKER,
  EmpName: '陈立群',
  FirstNameEn: 'LIQUN',
  LastNameEn: 'CHEN',
  Phone: '13900000001',
  Email: 'chen@example.com',
  CorpCode: 'C5001',
} as BookingUser;

const segment = {
  DepartureCityCode: 'CAN',
  DepartureCityName: '广州',
  DepartureDate: '2040-05-06',
  ArrivalCityCode: 'BJS',
  ArrivalCityName: '北京',
  ArrivalDate: '2040-05-08',
};

/** His application to travel, which nobody has to approve any more. */
export const approvedApplication = (agency: {
  service: (method: string, args: object) => Promise<Record<string, unknown>>;
}) =>
  agency.service('BIZ.BusinessTripApplicationCU', {
    Action: 1,
    Reason: '拜访客户',
    ApplicantUserCode: BOOKER,
    BTAJourneys: [{ SegmentNr: 1, Route: { Segment: segment, ProductCategoryID: 8 } }],
    BTAApproveRoutingPlans: [],
  });

/** Of his own travellers, each with his first certificate. */
export async function passengers(...names: string[]) {
  const { Passengers } = (await PassengerInfo.getList({ AccountCode: BOOKER }))!.Result;
  return names.map((name) => {
    const one = Passengers.find(({ FullName }) => FullName === name)!;
    return { ...one, defaultCertificate: one.Credentials[0] };
  });
}

export const numberOf = (submission: Submission) => {
  if (submission.status !== 'placed') throw new Error(JSON.stringify(submission));
  return submission.order.SOShortNr;
};

export const read = async (TradeID: string) =>
  (await OrderInfo.getSimTrade({ TradeID, BookerID: BOOKER }))!.Result.Trade;
