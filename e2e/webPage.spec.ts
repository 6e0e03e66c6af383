/*
 * Tests the app's web page, a frame that shows the agency's or foreign sites and passes their
 * messages to the app. Most tests open it from the developer's page and then act inside the frame,
 * while the app around it shows loading, failure or closing. Foreign hosts are answered by routes,
 * which must be set before the frame asks for them. Where something must not happen, a mark shows
 * first that the page did ask for it.
 */
import type { Page, Route } from '@playwright/test';
import { expect, expectSignedIn, site, startSignedIn, test, visibleText } from './app';

/** What the app has asked of the phone. */
type NativeCalls = { nativeCalls?: object[] };

/** Until then the app keeps fingers off the page. */
const isLoaded = (page: Page) => expect(visibleText(page, '加载中')).toHaveCount(0);

/** Opens an address in the app's web page, from the developer's page. */
async function openWebPage(page: Page, address = `${site}/bridge`) {
  // Encoded, so that a question mark or ampersand in the address stays part of the one parameter.
  await page.goto(`/dev/app?url=${encodeURIComponent(address)}`);
  await page.getByText('CustomWebView').click();
  await expect(page.locator('iframe')).toBeVisible();
  await isLoaded(page);
  return page.frameLocator('iframe');
}

/**
 * Gives a function, because `expect.poll` has to read the address afresh each time. The first
 * frame is the app itself, the second the web page; without one the answer is undefined.
 */
const addressOf = (page: Page) => () => page.frames()[1]?.url();

test('the back key leads back through the pages, and then closes them', async ({ page }) => {
  const shown = await openWebPage(page);
  await shown.getByText('网站首页').click();
  await shown.getByText('机票').click();
  await expect(shown.getByRole('heading', { name: '机票' })).toBeVisible();
  // The frame has gone from /bridge to /index/home to the tickets. Two presses retrace that, and
  // only the third closes the web page.
  for (const path of ['/index/home', '/bridge']) {
    await page.goBack();
    await expect.poll(addressOf(page)).toBe(site + path);
  }
  await page.goBack();
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(visibleText(page, '开发者页面')).toBeVisible();
});

test('journeys can be searched in the app, and the back key leads back to what was found', async ({
  page,
}) => {
  const shown = await openWebPage(page, `${site}/Trips/SearchTrips`);
  await shown.getByLabel('搜索行程').fill('海岛 亲子');
  await shown.getByLabel('搜索行程').press('Enter');
  await expect(shown.getByRole('link')).toHaveCount(1);
  await shown.getByText('新马海岛六日').click();
  await expect(shown.getByText('发给朋友')).toBeVisible();
  await page.goBack();
  // The words are still in the field, so the step back led to the search as it was left.
  await expect(shown.getByLabel('搜索行程')).toHaveValue('海岛 亲子');
});

