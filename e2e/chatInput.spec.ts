/*
 * Tries the input bar of the chat on the development page: composing Chinese, emoji, Escape and a
 * wide window. Every test starts with the bar opened by beforeEach. Where the ordinary keyboard
 * functions cannot imitate an input method, the tests speak to the browser through the DevTools
 * protocol.
 */
import type { CDPSession, Page } from '@playwright/test';
import { expect, test } from './app';

test.beforeEach(async ({ page }) => {
  await page.goto('/dev/messaging');
  await page.getByText('聊天输入栏', { exact: true }).click();
});

const field = (page: Page) => page.getByLabel('消息').first();

/**
 * Puts text into the field as unfinished, the way an input method does, with the caret behind it.
 */
const compose = (keyboard: CDPSession, text: string) =>
  keyboard.send('Input.imeSetComposition', {
    text,
    selectionStart: text.length,
    selectionEnd: text.length,
  });

test('the enter key sends, but not while a Chinese word is being put together', async ({
  page,
}) => {
  const keyboard = await page.context().newCDPSession(page);
  await field(page).click();
  await compose(keyboard, 'ni');
  // The input method keeps the key for itself: this is what the page hears of it.
  const enter = { key: 'Process', code: 'Enter', windowsVirtualKeyCode: 229 };
  await keyboard.send('Input.dispatchKeyEvent', { type: 'rawKeyDown', ...enter });
  await expect(field(page)).toHaveValue('ni');
  // Ends the composition: 你 takes the place of ni. From here on Enter belongs to the page again.
  await keyboard.send('Input.insertText', { text: '你' });
  await page.keyboard.press('Shift+Enter');
  await page.keyboard.type('好');
  await expect(field(page)).toHaveValue('你\n好');
  await page.keyboard.press('Enter');
  await expect(field(page)).toHaveValue('');
  // The \s stands for the line break made with Shift+Enter.
  await expect(page.getByText(/^发送：你\s好$/)).toBeVisible();
});

test('a mouse pulls the next page of emoji into view and presses none of them', async ({
  page,
}) => {
  await page.getByRole('button', { name: '表情' }).first().click();
  const key = page.getByRole('button', { name: '[呲牙]' });
  const { x, y } = (await key.boundingBox())!;
  await page.mouse.move(x + 20, y + 20);
  await page.mouse.down();
  // Pulls 120 pixels to the left, from x + 20 to x - 100, in steps so that the page sees a
  // movement and not a jump. The button goes down on an emoji, which must not count as pressing
  // it.
  await page.mouse.move(x - 100, y + 20, { steps: 5 });
  await page.mouse.up();
  await expect(page.getByRole('button', { name: '[可爱]' })).toBeInViewport({ ratio: 1 });
  await expect(key).not.toBeInViewport();
  await expect(field(page)).toHaveValue('');
  // An ordinary click right after the pull still has to work.
  await page.getByRole('button', { name: '[可爱]' }).click();
  await expect(field(page)).toHaveValue('[可爱]');
});

test('Escape ends the typing; typed into a dialog, it closes the dialog', async ({ page }) => {
  await field(page).click();
  await page.keyboard.press('Escape');
  await expect(field(page)).not.toBeFocused();
  // With the field left, a second Escape has nothing to end; the page must still be usable
  // afterwards.
  await page.keyboard.press('Escape');
  await page.getByText('消息弹层', { exact: true }).click();
  await page.getByRole('button', { name: '打开' }).nth(3).click();
  const dialog = page.getByRole('dialog', { name: '备注' });
  await expect(dialog.getByRole('textbox')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
});

test.describe('in a window as wide as a desk', () => {
  test.use({ viewport: { width: 1280, height: 800 } });

  test('the emoji fill the place of a phone in its middle', async ({ page }) => {
    await page.getByRole('button', { name: '表情' }).first().click();
    const place = (await page.locator('#root').boundingBox())!;
    expect(place.width).toBeLessThan(450);
    // The same space on both sides, to within half a pixel: a place 400 wide would begin at 440.
    expect(place.x).toBeCloseTo((1280 - place.width) / 2, 0);
    // Seven emoji make a row, so 0 and 6 are its ends and 7 begins the next. The ends keep 15
    // pixels from the edges, and an equal x shows that the row breaks there.
    const [first, last, next] = await Promise.all(
      [0, 6, 7].map((emoji) => page.getByRole('button', { name: /^\[/ }).nth(emoji).boundingBox()),
    );
    expect(first!.x - place.x).toBeCloseTo(15, 0);
    expect(place.x + place.width - last!.x - last!.width).toBeCloseTo(15, 0);
    expect(next!.x).toBe(first!.x);
  });
});
