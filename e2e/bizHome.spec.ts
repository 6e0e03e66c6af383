/*
 * Tests what the business home shows and how it keeps up with the rest of the app. The number at
 * the approvals button and the card of what waits are compared before and after decisions made on
 * another screen. Faults then keep single servers silent, to show that one missing part does not
 * block the others and is asked for again. The last test covers the question put before a booking.
 */
import type { Page } from '@playwright/test';
import { button, expect, test, visibleText } from './app';
import { employees, readNextCard, startWithEmployee } from './biz';

const approvals = (page: Page) => button(page, /^待我审批 ?\d*$/);
/** The card of what waits first. */
const waiting = (page: Page) => button(page, /待您审批/);
const back = (page: Page) => button(page, '返回');

test('what an approver decides elsewhere shows at home, until nothing waits', async ({ page }) => {
  await startWithEmployee(page, employees.luo.phone);
  await expect(approvals(page)).toHaveText(/2$/);
  await expect(waiting(page)).toContainText('机票申请');

  await approvals(page).click();
  // Two decisions wait at the start, so after each approval 1 and then 0 buttons must be left.
  for (const left of [1, 0]) {
    await button(page, '审批同意').first().click();
    await page.getByRole('dialog').getByRole('button', { name: '审批同意' }).click();
    await expect(button(page, '审批同意')).toHaveCount(left);
    await readNextCard(page);
  }
  await back(page).click();
  await expect(button(page, '需要，去预订')).toBeVisible();
  await expect(waiting(page)).toBeHidden();
  // With nothing waiting the label ends without a number, not with a 0.
  await expect(approvals(page)).toHaveText(/待我审批$/);
});

test('the home can be used while servers are silent, and asks again for what did not come', async ({
  page,
  agency,
}) => {
  await agency.fault('ABIS.CustomerJourneyByConditionGet', { kind: 'refuse', Msg: '系统繁忙' });
  // This request gets neither an answer nor an error, so the home must be usable without waiting
  // for it.
  await agency.fault('ABIS.BizSimTradeGetList', { kind: 'silence' });
  await startWithEmployee(page, employees.lin.phone);
  await expect(visibleText(page, '示范科技有限公司')).toBeVisible();
  await button(page, '出差申请').click();
  await expect(visibleText(page, '您暂无此功能入口权限!')).toBeVisible();
  await button(page, '确定').click();
  await expect(visibleText(page, '系统繁忙')).toBeVisible();

  // The flight shows although its order does not come.
  await agency.clearFaults();
  // Set after clearFaults, which would remove it, and before the retry that has to meet it.
  await agency.fault('ABIS.SimOrderGet', { kind: 'drop' });
  await button(page, '重试').click();
  await expect(button(page, /CZ3101/)).toContainText('广州白云国际机场');
  // Leaving the home and coming back makes it ask again, which brings the number that the silent
  // server had withheld.
  await button(page, '我的账号').click();
  await back(page).click();
  await expect(approvals(page)).toHaveText(/\d$/);
});

test('where journeys are approved first, a booking asks how it is meant', async ({ page }) => {
  await startWithEmployee(page, employees.zhou.phone);
  await expect(button(page, /G80/)).toContainText('北京西');
  await button(page, '机票').click();
  // Zhou's company wants an application first, so choosing 差旅申请 leads to the form instead of the
  // flight search.
  await button(page, '差旅申请').click();
  await expect(page.getByRole('heading', { name: '出差申请' })).toBeVisible();
});
