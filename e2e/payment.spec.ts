import type { Page } from '@playwright/test';
import { button, expect, test, visibleText } from './app';
import { employees, startAsEmployee } from './biz';
import { openOwnOrder } from './orderCards';

/** Its payment arrives ten seconds after it was made. */
const ORDER = 'T700012';

async function openOrder(page: Page) {
  await button(page, '我的订单').click();
  await openOwnOrder(page, ORDER);
}

/** Goes on to the payment site, and presses one of its buttons. */
async function pay(page: Page, choice: string) {
  await button(page, '马上支付').click();
  const site = page.frameLocator('iframe');
  await expect(site.getByText('¥1420')).toBeVisible();
  await expect(visibleText(page, '加载中')).toHaveCount(0);
  await button(page, '返回').click({ trial: true }); // the page stands
  await site.getByText(choice, { exact: true }).click();
  return site;
}

test('who leaves half-way pays later, and what is on its way is not asked for again', async ({
  page,
}) => {
  await startAsEmployee(page, employees.chen.phone);
  await openOrder(page);
  await pay(page, '暂不支付');
  const site = await pay(page, '确认支付');
  await site.getByText('完成', { exact: true }).click();

  await expect(button(page, '我的账号')).toBeVisible();
  await openOrder(page);
  await expect(visibleText(page, '正在确认付款结果...')).toBeVisible();
  await expect(button(page, '马上支付')).toHaveCount(0);
  await expect(visibleText(page, '出票中').first()).toBeVisible({ timeout: 15_000 });
  await expect(visibleText(page, '正在确认付款结果...')).toHaveCount(0);
});
