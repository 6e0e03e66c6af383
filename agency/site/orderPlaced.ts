import { html } from 'hono/html';
import type { BookedOrder } from '../orders/bookedOrder';
import { findOrder } from '../orders/search';
import { OrderState } from '../orders/states';
import { summaryOf } from '../orders/summary';
import { PAY } from './getPay';
import { icon } from './icon';
import { message, page, type Html } from './layout';
import { isDue, orderCards } from './orderViews';
import type { Visit } from './ownOrder';

/** The page that an order ends on; it is told the order's number, or several as a JSON list. */
export const RESULT = '/booking/ordersucceed';

/** Booking takes a few seconds; then the page can tell how it went. */
const SECONDS_TO_WAIT = '2';

const isBooking = ({ ProductSalesOrders }: BookedOrder) =>
  ProductSalesOrders.some(
    ({ CustomerDocStatusID }) => CustomerDocStatusID === OrderState.submitted,
  );

function next(order: BookedOrder): Html | undefined {
  if (isBooking(order)) return html`<p>正在为您确认，请稍候…</p>`;
  if (!isDue(order)) return undefined;
  const query = new URLSearchParams({ OrderId: order.SOShortNr, PayLoginAccount: order.BookerID });
  return html`<a class="button" href="${PAY}?${query}">去支付</a>`;
}

/** What is booked on the website itself has a number, but is in no book. */
const ownNumber = (number: string) =>
  html`<section class="card middle">
    <i class="done">${icon('check-circle')}</i>
    <p>订单号</p>
    <h2>${number}</h2>
  </section>`;

export function orderPlaced(visit: Visit) {
  const { data } = visit.get('sandbox');
  const numbers = (visit.req.query('id') ?? '')
    .replace(/[^\w,-]/g, '')
    .split(',')
    .filter(Boolean);
  const orders = numbers.map((number) => findOrder(data.bookedOrders, number));
  if (orders.some((order) => order && isBooking(order))) visit.header('Refresh', SECONDS_TO_WAIT);
  const isLost = orders.some(
    (order) => order && summaryOf(order).StatusID === OrderState.reservationFailed,
  );
  return visit.html(
    page(isLost ? '订座失败' : '订单提交成功', `订单号 ${numbers.join('、')}`, [
      ...orders.flatMap((order, place) =>
        order ? orderCards(order, next(order)) : ownNumber(numbers[place]!),
      ),
      html`<section class="card middle">
        <p>顾问会尽快与您确认。</p>
        <button class="button light" data-message="${message('goHome')}">返回应用首页</button>
        <a class="button light" href="/index/home">再逛逛</a>
      </section>`,
    ]),
  );
}
