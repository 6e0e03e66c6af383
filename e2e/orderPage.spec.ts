import type { Page } from '@playwright/test';
import { advisers, button, expect, tab, test, visibleText } from './app';
import { employees, startWithEmployee } from './biz';
import { openOwnOrder } from './orderCards';

/** The lines about one traveller, down to the next one. */
const traveller = (page: Page, name: string) =>
  page
    .locator('div')
    .filter({ visible: true })
    .filter({ has: page.getByText(name, { exact: true }) })
    .filter({ hasText: /身份证:/ })
    .last();

test('an order tells whoever booked it what became of each ticket, and who can help', async ({
  page,
  agency,
}) => {
  await startWithEmployee(page, employees.chen.phone, advisers.two);
  await button(page, '我的订单').click();

  // Two adults and a child there and back.
  await agency.fault('IM.GetToken', { kind: 'refuse', Msg: '聊天服务繁忙' });
  await agency.fault('ABIS.SimTradeGet', { kind: 'refuse', Msg: '系统繁忙', times: 1 });
  await openOwnOrder(page, 'T700001');
  await expect(visibleText(page, '系统繁忙')).toBeVisible();
  await button(page, '重试').click();
  await expect(traveller(page, '邓芳')).toContainText(/改签成功.*原票号:.*换票号:/);
  await expect(traveller(page, '韩小宝')).toContainText(/退款完成/);
  await expect(traveller(page, '韩伟')).not.toContainText(/改签|退款/);

  // A night train, of which one of three has taken the next.
  await page.goBack();
  await openOwnOrder(page, 'T700005');
  await expect(visibleText(page, '火车票信息(旧)')).toBeVisible();
  await expect(visibleText(page, /^05车 +\d+号[上下]铺$/)).toHaveCount(3);

  await page.goBack();
  await openOwnOrder(page, 'T700004');
  await expect(visibleText(page, '可停留天数：15')).toBeVisible();
  await page.getByRole('link', { name: '保险说明' }).click();
  await expect(page.getByRole('heading', { name: '保险说明' })).toBeVisible();
  await page.goBack();

  // Where he can be written to could not be asked so far.
  await button(page, '聊天').click();
  await expect(visibleText(page, '聊天服务繁忙')).toBeVisible();
  await agency.clearFaults();
  await button(page, '聊天').click();
  await expect(page.getByRole('heading', { name: advisers.one.name })).toBeVisible();
  await page.goBack();
  await button(page, '主页').click();
  await expect(tab(page, '工作台')).toBeVisible();
});
