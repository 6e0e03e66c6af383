/*
 * Leads a payment from the cash desk through a provider's page to the result page. Only the order
 * number travels between them: paymentOf puts it inside the return address, payPage takes it out
 * again and hands it to the provider links, and the provider's POST sends it on to the result.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Env } from '../gateways/serve';
import { pay } from '../orders/payment';
import { findOrder } from '../orders/search';
import { demoSettings } from '../settings';
import { message, page, rows } from './layout';
import { RESULT } from './orderPlaced';

/**
 * URLSearchParams encodes the values, so a whole address can be one of them. The address must not
 * have a query yet, since the question mark is always added.
 */
const withQuery = (address: string, query: Record<string, string>) =>
  `${address}?${new URLSearchParams(query)}`;

/** Where the payment of a new order begins. */
export const paymentOf = (siteUrl: string, id: string, name: string, price: string) =>
  withQuery(`${demoSettings().payUrl}/Mpay`, {
    ReturnUrl: withQuery(siteUrl + RESULT, { id }),
    name,
    price,
  });

/**
 * Gives the number, not an order: a return address ending in ?id=42 yields 42. One that cannot be
 * parsed or has no id yields an empty string, which the page shows as a dash.
 */
const orderOf = (returnUrl: string) =>
  URL.canParse(returnUrl) ? (new URL(returnUrl).searchParams.get('id') ?? '') : '';

export function payPage({ ReturnUrl = '', name = '旅行订单', price = '0.01' }) {
  const id = orderOf(ReturnUrl);
  const { alipayUrl, wechatPayUrl } = demoSettings();
  // Inside this function pay only writes the message for a button; the imported pay, which settles
  // an order, is hidden by it.
  const pay = (method: string, fields: object) => message('pay', { method, ...fields });
  return page('收银台', `订单号 ${id || '—'}`, [
    html`<section class="card middle">
      <p>${name}</p>
      <p class="amount">¥${price}</p>
    </section>`,
    rows(
      [
        { title: '微信支付', icon: 'wechat-logo', href: withQuery(wechatPayUrl, { id }) },
        { title: '支付宝', icon: 'wallet', href: withQuery(alipayUrl, { id }) },
      ],
      '支付方式',
    ),
    html`<section class="card">
      <button class="button" data-message="${pay('invokeUPPay', { TNCode: `TN${id}` })}">
        银联支付
      </button>
      <button
        class="button light"
        data-message="${pay('invokeBizPay', { url: withQuery(alipayUrl, { id }) })}"
      >
        企业支付
      </button>
    </section>`,
  ]);
}

/** Stands for the page of a payment provider, which leads back to the agency when it is done. */
const providerPage = (provider: string, id: string) =>
  page(
    provider,
    '演示页面，不会产生任何费用',
    html`<section class="card middle">
      <p>订单号 ${id || '—'}</p>
      <form method="post"><button class="button">完成支付</button></form>
    </section>`,
  );

export const providerPages = new Hono<Env>();

for (const [path, provider] of [
  ['/cgi-bin/mmpayweb-bin/checkmweb', '微信支付'],
  ['/alipay/cashier', '支付宝'],
] as const)
  providerPages
    .get(path, (visit) => visit.html(providerPage(provider, visit.req.query('id') ?? '')))
    .post((visit) => {
      const id = visit.req.query('id') ?? '';
      // What is booked on the website itself has a number, but is in no book.
      const order = findOrder(visit.get('sandbox').data.bookedOrders, id);
      // A number without an order changes nothing here, yet the visitor still reaches the result
      // page, which shows the bare number.
      if (order) pay(order);
      return visit.redirect(withQuery(RESULT, { id }), 303);
    });
