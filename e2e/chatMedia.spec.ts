/*
 * Drives the image preview, the film player and the voice message of the page under
 * /dev/messaging, with keys, mouse and raw touches. The hook before each test loads the page anew
 * and opens the media entry, so no test depends on another. Sizes are read from the screen at run
 * time and results are mostly polled, because zooming and playback take time to settle.
 */
import { button, expect, test } from './app';

test.beforeEach(async ({ page }) => {
  await page.goto('/dev/messaging');
  await page.getByText('聊天媒体', { exact: true }).click();
});

test('pictures are looked through by key and by mouse, enlarged and closed', async ({ page }) => {
  await button(page, '查看图片').click();
  const preview = page.getByRole('dialog');
  await expect(preview).toHaveAccessibleName('图片 2/5');
  // From 2/5 the second press already meets the first picture, where it must stay at 1/5 and not
  // wrap round to 5/5.
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('ArrowLeft');
  await expect(preview).toHaveAccessibleName('图片 1/5');

  // A trial click waits until the dialog is visible, still and reachable but presses nothing, so
  // the box measured next is the final one.
  await preview.click({ trial: true }); // it takes touches once it stands
  const { x, width, y, height } = (await preview.boundingBox())!;
  const middle = { x: x + width / 2, y: y + height / 2 };
  await page.mouse.move(middle.x, middle.y);
  await page.mouse.down();
  // The drag runs leftwards from the middle to 10 px from the left edge, which brings the next
  // picture: 1/5 becomes 2/5.
  await page.mouse.move(x + 10, middle.y, { steps: 4 });
  await page.mouse.up();
  await expect(preview).toHaveAccessibleName('图片 2/5');

  const picture = preview.locator('img[src$="gate.jpg"]');
  const widthOf = async () => (await picture.boundingBox())!.width;
  // At rest the picture is as wide as the dialog. With a width of 400, the double click gives 800,
  // and the long turn of the wheel must stop at 400 again instead of shrinking further.
  await expect.poll(widthOf).toBe(width);
  await page.mouse.dblclick(middle.x, middle.y);
  await expect.poll(widthOf).toBe(2 * width);
  await page.mouse.wheel(0, 2000);
  await expect.poll(widthOf).toBe(width);
  await page.mouse.click(middle.x, middle.y);
  await expect(preview).toBeHidden();
});

test('two fingers enlarge a picture, and a tap closes it', async ({ page }) => {
  await button(page, '查看图片').tap();
  const preview = page.getByRole('dialog');
  const widthOf = async () => (await preview.locator('img[src$="gate.jpg"]').boundingBox())!.width;
  const width = await widthOf();
  await preview.click({ trial: true }); // what has just opened takes no finger yet
  const fingers = await page.context().newCDPSession(page);
  // The index serves as the finger's id, so a finger must keep its place in the list for the whole
  // gesture.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...xs: number[]) =>
    fingers.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: xs.map((x, id) => ({ x, y: 400, id })),
    });
  await touch('touchStart', 150);
  await touch('touchStart', 150, 250);
  // The fingers start 250 - 150 = 100 px apart, then stand 150 and finally 200 px apart, which
  // doubles the picture.
  await touch('touchMove', 125, 275);
  await touch('touchMove', 100, 300);
  await touch('touchEnd', 100);
  await touch('touchEnd');
  // A precision of -1 accepts a difference below 5 px.
  await expect.poll(widthOf).toBeCloseTo(2 * width, -1);
  await preview.tap();
  await expect(preview).toBeHidden();
});

test('a film plays by itself, rests while its place is looked for, and closes with Escape', async ({
  page,
}) => {
  await button(page, '播放视频').click();
  const film = page.getByRole('dialog', { name: '视频' }).locator('video');
  const isPaused = () => film.evaluate((video: HTMLVideoElement) => video.paused);
  const position = () => film.evaluate((video: HTMLVideoElement) => video.currentTime);
  await expect.poll(position).toBeGreaterThan(0);

  const slider = page.getByRole('slider', { name: '播放进度' });
  await slider.click({ trial: true }); // a film may play before it takes presses
  const { x, y, width, height } = (await slider.boundingBox())!;
  await page.mouse.move(x + 10, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width / 2, y + height / 2, { steps: 3 });
  await expect.poll(isPaused).toBe(true);
  await page.mouse.up();
  await expect.poll(isPaused).toBe(false);
  expect(await position()).toBeGreaterThan(3);

  // Reaching the end stops the film and puts it back to 0, so it does not stay on its last second.
  await slider.press('End');
  await expect.poll(isPaused).toBe(true);
  await expect.poll(position).toBe(0);
  await page.keyboard.press('Escape');
  await expect(film).toBeHidden();
});

test('a voice ends by itself, and one that cannot be had says so', async ({ page }) => {
  await button(page, '播放语音').click();
  await expect(page.getByText('正在播放')).toBeVisible();
  await expect(page.getByText('已停止')).toBeVisible({ timeout: 10_000 });
  // The route is set after the first playing, so the failure shows only if the second press asks
  // for the file again.
  await page.route('**/voice.m4a', (route) => route.abort());
  await button(page, '播放语音').click();
  await expect(page.getByText('语音播放失败')).toBeVisible();
  await expect(page.getByText('已停止')).toBeVisible();
});
