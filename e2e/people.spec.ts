/*
 * Goes through friend requests and the organisation's tree, starting from the message tab, where
 * `beforeEach` leaves a signed-in adviser. The first test makes the server refuse an acceptance
 * and then lose the answer to one; the second walks down to a colleague, calls him and opens a
 * booking in his name.
 */
import type { Page } from '@playwright/test';
import { expect, startSignedIn, tab, test, visibleText } from './app';

/**
 * The anchors demand the whole text, so a longer label that merely contains it is not pressed. The
 * text enters the pattern unescaped: brackets or dots in it would act as regular expression
 * syntax.
 */
const tap = (page: Page, text: string) => visibleText(page, new RegExp(`^${text}$`)).click();

test.beforeEach(async ({ page }) => {
  await startSignedIn(page);
  await tab(page, '消息').click();
  await visibleText(page, '\ue66a').click(); // the icon in the bar
});

test('a friend request is accepted only when the server has taken it', async ({ page, agency }) => {
  await agency.fault('Chat.FriendResponse', { kind: 'refuse', Msg: '请稍后再试', times: 1 });
  await tap(page, '新的朋友');
  const accept = visibleText(page, '接受');
  await expect(accept).toHaveCount(2);
  await accept.first().click();
  await expect(visibleText(page, '请稍后再试')).toBeVisible();
  await expect(accept).toHaveCount(2);

  await agency.fault('Chat.FriendResponse', { kind: 'answerLost', times: 1 });
  // Only the answer is lost this time, so the request must count as accepted: one 接受 is left of
  // two, and the search below finds the new friend.
  await accept.first().click();
  await expect(accept).toHaveCount(1);
  await expect(visibleText(page, '已添加')).toHaveCount(2);
  await page.goBack();
  await page.getByRole('textbox').filter({ visible: true }).fill('杨帆');
  await expect(page.getByRole('button', { name: '杨帆', exact: true })).toBeVisible();
});

test('an adviser finds a colleague in the organisation, calls him and books for him', async ({
  page,
}) => {
  await tap(page, '组织架构');
  await tap(page, '示范旅行社有限公司');
  await tap(page, '商旅服务部');
  await expect(visibleText(page, '商旅一组').first()).toBeVisible();
  await page.getByRole('textbox').filter({ visible: true }).fill('lizhi');
  // Before the search several matches were allowed, hence `first()` above; exactly one shows that
  // the list has narrowed.
  await expect(visibleText(page, '商旅一组')).toHaveCount(1);
  await tap(page, '李志强');

  await tap(page, '拨打电话');
  const phone = /^1\d{10}$/;
  const number = await page.getByRole('alertdialog').getByText(phone).innerText();
  await page.getByRole('alertdialog').getByText('确定').click();
  const calls = await page.evaluate(() => (globalThis as { nativeCalls?: unknown[] }).nativeCalls);
  // The number is read from the dialog and compared with the recorded call, so the test holds
  // whatever number the colleague has.
  expect(calls).toContainEqual({ name: 'callPhone', args: [number] });

  await tap(page, '全球酒店');
  await expect(page.frameLocator('iframe').getByText('为 李志强 预订')).toBeVisible();
});
