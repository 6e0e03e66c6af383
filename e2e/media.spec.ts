/*
 * Plays a film in the full-screen player and compares its buttons and messages with the real state
 * of the video element. The helper film reads that state in the page, and seek moves the playback
 * by a click on the slider. One test follows a film to its end, the other one whose file fails to
 * load at first.
 */
import type { Page } from '@playwright/test';
import { expect, test, visibleText } from './app';

/**
 * Until the length is known, duration is NaN and so is part; checks made early therefore look at
 * paused alone.
 */
const film = (page: Page) =>
  page.locator('video').evaluate(({ currentTime, duration, paused }: HTMLVideoElement) => ({
    part: currentTime / duration,
    paused,
  }));

/** The developer's page stands for the screens that show films. */
async function openFilm(page: Page) {
  await page.goto('/dev/media');
  await page.getByText('FullScreenVideoPlayer').click();
}

/** A touch on the line between the two times. */
async function seek(page: Page, part: number) {
  // The slider must be showing, or there is no box to measure. At a width of 300, a part of 0.5
  // clicks at x = 150.
  const { width, height } = (await page.getByRole('slider').boundingBox())!;
  await page.getByRole('slider').click({ position: { x: width * part, y: height / 2 } });
}

test('a film over the whole screen plays at once, and on from where the thumb is put', async ({
  page,
}) => {
  await openFilm(page);
  await expect(visibleText(page, '00:00:08')).toBeVisible();
  await expect.poll(() => film(page)).toMatchObject({ paused: false });

  const mark = page.getByRole('button', { name: '继续播放' });
  await page.getByRole('button', { name: '暂停' }).click();
  await expect(mark).toBeVisible();
  await seek(page, 0.5);
  await expect(mark).toBeHidden();
  const { part, paused } = await film(page);
  expect(paused).toBe(false);
  expect(part).toBeGreaterThan(0.45);

  // At its end it waits at the beginning.
  await seek(page, 0.95);
  await expect(page.getByRole('button', { name: '播放', exact: true })).toBeVisible();
  await expect.poll(() => film(page)).toEqual({ part: 0, paused: true });
  await expect(mark).toBeHidden();

  await page.getByRole('button', { name: '隐藏播放控件' }).click();
  await expect(page.getByRole('slider')).toBeHidden();
});

test('a film that cannot be had says so, can be tried again, and closes', async ({ page }) => {
  // Set before the player opens, so that its first request already fails.
  await page.route('**/film.mp4', (route) => route.abort());
  await openFilm(page);
  await expect(visibleText(page, '视频加载失败')).toBeVisible();
  await page.unroute('**/film.mp4');
  await page.getByRole('button', { name: '重试' }).click();
  await expect.poll(() => film(page)).toMatchObject({ paused: false });
  await page.getByRole('button', { name: '返回' }).click();
  await expect(page.locator('video')).toHaveCount(0);
});
