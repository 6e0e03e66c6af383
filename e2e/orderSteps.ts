import type { Page } from '@playwright/test';
import { button, expect, visibleText } from './app';
import { employees, startWithEmployee } from './biz';
import { choosePlace, planOneWay } from './flights';

/** An employee looks at the seats of a train, for a journey of his own. */
export async function chooseTrain(page: Page) {
  await startWithEmployee(page, employees.chen.phone);
  await button(page, '火车票').click();
  await choosePlace(page, '出发地', '广州');
  await choosePlace(page, '目的地', '长沙');
  await page.getByRole('switch').click();
  await button(page, '搜索').click();
  await button(page, /二等座:\d{2,}张/)
    .first()
    .click();
}

/** An employee looks for flights on business, one way, for a colleague. */
export async function searchFor(page: Page, colleague: string) {
  await startWithEmployee(page, employees.chen.phone);
  await planOneWay(page);
  await button(page, '选择员工').click();
  await page.getByRole('checkbox', { name: new RegExp(`^${colleague}`) }).click();
  await button(page, '确定').click();
  await button(page, '搜索').click();
}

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
