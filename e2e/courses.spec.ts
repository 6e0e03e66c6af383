/*
 * Tests the training academy: watching lessons, favourites and likes, comments, the searchable
 * course list and the tabs of the learning centre. The openers build on one another, from signing
 * in through the academy to a course or the list. Faults are tied to a service method, partly to a
 * text in the request, so that a single call fails or comes late. Afterwards the recorded
 * requests, newest first, show whether something was asked or saved twice.
 */
import type { Page } from '@playwright/test';
import {
  LONGER_THAN_A_DOUBLE_PRESS_MS,
  doubleTap,
  expect,
  scrollTo,
  startSignedIn,
  test,
  visibleText,
} from './app';

const LIST = 'CourseXSer.CourseGets';
const COURSE = '关西赏枫';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const tab = (page: Page, name: string) =>
  page.getByRole('tab', { name, exact: true }).filter({ visible: true });
/**
 * In full screen there are two players, and this one stays the player of the course page beneath.
 */
const film = (page: Page) => page.locator('video').first();
const isPaused = (page: Page) => film(page).evaluate((video: HTMLVideoElement) => video.paused);
const search = (page: Page) =>
  page.getByPlaceholder('请输入关键字搜索').filter({ visible: true }).last();
const backToLearning = async (page: Page) => {
  await button(page, '返回').click();
  await expect(page.getByRole('heading', { name: '学习中心' })).toBeVisible();
};

async function openAcademy(page: Page, entry: string) {
  await startSignedIn(page);
  await button(page, '培训学院').click();
  await button(page, entry).click();
}

async function openCourse(page: Page) {
  await openAcademy(page, '学习大纲');
  await button(page, COURSE).click();
  await expect(page.getByRole('heading', { name: COURSE })).toBeVisible();
}

async function openList(page: Page) {
  await openAcademy(page, '学习大纲');
  await button(page, '课程列表').click();
  // Rows are recognised by their play count; seeing one means that the first page of courses has
  // come.
  await expect(button(page, /次播放/).first()).toBeVisible();
}

test('a course is watched lesson by lesson, and what was watched is marked once the server knows it', async ({
  page,
  agency,
}) => {
  await openCourse(page);
  await expect.poll(() => isPaused(page)).toBe(false);
  await tab(page, '目录').click();
  // The chapter must stay open after two quick taps, or lesson 3.1 could not be pressed below.
  await doubleTap(page, button(page, /第3章/));
  await agency.fault('CourseXSer.CourseVideoPlayRecordSave', { kind: 'drop', times: 1 });
  const lesson = button(page, /^3\.1/);
  await lesson.click();
  await expect(visibleText(page, '访问接口出错，请稍后再试！')).toBeVisible();
  // The lesson plays although saving the record failed, but it must not be marked as watched.
  await expect(visibleText(page, '已看')).toHaveCount(0);

  // Pressed again, it begins anew.
  const position = () => film(page).evaluate((video: HTMLVideoElement) => video.currentTime);
  // Lets the film run past 1.5 s first, so that a position below 1 can only come from starting
  // again.
  await expect.poll(position).toBeGreaterThan(1.5);
  // This press also saves the record again, now without a fault, which brings the marks checked
  // below.
  await lesson.click();
  await expect.poll(position).toBeLessThan(1);
  // The lesson, and the chapter that has no other.
  await expect(visibleText(page, '已看')).toHaveCount(2);

  await button(page, '全屏播放').click();
  await expect(page.locator('video')).toHaveCount(2);
  // The film beneath has to rest while the full screen one plays, or two sounds would run at once.
  expect(await isPaused(page)).toBe(true);
  await button(page, '返回').click();
  await expect(page.locator('video')).toHaveCount(1);
  // The first step back closed only the full screen; this one leaves the course and takes its
  // player along.
  await button(page, '返回').click();
  await expect(page.locator('video')).toHaveCount(0);
});

