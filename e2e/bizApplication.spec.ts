/*
 * Files a business trip from the empty form to its cancellation, in one long journey through the
 * app. The small helpers each fill one row of the form, by wheel or by list, and the flights are
 * booked through the ordinary search. Faults on the approvers and on the filing itself show that
 * nothing is sent too early and nothing twice. The steps build on each other: the flights need the
 * cities, and the filing needs the approvers.
 */
import type { Page } from '@playwright/test';
import { button, doubleTap, expect, test, visibleText } from './app';
import { employees, startWithEmployee } from './biz';
import { bookCheapest } from './flights';

const FILE = 'BIZ.BusinessTripApplicationCU';
const APPROVERS = 'Base.UserRoleByResourceIDAndRoleIDGet';

async function openForm(page: Page) {
  await startWithEmployee(page, employees.zhou.phone);
  await button(page, '出差申请').click();
}

/** Takes what the wheels stand on. */
async function chooseFirst(page: Page, row: string) {
  await button(page, new RegExp(`^${row}`)).click();
  await button(page, '确定').click();
}

async function choosePlace(page: Page, row: string, place: string) {
  await button(page, new RegExp(`^${row}`)).click();
  await button(page, place).click();
  // Waits until the row reads, for example, 出发城市 广州, so that the next row is not opened while the
  // list is still closing.
  await expect(button(page, `${row} ${place}`)).toBeVisible();
}

test('a journey is filed once with its flights, travellers and approvers, and can be given up', async ({
  page,
  agency,
}) => {
  await agency.addMany({ answers: 1 });
  // No number of times is given, so the approvers stay out of reach until clearFaults below.
  await agency.fault(APPROVERS, { kind: 'drop' });
  await openForm(page);
  await button(page, '提交').click();
  await expect(page.getByRole('alertdialog')).toContainText('请选择出差原因');
  await button(page, '确定').click();
  await chooseFirst(page, '出差原因');
  await chooseFirst(page, '成本中心');
  await choosePlace(page, '出发城市', '广州');
  await choosePlace(page, '到达城市', '上海');
  await button(page, /^参考行程/).click();
  // The search takes its cities from the form, and they cannot be changed there, so the flights
  // keep to the journey applied for.
  await expect(button(page, /^广州/)).toBeDisabled();
  await button(page, '搜索').click();
  for (const leg of ['(去程)', '(回程)']) await bookCheapest(page, leg);
  await expect(button(page, '删除')).toHaveCount(2);
  // After the first tap the next flight moves up under the same locator. A second tap that counted
  // would delete it too and leave 0 instead of 1.
  await doubleTap(page, button(page, '删除').first());
  await expect(button(page, '删除')).toHaveCount(1);
  await button(page, '添加同行人').click();
  await page.getByRole('checkbox').first().click();
  await button(page, '确定').click();
  // The applicant counts as a traveller: zhou and one companion make 2.
  await expect(visibleText(page, /旅客 2 人/)).toBeVisible();

  await button(page, '提交').click();
  await expect(page.getByRole('alert').filter({ hasText: '审批人获取失败' })).toBeVisible();
  // A journey without its approvers must not reach the server at all.
  expect(await agency.requests(FILE)).toEqual([]);

  await agency.clearFaults();
  // The server files the journey but its answer is lost. The details must open all the same, and
  // the single request below rules out both a repeat and a second tap.
  await agency.fault(FILE, { kind: 'answerLost' });
  await doubleTap(page, button(page, '提交'));
  await expect(page.getByRole('heading', { name: '申请详情' })).toBeVisible();
  await expect(visibleText(page, '罗启明').first()).toBeVisible();
  expect(await agency.requests(FILE)).toHaveLength(1);

  await page.goBack();
  await button(page, '列表').click();
  await button(page, '取消').first().click();
  await button(page, '确定').click();
  await expect(visibleText(page, '成功取消')).toBeVisible();
  await expect(visibleText(page, '关闭').first()).toBeVisible();
});
