/*
 * Saves the daily posters and one from the records, and checks the files for size and QR code.
 * Other tests cover the long press, expired posters, pictures that fail to load and the list under
 * quick changes of the tab. Waits for a download are started before the press that causes it. The
 * list test takes its expected titles from the agency's own data, so it follows when those change.
 */
import type { Download, Page } from '@playwright/test';
import { readFile } from 'node:fs/promises';
import { publishedPosters } from '../agency/data/posters';
import { qrCodeIn } from '../agency/qrCodeIn';
import { expect, site, startSignedIn, test, turnWheel, visibleText } from './app';
import { openDailyPosters, savePoster } from './dailyPosters';

// Three device pixels to each CSS pixel: a poster 390 wide on the screen must give a file 1170
// wide.
test.use({ deviceScaleFactor: 3 });

const LUMBRA = 6;
const METHOD = 'Channel.UserPosterListByUserCode';

const category = (page: Page, name: string) => page.getByRole('tab', { name });

/** The titles of the posters that are drawn, as they follow each other on the screen. */
const drawnTitles = (page: Page) =>
  page.getByRole('img').evaluateAll((pictures) =>
    pictures
      .map((picture) => ({ title: picture.ariaLabel, place: picture.getBoundingClientRect() }))
      .toSorted((a, b) => a.place.top - b.place.top || a.place.left - b.place.left)
      .map(({ title }) => title),
  );

/** Width and height stand at the beginning of a PNG file. */
async function contentOf(download: Download) {
  const file = await readFile(await download.path());
  // A PNG begins with eight bytes of signature, four of chunk length and four of chunk name. The
  // width therefore starts at byte 16 and the height at byte 20, both big-endian.
  return { size: [file.readUInt32BE(16), file.readUInt32BE(20)], code: qrCodeIn(file) };
}

test('a saved poster is as sharp as the screen, and its code leads to the adviser', async ({
  page,
}) => {
  await openDailyPosters(page);
  await category(page, '航旅晚报').click();
  await visibleText(page, '海报已生成').first().click();
  const download = page.waitForEvent('download');
  await savePoster(page, '保存成功');
  // Rounding down comes after the scaling: 390 × 1000 / 569 is about 685.41, times 3 about
  // 2056.24, so the height is 2056. Rounding first would give 2055.
  expect(await contentOf(await download)).toEqual({
    size: [390 * 3, Math.floor(((390 * 1000) / 569) * 3)],
    code: `${site}/homepage/adviserHome/200001`,
  });
});

test('a poster of her own is saved from the records as she made it', async ({ page }) => {
  await startSignedIn(page);
  await page.getByRole('button', { name: '海报', exact: true }).click();
  await page.getByText('生成记录').click();
  await page.getByRole('img').first().click();
  const download = page.waitForEvent('download');
  await savePoster(page, '保存成功');
  const { size, code } = await contentOf(await download);
  // This poster is twice as high as it is wide: 1170 by 2340.
  expect(size).toEqual([390 * 3, 390 * 3 * 2]);
  expect(code).toMatch(/adviserHome\/200001$/);
});

test('a long press on a poster saves it too', async ({ page }) => {
  await openDailyPosters(page);
  await visibleText(page, '海报已生成').first().click();
  // A trial click waits until the button could be pressed but does not press it, so the finger
  // comes down only when the poster is ready.
  await page.getByRole('button', { name: '保存', exact: true }).click({ trial: true });
  // A tap would lift the finger at once. Raw touch events through the DevTools protocol, which
  // needs Chromium, keep it down until `touchEnd` is sent with no points left.
  const finger = await page.context().newCDPSession(page);
  const touchPoints = [{ x: 200, y: 300 }];
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  const entry = page.getByRole('button', { name: '保存到相册' });
  await entry.click({ trial: true }); // it stands
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  // The wait starts only after the finger is lifted: the long press brings up the entry, and the
  // click on it does the saving.
  const download = page.waitForEvent('download');
  await entry.click();
  await download;
  await expect(page.getByRole('alertdialog', { name: '保存成功' })).toBeVisible();
});

test('a poster of earlier days can be looked at, and the office says why it bears no name', async ({
  page,
}) => {
  await openDailyPosters(page);
  await category(page, '航旅晚报').click();
  await page
    .getByRole('button', { name: /海报已过期，无法生成/ })
    .first()
    .click();
  await expect(page.getByRole('button', { name: '保存', exact: true })).toBeVisible();
  // Something else may still be loading.
  await expect(page.getByRole('status').filter({ hasText: '海报已过期，无法生成' })).toBeVisible();
});

test('a poster that lacks a picture is not saved, but when it has come', async ({ page }) => {
  await openDailyPosters(page);
  // Matches addresses with no `!` after the folder: `/posters/daily/a.jpg` is aborted, while
  // `/posters/daily/a.jpg!x` still loads. The list can thus show its pictures while the opened
  // poster lacks its own.
  const wholePictures = /\/posters\/daily\/[^!]+$/;
  await page.route(wholePictures, (route) => route.abort());
  await visibleText(page, '海报已生成').first().click();
  await savePoster(page, '保存失败');
  // The poster stays open between the two attempts, so the second one must fetch the picture again
  // instead of keeping the failure.
  await page.unroute(wholePictures);
  await savePoster(page, '保存成功');
});

test('quick changes of the tab and lost answers end with the posters of the last choice', async ({
  page,
  agency,
}) => {
  // The expected titles of this category, in the order in which the agency's data hold them.
  const wanted = publishedPosters()
    .filter(({ PosterCategoryID }) => PosterCategoryID === LUMBRA)
    .map(({ Title }) => Title);
  await openDailyPosters(page);
  await expect(visibleText(page, '海报已生成').first()).toBeVisible();
  // Category 3 is answered late and category 6 loses its first answer. The late posters could
  // therefore arrive while the wanted list stands at its 重试 or has just been loaded.
  await agency.fault(METHOD, { containing: '"PosterCategoryID":3', delay: 1500 });
  await agency.fault(METHOD, { containing: '"PosterCategoryID":6', kind: 'drop', times: 1 });
  await category(page, '航旅晚报').click();
  await category(page, 'Lumbra').click();
  await page.getByRole('button', { name: '重试' }).click();
  // The late answer has come.
  const asked = () => agency.requests(METHOD);
  await expect
    .poll(async () => (await asked()).every(({ outcome }) => outcome !== 'under way'))
    .toBe(true);
  // Polled because the pictures may be drawn a little after the answers have come. Four titles are
  // enough to tell this category from the late one.
  await expect.poll(async () => (await drawnTitles(page)).slice(0, 4)).toEqual(wanted.slice(0, 4));

  // The third page fails once. The first turn of the wheel runs into that failure, the second goes
  // on to the end after 重试.
  await agency.fault(METHOD, { containing: '"PageCount":3', kind: 'status500', times: 1 });
  await turnWheel(page, 2000);
  await page.getByRole('button', { name: '重试' }).click();
  await turnWheel(page, 2000);
  await expect(visibleText(page, '没有更多了...')).toBeVisible();
  // The list may draw only some of its posters at a time. That their joined titles occur within
  // the joined expected ones shows an unbroken run, without gaps, repeats or changed order; the
  // next line shows that it reaches the end.
  expect(wanted.join()).toContain((await drawnTitles(page)).join());
  expect((await drawnTitles(page)).at(-1)).toBe(wanted.at(-1));
});
