import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Env } from '../gateways/serve';
import { pay } from '../orders/payment';
import { OrderState } from '../orders/states';
import { summaryOf } from '../orders/summary';
import { refuse } from '../refusal';
import { home } from './home';
import { message, page } from './layout';
import { detailPage, duePage, isDue } from './orderViews';
import { ownOrderOf, type Visit } from './ownOrder';

export const PAY = '/GetPay.aspx';
const RESULT = '/MPay/result';

/** The app closes the page of a payment as soon as it is led to one of these. */
const ends = { left: `${PAY}?Home`, done: '/MPay/default.aspx', home: '/Home/Index' };

/**
 * Who pays: links for customers name him by his code alone. The app gives the telephone or mail that he
 * signs in with, and the code beside it.
 */
function payerOf(visit: Visit) {
  const { PayLoginAccount = '', ClientID = PayLoginAccount } = visit.req.query();
  if (ClientID === PayLoginAccount) return ClientID;
  const payer = visit.get('sandbox').data.people.find(({ UserCode }) => UserCode === ClientID);
  const logins = [payer?.Phone, payer?.Email, payer?.StaffWorkPhone].filter(Boolean);
  return logins.includes(PayLoginAccount) ? ClientID : refuse('付款账号不正确');
}

const orderToPay = (visit: Visit) => ownOrderOf(visit, visit.req.query('OrderId'), payerOf(visit));

/** Links to customers may be older than a part payment; the app has just read what is owed. */
function isOutdated(visit: Visit) {
  const { PayLoginAccount, ClientID, PayMoney } = visit.req.query();
  const { IsPayable, BalanceAmount } = summaryOf(orderToPay(visit));
  const isFromApp = ClientID !== undefined && ClientID !== PayLoginAccount;
  return isFromApp && IsPayable && Number(PayMoney) !== BalanceAmount;
}

const leave = (text: string) => html`<a class="button light" href="${ends.left}">${text}</a>`;

const outdated = () =>
  page(
    '无法支付',
    '支付金额与订单的应付金额不符',
    html`<section class="card middle">
      <p>请返回订单，刷新后再支付。</p>
      ${leave('返回订单')}
    </section>`,
  );

const end = (title: string) =>
  page(
    title,
    '',
    html`<section class="card middle">
      <p>您可以关闭本页。</p>
      <button class="button" data-message="${message('goHome')}">返回应用首页</button>
    </section>`,
  );

export const payPages = new Hono<Env>()
  .get(PAY, (visit) => {
    if (new URL(visit.req.url).search === '?Home') return visit.html(end('您可以稍后再支付'));
    if (isOutdated(visit)) return visit.html(outdated());
    const order = orderToPay(visit);
    return visit.html(duePage('支付订单', order, leave(isDue(order) ? '暂不支付' : '返回订单')));
  })
  .post(PAY, (visit) => {
    if (isOutdated(visit)) return visit.html(outdated());
    const order = orderToPay(visit);
    pay(order);
    if (
      order.ProductSalesOrders.some((one) => one.CustomerDocStatusID === OrderState.paymentFailed)
    ) {
      return visit.html(duePage('支付失败', order, leave('返回订单')));
    }
    const { SOShortNr: id, BookerID: booker } = order;
    return visit.redirect(`${RESULT}?${new URLSearchParams({ id, booker })}`, 303);
  })
  .get(RESULT, (visit) => {
    const order = ownOrderOf(visit, visit.req.query('id'), visit.req.query('booker'));
    const buttons = html`<a class="button" href="${ends.done}">完成</a>
      <a class="button light" href="${ends.home}">返回首页</a>`;
    return visit.html(detailPage(order, buttons));
  })
  .get(ends.done, (visit) => visit.html(end('支付完成')))
  .get(ends.home, (visit) => visit.html(home()));
