import { OrderInfo } from '@/net/services/OrderInfo';
import { PassengerInfo } from '@/net/services/PassengerInfo';
import type { Submission } from './submission';

/** For tests: orders that 陈立群 places at the local agency. */

export const BOOKER = '500001';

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
