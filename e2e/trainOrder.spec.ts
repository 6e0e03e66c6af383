/*
 * Follows train orders from booking through change and refund to payment in one long test. Lost
 * answers and double taps are put in the way of each step that must happen once, and the requests
 * the agency received are then counted. The counts cover the whole test, so the one for refunds
 * has to come before the second refund. Each part ends back on the tabs, from where the next order
 * is opened.
 */
import type { Page } from '@playwright/test';
import { button, doubleTap, expect, tab, test, visibleText } from './app';
import { openOwnOrder } from './orderCards';
import { chooseTrain, pay, total } from './orderSteps';

const [PLACE, CHANGE, REFUND] = [
  'Ormida.Order.SalesOrderAddAutoFlow',
  'Train.ConfirmChange',
  'Train.RefundTicketV2',
];

/**
 * Travellers, seats, insurance and tickets are all checkboxes, so this serves for each of them;
 * what it finds depends on the page that shows.
 */
const tickets = (page: Page) => page.getByRole('checkbox').filter({ visible: true });

/** Says yes to what has happened, which leads back to the tabs. */
async function confirm(page: Page, text: string) {
  const told = page.getByRole('alertdialog');
  await expect(told.getByText(text)).toBeVisible();
  await told.getByRole('button', { name: '确定' }).click();
  await expect(tab(page, '工作台')).toBeVisible();
}

/**
 * Needs the tabs in front, where `confirm` and the buttons 返回首页 and 主页 lead.
 */
async function openOrder(page: Page, number: string) {
  await button(page, '企业差旅').click();
  await button(page, '我的订单').click();
  await openOwnOrder(page, number);
}

test('two seats are booked and paid, one ticket is changed and another given back, each once', async ({
  page,
  agency,
}) => {
  test.slow(); // three orders
  await chooseTrain(page);
  await button(page, /^二等座/).click();

  await button(page, '新增旅客').click();
  await tickets(page).nth(0).click();
  await tickets(page).nth(1).click();
  await button(page, '确定').click();
  await button(page, /^选择座位/).click();
  await tickets(page).filter({ hasText: 'A' }).first().click();
  // Two travellers were chosen and one seat taken, so one is still missing; the second seat must
  // be chosen before 确定.
  await expect(page.getByRole('heading', { name: '还差1个旅客未选' })).toBeVisible();
  await tickets(page).filter({ hasText: 'F' }).last().click();
  await button(page, '确定').click();
  await expect(visibleText(page, '1A,2F')).toBeVisible();
  await button(page, /^交通意外险/).click();
  await tickets(page).click();
  await button(page, '确定').click();
  // Kept for the end, where the reopened order has to be paid at this same price.
  const price = await total(page);

  await button(page, '下一步').click();
  // Set just before the order is sent, so that the one request loses its answer; the order number
  // must show all the same, without a second request.
  await agency.fault(PLACE, { kind: 'answerLost', times: 1 });
  await doubleTap(page, button(page, '提交订单/出票'));
  const number = /T\d+/.exec(await visibleText(page, /^订单号:T/).innerText())![0];
  expect(await agency.requests(PLACE)).toHaveLength(1);
  await button(page, '返回首页').click();

  await openOrder(page, 'T700041');
  await button(page, '改签').click();
  await tickets(page).first().click();
  await button(page, '确定').click();
  await page.getByRole('switch', { name: '高铁动车' }).click();
  await button(page, '搜索').click();
  // Only trains with at least two digits of free seats will do: 5张 is passed over, 12张 is taken.
  await button(page, /二等座:\d{2,}张/)
    .first()
    .click();
  await button(page, /^二等座/).click();
  await agency.fault(CHANGE, { kind: 'answerLost', times: 1 });
  await doubleTap(page, button(page, '下一步'));
  await confirm(page, '改签申请已经提交');
  expect(await agency.requests(CHANGE)).toHaveLength(1);

  await openOrder(page, 'T700041');
  await button(page, '退票').click();
  // Waits for the list, and shows that just one ticket can be given back; the click below needs a
  // single match.
  await expect(tickets(page)).toHaveCount(1);
  await tickets(page).click();
  await agency.fault(REFUND, { kind: 'answerLost', times: 1 });
  await doubleTap(page, button(page, '确定'));
  await confirm(page, '您的退票申请已提交');
  expect(await agency.requests(REFUND)).toHaveLength(1);

  // Back on the order before the answer comes, one sees there what has become of the ticket.
  await openOrder(page, 'T700042');
  await button(page, '退票').click();
  await tickets(page).click();
  // The answer takes a second, which leaves time to go back to the order while the refund is still
  // under way.
  await agency.fault(REFUND, { delay: 1000, times: 1 });
  await button(page, '确定').click();
  await page.goBack();
  await expect(button(page, '退票')).toBeVisible();
  await expect(visibleText(page, '退款中').first()).toBeVisible();
  await button(page, '主页').click();

  await openOrder(page, number);
  // `pay` gets the price noted before the order was placed, and answers with the payment site,
  // where 完成 ends the payment.
  const site = await pay(page, price);
  await site.getByText('完成', { exact: true }).click();
  await button(page, '我的订单').click();
  await openOwnOrder(page, number);
  await expect(visibleText(page, '出票中').first()).toBeVisible();
});
