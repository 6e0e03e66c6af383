/*
 * Tests the people around an employee: the advisers he can call or write to, and the guests he
 * invites. The first test disturbs the lookups behind the adviser list and compares the names that
 * remain. The second hands the copied link to another page, plays the guest there, and looks for
 * him in the inviter's list.
 */
import { button, expect, test, visibleText } from './app';
import { employees, startWithEmployee } from './biz';

test('one adviser who is not found hides no other; an employee calls them and writes to them', async ({
  page,
  agency,
}) => {
  await startWithEmployee(page, employees.chen.phone);
  await agency.fault('CRM.CommissionerListGetByCompanyCode', { kind: 'status500', times: 1 });
  // One lookup gets no answer and another comes half a second late. Neither may hold back the
  // others or upset their order.
  await agency.fault('IM.GetToken', { kind: 'silence', containing: '200003' });
  await agency.fault('IM.GetToken', { delay: 500, containing: '200001' });
  await button(page, '我的顾问').click();
  await button(page, '重试').click();
  // The pattern also fits 李志强, who is not expected: if he showed, there would be four names and
  // the comparison would fail.
  await expect(visibleText(page, /^(苏晓雯|方志远|杨晓燕|李志强)$/)).toHaveText([
    '苏晓雯',
    '方志远',
    '杨晓燕',
  ]);
  await button(page, '拨打电话').nth(1).click();
  await expect(visibleText(page, '020-88880002')).toBeVisible();
  await button(page, '取消').click();

  // The adviser who is signed in does not write to himself.
  await expect(button(page, '聊天')).toHaveCount(2);
  // Of the three advisers the first has no chat button, so the first button belongs to the second,
  // 方志远.
  await button(page, '聊天').first().click();
  await expect(page.getByRole('heading', { name: '方志远' })).toBeVisible();
});

test('whoever follows an invitation shows among those whom the employee has invited', async ({
  page,
  context,
}) => {
  // Without this the browser would not let the test read back the copied link.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await startWithEmployee(page, employees.zhou.phone);
  await button(page, /^邀请有礼/).click();
  await button(page, '发送我的专属邀请码 CS0004').click();
  await button(page, '复制链接').click();
  await expect(visibleText(page, '复制成功')).toBeVisible();
  await expect(visibleText(page, '奖励明细')).toBeHidden();

  const link = await page.evaluate(() => navigator.clipboard.readText());
  const guest = await context.newPage();
  await guest.goto(link);
  await guest.getByPlaceholder('手机号码').fill('13511112222');
  await guest.getByRole('button', { name: '领取' }).click();
  await expect(guest.getByRole('heading', { name: '领取成功' })).toBeVisible();

  // The invitations are opened anew, since the guest took his gift after they had been loaded.
  await button(page, '返回').click();
  await button(page, /^邀请有礼/).click();
  // The middle four digits are masked: 13511112222 shows as 135****2222.
  await expect(visibleText(page, '135****2222')).toBeVisible();
  await expect(visibleText(page, '未使用')).toBeVisible();
});
