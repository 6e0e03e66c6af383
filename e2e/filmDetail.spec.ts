/*
 * Plays, likes, keeps, comments on, downloads, shares and deletes one film, as its owner and as a
 * colleague. Most tests enter by startAtFilm, which signs an adviser in and opens the film from
 * the developer's page, so going back leads there. Faults are armed just before the press that
 * should meet them, and with times: 1 the next try goes through. Counts such as 48 likes and 3
 * comments are what the film starts with, and the later numbers build on them.
 */
import type { Browser, Page } from '@playwright/test';
import {
  LONGER_THAN_A_DOUBLE_PRESS_MS,
  advisers,
  doubleTap,
  expect,
  openSignedIn,
  signIn,
  startSignedIn,
  tab,
  test,
  visibleText,
} from './app';

/** A film of 苏晓雯. */
const FILM = '京都奈良两日精华';

/** The developer's page stands for the lists that lead to a film. */
async function startAtFilm(page: Page, adviser = advisers.one) {
  await openSignedIn(page, '/dev/media', adviser);
  await page.getByText('VideoDetailPage', { exact: true }).click();
  await expect(visibleText(page, FILM)).toBeVisible();
}

/** The second adviser, in a browser of his own. */
async function colleague(browser: Browser, headers: Record<string, string>) {
  // A context of its own keeps its sign-in apart, so the first adviser stays signed in on his
  // page.
  const context = await browser.newContext({ extraHTTPHeaders: headers });
  const page = await context.newPage();
  await startAtFilm(page, advisers.two);
  return page;
}

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });

/**
 * The first video is the one on the page; a second exists while the film fills the screen.
 */
const isPaused = (page: Page) =>
  page
    .locator('video')
    .first()
    .evaluate((film: HTMLVideoElement) => film.paused);

/** Of the film on the page, and of that over the whole screen. */
const seconds = (page: Page) =>
  page
    .locator('video')
    .evaluateAll((films: HTMLVideoElement[]) => films.map(({ currentTime }) => currentTime));

/**
 * Returns as soon as the comment is sent; whether it was saved is for the caller to check.
 */
async function write(page: Page, text: string) {
  await button(page, '发表评论').click();
  await page.getByRole('textbox').fill(text);
  await button(page, '提交').click();
}

test('a film plays at once, goes on over the whole screen, and ends with its page', async ({
  page,
}) => {
  await startAtFilm(page);
  // Nothing has been pressed yet, so a position past one second shows that the film started by
  // itself.
  await expect.poll(async () => (await seconds(page))[0]).toBeGreaterThan(1);
  await button(page, '全屏播放').click();
  await expect(page.locator('video')).toHaveCount(2);
  expect(await isPaused(page)).toBe(true);
  // In page order: where the film on the page stopped, then where the large one is. If the first
  // stopped at 1.4, the second must be at 0.9 or later, not back at the start.
  const [left = 0, start = 0] = await seconds(page);
  expect(start).toBeGreaterThanOrEqual(left - 0.5);
  await button(page, '返回').click();
  await expect(page.locator('video')).toHaveCount(1);
  expect(await isPaused(page)).toBe(true);

  // The name must be exact, for the buttons for the whole screen and for the play record contain
  // the same word.
  await page.getByRole('button', { name: '播放', exact: true }).click();
  await button(page, /播放记录\(100\)/).click();
  await expect(visibleText(page, '播放列表')).toBeVisible();
  await button(page, '返回').click();
  await button(page, '返回').click();
  await expect(page.locator('video')).toHaveCount(0);
});

test('a film that does not play leaves its page usable, and can be tried again', async ({
  page,
}) => {
  await page.route('**/films/**', (route) => route.abort());
  await startAtFilm(page);
  await expect(visibleText(page, '视频加载失败')).toBeVisible();
  await button(page, '点赞 48').click();
  await expect(button(page, '点赞 49')).toBeVisible();
  // The files must be let through again before the retry, or it would fail like the first try.
  await page.unroute('**/films/**');
  await button(page, '重试').click();
  await expect.poll(() => isPaused(page)).toBe(false);
});

