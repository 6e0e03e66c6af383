/*
 * Walks through a handful of pages reached from the buttons at /dev/older, in one test with two
 * sign-ins. An adviser's session comes first: the messaging login refuses a wrong password and
 * takes the right one, and a chat is then opened and left page by page. An employee's session
 * follows and reads a notice, so nothing of the adviser's part can be moved below it.
 */
import type { Page } from '@playwright/test';
import { advisers, button, expect, input, openSignedIn, test, visibleText } from './app';
import { employees, startAsEmployee } from './biz';

/**
 * The optional digits let a row match with or without a count before the name, as in "3 name " and
 * "name ". The space at the end keeps out longer names that begin alike.
 */
const conversation = (page: Page, name: string) => button(page, new RegExp(`^(\\d+ )?${name} `));

test('an account of messaging signs in by itself, and the adviser has his own back', async ({
  page,
  agency,
}) => {
  await openSignedIn(page, '/dev/older');
  await button(page, 'ImLoginPage').click();
  await input(page, '账户').fill(advisers.two.account);
  await input(page, '密码').fill('wrong');
  await button(page, '登录').click();
  await expect(visibleText(page, '用户名/密码错误')).toBeVisible();
  await button(page, '确定').click();
  await input(page, '密码').fill('demo1234');
  await button(page, '登录').click();
  await expect(conversation(page, advisers.one.name)).toBeVisible();
  await page.goBack();
  await button(page, '返回').click();

  await button(page, 'PathPage').click();
  await agency.messaging.write({ from: '10101', to: '1001', text: '还在吗？' });
  await expect(conversation(page, '王思远')).toContainText('还在吗？');
  await conversation(page, '王思远').click();
  await button(page, '聊天信息').click();
  await expect(visibleText(page, '置顶聊天')).toBeVisible();
  // One press of back per round, each proved by a text of the page beneath: the message, a name in
  // the list, then the button that began the path.
  for (const below of ['还在吗？', '安然', 'PathPage']) {
    await button(page, '返回').click();
    await expect(visibleText(page, below).first()).toBeVisible();
  }

  await startAsEmployee(page, employees.lin.phone);
  await page.goto('/dev/older');
  await button(page, 'SystemNoticeListPage').click();
  // A locator is looked up anew at each use, so after the return this is again the first such row,
  // now without its mark.
  const notice = button(page, /^订单待审批/).first();
  await expect(notice.getByLabel('未读')).toBeVisible();
  await notice.click();
  await expect(button(page, '审批同意')).toBeVisible();
  await button(page, '返回').click();
  await expect(notice).toBeVisible();
  await expect(notice.getByLabel('未读')).toHaveCount(0);
});
