/*
 * Searches, filters, sorts and scrolls the library of training films, and follows films into their
 * own page and back. Nearly all lists here are fetched by one method, so faults pick their request
 * by a piece of its arguments, such as the page number. openLibrary returns once a first film
 * shows, and a fault armed after it spares the opening itself. The request log is read newest
 * first.
 */
import type { Page } from '@playwright/test';
import { button, expect, openSignedIn, scrollTo, startSignedIn, test, visibleText } from './app';

const METHOD = 'Channel.VideoByCondition';
const END = '没有更多数据了';

async function openLibrary(page: Page) {
  await startSignedIn(page);
  await page.getByRole('button', { name: '培训学院' }).click();
  await expect(film(page, '马尔代夫航线攻略')).toBeVisible();
}

/**
 * The label of a film goes on after its title, so the title has to match just the beginning.
 */
const film = (page: Page, title: string) =>
  page.getByRole('button', { name: new RegExp(`^${title}`) }).filter({ visible: true });
const choice = (page: Page, name: string) => page.getByRole('checkbox', { name });

async function search(page: Page, keywords: string) {
  await page.getByPlaceholder('请输入关键字搜索').fill(keywords);
  await page.keyboard.press('Enter');
}

/** Turns the wheel until the text has come into view; answers the titles that it met. */
async function meetUntil(page: Page, text: string) {
  // A set, because the same title may be met at several turns of the wheel.
  const met = new Set<string>();
  const meet = async () => {
    const shown = await page.getByRole('button', { name: /攻略/ }).allInnerTexts();
    // The first line of a button's text is the title.
    for (const title of shown) met.add(title.split('\n')[0]!);
  };
  await scrollTo(page, text, meet);
  // The last films may have come together with the text.
  await meet();
  return met;
}

test('a page that failed comes when it is asked for again, for what was searched, not for what is typed', async ({
  page,
  agency,
}) => {
  await openLibrary(page);
  await agency.fault(METHOD, { kind: 'drop', times: 1, containing: '"PageCount":2' });
  // Forgets the requests made on opening, so the log below holds those of the search alone.
  await agency.clearRequests();
  await search(page, '攻略');
  // The old film must go first: the other one shows before the search as well and would prove
  // nothing.
  await expect(film(page, '大阪直飞')).toBeHidden();
  await expect(film(page, '马尔代夫航线攻略')).toBeVisible();
  // Typed but not sent. The pages still to come must go on asking for 攻略.
  await page.getByPlaceholder('请输入关键字搜索').fill('攻略之外');
  const first = await meetUntil(page, '重试');
  await visibleText(page, '重试').click();
  const all = new Set([...first, ...(await meetUntil(page, END))]);
  // The titles from before and after the failure together make 21, so none was skipped at the
  // break.
  expect(all.size).toBe(21);
  const asked = (await agency.requests(METHOD)).map(({ args }) => args);
  // Newest first: page 1, page 2 that failed, page 2 again. The lengths must agree too, so a
  // further request would fail the test.
  expect(asked).toMatchObject([2, 2, 1].map((PageCount) => ({ PageCount, Title: '攻略' })));
});

test('whoever opened the library without a network lacks nothing after he has tried again', async ({
  page,
  agency,
}) => {
  await startSignedIn(page);
  const methods = [METHOD, 'BaseDest.LabelMTRGetAllV2', 'Channel.FolderByLoginUserCode'];
  // All three requests fail once, and a single press on retry has to bring back films, labels and
  // folders alike.
  for (const method of methods) await agency.fault(method, { kind: 'drop', times: 1 });
  await button(page, '培训学院').click();
  await visibleText(page, '重试').click();
  await expect(page.getByRole('tab', { name: '蜜月' })).toBeVisible();
  await expect(button(page, '专题列表')).toBeVisible();
});

test('pictures that did not come without a network come once it is back', async ({
  page,
  context,
}) => {
  const pictures = /posters\/library|hot.*\.png/;
  await page.route(pictures, (route) => route.abort());
  await openLibrary(page);
  const entry = button(page, '热门视频').locator('img');
  await expect(entry).toBeHidden();
  const cover = film(page, '马尔代夫航线攻略').locator('img[src*="/posters/library/"]');
  // A cover that failed is taken out of the page, while the picture of the entry above may stay
  // there unseen.
  await expect(cover).toHaveCount(0);
  await page.unroute(pictures);
  // Letting the pictures through tells the page nothing. Going offline and back raises the
  // browser's online event, with no press on retry.
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(cover).toBeVisible();
  await expect(entry).toBeVisible();
});

test('a late answer to an earlier label changes nothing', async ({ page, agency }) => {
  await openLibrary(page);
  await agency.fault(METHOD, { delay: 1500, times: 1, containing: '"1903"' });
  await page.getByRole('tab', { name: '蜜月' }).click();
  await page.getByRole('tab', { name: '亲子' }).click();
  await expect(film(page, '三亚航线攻略')).toBeVisible();
  // The delayed answer needs 1500 ms. After 1800 it has come, and the films of the later label
  // must still stand.
  await page.waitForTimeout(1800);
  await expect(film(page, '三亚航线攻略')).toBeVisible();
  await expect(film(page, '马尔代夫航线攻略')).toBeHidden();
});

