/*
 * Follows the Messages tab from the customer's message to the adviser's list, using the agency
 * fixture as the other side: it writes messages, cuts connections and makes calls fail. Most tests
 * begin with openMessages, which signs in and returns the unread count that later sums build on.
 * The others cover a failed start, a change of adviser and signing in from the tab itself.
 */
import type { Page } from '@playwright/test';
import {
  acceptTerms,
  advisers,
  expect,
  signIn,
  startSignedIn,
  tab,
  test,
  visibleText,
} from './app';

const { one, two } = advisers;
const ME = '1001';
const WANG = '10101';
const CHEN = '10103';

/** The row of a conversation: how much is unread, who, when and what last. */
const row = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^(\\d+\\+? )?${name} `) }).filter({ visible: true });

/**
 * Keeps just the digits of the tab's text; a tab without a number gives an empty string and so 0.
 */
const counted = async (page: Page) =>
  Number((await tab(page, '消息').innerText()).replace(/\D/g, ''));

/** Answers how many chats are unread at the start. */
async function openMessages(page: Page) {
  await startSignedIn(page, one);
  await tab(page, '消息').click();
  await expect(row(page, '王思远')).toBeVisible();
  // The count is read once, without waiting, so the number has to be there first; otherwise 0
  // could be returned as the start.
  await expect(tab(page, '消息')).toHaveText(/\d/);
  return counted(page);
}

const signOut = async (page: Page) => {
  await tab(page, '我的').click();
  await page.getByText('退出登录').click();
  await page.getByRole('button', { name: '确定' }).click();
};

test('what a customer writes shows at once, in the list and on the tab', async ({
  page,
  agency,
}) => {
  const before = await openMessages(page);
  await expect(row(page, '王思远')).toContainText('护照');
  await expect(row(page, '关西六日小团')).toContainText('群聊');
  await expect(row(page, '陈嘉树')).toContainText('昨天');

  await agency.messaging.write({ from: CHEN, to: ME, text: '明天还有票吗？' });
  await expect(row(page, '陈嘉树')).toContainText('明天还有票吗？');
  // The s flag lets the dots run across line breaks: first the unread 1, then the name, then a
  // time of day where "昨天" stood before.
  await expect(row(page, '陈嘉树')).toContainText(/1.*陈嘉树.*\d:\d\d/s);
  expect(await counted(page)).toBe(before + 1);
  const place = async (name: string) => (await row(page, name).boundingBox())!.y;
  // A smaller y is higher up: the new message has lifted this chat above the other.
  expect(await place('陈嘉树')).toBeLessThan(await place('安然'));

  await agency.messaging.write({ from: CHEN, to: ME, text: '在吗', count: 120 });
  await expect(row(page, '陈嘉树')).toContainText('99+');
  // One message and then 120 make 121. The row stops at 99+, but the tab goes on showing the full
  // sum.
  await expect(tab(page, '消息')).toContainText(String(before + 121));
});

test('a cut connection is told and recovers; what was missed comes once', async ({
  page,
  agency,
}) => {
  const before = await openMessages(page);
  const notice = visibleText(page, '网络连接不可用');
  await expect(notice).toBeHidden();
  await agency.messaging.cut(ME, 3000);
  await expect(notice).toBeVisible();
  // Both are written while the notice stands, so the list can get them only by catching up after
  // the connection returns.
  await agency.messaging.write({ from: WANG, to: ME, text: '第一句' });
  await agency.messaging.write({ from: WANG, to: ME, text: '第二句' });
  await expect(notice).toBeHidden({ timeout: 15_000 });
  await expect(row(page, '王思远')).toContainText('第二句');
  await agency.messaging.write({ from: WANG, to: ME, text: '第三句' });
  await expect(row(page, '王思远')).toContainText('第三句');
  // Two missed messages and one received live make three; a message counted both from catching up
  // and live would give more.
  expect(await counted(page)).toBe(before + 3);
});

test('messages that cannot be had say so, and can be asked for again', async ({ page, agency }) => {
  // The fault must be in place before signing in, so that it meets the first loading of the list.
  await agency.fault('Proxy.GetConversations', { kind: 'status500' });
  await startSignedIn(page, one);
  await tab(page, '消息').click();
  await expect(visibleText(page, '无法连接到网络')).toBeVisible();
  // A failure must not look like an empty list.
  await expect(visibleText(page, '暂无数据')).toBeHidden();
  await agency.clearFaults();
  await page.getByRole('button', { name: '重试' }).click();
  await expect(row(page, '王思远')).toBeVisible();
});

test('who has signed in elsewhere reads so on every page, and can come back', async ({
  page,
  browser,
  agency,
}) => {
  await openMessages(page);
  await row(page, '王思远').click();
  // A locator is looked up anew at each use, so this one also finds the field after signing in
  // again, where the unsent text must still be.
  const field = page.getByLabel('消息', { exact: true }).filter({ visible: true });
  await field.fill('我查一下');
  // A new context has its own storage and so acts as a second device.
  const elsewhere = await browser.newContext({ extraHTTPHeaders: agency.headers });
  await startSignedIn(await elsewhere.newPage(), one);
  await page.getByRole('button', { name: '确定' }).click();

  const reason = page.getByText('您的账号在另一处登录', { exact: true }).filter({ visible: true });
  await expect(reason).toBeVisible();
  await page.getByRole('button', { name: '返回' }).filter({ visible: true }).click();
  await expect(reason).toHaveCount(1);
  // Being signed out by another device must not be reported as trouble with the network.
  await expect(visibleText(page, /网络/)).toHaveCount(0);
  await page.getByRole('button', { name: '重新登录' }).filter({ visible: true }).click();
  await row(page, '王思远').click();
  await expect(field).toHaveValue('我查一下');
});

test('the next adviser sees nothing of the last one', async ({ page }) => {
  await openMessages(page);
  await signOut(page);
  await signIn(page, two);
  await tab(page, '消息').click();
  await expect(row(page, one.name)).toBeVisible();
  await expect(page.getByText('订单助手')).toHaveCount(0);
  await expect(page.getByText('王思远')).toHaveCount(0);
});

test('who is not signed in can do so from the Messages tab', async ({ page }) => {
  await page.goto('/dev/messaging');
  await page.getByText('MessagesTab', { exact: true }).click();
  await expect(visibleText(page, '您尚未登录')).toBeVisible();
  await page.getByRole('button', { name: '登录', exact: true }).click();
  // Signed in step by step, since the way in starts at this tab and must lead back to it: the list
  // is expected without another press on the tab.
  await page.getByRole('tab', { name: '账号密码登录' }).click();
  await acceptTerms(page);
  await page.getByRole('textbox', { name: '账号', exact: true }).fill('13700010103');
  await page.getByRole('textbox', { name: '密码', exact: true }).fill('demo1234');
  await page.getByRole('button', { name: '登录', exact: true }).click();
  await page.getByText('个人会员').click();
  await expect(row(page, one.name)).toBeVisible();
});