test('of two pages with the same address one press closes one', async ({ page }) => {
  await openWebPage(page);
  // The list below is out of reach for a finger.
  await page.getByText('CustomWebView').dispatchEvent('click');
  await expect(page.locator('iframe')).toHaveCount(2);
  await page.goBack();
  // The first press must take only the upper page away, although nothing in the address tells the
  // two apart.
  await expect(page.locator('iframe')).toHaveCount(1);
  await page.goBack();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test.describe('a page asks the app to close it', () => {
  const request = JSON.stringify({ event: 'goHome' });
  // Sends the request both to the topmost window and to the one directly above. For a frame within
  // a page of the agency these differ: one is the app, the other the agency's page with its bridge
  // script.
  const ask = `<script>top.postMessage('${request}', '*'); parent.postMessage('${request}', '*')</script>`;

  test('and the app does, for a page of the agency', async ({ page }) => {
    const shown = await openWebPage(page);
    await shown.getByText('回到首页').click();
    await expect(page.locator('iframe')).toHaveCount(0);
  });

  for (const [who, address] of [
    ['a foreign page', 'http://evil.example/'],
    ['a host that begins like the agency', `${site}.evil.example/`.replace(/:\d+/, '')],
    ['a foreign frame in a page of the agency', `${site}/framing`],
  ] as const)
    test(`but not for ${who}`, async ({ page, context }) => {
      const answer = (body: string) => ({ contentType: 'text/html', body });
      await context.route(
        ({ hostname }) => hostname.endsWith('evil.example'),
        (route) => route.fulfill(answer(ask)),
      );
      await context.route(`${site}/framing`, (route) =>
        route.fulfill(
          answer('<script src="/assets/bridge.js"></script><iframe src="http://evil.example">'),
        ),
      );
      await page.addInitScript(() => {
        // The script runs in every frame, but only the app's own window should set the mark.
        if (window !== top) return;
        window.addEventListener('message', ({ data }) => {
          // Messages may be objects as well as text, hence the conversion before the search.
          if (String(data).includes('goHome')) document.title = 'asked';
        });
      });
      await openWebPage(page, address);
      // Without this wait the frame could be found open simply because the request had not come
      // yet.
      await expect(page).toHaveTitle('asked');
      await expect(page.locator('iframe')).toBeVisible();
    });
});

// Both would run or show something if the frame took them. The first eleven characters are enough
// to give each test its own title.
for (const address of ['javascript:top.document.title="run"', 'data:text/html,<h1>run</h1>'])
  test(`an address such as ${address.slice(0, 11)} shows an empty page`, async ({ page }) => {
    const shown = await openWebPage(page, address);
    await expect(shown.locator('body')).toBeEmpty();
    // The first address would have set this title on the app's window.
    await expect(page).not.toHaveTitle('run');
  });

for (const way of ['银联支付', '支付宝', '微信支付'])
  test(`a payment with ${way} ends on the order's page`, async ({ page }) => {
    const shown = await openWebPage(page);
    await shown.getByText('支付一个订单').click();
    // The label and its space are four characters, so 订单号 12 leaves 12, the heading expected after
    // payment.
    const order = (await shown.getByText(/^订单号 \d+$/).textContent())!.slice(4);
    await isLoaded(page);
    await shown.getByText(way).click();
    // This way alone needs one more press on the page before the payment ends.
    if (way === '微信支付') await shown.getByText('完成支付').click();
    await expect(shown.getByText('订单提交成功')).toBeVisible();
    await expect(shown.getByRole('heading', { name: order })).toBeVisible();
    await isLoaded(page);
  });

test('a foreign page does not open the payment app', async ({ page, context }) => {
  const load = `${site}/alipay/cashier?id=12`;
  await context.route(
    ({ hostname }) => hostname === 'news.example',
    (route) =>
      route.fulfill({
        contentType: 'text/html',
        body: `<script>parent.postMessage({ load: '${load}' }, '*')</script>`,
      }),
  );
  await page.addInitScript(() => {
    if (window !== top) return;
    window.addEventListener('message', ({ data }: MessageEvent<{ load?: string }>) => {
      // The timer lets the other listeners of this message finish first, so the title changes only
      // after they have seen it.
      if (data.load) setTimeout(() => (document.title = 'asked'));
    });
  });
  await openWebPage(page, 'http://news.example/');
  await expect(page).toHaveTitle('asked');
  const called = await page.evaluate(() => JSON.stringify((globalThis as NativeCalls).nativeCalls));
  // Shows that calls to the phone are recorded at all; otherwise the missing payment call below
  // would prove nothing.
  expect(called).toContain('setUserAgent');
  expect(called).not.toContain('alipay');
});

test('a page that cannot be had says so, and can be left or tried again', async ({
  page,
  context,
}) => {
  // Kept under a name because `unroute` needs the same function to take this route away again.
  const stop = (route: Route) => route.abort();
  await context.route(`${site}/index/home`, stop);
  await openWebPage(page, `${site}/index/home`);
  await expect(visibleText(page, '页面加载失败')).toBeVisible();
  await page.getByRole('button', { name: '返回' }).last().click();
  await expect(page.locator('iframe')).toHaveCount(0);

  const shown = await openWebPage(page, `${site}/index/home`);
  await expect(visibleText(page, '页面加载失败')).toBeVisible();
  await context.unroute(`${site}/index/home`, stop);
  // The route is gone, so the retry can succeed. `shown` looks the frame up anew, so it holds
  // whether or not the frame was replaced.
  await page.getByRole('button', { name: '重试' }).click();
  await expect(shown.getByText('顾问推荐')).toBeVisible();
  await expect(visibleText(page, '页面加载失败')).toHaveCount(0);
});

test('a page that cannot be had says so, too, where the browser tells nothing of the failure', async ({
  page,
  context,
}) => {
  // The frame hears no more of it.
  await context.route(`${site}/index/home`, (route) =>
    route.request().isNavigationRequest() ? undefined : route.abort(),
  );
  // The request for the page itself is left without any answer, so the loading text can go only if
  // the app gives up waiting by itself.
  await openWebPage(page, `${site}/index/home`);
  await expect(visibleText(page, '页面加载失败')).toBeVisible();
});

test('a picture of the page is saved', async ({ page }) => {
  const shown = await openWebPage(page);
  // Starts listening before the click and is awaited only after it, or a quick download could be
  // missed.
  const download = page.waitForEvent('download');
  await shown.getByText('保存图片').click();
  expect((await download).suggestedFilename()).toMatch(/^picture\.\w+$/);
  await expect(visibleText(page, '图片已保存')).toBeVisible();
});

test('a traveller who signs in on a page leaves the adviser signed in', async ({
  page,
  agency,
}) => {
  await startSignedIn(page);
  const shown = await openWebPage(page);
  await shown.getByText('以蔡会员登录').click();
  // The page signs the traveller in through the app, which takes a while, so the storage is read
  // until the account is there.
  await expect
    .poll(() => page.evaluate(() => JSON.stringify(localStorage)))
    .toContain('TRAVELLERACCOUNTINFO');
  expect(await agency.requests('CRM.AccountInfoByUserCode')).not.toHaveLength(0);
  await page.goto('/');
  await expectSignedIn(page);
});

for (const browser of ['this browser', 'one that knows no keys of its steps'])
  test(`links in a foreign page take no press of the back key away: ${browser}`, async ({
    page,
    context,
  }) => {
    // Hides the browser's navigation object before any script of the page runs, so the app must
    // manage without it.
    if (browser !== 'this browser')
      await page.addInitScript(() =>
        Object.defineProperty(window, 'navigation', { value: undefined }),
      );
    await context.route(
      ({ hostname }) => hostname === 'news.example',
      (route) => route.fulfill({ contentType: 'text/html', body: '<a href="/next">next</a>' }),
    );
    const shown = await openWebPage(page, 'http://news.example/');
    await shown.getByText('next').click();
    await expect.poll(addressOf(page)).toBe('http://news.example/next');
    // The frame has the focus, and would keep the key.
    await page.evaluate(() => (document.activeElement as HTMLElement).blur());
    // One press has to close the web page, although the link has added a step inside the frame.
    await page.keyboard.press('Escape');
    await expect(page.locator('iframe')).toHaveCount(0);
    await page.getByText('WebPage').click();
    await expect(visibleText(page, '开发者页面')).toHaveCount(0);
    // A step left over from the closed web page would use up this press, and the developer's page
    // would not show.
    await page.evaluate(() => history.back());
    await expect(visibleText(page, '开发者页面')).toBeVisible();
  });
