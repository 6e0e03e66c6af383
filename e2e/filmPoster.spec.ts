/*
 * Follows a film poster from the choice of a film to the file that is saved. The first test
 * downloads the composed film, opens it as a bare video on a page of its own and measures its
 * pixels, length and sound there. The second chooses files that are no films, then a good one, and
 * leaves the page while that is being composed. In both, the alert that confirm answers marks the
 * end of an attempt, so it has to be answered before the next step.
 */
import { readFileSync } from 'node:fs';
import type { Download, Locator, Page } from '@playwright/test';
import { qrCodeIn } from '../agency/qrCodeIn';
import { button, doubleTap, expect, site, test, visibleText } from './app';
import { chooseFilm, openComposer } from './filmPosters';

/** What the app has asked of the phone. */
type NativeCalls = { nativeCalls: { name: string }[] };

// Composing keeps all processors busy, which other tests want too.
test.describe.configure({ timeout: 60_000 });

const film = 'agency/messaging/files/film.mp4';
/**
 * Compared after rounding, so a composed film of 7.6 seconds still counts as 8.
 */
const SECONDS = 8;

/** Waits for an alert and answers it. */
async function confirm(page: Page, text: string) {
  await expect(page.getByRole('alertdialog', { name: text })).toBeVisible({ timeout: 20_000 });
  await button(page, '确定').click();
}

/** Opens a saved film by itself. */
async function openFilm(page: Page, download: Download) {
  // As a data URL the film is part of the page and needs no server; muted lets it play without a
  // tap.
  const content = readFileSync(await download.path()).toString('base64');
  await page.setContent(`<video muted src="data:video/mp4;base64,${content}"></video>`);
  return page.locator('video');
}

/** How much the film's upper part, its middle and its lower part change while it plays. */
const changes = (film: Locator) =>
  film.evaluate(async (video: HTMLVideoElement) => {
    const { videoWidth: width, videoHeight: height } = video;
    const pen = new OffscreenCanvas(width, height).getContext('2d', { willReadFrequently: true })!;
    const partsAt = async (second: number) => {
      // The handler is set before the jump, or a quick seek could end unheard and the wait would
      // never finish.
      const isThere = new Promise((resolve) => (video.onseeked = resolve));
      video.currentTime = second;
      await isThere;
      pen.drawImage(video, 0, 0);
      // Each strip is a tenth of the height; the last runs from 88 to 98 percent.
      return [0, 0.4, 0.88].map(
        (top) => pen.getImageData(0, top * height, width, 0.1 * height).data,
      );
    };
    // One after the other, since both seek in the same video and share its one onseeked handler.
    const [before, after] = [await partsAt(1), await partsAt(5)];
    return before.map((part, index) => {
      const other = after[index]!;
      // The mean difference per colour byte: 10, 20, 30, 255 against 14, 20, 30, 255 gives 4 / 4 =
      // 1, and a still part gives about 0.
      return part.reduce((sum, value, at) => sum + Math.abs(value - other[at]!), 0) / part.length;
    });
  });

/** How long it is, and whether something can be heard. */
const lengthAndSound = (film: Locator) =>
  film.evaluate(async (video: HTMLVideoElement & { webkitAudioDecodedByteCount?: number }) => {
    await video.play();
    // Sound is decoded only as the film plays, so the count is read after playback has moved.
    await new Promise((resolve) => (video.ontimeupdate = resolve));
    return [Math.round(video.duration), video.webkitAudioDecodedByteCount! > 0];
  });

test.use({ drawn: true });

test('a film plays in the frame that is saved, with its sound and the adviser’s QR code', async ({
  page,
  context,
}) => {
  await openComposer(page);
  await button(page, '保存').click();
  await confirm(page, '你还没有选取视频');
  await chooseFilm(page, film);
  // The wait starts along with the taps; begun after them, it could miss the download.
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    doubleTap(page, button(page, '保存')),
  ]);
  await confirm(page, '合成视频成功，请到相册查看');
  await expect(visibleText(page, '视频已保存至手机相册')).toBeVisible();

  const saved = await openFilm(await context.newPage(), download);
  expect(await lengthAndSound(saved)).toEqual([SECONDS, true]);
  const [head, window, foot] = await changes(saved);
  // The frame around the film should stand still. Compression alters it slightly, hence a ratio
  // and not zero: if head and foot change by 0.5 and 1, the middle must change by more than 4.
  expect(window).toBeGreaterThan(4 * Math.max(head!, foot!));
  expect(qrCodeIn(await saved.screenshot())).toBe(`${site}/homepage/adviserHome/200001`);
});

test('what is no film is refused, and another one can be chosen; he hears of it wherever he is', async ({
  page,
}) => {
  await openComposer(page);
  const downloads: Download[] = [];
  page.on('download', (one) => downloads.push(one));
  const sound = readFileSync('agency/messaging/files/voice.m4a');
  // Text, an empty file and sound without a picture. chooseFilm presents each of these buffers as
  // film.mp4 of type video/mp4, so neither name nor type gives them away.
  for (const file of [Buffer.from('no film'), Buffer.alloc(0), sound]) {
    await chooseFilm(page, file);
    await button(page, '保存').click();
    await confirm(page, '合成视频失败！');
  }
  expect(downloads).toHaveLength(0);

  await chooseFilm(page, film);
  await button(page, '保存').click();
  // He leaves only after the app has asked the phone to compose, so the alert below has to reach
  // him on the page before.
  await page.waitForFunction(
    () => (globalThis as unknown as NativeCalls).nativeCalls.at(-1)?.name === 'synthesisVideo',
  );
  await page.goBack();
  await confirm(page, '合成视频成功，请到相册查看');
  await expect(button(page, '下一步')).toBeVisible();
  expect(downloads).toHaveLength(1);
});
