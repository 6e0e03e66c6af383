/*
 * Opens pages of the developer's gallery at phone width and measures what the browser has laid
 * out: text alignment, the height of a price bar, line breaks, the colour of a pixel, the position
 * of a tab. Each test first goes through openGallery, and then reads its measures in the page
 * itself. The limits in pixels belong to the 360 pixel wide viewport set below.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './app';

test.use({ viewport: { width: 360, height: 780 }, drawn: true });

/** A page of the gallery, in one of the languages that the developer's page offers. */
async function openGallery(page: Page, language: string, area: string, group: string) {
  await page.goto('/dev');
  await page.getByRole('tab', { name: language }).click();
  await page.getByRole('button', { name: area, exact: true }).click();
  await page.getByRole('button', { name: group }).click();
}

/** The colour at the left edge of what is drawn, halfway down. */
async function edgeOf(drawn: Locator) {
  // The picture goes into the page as base64 text, because evaluate can hand over only values that
  // can be serialised.
  const picture = (await drawn.screenshot()).toString('base64');
  return drawn.evaluate(async (_, data) => {
    const image = new Image();
    image.src = `data:image/png;base64,${data}`;
    await image.decode();
    const context = document.createElement('canvas').getContext('2d')!;
    // Drawn half its height upwards, the picture has its middle row at y = 0: with a height of
    // 200, row 100 lands there. Pixel (0, 0) is then the left edge halfway down, read as red,
    // green, blue, alpha.
    context.drawImage(image, 0, -image.height / 2);
    return [...context.getImageData(0, 0, 1, 1).data];
  }, picture);
}

const align = (text: Locator) => text.evaluate((element) => getComputedStyle(element).textAlign);

test('long alerts are read from a straight edge, short ones stand in the middle', async ({
  page,
}) => {
  await openGallery(page, '简体', '控件', '提示');
  const alert = page.getByRole('alertdialog');
  await page.getByRole('button', { name: '两个按钮' }).click();
  expect(await align(alert.getByText('您确定要退出'))).toBe('center');
  await alert.getByRole('button', { name: '取消' }).click();
  await page.getByRole('button', { name: '长文字' }).last().click();
  await expect.poll(() => align(alert.getByText('起飞前两小时'))).toBe('left');
});

test('in English the price bar shows label and amount whole', async ({ page }) => {
  await openGallery(page, 'English', '预订通用', '底部栏');
  const label = page.getByText('Amount payable：').nth(1);
  const amount = page.getByText('1234567.89').first();
  const [above, below] = [(await label.boundingBox())!, (await amount.boundingBox())!];
  expect(below.y + below.height - above.y).toBeLessThan(56); // a third line would add 16
});

test('chats show in Traditional characters; numbers stay on a line, films fill their place', async ({
  page,
}) => {
  await openGallery(page, '繁體', '消息', '聊天內容');
  await expect(page.getByText('發票隨後寄到公司').first()).toBeVisible();

  const number = page.getByRole('link', { name: '020-88880001' }).first();
  // An inline element has one rectangle for each line it stands on, so a number broken in two
  // would give 2.
  expect(await number.evaluate((element) => element.getClientRects().length)).toBe(1);

  const film = page.getByLabel('視頻').or(page.getByLabel('视频')).nth(1);
  await film.scrollIntoViewIfNeeded();
  const [, , blue] = await edgeOf(film);
  expect(blue).toBeGreaterThan(100); // the sky
});

test('a strip of tabs brings the chosen one into sight', async ({ page }) => {
  await openGallery(page, '简体', '控件', '栏与标签');
  const strips = page.getByRole('tablist').filter({ hasText: '周末与' });
  // Clicks that wait for the page to stand would scroll it meanwhile.
  await strips.first().getByRole('tab').first().click({ trial: true });
  for (const name of ['亲子暑期研学夏令营', '冬季滑雪与温泉', '全部']) {
    // Both strips show the same choice.
    await strips.last().getByRole('tab', { name }).click();
    // Playwright scrolls whatever it clicks into view, so the click goes to the last strip and the
    // check to the first, which has to scroll by itself.
    await expect(strips.first().getByRole('tab', { name })).toBeInViewport({ ratio: 0.99 });
  }
});