test('the filter counts once it is confirmed, and until all films are wanted', async ({
  page,
  agency,
}) => {
  await openLibrary(page);
  await button(page, '筛选').click();
  await choice(page, '签证').click();
  await choice(page, '他人上传的').click();
  // Escape closes the filter without confirming it, so the list must stay as it was.
  await page.keyboard.press('Escape');
  await expect(choice(page, '签证')).toBeHidden();
  await expect(film(page, '马尔代夫航线攻略')).toBeVisible();

  await button(page, '筛选').click();
  // Nothing is ticked anew, yet the request below carries both choices: they outlived the Escape.
  await button(page, '确定').dblclick();
  await expect(film(page, '日本单次签证')).toBeVisible();
  const [request] = await agency.requests(METHOD);
  expect(request!.args).toMatchObject({ ClassID: 4, IsOwnVideo: false, PageCount: 1 });
  // The second half of the double press opened no film.
  await expect(page.getByRole('heading', { name: '我的培训学院' })).toBeVisible();

  // Choosing all films drops the filter, and a film that it had shut out is back.
  await page.getByRole('tab', { name: '全部' }).click();
  await expect(film(page, '马尔代夫航线攻略')).toBeVisible();
});

test('films go on coming to who scrolls without a rest', async ({ page }) => {
  // Runs before the app's own scripts. While the body is marked busy, idle callbacks are never
  // called, as in a browser that gets no rest.
  await page.addInitScript(() => {
    const { requestIdleCallback } = globalThis;
    globalThis.requestIdleCallback = (callback, options) =>
      document.body.ariaBusy ? 0 : requestIdleCallback(callback, options);
  });
  await openLibrary(page);
  await page.getByRole('button', { name: '返回' }).click();
  // The mark is set after the page has loaded and lasts because the library is opened again within
  // the app. Loading the page anew would lose it.
  await page.evaluate(() => (document.body.ariaBusy = 'true'));
  await page.getByRole('button', { name: '培训学院' }).click();
  await scrollTo(page, END);
});

test('sorted films begin at the top; who comes back from one finds his place', async ({ page }) => {
  await openLibrary(page);
  await scrollTo(page, '敦煌航线攻略');
  await film(page, '敦煌航线攻略').click();
  await expect(page.getByRole('heading', { name: '视频详情' })).toBeVisible();
  await page.goBack();
  await expect(film(page, '敦煌航线攻略')).toBeInViewport();
  await button(page, '播放次数').click();
  // This entry stands above the films, so seeing it means that sorting went back to the top.
  await expect(button(page, '热门视频')).toBeInViewport();
  const plays = page.getByRole('button', { name: /航线|机场|转机/ }).filter({ visible: true });
  // The film that leads the unsorted list must no longer come first.
  await expect(plays.first()).not.toHaveAccessibleName(/^马尔代夫/);
});

test('a film that its uploader has deleted is gone from the list', async ({ page }) => {
  await openLibrary(page);
  await search(page, '京都奈良');
  await film(page, '京都奈良').click();
  await button(page, '删除').click();
  await expect(page.getByRole('heading', { name: '我的培训学院' })).toBeVisible();
  // The search had found this film alone. Its list must become empty without being searched again.
  await expect(visibleText(page, '暂无数据')).toBeVisible();
});

test('a group that does not come leaves the others; all of its films are a press away', async ({
  page,
  agency,
}) => {
  await openLibrary(page);
  // The refusal has no limit of times but meets one group, so the others must show without it.
  await agency.fault(METHOD, { kind: 'refuse', Msg: '无权查看', containing: '"ClassID":2' });
  await button(page, '分类视频').click();
  await expect(page.getByRole('heading', { name: '签证' })).toBeVisible();
  await expect(page.getByRole('heading', { name: '酒店' })).toBeHidden();
  // Four films need no page of their own.
  await expect(button(page, '更多签证')).toBeHidden();
  await button(page, '更多航空').click();
  // The heading of the same group may still be in the page underneath; the last one belongs to the
  // page just opened.
  await expect(page.getByRole('heading', { name: '航空' }).last()).toBeVisible();
  await scrollTo(page, END);
});

test('groups that all failed can be asked for again', async ({ page, agency }) => {
  await openLibrary(page);
  await agency.fault(METHOD, { kind: 'status500' });
  await button(page, '热门视频').click();
  const retry = visibleText(page, '重试');
  await expect(retry).toBeVisible();
  // The fault holds until it is cleared, so this has to come before the retry.
  await agency.clearFaults(METHOD);
  await retry.click();
  await expect(page.getByRole('heading', { name: '亲子' })).toBeVisible();
});

test('what an adviser keeps and what he uploaded stay apart, however quickly he changes', async ({
  page,
  agency,
}) => {
  await openSignedIn(page, '/dev/media');
  await button(page, 'VideoList').click();
  // Names of other advisers mark films he did not upload himself, so none may show among his own.
  const kept = page.getByRole('button', { name: /李志强|方志远|徐雨桐/ }).filter({ visible: true });
  await expect(kept.first()).toBeVisible();
  // His own films come 800 ms late, when he has already changed back to those he keeps, and must
  // not replace them.
  await agency.fault(METHOD, { delay: 800, times: 1, containing: '"IsOwnVideo":true' });
  await page.getByRole('tab', { name: '我的发布' }).click();
  await page.getByRole('tab', { name: '我的收藏' }).click();
  await expect(kept.first()).toBeVisible();
  await page.getByRole('tab', { name: '我的发布' }).click();
  await expect(film(page, '试剪')).toBeVisible();
  await expect(kept).toHaveCount(0);

  await film(page, '试剪').click();
  await button(page, '收藏').click();
  await expect(button(page, '取消收藏')).toBeVisible();
  await page.goBack();
  await page.getByRole('tab', { name: '我的收藏' }).click();
  // The kept films were loaded before this one was added, so the list has to take it in after the
  // visit.
  await expect(film(page, '试剪')).toBeVisible();
});
