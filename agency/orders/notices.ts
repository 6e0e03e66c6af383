import type { Data } from '../data';
import { findPerson, type Person } from '../data/people';
import { day } from '../dates';
import type { BookedOrder } from './bookedOrder';
import { upToDate } from './progress';
import { OrderState } from './states';

const titles: Partial<Record<OrderState, string>> = {
  [OrderState.awaitingApproval]: '订单待审批',
  [OrderState.refused]: '订单审批未通过',
  [OrderState.cancelled]: '订单已取消',
};

/** The steps of its approval for which somebody was asked: none follows a refusal. */
const askedSteps = ({ approvers, decisions }: BookedOrder) =>
  approvers.slice(0, decisions.length + (decisions.at(-1)?.IsPass === false ? 0 : 1));

/** When somebody hears of an order: its booker at once, an approver when it is his turn. */
function toldAt(order: BookedOrder, UserCode: string) {
  const { OrderDate, BookerID, decisions } = order;
  if (UserCode === BookerID) return OrderDate;
  const step = askedSteps(order).findIndex(({ UserCodes }) => UserCodes.includes(UserCode));
  return step < 0 ? undefined : (decisions[step - 1]?.OperationDate ?? OrderDate);
}

/** Whoever decided last; those who are asked, as long as the order waits for them. */
function decidedBy(order: BookedOrder, people: Person[]) {
  const last = order.decisions.at(-1);
  const isWaiting =
    order.ProductSalesOrders[0]!.CustomerDocStatusID === OrderState.awaitingApproval;
  const codes = last && !isWaiting ? [last.UserCode] : (askedSteps(order).at(-1)?.UserCodes ?? []);
  return codes.map((code) => findPerson(people, code).PersonName).join('、');
}

/** Notices about orders that need approval, newest first; only which of them were read is kept. */
export function noticesFor(UserCode: string, { bookedOrders, people, readNotices }: Data) {
  const notices = upToDate(bookedOrders).flatMap((order) => {
    const [product] = order.ProductSalesOrders;
    if (product?.TravelNatureCode !== 'Public') return [];
    const SendDate = order.approvers.length ? toldAt(order, UserCode) : undefined;
    if (!SendDate) return [];
    // The place of a person among all of them never changes.
    const everybody = [order.BookerID, ...order.approvers.flatMap(({ UserCodes }) => UserCodes)];
    const Id = order.ID * 100 + everybody.indexOf(UserCode);
    const Title = titles[product.CustomerDocStatusID] ?? '订单已通过审批';
    const travellers = order.Passengers.map(({ PassengerName }) => PassengerName).join('、');
    const data = { Title, OrderID: order.SOShortNr, BookerID: order.BookerID };
    return {
      Id,
      Title,
      Content: `${product.Intro} 审批人：${decidedBy(order, people)} 旅客：${travellers}`,
      ContentRawData: Object.entries(data)
        .map(([tag, value]) => `<${tag}>${value}</${tag}>`)
        .join(''),
      SendDate,
      // Those of more than ten days ago were read when they came.
      ReadDate: readNotices.get(Id) ?? (SendDate < day(-10) ? SendDate : null),
    };
  });
  return notices.sort((a, b) => b.SendDate.localeCompare(a.SendDate));
}
