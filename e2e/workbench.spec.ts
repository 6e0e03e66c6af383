/*
 * Tests of the workbench in a browser: tiles that open websites in a frame, notices at the start,
 * and the sign of life sent to the office. Each test signs in through startSignedIn and then acts
 * as an adviser would. The agency fixture makes requests fail, publishes a newer version or hands
 * back the requests it has recorded for an operation, and these are counted to show what the app
 * sent.
 */
import type { Page } from '@playwright/test';
import { doubleTap, expect, site, startSignedIn, tab, test, visibleText } from './app';

const tile = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Looks for the heading inside the frame, so a frame whose website has not loaded does not pass.
 * Tile and heading may differ: 酒店 leads to 全球酒店.
 */
const webPage = (page: Page, title: string) =>
  page.frameLocator('iframe').getByRole('heading', { name: title, exact: true });

test("tiles lead to the agency's websites, those for booking also for oneself", async ({
  page,
}) => {
  await startSignedIn(page);
  for (const [name, title] of [
    ['爆款推荐', '爆款推荐'],
    ['行程单分享', '行程单'],
    ['票单', '票单'],
  ] as const) {
    await tile(page, name).click();
    await expect(webPage(page, title)).toBeVisible();
    await page.goBack();
  }
  for (const [name, title] of [
    ['机票', '机票'],
    ['酒店', '全球酒店'],
    ['签证', '签证'],
    ['保险', '保险'],
    ['欧铁', '欧铁'],
    ['目的地', '目的地'],
  ] as const) {
    await tile(page, name).click();
    await page.getByRole('button', { name: '自己订票' }).click();
    await expect(webPage(page, title)).toBeVisible();
    await page.goBack();
  }
  // Who wants neither stays.
  await tile(page, '机票').click();
  // Going back has to close only the question: the tile is still there afterwards.
  await page.goBack();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expect(tile(page, '机票')).toBeVisible();
});

test('the tickets say why they do not open, and open at the next try', async ({ page, agency }) => {
  const tokens = () => agency.requests('CRM.CreateAccessToken');
  const failsWith = async (notice: string) => {
    await tile(page, '票单').click();
    await expect(visibleText(page, notice)).toBeVisible();
  };
  // Set before the sign-in, so that the employee's data is lacking from the start. No token is
  // then asked for, hence the count of 0.
  await agency.fault('CRM.EmployeeGet', { kind: 'status500' });
  await startSignedIn(page);
  await failsWith('获取不到Token，无法跳转，请稍后重试');
  expect(await tokens()).toHaveLength(0);
  await agency.clearFaults();

  // With times: 1 the fault is used up by this try and does not reach the next one.
  await agency.fault('CRM.CreateAccessToken', { kind: 'refuse', Msg: '员工已停用', times: 1 });
  await failsWith('员工已停用');
  await agency.fault('CRM.CreateAccessToken', { kind: 'drop', times: 1 });
  await failsWith('数据请求失败，请稍后再试!');

  // The delay keeps the first request open while the second tap lands. Three in all: one refused,
  // one dropped, one for both taps. A request for each tap would make four.
  await agency.fault('CRM.CreateAccessToken', { delay: 500 });
  await doubleTap(page, tile(page, '票单'));
  await expect(webPage(page, '票单')).toBeVisible();
  expect(await tokens()).toHaveLength(3);
});

test('a newer version is told of at each start', async ({ page, agency }) => {
  await startSignedIn(page);
  await expect(tile(page, '票单')).toBeVisible();
  await agency.setVersion({ internalVersionNr: 2, versionNote: '新增海报模板' });
  await page.reload();
  await expect(page.getByRole('alertdialog')).toContainText('新增海报模板');
  await page.getByRole('button', { name: '稍后更新' }).click();
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test('who wants no recommendations gets none', async ({ page }) => {
  await startSignedIn(page);
  await expect(tile(page, '爆款推荐')).toBeVisible();
  await page.evaluate(() => localStorage.setItem('storage:OPENPUSH', '[null,"false"]'));
  await page.reload();
  // Opening another tile first gives a recommendation time to appear. Right after the reload its
  // absence would prove nothing.
  await tile(page, '票单').click();
  await expect(webPage(page, '票单')).toBeVisible();
  await expect(page.getByText('爆款推荐')).toHaveCount(0);
});

test('the office hears of an adviser once a minute, also after a change of the display, until he signs out', async ({
  page,
  agency,
}) => {
  // Has to come before the app loads, or its timers would run on the real clock and fastForward
  // would not reach them.
  await page.clock.install();
  const beats = async () => (await agency.requests('OrmidaCore.SendActiveMessage')).length;
  const passMinute = async () => {
    await page.clock.fastForward('01:01');
    await page.waitForTimeout(500); // for one too many
  };
  await startSignedIn(page);
  await tile(page, '爆款推荐').click();
  await expect(webPage(page, '爆款推荐')).toBeVisible();
  // Frame 0 is the page itself, frame 1 the website in it. The test page put there has the texts
  // that make the app change its language and go home.
  await page.frames()[1]!.goto(`${site}/bridge`);
  const shown = page.frameLocator('iframe');
  await expect(shown.locator('[data-agent]')).toContainText('UserCode'); // the app has met the page
  await expect(visibleText(page, '加载中')).toHaveCount(0); // until then it keeps fingers off the page
  await shown.getByText('繁体中文').click();
  await expect(visibleText(page, '正在設置語言')).toBeVisible();
  await shown.getByText('回到首页').click();
  await expect(tile(page, '音樂列表')).toBeVisible();
  await passMinute(); // the first sign of life after the change may still be on its way
  await agency.clearRequests();
  // The record is not cleared between the minutes, so the count grows from 1 to 2. A second timer
  // left over from the change of display would double it.
  for (const minute of [1, 2]) {
    await passMinute();
    await expect.poll(beats).toBe(minute);
  }

  await tab(page, '我的').click();
  await page.getByText('退出登錄').click();
  // Matches 确定 and 確定, since the display has changed to traditional characters.
  await page.getByRole('button', { name: /^[确確]定$/ }).click();
  await expect(page.getByPlaceholder('輸入密碼')).toBeVisible();
  await agency.clearRequests();
  await passMinute();
  expect(await beats()).toBe(0);
});