test('a lesson that does not load says so, and the next one plays', async ({ page }) => {
  let broken = '';
  await page.route('**/films/*/film', (route) => {
    const url = route.request().url();
    // Remembers the first film asked for and keeps it: repeated requests for it fail too, while
    // other films pass.
    broken ||= url;
    return url === broken ? route.abort() : route.continue();
  });
  await openCourse(page);
  await expect(visibleText(page, '视频加载失败')).toBeVisible();
  await tab(page, '目录').click();
  await button(page, /第1章/).click();
  await button(page, /^1\.2/).click();
  await expect.poll(() => isPaused(page)).toBe(false);
  await expect(visibleText(page, '视频加载失败')).toBeHidden();
});

test('likes and favourites count once, whatever happens on the way, and the learning centre follows', async ({
  page,
  agency,
}) => {
  const METHOD = 'CourseXSer.CourseAttentionSave';
  await openAcademy(page, '学习中心');
  await tab(page, '收藏的课程').click();
  await expect(button(page, COURSE)).toBeVisible();
  await button(page, COURSE).click();

  await agency.fault(METHOD, { kind: 'refuse', Msg: '请稍后再试', times: 1 });
  await button(page, '取消收藏').click();
  await expect(visibleText(page, '请稍后再试')).toBeVisible();
  await agency.fault(METHOD, { kind: 'answerLost', times: 1 });
  // Waits longer than a double press lasts, so that the next tap counts as a new one.
  await page.waitForTimeout(LONGER_THAN_A_DOUBLE_PRESS_MS);
  await doubleTap(page, button(page, '取消收藏'));
  // Anchored at both ends, since 取消收藏 contains the same word.
  await expect(button(page, /^收藏$/)).toBeVisible();

  await tab(page, '评论').click();
  const like = button(page, /点赞/);
  // Takes the number out of the label: from 点赞（12） it reads 12, and 点赞（13） is expected after the
  // press.
  const likes = Number(/\d+/.exec(await like.innerText())![0]);
  await like.click();
  await expect(like).toContainText(`点赞（${likes + 1}）`);
  await expect(like).toHaveAttribute('aria-pressed', 'true');

  await backToLearning(page);
  // Another favourite must be on screen first; in a list still loading, the course would be
  // missing for the wrong reason.
  await expect(button(page, '境外紧急求助')).toBeVisible();
  await expect(button(page, COURSE)).toBeHidden();
  await tab(page, '最近学习').click();
  // Rows are used again: their order in the page is not the one that people see.
  const top = async (name: string) => (await button(page, name).boundingBox())?.y ?? NaN;
  await expect.poll(async () => (await top(COURSE)) < (await top('三句话问清需求'))).toBe(true);
});

test('who leaves, comes back and presses again does not take back what is on its way', async ({
  page,
  agency,
}) => {
  const METHOD = 'CourseXSer.CourseAttentionSave';
  await openCourse(page);
  await agency.fault(METHOD, { delay: 8000 }); // until then a slow machine is back, too
  await button(page, '取消收藏').click();
  await button(page, '返回').click();
  await button(page, COURSE).click();
  // The first request is still held back. This press may neither send a second one nor reverse it,
  // so one request is recorded and the button ends as 收藏.
  await button(page, '取消收藏').click();
  await expect(button(page, /^收藏$/)).toBeVisible();
  expect(await agency.requests(METHOD)).toHaveLength(1);
});

test('a comment stays in the editor until it is saved, and is saved once', async ({
  page,
  agency,
}) => {
  const METHOD = 'CourseXSer.CourseCommentSave';
  const text = '下次想听北海道';
  await openCourse(page);
  await tab(page, '评论').click();
  await button(page, '发表评论').click();
  await page.getByPlaceholder('请输入评论内容').fill(text);
  await agency.fault(METHOD, { kind: 'drop', times: 1 });
  await button(page, '提交').click();
  await expect(visibleText(page, '评论发表出错，请检查网络是否正常！')).toBeVisible();

  await agency.fault(METHOD, { kind: 'answerLost', times: 1 });
  // The text is not filled in again: the failed attempt must have left it in the editor.
  await doubleTap(page, button(page, '提交'));
  await expect(visibleText(page, '评论发表成功!')).toBeVisible();
  // Neither the double tap nor the disturbed answer may leave a second copy of the comment.
  await expect(visibleText(page, text)).toHaveCount(1);
  await expect(tab(page, '评论')).toBeVisible();

  await button(page, '发表评论').click();
  await page.getByPlaceholder('请输入评论内容').fill('先走一步');
  await agency.fault(METHOD, { delay: 800, times: 1 });
  await button(page, '提交').click();
  // Leaves the editor while the comment is still being saved; it must nevertheless appear once on
  // the course page.
  await button(page, '返回').click();
  await expect(visibleText(page, '先走一步')).toHaveCount(1);
});

