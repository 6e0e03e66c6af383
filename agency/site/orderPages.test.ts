/*
 * Runs the order, rule and hotel pages over HTTP against a test agency that all the tests here
 * share. Orders are placed through the order desk, later() lets their booking go on, and the
 * returned HTML is searched for the texts that a customer would see.
 */
import { day } from '../dates';
import { air } from '../flights/demoFlights';
import { later, orderDesk, personal } from '../orders/orderDesk';
import { testAgency } from '../testing';

const agency = testAgency();
const { place, read } = orderDesk(agency);
afterEach(() => jest.restoreAllMocks());

/**
 * The path is appended to the site's address, so it has to start with a slash. fetch follows
 * redirects, so the result is the page at the end of them.
 */
const get = (path: string) =>
  fetch(agency.siteUrl + path, { headers: { ...agency.control.headers } });

it('leads from a new order to its payment, as soon as there are seats', async () => {
  const order = await place([{ ...air([[0, 5]], [0]), ...personal }]);
  // Here the id is a JSON list such as ["123"]; the page strips brackets and quotes and is left
  // with 123.
  const path = `/booking/ordersucceed?id=${encodeURIComponent(JSON.stringify([order.SOShortNr]))}`;
  const booking = await get(path);
  // While the order is being booked, the page asks the browser to reload it after two seconds;
  // once that is settled, the header must be gone, or the page would reload for ever.
  expect(booking.headers.get('Refresh')).toBe('2');
  expect(await booking.text()).toContain('请稍候');
  later(10);
  const booked = await get(path);
  expect(booked.headers.get('Refresh')).toBeNull();
  const [, payment = ''] = /href="([^"]+)">去支付/.exec(await booked.text()) ?? [];
  const { BalanceAmount } = await read(order);
  // The link was cut out of raw HTML, so its &amp; must become & again. The < after the amount
  // makes the match exact: ¥100< is not found in ¥1000<.
  expect(await (await get(payment.replaceAll('&amp;', '&'))).text()).toContain(
    `¥${BalanceAmount}<`,
  );
});

it('does not call an order a success that has lost its seats', async () => {
  const { SOShortNr } = await place([{ ...air([[4, 5]], [0]), ...personal }]);
  later(10);
  // A bare number works as the id as well as a JSON list.
  const shown = await (await get(`/booking/ordersucceed?id=${String(SOShortNr)}`)).text();
  expect(shown).toContain('订座失败');
  expect(shown).not.toContain('订单提交成功');
});

it.each([
  ['/Html/AirlineRules/batteryRule.html', '锂电池'],
  ['/Html/AirlineRules/HNADomestic.html', '海南航空国内运输条件'],
  ['/Html/AirlineRules/EasternAirlinesInternational.html', '中国东方航空国际运输条件'],
  ['/Html/AirlineRules/ChinaSouthernDomestic.html', '中国南方航空国内运输条件'],
  ['/Html/AirlineRules/AirChinaInternational.html', '中国国际航空国际运输条件'],
  ['/back', '关闭'],
  ['/member/xieyi/?page=TicketRule', '机票预订协议'],
  ['/member/xieyi/?page=situation', '防疫'],
  ['/booking/hotelRuleZh', '供应商'],
  ['/booking/hotelRuleEn', 'supplier'],
])('has %s', async (path, text) => {
  expect(await (await get(path)).text()).toContain(text);
});

it('shows whoever was sent a hotel the same stay', async () => {
  const stay = { adult: 2, children: 1, childrenAge: [5], roomCount: 2 };
  // From day 8 to day 10 makes the two nights expected below.
  const days = { checkInDate: day(8), checkOutDate: day(10) };
  const detail = encodeURIComponent(JSON.stringify({ id: '10091', ...stay, ...days }));
  const page = await (await get(`/hotels/detail?detail=${detail}&shareCode=1`)).text();
  expect(page).toContain('上海锦溪国际酒店');
  expect(page).toContain('2 晚');
  expect(page).toContain('2 间，每间 2 成人 1 儿童（5 岁）');
});
