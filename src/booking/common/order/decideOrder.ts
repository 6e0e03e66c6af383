import { joined } from '@/components/load/Change';
import { Creation } from '@/components/load/Creation';
import { answerOf, changeOrFail, Refused } from '@/net/answers';
import { OrderInfo, type TradesQuery } from '@/net/services/OrderInfo';
import type { Trade } from '@/net/services/Trade';
import { OrderState } from '../codes';
import { psoCustomerActuallyApprovalAdd } from './requests';

/** Who approves orders, and for which company. */
export interface Approver {
  /** The approver's user code. */
  account: string;
  company: string;
}

/** The orders that wait for an approver, or those that this approver has decided. */
export async function ordersFor(
  { account, company }: Approver,
  which: 'waiting' | 'decided',
  query: TradesQuery,
  signal?: AbortSignal,
) {
  const BookerCompanyCode = company;
  const whose =
    which === 'waiting'
      ? { BookerCompanyCode, PSOCARPUserCode: account }
      : { BookerCompanyCode, PSOCAAUserCode: account };
  return (await answerOf(() => OrderInfo.getBizSimTrades({ ...whose, ...query }, signal))).Result;
}

export const isRefused = ({ Orders }: Trade) => Orders[0]?.StatusID === OrderState.refused;

/** What is known of it after its answer got lost: only that it stands. */
export interface Decision {
  Result?: { CustomerDocStatusID?: number };
}

/** An approver who waits for the answer still hears how the decision stands. */
const ENTRY_SECONDS = 45;

/** Those of which nobody could tell whether they stand. */
const uncertain = new Map<string, Creation<object, Decision>>();

/**
 * Enters a decision. When its answer gets lost, the lists of the approver tell whether it stands: at once,
 * and once more before it is entered again.
 */
export function decideOrder(approver: Approver, { TradeID, InnerID }: Trade, IsPass: boolean) {
  const request = { SOID: InnerID.ID, IsPass, UserCode: approver.account };
  const enter = async () => {
    const reply = await psoCustomerActuallyApprovalAdd(request);
    if (reply?.Code === 0 && reply.Result.Flag !== 0) throw new Refused(reply.Msg ?? '');
    return reply;
  };
  const find = async () => {
    const number = { TradeID, PageNo: 0, PageSize: 1 };
    const [waiting, decided] = await Promise.all([
      ordersFor(approver, 'waiting', number),
      ordersFor(approver, 'decided', number),
    ]);
    const isEntered = decided.Trades.some((one) => isRefused(one) !== IsPass);
    return !waiting.Trades.length && isEntered ? {} : undefined;
  };
  const name = `decision ${JSON.stringify(request)}`;
  return joined(name, async (): Promise<Decision> => {
    const entry =
      uncertain.get(name) ?? new Creation(() => changeOrFail<Decision>(enter, ENTRY_SECONDS), find);
    uncertain.set(name, entry);
    try {
      return (await entry.run({})).made;
    } finally {
      if (!entry.isUncertain) uncertain.delete(name);
    }
  });
}
