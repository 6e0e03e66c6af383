import { answerOf, changeOrFail, reasonOf, Refused } from '@/net/answers';
import { OrderInfo, type PlacedOrder } from '@/net/services/OrderInfo';
import { Alert } from '@/platform/Alert';
import { log } from '@/platform/log';
import { stillStands } from '../../trade/stillStands';
import { ApplicationState, changeState } from '../applicationState';
import { markUsed } from '../coupons';
import { trackOrder } from '../trackOrder';
import type { OrderRecord, Step } from './orderRecords';

type FollowUp = (
  record: OrderRecord,
  order: PlacedOrder,
  /** Its booker is here, and has not heard yet that this doesn't work. */
  mayComplain: boolean,
) => Promise<boolean>;

const NOT_MARKED = '出差申请未能标记为已使用，请勿再次预订';

/** What an order that was cancelled meanwhile has given back can be used once more. */
async function isOver({ BookerID }: OrderRecord, { SOShortNr: TradeID }: PlacedOrder) {
  const { Result } = await answerOf(() => OrderInfo.getSimTrade({ TradeID, BookerID }));
  return !stillStands(Result.Trade);
}

const markApplication: FollowUp = async (record, order, mayComplain) => {
  const mark = () => changeState(record.application!.ID, ApplicationState.used);
  try {
    // Once more where it was not done, lest the trip be booked twice.
    if (!(await isOver(record, order))) await changeOrFail(async () => (await mark()) ?? mark());
    return true;
  } catch (error) {
    if (mayComplain) Alert.alert('', reasonOf(error) || NOT_MARKED);
    return false;
  }
};

/** The order knows of its coupon, too: nobody is told when this fails, and a refusal is the last word. */
const markCoupon: FollowUp = async (record, order) => {
  try {
    if (await isOver(record, order)) return true;
    await markUsed(record.coupon!).catch(unlessRefused);
    return true;
  } catch (error) {
    log.debug('The coupon is not marked as used', error);
    return false;
  }
};

function unlessRefused(error: unknown) {
  if (!(error instanceof Refused)) throw error;
}

const count: FollowUp = async ({ BookerID, countedAs, total }, order) => {
  trackOrder(BookerID, countedAs!, order, total);
  return true;
};

/** Each answers whether it is done; its approvers are told by an `ApproverNotice`. */
export const followUps: Record<Exclude<Step, 'approvers'>, FollowUp> = {
  count,
  coupon: markCoupon,
  application: markApplication,
};
