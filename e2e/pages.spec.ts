/*
 * Tests how pages open, close, slide and take the focus, with presses that come faster than the
 * slides. Each test starts from a signed-in adviser, and three of them share the way through the
 * contacts to the tags, which opens two pages on top of each other. Covered pages can remain in
 * the document, so the helpers look at visible elements and mostly match whole names.
 */
import type { Page } from '@playwright/test';
import { doubleTap, expect, startSignedIn, tab, test, visibleText } from './app';

const title = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true }).filter({ visible: true });
const labelled = (page: Page, name: string) =>
  page.getByLabel(name, { exact: true }).filter({ visible: true });
/** On the page that shows, not on the one that still slides. */
const back = (page: Page) => page.getByRole('button', { name: '返回' });
/**
 * Anchored at both ends, so a longer text that merely contains the words is not pressed.
 */
const tap = (page: Page, text: string) => visibleText(page, new RegExp(`^${text}$`)).click();

async function openTags(page: Page) {
  await tab(page, '消息').click();
  await labelled(page, '联系人').click();
  await tap(page, '标签联系人');
  await expect(title(page, '标签联系人')).toBeVisible();
}

// The slides have to run here, because the tests press while a page is still moving or count the
// movements.
test.use({ motion: true });

test.beforeEach(async ({ page }) => startSignedIn(page));

test('a double tap closes one page and presses nothing on the next', async ({ page }) => {
  await openTags(page);
  await tap(page, '添加标签');
  await labelled(page, '标签名字').fill('常去日本');
  await tap(page, '管理用户');
  // The second tap lands while the page slides away. If it reached the form below, that would
  // close too and lose the name typed in.
  await doubleTap(page, back(page));
  await expect(title(page, '选择标签联系人')).toBeHidden();
  await expect(title(page, '新建标签')).toBeVisible();
  await expect(labelled(page, '标签名字')).toHaveValue('常去日本');

  // Who means it goes on.
  await back(page).click();
  await back(page).click();
  await expect(title(page, '联系人')).toBeVisible();
});

test('adding members with a double tap asks nothing about the group', async ({ page }) => {
  await tab(page, '消息').click();
  await tap(page, '关西六日小团');
  await labelled(page, '聊天设置').click();
  await labelled(page, '添加成员').click();
  await tap(page, '白雪');
  // The pattern takes the button whatever count follows. A second tap must not hit what appears in
  // the same place on the settings page.
  await doubleTap(page, visibleText(page, /^已选/));
  await expect(title(page, '聊天设置')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  // What has opened by a press is pressed only by the next one, too.
  await doubleTap(page, visibleText(page, '解散并退出'));
  await expect(page.getByRole('alertdialog')).toBeVisible();
});

test("a double press of the browser's back button closes one page, and the next press works", async ({
  page,
}) => {
  await openTags(page);
  // Both steps are made inside the page, 100 ms apart, because page.goBack waits for a navigation
  // and would come too late for a double press.
  await page.evaluate(() => {
    history.back();
    setTimeout(() => history.back(), 100);
  });
  await expect(title(page, '联系人')).toBeVisible();
  // The title may show before the second step takes effect. After half a second a page closed by
  // mistake would be gone, so the check is repeated.
  await page.waitForTimeout(500);
  await expect(title(page, '联系人')).toBeVisible();
  await page.goBack();
  await expect(tab(page, '消息')).toBeVisible();
});

test('what is open on a covered page takes no press of the back key', async ({ page }) => {
  await tab(page, '消息').click();
  await tap(page, '王思远');
  // The panel stays open under the settings. Back has to close the settings on top and not be
  // spent on the panel that nobody sees.
  await labelled(page, '表情').click();
  await labelled(page, '聊天设置').click();
  await expect(title(page, '聊天设置')).toBeVisible();
  await page.goBack();
  await expect(title(page, '王思远')).toBeVisible();
});

test('pages slide, but not for whoever wants to see no motion', async ({ page }) => {
  await page.evaluate(() => {
    const scope = globalThis as { slides?: number };
    scope.slides = 0;
    // The count is kept in the page, where the events occur. Other properties may have transitions
    // too, so those of transform alone are counted as slides.
    document.addEventListener('transitionrun', ({ propertyName }) => {
      if (propertyName === 'transform') scope.slides!++;
    });
  });
  const slides = () => page.evaluate(() => (globalThis as { slides?: number }).slides!);
  await openTags(page);
  // openTags opens two pages, the contacts and the tags, and each gives one slide.
  await expect.poll(slides).toBe(2);
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.goBack();
  await expect(title(page, '联系人')).toBeVisible();
  // Still 2: going back with reduced motion has shown the page without another slide.
  expect(await slides()).toBe(2);
});

test('the focus follows the pages, and stays where the user has put it', async ({ page }) => {
  await openTags(page);
  await expect(title(page, '标签联系人')).toBeFocused();
  await page.goBack();
  // The focus returns to the button that opened the page, so a keyboard user goes on where he was.
  await expect(page.getByRole('button', { name: /^标签联系人/ })).toBeFocused();

  await tap(page, '添加朋友');
  const search = labelled(page, '搜索').last();
  await search.click();
  // Gives a late focusing by the opened page time to happen; it must not take the focus from the
  // field.
  await page.waitForTimeout(500);
  await expect(search).toBeFocused();
});
