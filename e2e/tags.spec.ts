/*
 * Makes a tag with two people in it while the server refuses the first attempt to save. The form
 * must keep its name and members, so that a second press is enough. The icon, menu entries and
 * people are reached by their visible text, mostly through one helper that waits until just one
 * match is left.
 */
import type { Page } from '@playwright/test';
import { expect, startSignedIn, tab, test, visibleText } from './app';

async function tap(page: Page, text: string) {
  // The anchors keep longer texts that merely contain the word from matching. The text goes in
  // unescaped, so characters special to a pattern would act as such.
  const target = visibleText(page, new RegExp(`^${text}$`));
  await expect(target).toHaveCount(1); // while pages slide, both show
  await target.click();
}

test('a new tag survives a refusal with all that was typed and chosen', async ({
  page,
  agency,
}) => {
  await startSignedIn(page);
  await tab(page, '消息').click();
  await visibleText(page, '\ue66a').click(); // the icon in the bar
  await tap(page, '标签联系人');
  await tap(page, '添加标签');
  const name = page.getByPlaceholder('输入标签名字');
  await name.fill('常去日本');
  await tap(page, '管理用户');
  await tap(page, '安然');
  await page.getByLabel('搜索').filter({ visible: true }).fill('baixue');
  await tap(page, '白雪');
  await tap(page, '确定');

  await agency.fault('Proxy.SaveUserTag', { kind: 'refuse', Msg: '标签太多', times: 1 });
  await tap(page, '确定');
  await expect(visibleText(page, '标签太多')).toBeVisible();
  await expect(name).toHaveValue('常去日本');
  await expect(visibleText(page, '安然')).toBeVisible();

  await tap(page, '确定');
  await page.getByRole('button', { name: '常去日本 2人' }).click();
  await expect(visibleText(page, '白雪')).toBeVisible();
  // One request was refused and one accepted; the first 确定, which only closed the choice of
  // people, sent none.
  expect(await agency.requests('Proxy.SaveUserTag')).toHaveLength(2);
});
