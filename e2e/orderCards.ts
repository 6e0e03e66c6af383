import type { Locator, Page } from '@playwright/test';
import { button, startSignedIn } from './app';

/** The orders that the adviser looks after. */
export async function openFollowedOrders(page: Page) {
  await startSignedIn(page);
  await page.getByRole('button', { name: '我的跟单' }).click();
}

/** The part of the list that belongs to one order. */
export const card = (page: Page, text: string | RegExp): Locator =>
  page
    .locator('div')
    .filter({ visible: true })
    .filter({ has: page.getByText(/^订单号:/) })
    .filter({ has: page.getByText('查看订单') })
    .filter({ hasText: text })
    .last();

/** Narrows a list of orders to the one of this number. */
export async function findOrder(page: Page, number: string) {
  await button(page, '筛选').click();
  await page.getByLabel('订单号').fill(number);
  await button(page, '确定').click();
  await button(page, '取消').click();
}

/** From the list of a booker's own orders. */
export async function openOwnOrder(page: Page, number: string) {
  await findOrder(page, number);
  await card(page, number).getByRole('button', { name: '查看订单' }).click();
}
