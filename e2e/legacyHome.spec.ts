/*
 * Walks through the older home page: the notice about cookies, the sign-in before an adviser
 * shows, and the chat, which fails at first. openHome loads the page afresh, so its second call
 * shows that the closed notice stays away.
 */
import type { Page } from '@playwright/test';
import { button, expect, signInToBook, test, visibleText, websiteOn } from './app';

async function openHome(page: Page) {
  await page.goto('/dev/flights');
  await button(page, 'LegacyHomePage').click();
  await expect(visibleText(page, '精准推荐')).toBeVisible();
}

test('on the older home page somebody reads about cookies once, and signs in to ask an adviser', async ({
  page,
  agency,
}) => {
  await openHome(page);
  await visibleText(page, '《Cookie政策》').click();
  await expect(visibleText(page, '1.什么是cookies？')).toBeVisible();
  await page.goBack();
  await button(page, '关闭').click();
  await button(page, '咨询定制').first().click();
  await signInToBook(page);
  await expect(page.getByRole('heading', { name: '方志远' })).toBeVisible();
  await page.goBack();

  // Drops the request for the token once; the same button then has to work without a new start.
  await agency.fault('IM.GetToken', { kind: 'drop', times: 1 });
  await button(page, '在线顾问').click();
  await expect(visibleText(page, 'token获取失败')).toBeVisible();
  await button(page, '在线顾问').click();
  await (await websiteOn(page)).getByText('结束聊天').click();
  await expect(page.locator('iframe')).toHaveCount(0);

  await openHome(page);
  await expect(visibleText(page, '《Cookie政策》')).toHaveCount(0);
});