test('the list holds what the last text finds, however late the answers to earlier ones come', async ({
  page,
  agency,
}) => {
  await openList(page);
  await agency.fault(LIST, { delay: 1500, containing: '"Keywords":"签"' });
  // Types one character at a time, so a search for 签 goes out before 签证, and its delayed answer
  // comes last.
  await search(page).pressSequentially('签证');
  await expect(button(page, '日本签证材料')).toBeVisible();
  await expect(button(page, COURSE)).toBeHidden();
  const found = await button(page, /次播放/).allInnerTexts();
  // Waits 1800 ms, longer than the 1500 ms delay, before comparing the rows with those seen
  // earlier.
  await page.waitForTimeout(1800);
  expect(await button(page, /次播放/).allInnerTexts()).toEqual(found);
  await search(page).fill('没有这门课');
  await expect(visibleText(page, '暂无数据')).toBeVisible();
});

test('a page that failed comes when it is asked for again, and the courses go on where they were after a search', async ({
  page,
  agency,
}) => {
  await openList(page);
  // Pages are counted from 0, so this drops the second one, which is fetched on scrolling down.
  await agency.fault(LIST, { kind: 'drop', times: 1, containing: '"PageNo":1' });
  await scrollTo(page, '重试');
  await visibleText(page, '重试').click();
  // Whoever searches sooner ends that request, and it is made again afterwards.
  await expect(visibleText(page, /重试|正在加载更多/)).toHaveCount(0);
  await search(page).fill('酒店');
  await expect(button(page, COURSE)).toBeHidden();
  await search(page).press('Enter');
  await expect(search(page)).not.toBeFocused(); // the keyboard closes
  await search(page).fill('');
  await expect(button(page, COURSE)).toBeInViewport();
  await scrollTo(page, '没有更多数据了');
  const pages = (await agency.requests(LIST))
    .map(({ args }) => args as { PageNo: number; Keywords?: string })
    .filter(({ Keywords }) => Keywords === '')
    .map(({ PageNo }) => PageNo);
  // Searches for 酒店 are filtered out above. What remains is page 0, page 1 dropped, page 1 again
  // and page 2: clearing the search did not fetch page 0 a second time.
  expect(pages.toReversed()).toEqual([0, 1, 1, 2]);
});

test('a tab that failed loads when it is pressed again, and no other one asks twice', async ({
  page,
  agency,
}) => {
  // The value 3 belongs to the tab 收藏的课程, so the tab shown first loads undisturbed.
  await agency.fault(LIST, { kind: 'status500', times: 1, containing: '"SearchMethod":3' });
  await openAcademy(page, '学习中心');
  await expect(button(page, '瑞士火车旅行')).toBeVisible();
  await tab(page, '收藏的课程').click();
  await expect(visibleText(page, '重试')).toBeVisible();
  await tab(page, '收藏的课程').click();
  await expect(button(page, COURSE)).toBeVisible();
  await tab(page, '最近学习').click();
  await expect(button(page, '瑞士火车旅行')).toBeVisible();
  const asked = (await agency.requests(LIST)).map(
    ({ args }) => (args as { SearchMethod: number }).SearchMethod,
  );
  // One request for the first tab, then the failed and the repeated one for the favourites. Going
  // back to the first tab added none.
  expect(asked.toReversed()).toEqual([2, 3, 3]);
});
