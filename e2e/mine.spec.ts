/*
 * Changes what belongs to the adviser himself, such as his picture, his code, his switch for
 * recommendations, his consent and his account, and checks that the app shows a change once the
 * server has accepted it. Faults set on the agency refuse a call, drop it or lose its answer,
 * mostly once, so that the same step can then be repeated with success. Reloads and second
 * sign-ins show what has been kept and what is gone. The helpers upload and openPerson lead to the
 * rows concerned, and customer provides a second person who looks on.
 */
import type { Browser, Page } from '@playwright/test';
import {
  acceptTerms,
  advisers,
  button,
  enterPassword,
  expect,
  expectSignedIn,
  picture,
  signIn,
  startSignedIn,
  tab,
  test,
  visibleText,
} from './app';

const confirm = (page: Page) => page.getByRole('alertdialog').getByText('确定', { exact: true });
const back = (page: Page) => button(page, '返回').click();

/** Presses the row, and answers what it asks. */
async function upload(page: Page, row: string, file?: Awaited<ReturnType<typeof picture>>) {
  await button(page, row).click();
  await confirm(page).click();
  // The waiting begins before the click and is awaited after it; begun later, it could miss the
  // chooser.
  const chooser = page.waitForEvent('filechooser');
  await button(page, '选择照片').click();
  await (await chooser).setFiles(file ?? (await picture(page)));
}

const openPerson = async (page: Page) => {
  await tab(page, '我的').click();
  await button(page, /苏晓雯.*200001/).click();
};

/** What shows an uploaded picture: the demo's own faces stand elsewhere. */
const uploaded = (page: Page) => page.locator('img[src*="/uploads/"]').filter({ visible: true });

/** 李静怡 at a device of her own, in her chat with 苏晓雯. */
async function customer(browser: Browser, headers: Record<string, string>) {
  // A context of her own keeps her signed in beside the adviser, whose page has other storage.
  const page = await (await browser.newContext({ extraHTTPHeaders: headers })).newPage();
  await page.goto('/dev/messaging');
  await visibleText(page, 'MessagesTab').click();
  await button(page, '登录').click();
  await page.getByRole('tab', { name: '账号密码登录' }).click();
  await page.getByRole('textbox', { name: '账号', exact: true }).fill('13700010102');
  await page.getByRole('textbox', { name: '密码', exact: true }).fill('demo1234');
  await acceptTerms(page);
  await button(page, '登录').click();
  await button(page, '个人会员').click();
  await button(page, /苏晓雯/).click();
  // Her chat has to be open before the test goes on, since it is about a chat that is already
  // showing the old face.
  await expect(page.getByLabel('消息', { exact: true })).toBeVisible();
  return page;
}

test('a new face shows everywhere, also in a customer’s open chat, once the server has it', async ({
  page,
  browser,
  agency,
}) => {
  const her = await customer(browser, agency.headers);
  await startSignedIn(page);
  await openPerson(page);

  // Refused once: the server's own words appear and the old face stays. The fault is then used up,
  // so later uploads reach the server.
  await agency.fault('CRM.UserLogoCU', { kind: 'refuse', Msg: '头像未通过审核', times: 1 });
  await upload(page, '头像');
  await expect(visibleText(page, '头像未通过审核')).toBeVisible();
  await expect(uploaded(page)).toHaveCount(0);
  // Name and type still say picture and only the bytes do not, so the file gets through the
  // chooser and fails when it is opened.
  await upload(page, '头像', { ...(await picture(page)), buffer: Buffer.from('no picture') });
  await expect(visibleText(page, '无法打开这个文件')).toBeVisible();

  await upload(page, '头像');
  await expect(uploaded(page)).toHaveCount(1);
  await back(page);
  await expect(uploaded(page)).toHaveCount(1);

  await tab(page, '消息').click();
  await button(page, /李静怡/).click();
  await expect(uploaded(page).first()).toBeVisible();
  // The upload alone changes nothing on her page; the message written next is what brings her the
  // new face.
  await expect(uploaded(her)).toHaveCount(0);
  await agency.messaging.write({ from: '1001', to: '10102', text: '换了新头像' });
  await expect(uploaded(her).first()).toBeVisible();

  await page.reload();
  await tab(page, '我的').click();
  await expect(uploaded(page)).toHaveCount(1);
  await tab(page, '工作台').click();
  await visibleText(page, '我的跟单').click();
  // The cards show him by his code: only a new address makes phones fetch the new face.
  await expect(page.locator('img[src*="/200001/3?"][src*="uploads"]').first()).toBeVisible();
  // All of that with what the first start has loaded.
  expect(await agency.requests('CRM.EmployeeGet')).toHaveLength(1);
});

