/*
 * Tests of what the app can do while only its first scripts have come. Routes hold the later
 * scripts back, let them through or abort them, and meanwhile the tests try the sign-in form, the
 * back key, the retry and the first tab. A route catches only requests made after it is set, so it
 * is set before the app is opened or reloaded. The last test sets no route: it gathers the text of
 * the first scripts and looks for words that must not be in it.
 */
import type { Page } from '@playwright/test';
import {
  acceptTerms,
  advisers,
  agree,
  enterPassword,
  expect,
  expectSignedIn,
  openApp,
  startSignedIn,
  tab,
  test,
  visibleText,
} from './app';

const { one } = advisers;

/** Everything but what the first screen needs. */
const laterScripts = /\/js\/web\/(?!index-|__expo-)/;

/** Keeps scripts back; answers how to let them come. */
async function hold(page: Page, scripts: string | RegExp) {
  // The executor of a promise runs at once, so `release` is already set when `hold` returns; the
  // `!` only tells the compiler so.
  let release!: () => void;
  const released = new Promise<void>((resolve) => (release = resolve));
  // Requests that match all wait for the same promise, so one call of `release` lets go those
  // already waiting and lets later ones straight through.
  await page.route(scripts, async (route) => {
    await released;
    await route.continue();
  });
  return release;
}

test('the form can be filled and sent before the later scripts have come', async ({ page }) => {
  const release = await hold(page, laterScripts);
  await openApp(page);
  await agree(page);
  await acceptTerms(page);
  await enterPassword(page, one.account);
  // The later scripts are still held here, so the press must be remembered, and the typed account
  // kept, until `release` lets the sign-in go on.
  await expect(visibleText(page, '登录中...')).toBeVisible();
  await expect(page.getByPlaceholder('输入员工账号/手机号码/邮箱')).toHaveValue(one.account);
  release();
  await expectSignedIn(page);
});

test('the back key works from the first moment', async ({ page }) => {
  await hold(page, laterScripts);
  await openApp(page);
  await agree(page);
  await page.getByRole('link', { name: '服务协议' }).click();
  await expect(visibleText(page, '加载中...')).toBeVisible();
  await page.goBack();
  // A trial click waits until the field could be clicked but does not click it, so the second
  // press comes only when the form is back in front.
  await page.getByPlaceholder('输入密码').click({ trial: true }); // so long it is one double press
  await page.goBack();
  await expect(page.getByText('您已退出应用')).toBeVisible();
});

test('who cannot load the later scripts is told, and can try again', async ({ page }) => {
  await page.route(laterScripts, (route) => route.abort());
  await openApp(page);
  await agree(page);
  await acceptTerms(page);
  await enterPassword(page, one.account);
  await expect(visibleText(page, '登录失败，请稍后再试!')).toBeVisible();
  // It takes the same pattern to lift the route. There is no reload after it, so the running app
  // has to fetch the failed scripts again by itself.
  await page.unroute(laterScripts);
  await enterPassword(page, one.account);
  await expect(tab(page, '工作台')).toBeVisible();
});

test('a signed-in adviser without a network can try again, too', async ({ page }) => {
  await startSignedIn(page);
  await page.route(laterScripts, (route) => route.abort());
  await page.reload();
  await expect(visibleText(page, '页面加载失败，请检查网络后重试')).toBeVisible();
  await page.unroute(laterScripts);
  await page.getByRole('button', { name: '重试' }).click();
  await expectSignedIn(page);
});

test('the first tab shows without most of what screens share', async ({ page }) => {
  await startSignedIn(page);
  const shared = await page.locator('meta[name=shared-code]').getAttribute('content');
  const release = await hold(page, `**${shared!.split(' ')[1]}`);
  // Waiting for the load event, as a reload does by default, could hang on the held script, which
  // is released only further down.
  await page.reload({ waitUntil: 'commit' });
  await expect(visibleText(page, '音乐列表')).toBeVisible();
  await tab(page, '消息').click();
  await expect(visibleText(page, '加载中...')).toBeVisible();
  release();
  await expect(page.getByRole('button', { name: /李静怡/ })).toBeVisible();
});

test('the first scripts bring no servers, texts or messaging', async ({ page }) => {
  const scripts: Promise<string>[] = [];
  page.on('response', (response) => {
    // The listener is not awaited, so it stores promises, and `Promise.all` waits for the texts
    // later.
    if (/\/js\/web\/index-/.test(response.url())) scripts.push(response.text());
  });
  await openApp(page);
  await agree(page);
  const code = (await Promise.all(scripts)).join('');
  // Shows that scripts were really gathered; with an empty text the checks for missing words below
  // would pass as well.
  expect(code).toContain('普通登录');
  for (const word of ['restAppKey', 'booking_insurance', 'totalUnReadMessage', 'face.png'])
    expect(code.includes(word), word).toBe(false);
});
