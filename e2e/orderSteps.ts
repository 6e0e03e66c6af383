import type { Page } from '@playwright/test';
import { button, expect, visibleText } from './app';

/** What the bar below the form of an order says that it costs, in yuan. */
export const total = async (page: Page) => {
  const bar = visibleText(page, /^应付金额/).locator('xpath=ancestor::*[contains(., "¥")][1]');
  return Number(/¥\s*([\d.]+)/.exec(await bar.innerText())![1]);
};

/** Goes on from an order to the payment site, which wants so much, and presses one of its buttons. */
export async function pay(page: Page, amount: number, choice = '确认支付') {
  await button(page, '马上支付').click();
  const site = page.frameLocator('iframe');
  await expect(site.getByText(`¥${amount}`, { exact: true }).first()).toBeVisible();
  await expect(visibleText(page, '加载中')).toHaveCount(0);
  await button(page, '返回').click({ trial: true }); // the page stands
  await site.getByText(choice, { exact: true }).click();
  return site;
}
