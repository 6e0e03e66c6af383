/*
 * Takes orders and exchanges of tickets from the list of flights to the finished order. Both tests
 * lose the answer to the decisive request on purpose and tap twice, then count the requests, since
 * an order must not be placed again merely because nobody heard that it was. Every test starts
 * with flights that come in one answer. The first then looks the order up in the employee's own
 * list, and the second opens the exchange that was made.
 */
import type { Page } from '@playwright/test';
import { button, doubleTap, expect, tab, test, visibleText, websiteOn } from './app';
import { employees, startAsEmployee } from './biz';
import { bookCheapest, fares, flights } from './flights';
import { card, findOrder, openOwnOrder } from './orderCards';
import { searchFor, total } from './orderSteps';

const PLACE = 'Ormida.Order.SalesOrderAddAutoFlow';
const CHANGE = 'ABIS.SalesOrderUpdate';

test.beforeEach(({ agency }) => agency.addMany({ answers: 1 }));

/**
 * Opens a row of the form and picks an option in its sheet. The confirming button is looked for
 * inside the sheet, as the page beneath may have one of the same name.
 */
async function choose(page: Page, row: RegExp, option: string) {
  await button(page, row).click();
  const sheet = page.getByRole('dialog');
  await sheet.getByText(option).click();
  await sheet.getByRole('button', { name: '确定' }).click();
}

test('an employee books a colleague against the policy, with all that goes along, and finds the order once', async ({
  page,
  agency,
}) => {
  // What his company lacks holds up nobody.
  await agency.fault('Payment.LedgerAccountCashGet', { kind: 'refuse' });
  // Neither fault has a limit, so both requests are refused throughout; the order must succeed all
  // the same.
  await agency.fault('Biz3.SysTravelReasonGetList', { kind: 'refuse' });
  await searchFor(page, '王志强');
  await expect(visibleText(page, '加载中...')).toHaveCount(0);
  await flights(page).first().click();
  await fares(page).last().click();
  await button(page, '任性，继续预订').click();

  // Read before any extras, because fares differ and the sums below are relative to this one.
  const fare = await total(page);
  await choose(page, /^出差原因/, '自定义');
  await page.getByPlaceholder('新增原因').fill('客户年会');
  await button(page, /^保险/).click();
  await visibleText(page, '航空意外险').click();
  await button(page, '确定').click();
  await button(page, /^现金券/).click();
  await button(page, /国内机票满减券/).click();
  await page.getByRole('switch', { name: '行程单' }).click();
  await choose(page, /^配送方式/, '快递(顺丰20元)');
  // Insurance adds 20, the coupon takes off 30 and the courier adds 20, so a fare of 1000 would
  // come to 1010. Polled, since the total follows the choices with a delay.
  await expect.poll(() => total(page)).toBe(fare + 20 - 30 + 20);

  await button(page, '下一步').click();
  await expect(visibleText(page, '确认资料')).toBeVisible();
  // The order is placed, but the app does not hear of it and has to find it by other means than
  // asking again.
  await agency.fault(PLACE, { kind: 'answerLost', times: 1 });
  await doubleTap(page, button(page, '提交订单'));
  const result = page.frameLocator('iframe');
  await expect(result.getByText(/^订单号/)).toBeVisible();
  const number = /T\d+/.exec(await result.getByText(/^订单号/).innerText())![0];
  // Going back and opening the order again must lead to the same number, not to a new order.
  await page.goBack();
  await button(page, '查看订单').click();
  await expect(result.getByText(number)).toBeVisible();
  expect(await agency.requests(PLACE)).toHaveLength(1);

  await (await websiteOn(page)).getByText('返回应用首页').click();
  await tab(page, '工作台').click();
  await button(page, '企业差旅').click();
  await button(page, '我的订单').click();
  await findOrder(page, number);
  // The sum in the list is the one from the form: 20 - 30 + 20 makes 10 more than the fare.
  await expect(card(page, number)).toContainText(String(fare + 10));
});

test('two tickets are exchanged for another flight, once, although an answer gets lost', async ({
  page,
  agency,
}) => {
  await startAsEmployee(page, employees.chen.phone);
  await button(page, '我的订单').click();
  await openOwnOrder(page, 'T700002');
  await button(page, '改签').click();
  await page.getByRole('dialog').getByText('广州-北京').click();
  const tickets = page.getByRole('checkbox').filter({ visible: true });
  await tickets.nth(0).click();
  await tickets.nth(1).click();
  await button(page, '确定').click();
  // There is no way back on these tickets.
  await expect(button(page, '交换出发和抵达城市')).toHaveCount(0);
  await button(page, /出发日期$/).click();
  // Several months may offer a 15th; days that cannot be chosen are left out, and the last is the
  // farthest ahead.
  const days = page.getByRole('button', { name: /月15日$/, disabled: false });
  await days.last().click();
  await button(page, '搜索').click();
  await bookCheapest(page, '(去程)');
  await expect(visibleText(page, /^票号：/)).toHaveCount(2);

  // A warning about another journey, which has to be accepted before the change is sent.
  const clash = page.getByRole('alertdialog').filter({ hasText: '北京 - 深圳' });
  await agency.fault(CHANGE, { kind: 'answerLost', times: 1 });
  await doubleTap(page, button(page, '下一步'));
  await doubleTap(page, clash.getByText('确定'));
  await expect(visibleText(page, '改签申请提交成功')).toBeVisible();
  // He goes back and sends the same change a second time. It must be reported as done without a
  // further request, so the count below stays at one for each ticket.
  await page.goBack();
  await button(page, '下一步').click();
  await clash.getByText('确定').click();
  await expect(visibleText(page, '改签申请提交成功')).toBeVisible();
  // The two were booked apart.
  expect(await agency.requests(CHANGE)).toHaveLength(2);
  await button(page, '查看详情').click();
  await expect(visibleText(page, /改签中/).first()).toBeVisible();
});
