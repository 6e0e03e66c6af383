/*
 * Checks what someone meets before and around signing in: the question for consent, the way out of
 * the app, the back key, and pages that lie over one another. The last test signs in and measures
 * pictures on a dense screen. Tests that begin with openApp face the question first and call agree
 * when they need to get past it.
 */
import { agree, expect, openApp, startSignedIn, test, visibleText } from './app';

const question = '不同意并退出APP';

test('the first launch asks for consent, once', async ({ page }) => {
  // Collected from before the app opens, so that requests made while it loads count too.
  const sent: string[] = [];
  page.on('request', (request) => sent.push(request.url()));
  await openApp(page);
  await page.getByText('《服务协议》').click();
  await expect(page.getByText('九、服务变更、中断或终止')).toBeAttached();
  await page.goBack();
  await page.getByText('《隐私政策》').click();
  await expect(page.getByText('十四、 帮助反馈')).toBeAttached();
  // The Escape key must close the policy alone and leave the question beneath it open.
  await page.keyboard.press('Escape');
  await expect(page.getByText('十四、 帮助反馈')).toBeHidden();
  await expect(page.getByText(question)).toBeVisible();
  // Nothing but the app itself was asked for anything until now.
  expect(sent.filter((url) => new URL(url).port !== process.env.WEB_PORT)).toEqual([]);

  await agree(page);
  await expect(page.getByText('Ormida管理系统')).toBeVisible();
  // After a reload nothing is left in memory, so the consent has to come from storage.
  await page.reload();
  await expect(page.getByText('Ormida管理系统')).toBeVisible();
  await expect(page.getByText(question)).toBeHidden();
});

test('who refuses leaves the app and is asked again', async ({ page }) => {
  await openApp(page);
  await page.getByText(question).click();
  await expect(page.getByText('您已退出应用')).toBeVisible();
  await page.getByText('重新打开').click();
  await expect(page.getByText(question)).toBeVisible();
  // Escape on the question itself counts as a refusal.
  await page.keyboard.press('Escape');
  await expect(page.getByText('您已退出应用')).toBeVisible();
});

test('the back key closes one page at a time and then leaves the app', async ({ page }) => {
  await openApp(page);
  await agree(page);
  await page.getByPlaceholder('输入密码').fill('half typed');
  // A double click must open the agreement once. If it opened two, the single step back below
  // would leave one visible.
  await page.getByText('服务协议', { exact: true }).dblclick();
  await expect(visibleText(page, '一、服务条款')).toBeVisible();
  await page.goBack();
  await expect(visibleText(page, '一、服务条款')).toBeHidden();
  // The page underneath was covered and not rebuilt, so the half-typed password is still there.
  await expect(page.getByPlaceholder('输入密码')).toHaveValue('half typed');
  await page.goBack();
  await expect(page.getByText('您已退出应用')).toBeVisible();
});

test('a covered page keeps its place', async ({ page }) => {
  await page.goto('/dev/app');
  const last = page.getByText('PrivacyPolicyPage', { exact: true });
  await last.scrollIntoViewIfNeeded();
  // Measured after scrolling and before the click, since the click covers the page.
  const place = await last.boundingBox();
  await last.click();
  await expect(visibleText(page, '隐私条款的确认和接纳')).toBeVisible();
  await page.getByRole('button', { name: '返回' }).filter({ visible: true }).click();
  // Polled because the page may still be moving back into place.
  await expect.poll(() => last.boundingBox()).toEqual(place);
});

test.describe('on a screen with three pixels to a point', () => {
  test.use({ deviceScaleFactor: 3 });

  test('pictures are sharp', async ({ page }) => {
    await startSignedIn(page);
    const pictures = page.locator('img[src^="/assets"]');
    // Without this, a page with no pictures would pass, as an empty list has no blurred ones.
    await expect(pictures).not.toHaveCount(0);
    // A picture shown 40 points wide needs at least 120 pixels of its own here. Polling gives
    // those still loading time, as their natural width is 0 until then.
    await expect
      .poll(() =>
        pictures.evaluateAll((all: HTMLImageElement[]) =>
          all.filter((one) => one.naturalWidth < 3 * one.clientWidth).map(({ src }) => src),
        ),
      )
      .toEqual([]);
  });
});
