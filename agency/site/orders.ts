/*
 * Serves the order detail page, the payment pages for advisers and the short links. Each entry of
 * the payments table gets a GET that shows what is due and a POST that pays it, then sends the
 * browser to the detail page.
 */
import { Hono } from 'hono';
import type { Env } from '../gateways/serve';
import type { BookedOrder } from '../orders/bookedOrder';
import { pay } from '../orders/payment';
import { refuse } from '../refusal';
import { payPages } from './getPay';
import { detailPage, duePage } from './orderViews';
import { orderOf, ownOrderOf, type Visit } from './ownOrder';

const ORDER_DETAIL = '/biz/orderDetail';

/** Where advisers pay for their customers: always what is still owed. */
const payments: [path: string, order: (visit: Visit) => BookedOrder][] = [
  ['/booking/workerPay/:number', (visit) => orderOf(visit, visit.req.param('number'))],
  ['/travelproducts/pages/book/success', (visit) => orderOf(visit, visit.req.query('id'))],
];

export const orderPages = new Hono<Env>()
  .route('/', payPages)
  .get(ORDER_DETAIL, (visit) =>
    visit.html(detailPage(ownOrderOf(visit, visit.req.query('id'), visit.req.query('booker')))),
  );

// The post takes no path of its own: Hono uses the one of the get before it.
for (const [path, order] of payments)
  orderPages
    .get(path, (visit) => visit.html(duePage('员工信用支付', order(visit))))
    .post((visit) => {
      const due = order(visit);
      pay(due);
      const { SOShortNr: id, BookerID: booker } = due;
      // Status 303 makes the browser fetch the detail page with GET, so reloading it does not pay
      // again. The booker goes along because ownOrderOf refuses an order without its matching
      // code.
      return visit.redirect(`${ORDER_DETAIL}?${new URLSearchParams({ id, booker })}`, 303);
    });

orderPages.get('/s/:name', (visit) => {
  const address = visit.get('sandbox').data.shortLinks.get(visit.req.param('name'));
  return visit.redirect(address ?? refuse('这个链接已失效'));
});
