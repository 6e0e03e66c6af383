/*
 * Takes two orders of one signed-in employee through payment. The first is left unpaid once and
 * paid on the second attempt, and its test follows it until the payment has been confirmed; the
 * other is paid straight from its card in the list. Each payment ends on a separate page, where 完成
 * has to be pressed before the order is looked at again.
 */
import type { Page } from '@playwright/test';
import { button, expect, test, visibleText, websiteOn } from './app';
import { employees, startAsEmployee } from './biz';
import { card, findOrder, openOwnOrder } from './orderCards';
import { pay } from './orderSteps';

/** Its payment arrives ten seconds after it was made. */
const [ORDER, PRICE] = ['T700012', 1420] as const;

async function openOrder(page: Page) {
  await button(page, '我的订单').click();
  await openOwnOrder(page, ORDER);
}

test('who leaves half-way pays later, and what is on its way is not asked for again', async ({
  page,
}) => {
  await startAsEmployee(page, employees.chen.phone);
  await openOrder(page);
  await pay(page, PRICE, '暂不支付');
  const site = await pay(page, PRICE);
  await site.getByText('完成', { exact: true }).click();

  await expect(button(page, '我的账号')).toBeVisible();
  await openOrder(page);
  // The payment is still on its way here. An order that offered 马上支付 now could be paid twice.
  await expect(visibleText(page, '正在确认付款结果...')).toBeVisible();
  await expect(button(page, '马上支付')).toHaveCount(0);
  // The payment needs ten seconds to arrive, so 15 leave five to spare.
  await expect(visibleText(page, '出票中').first()).toBeVisible({ timeout: 15_000 });
  await expect(visibleText(page, '正在确认付款结果...')).toHaveCount(0);
});

test('an employee pays an order from his own list, and is offered no credit of the agency', async ({
  page,
}) => {
  await startAsEmployee(page, employees.chen.phone);
  await button(page, '我的订单').click();
  await findOrder(page, 'T700010');
  const order = card(page, 'T700010');
  await expect(order.getByText('员工信用支付')).toHaveCount(0);
  await order.getByRole('button', { name: '马上支付' }).click();
  const site = await websiteOn(page);
  await site.getByRole('button', { name: '确认支付' }).click();
  await site.getByText('完成', { exact: true }).click();

  await button(page, '我的订单').click();
  await findOrder(page, 'T700010');
  // `order` is a locator and is looked up afresh in the reopened list. Either status proves the
  // payment, since the tickets may already have been issued.
  await expect(order).toContainText(/出票中|已出票/);
  await expect(order.getByText('马上支付')).toHaveCount(0);
});
