/*
 * Checks how addresses are judged: whether a page is the agency's own, where a payment ends, and
 * what a link leads to. The last depends on the page that holds the link as well as on the link,
 * so the final tables vary one while the other stays fixed.
 */
import { destinationOf, isAgencyPage, resultAddress } from './address';

// The hosts come with and without a scheme: the bare one counts for https only, the other for http
// on port 9000 too.
jest.mock('@/settings', () => ({
  settings: {
    domain: 'https://m.agency.example/',
    payUrl: 'https://pay.agency.example',
    agencyHosts: ['shop.agency.example', 'http://127.0.0.1:9000'],
    wechatPayUrl: 'https://wx.example/cgi-bin/mmpayweb-bin/checkmweb',
    alipayUrl: 'https://mclient.alipay.example/cashier/mobilepay.htm',
  },
}));

test.each([
  ['https://m.agency.example', true],
  ['https://M.Agency.example:443/index/home?a=b#c', true],
  ['https://shop.agency.example/', true],
  ['http://127.0.0.1:9000/', true],
  ['http://m.agency.example/', false],
  ['http://127.0.0.1:9001/', false],
  ['https://m.agency.example.evil.example/', false],
  ['https://m.agency.example@evil.example/', false],
  ['https://evil.example/?m.agency.example', false],
  ['null', false],
  ['', false],
])('%j is a page of the agency: %s', (address, expected) => {
  expect(isAgencyPage(address)).toBe(expected);
});

const returningTo = (page: string) =>
  `https://pay.agency.example/Mpay?ReturnUrl=${encodeURIComponent(page)}`;

test.each([
  [returningTo('https://m.agency.example/order/done?id=12&a=b#c'), '/order/done?id=12'],
  [
    returningTo('https://m.agency.example/order/done?id=["1 2"]'),
    '/order/done?id=%5B%221%202%22%5D',
  ],
  [returningTo('https://evil.example/?id=12'), undefined],
  [returningTo('http://m.agency.example/?id=12'), undefined],
  [returningTo('javascript:alert(1)//?id=12'), undefined],
  ['https://pay.agency.example/Mpay?id=12', undefined],
  ['no address', undefined],
])('a payment at %s ends at %s', (payment, path) => {
  // Only `id` survives: "?id=12&a=b#c" becomes "?id=12". An undefined path stays undefined instead
  // of becoming part of an address.
  expect(resultAddress(payment)).toBe(path && `https://m.agency.example${path}`);
});

test.each([
  ['TEL:020-88880001', 'dialler'],
  ['tel:*#06#', 'nowhere'],
  ['tel:%2A%2306%23', 'nowhere'],
  ['weixin://wap/pay?prepayid=1', 'wechat'],
  ['hotel:020', 'nowhere'],
  ['https://m.agency.example/?from=tel:020', 'page'],
  ['https://wx.example/cgi-bin/mmpayweb-bin/checkmweb?prepay_id=1', 'wechatPay'],
  ['pay.agency.example://', 'paymentReturn'],
  ['https://pay.agency.example/Mpay/order?ReturnUrl=x', 'payment'],
  ['https://mclient.alipay.example/cashier/mobilepay.htm?a=b', 'alipay'],
  ['https://evil.example/?https://mclient.alipay.example/cashier/mobilepay.htm', 'page'],
  ['javascript:alert(1)', 'nowhere'],
  ['data:text/html,x', 'nowhere'],
  ['file:///etc/hosts', 'nowhere'],
  ['blob:https://m.agency.example/1', 'nowhere'],
])('%s leads to: %s', (address, expected) => {
  // The page is the agency's own, so "nowhere" is due to the address alone.
  expect(destinationOf(address, 'https://m.agency.example/order')).toBe(expected);
});

const wechatPay = 'https://wx.example/cgi-bin/mmpayweb-bin/checkmweb?prepay_id=1';
const alipay = 'https://mclient.alipay.example/cashier/mobilepay.htm?a=b';

test.each([
  [wechatPay, true],
  [alipay, true],
  ['https://pay.agency.example/Mpay', true],
  ['https://news.example/', false],
  ['https://wx.example.news.example/', false],
  ['', false],
])('from "%s" other apps open: %s', (page, mayOpen) => {
  // One address for each kind of app, in the same order as the destinations below.
  const addresses = ['tel:020', 'weixin://wap/pay', wechatPay, alipay];
  const destinations = mayOpen
    ? ['dialler', 'wechat', 'wechatPay', 'alipay']
    : Array(4).fill('nowhere');
  expect(addresses.map((address) => destinationOf(address, page))).toEqual(destinations);
});
