import { Hono, type Context } from 'hono';
import { html } from 'hono/html';
import type { Env } from '../gateways/serve';
import type { BookedOrder } from '../orders/bookedOrder';
import { pay } from '../orders/payment';
import { findOrder } from '../orders/search';
import { summaryOf } from '../orders/summary';
import { refuse } from '../refusal';
import { icon } from './icon';
import { page, rows } from './layout';

type Visit = Context<Env>;

const ORDER_DETAIL = '/biz/orderDetail';

const orderOf = (visit: Visit, number = '') =>
  findOrder(visit.get('sandbox').data.bookedOrders, number) ?? refuse('没有找到这个订单');

/** Customers find an order only with the code of its booker. */
const ownOrderOf = (visit: Visit, number?: string, booker?: string) => {
  const order = orderOf(visit, number);
  return order.BookerID === booker ? order : refuse('没有找到这个订单');
};

const products = ({ ProductSalesOrders }: BookedOrder) =>
  rows(
    ProductSalesOrders.map((one) => ({
      title: one.Intro,
      note: [one.FirstDepartureDate?.slice(0, 16).replace('T', ' '), one.CustomerDocStatusCName]
        .filter(Boolean)
        .join(' · '),
      price: `¥${one.TotalAmount}`,
    })),
  );

const duePage = (title: string, order: BookedOrder) => {
  const { IsPayable, BalanceAmount, StatusName } = summaryOf(order);
  return page(title, `订单号 ${order.SOShortNr}`, [
    html`<section class="card middle">
      <p>${IsPayable ? '应付金额' : StatusName}</p>
      <p class="amount">¥${BalanceAmount}</p>
      ${IsPayable && html`<form method="post"><button class="button">确认支付</button></form>`}
    </section>`,
    products(order),
  ]);
};

const detailPage = (order: BookedOrder) => {
  const { StatusName, TotalAmount, ReceivedAmount, BalanceAmount } = summaryOf(order);
  return page('订单详情', `订单号 ${order.SOShortNr}`, [
    html`<section class="card middle">
      ${BalanceAmount === 0 && html`<i class="done">${icon('check-circle')}</i>`}
      <h2>${StatusName}</h2>
    </section>`,
    products(order),
    rows([
      { title: '订单总额', price: `¥${TotalAmount}` },
      { title: '已付', price: `¥${ReceivedAmount}` },
      { title: '待付', price: `¥${BalanceAmount}` },
    ]),
  ]);
};

/** Where orders are paid: always what they still owe, whatever the address says. */
const payments: [path: string, title: string, order: (visit: Visit) => BookedOrder][] = [
  [
    '/GetPay.aspx',
    '支付订单',
    (visit) => ownOrderOf(visit, visit.req.query('OrderId'), visit.req.query('PayLoginAccount')),
  ],
  [
    '/booking/workerPay/:number',
    '员工信用支付',
    (visit) => orderOf(visit, visit.req.param('number')),
  ],
  [
    '/travelproducts/pages/book/success',
    '员工信用支付',
    (visit) => orderOf(visit, visit.req.query('id')),
  ],
];

export const orderPages = new Hono<Env>().get(ORDER_DETAIL, (visit) =>
  visit.html(detailPage(ownOrderOf(visit, visit.req.query('id'), visit.req.query('booker')))),
);

for (const [path, title, order] of payments)
  orderPages
    .get(path, (visit) => visit.html(duePage(title, order(visit))))
    .post((visit) => {
      const due = order(visit);
      pay(due);
      const { SOShortNr: id, BookerID: booker } = due;
      return visit.redirect(`${ORDER_DETAIL}?${new URLSearchParams({ id, booker })}`, 303);
    });

orderPages.get('/s/:name', (visit) => {
  const address = visit.get('sandbox').data.shortLinks.get(visit.req.param('name'));
  return visit.redirect(address ?? refuse('这个链接已失效'));
});