test('likes count once, whatever happens on the way; colleagues see them, and that a film is gone', async ({
  page,
  browser,
  agency,
}) => {
  test.slow(); // two people
  await startAtFilm(page);
  await agency.fault('Channel.VideoVoteAdd', { kind: 'refuse', Msg: '请稍后再试', times: 1 });
  await button(page, '点赞 48').click();
  await expect(visibleText(page, '请稍后再试')).toBeVisible();
  await expect(button(page, '点赞 48')).toBeVisible();

  // A lost answer and a double press together must still make one like: 48 becomes 49, neither 48
  // nor 50.
  await agency.fault('Channel.VideoVoteAdd', { kind: 'answerLost', times: 1 });
  await doubleTap(page, button(page, '点赞 48'));
  await expect(button(page, '点赞 49')).toHaveAttribute('aria-pressed', 'true');

  const other = await colleague(browser, agency.headers);
  // His page loads the count afresh, so 49 comes from the server, and the like is not marked as
  // his own.
  await expect(button(other, '点赞 49')).toHaveAttribute('aria-pressed', 'false');

  await button(page, '删除').click();
  await expect(visibleText(page, '视频删除成功')).toBeVisible();
  await button(other, '返回').click();
  await button(other, 'VideoDetailPage').click();
  await expect(visibleText(other, '视频不存在')).toBeVisible();
});

test('a film is kept only when the server knows it, and can be let go in the same visit', async ({
  page,
  agency,
}) => {
  await startAtFilm(page);
  // Names match in part, so this finds the button in both states: 取消收藏 contains 收藏. The exact name
  // is checked in the loop below.
  const star = button(page, '收藏');
  await agency.fault('Channel.VideoFavouriteCD', { kind: 'drop', times: 1 });
  await star.click();
  await expect(visibleText(page, '操作失败，请稍后重试！')).toBeVisible();
  // The server takes it away only by the record that it has just made, and once told so itself.
  for (const fault of [{ delay: 1 }, { kind: 'answerLost' } as const]) {
    await agency.fault('Channel.VideoFavouriteCD', { ...fault, times: 1 });
    for (const name of ['取消收藏', '收藏']) {
      // Without the pause the press could pass for the second half of a double press.
      await page.waitForTimeout(LONGER_THAN_A_DOUBLE_PRESS_MS);
      await star.click();
      await expect(star).toHaveAccessibleName(name);
    }
  }
});

test('a comment that could not be saved waits in the editor, and is saved once', async ({
  page,
  agency,
}) => {
  await startAtFilm(page);
  await agency.fault('Channel.VideoCommentAdd', { kind: 'drop', times: 1 });
  await write(page, '客户都问哪个季节去');
  await expect(visibleText(page, '评论发表失败，请稍后重试！')).toBeVisible();
  await expect(page.getByRole('textbox')).toBeHidden();
  // The page is left and opened again, so the text must outlive the editor and the page it was
  // written on.
  await button(page, '返回').click();
  await button(page, 'VideoDetailPage').click();
  await button(page, '发表评论').click();
  await expect(page.getByRole('textbox')).toHaveValue('客户都问哪个季节去');

  await agency.fault('Channel.VideoCommentAdd', { kind: 'answerLost', times: 1 });
  await button(page, '提交').click();
  await expect(page.getByRole('alertdialog', { name: '发表评论成功' })).toBeVisible();
  await button(page, '确定').click();
  // The film had three comments. The failed try added none and the one with the lost answer added
  // one, hence 4.
  await expect(visibleText(page, '评论列表(4):')).toBeVisible();

  await button(page, '评论列表(4):').click();
  await expect(visibleText(page, '客户都问哪个季节去')).toHaveCount(1);
});

