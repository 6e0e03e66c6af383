/*
 * Receives, opens and writes a text of more than 30,000 characters, with a link as its end to
 * prove that the whole of it can be reached.
 */
import { expect, site, startSignedIn, tab, test, turnWheel, visibleText } from './app';

test('very long texts stay quick: to open, to read to the end, to write', async ({
  page,
  agency,
}) => {
  await startSignedIn(page);
  const address = `${site}/bridge`;
  const text = `${'好的 '.repeat(10_000)}${address}`;
  await agency.messaging.write({ from: '10102', to: '1001', text });
  await tab(page, '消息').click();
  await visibleText(page, '李静怡').first().click();
  await page.getByRole('button', { name: '查看全文' }).click();
  const end = page.getByRole('link', { name: address });
  // Turned again until the end shows, as one turn may not get there.
  await expect(async () => {
    await turnWheel(page, 100_000);
    await expect(end).toBeVisible({ timeout: 100 });
  }).toPass();
  await end.click();
  await expect(page.frameLocator('iframe').getByText('网站首页')).toBeVisible();
  await expect(visibleText(page, '加载中')).toHaveCount(0);
  await page.goBack();
  await end.click({ trial: true }); // the page stands
  await page.goBack();

  const field = page.getByLabel('消息', { exact: true });
  await field.click();
  await page.keyboard.insertText(text);
  await expect(page.getByText('一条消息最多10000字')).toBeVisible();
  await page.keyboard.press('Backspace');
  await page.keyboard.type('。');
  // Three characters repeat, and 10000 = 3333 * 3 + 1, so the text cut at the limit ends in 好.
  // Backspace takes that away, the space before it stays, and 。 follows.
  await expect(field).toHaveValue(/ 。$/);
});
