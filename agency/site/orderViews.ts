/*
 * Turns a booked order into HTML for the pages that show or collect its money. Totals and status
 * come from summaryOf, while paidAt marks a payment that is on its way; together they decide
 * whether a pay button appears. The optional extra content lets a caller put its own link or text
 * into the first card.
 */
import { html } from 'hono/html';
import { couponAmount, type BookedOrder } from '../orders/bookedOrder';
import { summaryOf } from '../orders/summary';
import { icon } from './icon';
import { page, rows, type Html } from './layout';

/**
 * The departure is cut to 16 characters, from the year to the minute, and its T becomes a space.
 * Empty parts are dropped before joining, so a product without a date shows its status with no
 * stray dot.
 */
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

/** Whether it waits for a payment, and none is on its way. */
export const isDue = (order: BookedOrder) => summaryOf(order).IsPayable && !order.paidAt;

/** What an order still owes, with a button that pays it. */
export const duePage = (title: string, order: BookedOrder, more?: Html) => {
  const { BalanceAmount, StatusName } = summaryOf(order);
  // The form below has no action and posts to the address it was shown at, so each route that
  // shows this page with a button needs a POST handler too.
  const canPay = isDue(order);
  return page(title, `订单号 ${order.SOShortNr}`, [
    html`<section class="card middle">
      <p>${canPay ? '应付金额' : order.paidAt ? '支付处理中' : StatusName}</p>
      <p class="amount">¥${BalanceAmount}</p>
      ${canPay && html`<form method="post"><button class="button">确认支付</button></form>`} ${more}
    </section>`,
    products(order),
  ]);
};

/** What an order costs beside its products, and what it is cheaper by. */
function extras({ ProductSalesOrders }: BookedOrder) {
  // Fees and coupons are taken only from products of type 1; a fee on another product gets no line
  // here.
  const booked = ProductSalesOrders.filter(({ PSOTypeID }) => PSOTypeID === 1);
  const fees = booked.flatMap(({ PSOExtraFeeItems = [] }) => PSOExtraFeeItems);
  // A coupon amount of 0 gives no line. With a fee of 20 and a coupon of 100 the lines read ¥20
  // and -¥100.
  const coupon = couponAmount(booked);
  return [
    ...fees.map(({ Amount }) => ({ title: '快递费', price: `¥${Amount}` })),
    ...(coupon ? [{ title: '现金券', price: `-¥${coupon}` }] : []),
  ];
}

/** Where an order stands, what is in it, and its money. */
export const orderCards = (order: BookedOrder, more?: Html) => {
  const { StatusName, TotalAmount, ReceivedAmount, BalanceAmount } = summaryOf(order);
  // Owing nothing is not enough for the check mark: with 0 received of a total of 1000 and a
  // balance of 0, the second comparison fails.
  const isPaid = BalanceAmount === 0 && ReceivedAmount === TotalAmount;
  return [
    html`<section class="card middle">
      ${isPaid && html`<i class="done">${icon('check-circle')}</i>`}
      <h2>${order.paidAt ? '支付处理中' : StatusName}</h2>
      ${more}
    </section>`,
    products(order),
    rows([
      ...extras(order),
      { title: '订单总额', price: `¥${TotalAmount}` },
      { title: '已付', price: `¥${ReceivedAmount}` },
      { title: '待付', price: `¥${BalanceAmount}` },
    ]),
  ];
};

export const detailPage = (order: BookedOrder, more?: Html) =>
  page('订单详情', `订单号 ${order.SOShortNr}`, orderCards(order, more));
