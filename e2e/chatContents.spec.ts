/*
 * Follows two links of a message on the development page: one opens its page, the other leads to a
 * question before any call. The dialling itself is read from the calls recorded in nativeCalls.
 */
import { expect, test } from './app';

type NativeCalls = { nativeCalls: { name: string }[] };

test('links in a message: a page opens, a telephone is asked about first', async ({ page }) => {
  await page.goto('/dev/messaging');
  await page.getByText('聊天内容', { exact: true }).click();
  await page.getByRole('link', { name: '酒店页面' }).first().click();
  await expect(page.getByText('https://example.com/hotel')).toBeVisible();

  // Opened by key and cancelled first, then clicked and confirmed.
  await page.getByRole('link', { name: '020-88880001' }).first().press('Enter');
  const question = page.getByRole('alertdialog');
  await expect(question.getByText('020-88880001')).toBeVisible();
  await question.getByText('取消').click();
  await page.getByRole('link', { name: '020-88880001' }).first().click();
  await question.getByText('拨打电话').click();
  const dialled = await page.evaluate(() =>
    (globalThis as unknown as NativeCalls).nativeCalls.filter(({ name }) => name === 'callPhone'),
  );
  // One call for two questions: the cancelled one has dialled nothing.
  expect(dialled).toEqual([{ name: 'callPhone', args: ['020-88880001'] }]);
});
