import type { Locator, Page } from '@playwright/test';
import { startSignedIn } from './app';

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