test('the Douyin code is kept when the server has it', async ({ page, agency }) => {
  await startSignedIn(page, advisers.two);
  await tab(page, '我的').click();
  const code = page.getByRole('img', { name: '抖音码' });
  // A dropped call brings no words from the server, so the app shows a text of its own, unlike
  // after a refusal.
  await agency.fault('CRM.StaffDYOrginalURL', { kind: 'drop', times: 1 });
  await upload(page, '上传我的抖音码');
  await expect(visibleText(page, '数据上传失败，请稍后再试!')).toBeVisible();
  await expect(code).toHaveCount(0);
  await upload(page, '上传我的抖音码');
  await expect(code).toBeVisible();
  // After loading anew, the code can no longer come from the memory of the page.
  await page.reload();
  await expectSignedIn(page, advisers.two);
  await expect(code).toBeVisible();
});

test('recommendations go and come with their switch', async ({ page }) => {
  await startSignedIn(page);
  await tab(page, '我的').click();
  await page.getByRole('switch', { name: '个性化推荐' }).click();
  await expect(visibleText(page, '已为您关闭个性化推荐')).toBeVisible();
  await expect(button(page, '爆款推荐')).toHaveCount(0);
  await tab(page, '工作台').click();
  await expect(visibleText(page, '爆款推荐')).toHaveCount(0);
  await tab(page, '我的').click();
  // The text beside the switch works it as well, here to turn recommendations on again.
  await visibleText(page, '关闭后仅使用基本功能').click();
  await expect(button(page, '爆款推荐')).toBeVisible();
});

/** Everything that the browser keeps for the app, but for the device's own number. */
const kept = (page: Page) =>
  page.evaluate(async () => {
    const keys = Object.keys(localStorage).filter((key) => key !== 'deviceId');
    // Opened without a version, the database is taken as the app has left it. The handlers can be
    // set after the calls, because IndexedDB reports its results in a later task.
    const request = indexedDB.open('largeTexts');
    await new Promise((resolve) => (request.onsuccess = resolve));
    const texts = request.result.transaction('texts').objectStore('texts').getAllKeys();
    await new Promise((resolve) => (texts.onsuccess = resolve));
    // Sorted, so that the comparison does not depend on the order in which the browser lists its
    // keys.
    return [...keys, ...(texts.result as string[])].sort();
  });

test('who takes his consent back leaves nothing but settings on the phone', async ({
  page,
  agency,
}) => {
  await startSignedIn(page);
  await tab(page, '消息').click();
  await button(page, /李静怡/).click();
  // A text that is not sent leaves a draft, so there is something personal to be removed.
  await page.getByLabel('消息', { exact: true }).fill('还没写完');
  await back(page);
  await openPerson(page);
  // Shows that there was something to delete; without this, the check after the withdrawal could
  // pass for an app that had stored nothing.
  expect((await kept(page)).length).toBeGreaterThan(4);
  await button(page, '撤回、删除同意收集的个人信息').click();
  await confirm(page).click();
  await expect(page.getByPlaceholder('输入密码')).toBeVisible();
  expect(await kept(page)).toEqual(['storage:FIRSTKEY', 'storage:OPENPUSH']);

  // The answer about the next adviser comes a second late. If anything of the last one were left,
  // his name would show in that gap.
  await agency.fault('CRM.EmployeeGet', { delay: 1000 });
  await signIn(page, advisers.two);
  await tab(page, '我的').click();
  await expect(visibleText(page, advisers.one.name)).toHaveCount(0);
  await expectSignedIn(page, advisers.two);
});

test('an account is closed only when the server says so, and then for good', async ({
  page,
  agency,
}) => {
  await startSignedIn(page);
  await openPerson(page);
  const close = async () => {
    await button(page, '注销账户').click();
    await button(page, '确定注销').click();
  };
  await agency.fault('CRM.BatchUpdateEmployeeState', {
    kind: 'refuse',
    Msg: '还有未完成的订单',
    times: 1,
  });
  await close();
  await expect(visibleText(page, '还有未完成的订单')).toBeVisible();
  // The refusal leaves him on his page, still signed in.
  await expect(visibleText(page, '个人信息').first()).toBeVisible();

  // This time the account is closed but the answer does not arrive. The app must still report
  // success, and the sign-in below finds that the account no longer exists.
  await agency.fault('CRM.BatchUpdateEmployeeState', { kind: 'answerLost', times: 1 });
  await close();
  await expect(visibleText(page, '账号注销成功！')).toBeVisible();
  await expect(page.getByPlaceholder('输入密码')).toBeVisible();
  await acceptTerms(page);
  await enterPassword(page, advisers.one.account);
  await expect(visibleText(page, '账号不存在')).toBeVisible();
  // Loading anew must not bring him back in from anything that was kept.
  await page.reload();
  await expect(page.getByPlaceholder('输入密码')).toBeVisible();
});
