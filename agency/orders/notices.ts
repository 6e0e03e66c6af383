import type { Data } from '../data';
import { findPerson, type Person } from '../data/people';
import { day } from '../dates';
import type { BookedOrder } from './bookedOrder';
import { upToDate } from './states';

const titles: Record<number, string> = { 2: '订单待审批', 7: '订单审批未通过', 14: '订单已取消' };

/** The two who hear of a business order: who approves it, and who booked it. */
const recipients = ({ approvers, BookerID }: BookedOrder, people: Person[]) =>
  approvers
    .slice(0, 1)
    .flatMap(({ UserCodes }) => [UserCodes[0]!, BookerID])
    .map((code) => findPerson(people, code));

/** Notices about orders that need approval, newest first; only which of them were read is kept. */
export function noticesFor(UserCode: string, { bookedOrders, people, readNotices }: Data) {
  const notices = upToDate(bookedOrders).flatMap((order) => {
    const [product] = order.ProductSalesOrders;
    if (product?.TravelNatureCode !== 'Public') return [];
    const who = recipients(order, people);
    const place = who.findIndex((one) => one.UserCode === UserCode);
    if (place < 0) return [];
    const Id = order.ID * 10 + place;
    const Title = titles[product.CustomerDocStatusID] ?? '订单已通过审批';
    const travellers = order.Passengers.map(({ PassengerName }) => PassengerName).join('、');
    const data = { Title, OrderID: order.SOShortNr, BookerID: order.BookerID };
    return {
      Id,
      Title,
      Content: `${product.Intro} 审批人：${who[0]!.PersonName} 旅客：${travellers}`,
      ContentRawData: Object.entries(data)
        .map(([tag, value]) => `<${tag}>${value}</${tag}>`)
        .join(''),
      SendDate: order.OrderDate,
      // Those of more than ten days ago were read when they came.
      ReadDate: readNotices.get(Id) ?? (order.OrderDate < day(-10) ? order.OrderDate : null),
    };
  });
  return notices.sort((a, b) => b.SendDate.localeCompare(a.SendDate));
}