test('comments that did not come are not taken for none', async ({ page, agency }) => {
  await agency.fault('Channel.VideoCommentByVideoID', { kind: 'status500', times: 1 });
  await startAtFilm(page);
  await expect(visibleText(page, '评论加载失败')).toBeVisible();
  await button(page, '重试').click();
  await expect(visibleText(page, '评论列表(3):')).toBeVisible();
});

test('whoever signs in next hears nothing of a comment that was on its way', async ({
  page,
  agency,
}) => {
  await startSignedIn(page);
  await button(page, '培训学院').click();
  await button(page, /^马尔代夫/).click();
  // Four seconds leave the comment unanswered while this adviser signs out and the next signs in.
  await agency.fault('Channel.VideoCommentAdd', { delay: 4000 });
  await write(page, '明天再说');
  await expect(page.getByRole('textbox')).toBeHidden();
  await button(page, '返回').click();
  await button(page, '返回').click();
  await tab(page, '我的').click();
  await button(page, '退出登录').click();
  await button(page, '确定').click();
  await signIn(page, advisers.two);
  // The newest request comes first; its outcome is polled because the answer may still be on its
  // way.
  const saved = async () => (await agency.requests('Channel.VideoCommentAdd'))[0]?.outcome;
  await expect.poll(saved).toBe('answered');
  // Gives a dialog time to show after the answer, since a check for none passes at once.
  await page.waitForTimeout(500);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a film downloads whole or not at all', async ({ page }) => {
  await startAtFilm(page);
  // The film on the page has loaded by now, so this failure meets the download. Its body is not
  // empty, and must not be saved as a film.
  await page.route('**/films/**', (route) => route.fulfill({ status: 500, body: '<html>' }));
  const downloads: string[] = [];
  // The listener stands before the first press, so a file from the failed try would be in the list
  // as well.
  page.on('download', (one) => downloads.push(one.suggestedFilename()));
  await button(page, '下载').click();
  await expect(visibleText(page, '下载失败，请稍后重试!')).toBeVisible();
  await page.unroute('**/films/**');
  expect(downloads).toEqual([]);

  await button(page, '下载').click();
  await expect(visibleText(page, /下载完成，已添加到相册/)).toBeVisible();
  expect(downloads).toEqual([`${FILM}.mp4`]);
});

test('its owner deletes a film, and it is gone only when the server says so', async ({
  page,
  agency,
}) => {
  await startAtFilm(page);
  await agency.fault('Channel.VideoDelete', { kind: 'refuse', Msg: '视频正在审核', times: 1 });
  await button(page, '删除').click();
  await expect(visibleText(page, '视频正在审核')).toBeVisible();
  await button(page, '删除').click();
  await expect(visibleText(page, '视频删除成功')).toBeVisible();
  await expect(page.locator('video')).toHaveCount(0);
});

test('only its owner can change a film, and a ticket order opens from it', async ({ page }) => {
  await startAtFilm(page, advisers.two);
  // The actions must have come before the lack of a delete button means anything.
  await expect(button(page, '收藏')).toBeVisible();
  await expect(button(page, '删除')).toHaveCount(0);
  await page.getByRole('link', { name: /关西古寺温泉/ }).click();
  await expect(page.frameLocator('iframe').getByText(/T800124/)).toBeVisible();
});

test('the link that an adviser copies shows the film to anybody', async ({ page, context }) => {
  // Reading the clipboard back in the page needs this permission.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await startAtFilm(page);
  await button(page, '分享').click();
  await button(page, '复制链接').click();
  await expect(visibleText(page, '链接复制成功')).toBeVisible();
  await page.goto(await page.evaluate(() => navigator.clipboard.readText()));
  await expect(page.getByRole('heading', { name: FILM })).toBeVisible();
  const length = () => page.locator('video').evaluate((film: HTMLVideoElement) => film.duration);
  // The length is NaN until the film's data has come, hence the poll. With 0 digits anything less
  // than half a second from 17 passes.
  await expect.poll(length).toBeCloseTo(17, 0);
});
