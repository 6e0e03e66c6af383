import { answerOf, done, reasonOf, Refused } from '@/net/answers';
import { OrderInfo, type PlacedOrder } from '@/net/services/OrderInfo';
import { Alert } from '@/platform/Alert';
import { log } from '@/platform/log';
import { stillStands } from '../../trade/stillStands';
import { ApplicationState, changeState } from '../applicationState';
import { markUsed } from '../coupons';
import { trackOrder } from '../trackOrder';
import type { OrderRecord, Step } from './orderRecords';

interface Round {
  order: PlacedOrder;
  /** Long after the order was placed: it may have been cancelled since. */
  isLate: boolean;
  /** Its booker is here, and has not heard yet that this doesn't work. */
  mayComplain: boolean;
}

const NOT_MARKED = '出差申请未能标记为已使用，请勿再次预订';

async function markApplication(
  { application, BookerID }: OrderRecord,
  { order, isLate, mayComplain }: Round,
) {
  const isOver = async () => {
    const request = { TradeID: order.SOShortNr, BookerID };
    return !stillStands((await answerOf(() => OrderInfo.getSimTrade(request))).Result.Trade);
  };
  const mark = () => changeState(application!.ID, ApplicationState.used);
  try {
    if (isLate && (await isOver())) return true;
    // Once more where it was not done, lest the trip be booked twice.
    await done(async () => (await mark()) ?? mark());
    return true;
  } catch (error) {
    if (mayComplain) Alert.alert('', reasonOf(error) || NOT_MARKED);
    return false;
  }
}

/** The order knows of its coupon, too: nobody is told when this fails. */
const markCoupon = ({ coupon }: OrderRecord) =>
  markUsed(coupon!).then(
    () => true,
    (error: unknown) => {
      log.debug('The coupon is not marked as used', error);
      return error instanceof Refused;
    },
  );

async function count({ BookerID, countedAs, total }: OrderRecord, { order }: Round) {
  trackOrder(BookerID, countedAs!, order, total);
  return true;
}

/** Each answers whether it is done; its approvers are told by an `ApproverNotice`. */
export const followUps: Record<
  Exclude<Step, 'approvers'>,
  (record: OrderRecord, round: Round) => Promise<boolean>
> = { count, coupon: markCoupon, application: markApplication };
