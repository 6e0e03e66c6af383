/*
 * Drives a real page through choosing the customer a flight is booked for, and through the team's
 * turnover list. The picker tests arm their faults on the agency before the picker opens, so that
 * its first requests already meet them. What the server was asked is read back from the agency's
 * log, newest request first.
 */
import type { Page } from '@playwright/test';
import { doubleTap, expect, startSignedIn, tab, test, turnWheel, visibleText } from './app';

async function openPicker(page: Page) {
  await startSignedIn(page);
  await page.getByRole('button', { name: '机票' }).click();
  await page.getByRole('button', { name: '为客户订票' }).click();
  await expect(tab(page, 'Zimmo好友')).toBeVisible();
}

const person = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const again = (page: Page) => page.getByRole('button', { name: '重试' });

test('a page of customers that fails is asked for again, and no other', async ({
  page,
  agency,
}) => {
  const METHOD = 'CRM.ServicePersonByUserCode';
  // Two faults wait for the second page, one for each way of failing, so it takes three requests
  // to get it.
  for (const kind of ['drop', 'refuse'] as const)
    await agency.fault(METHOD, { kind, containing: '"PageCount":2', times: 1 });
  await openPicker(page);
  await tab(page, '服务过的').click();
  await expect(person(page, '王思远')).toBeVisible();
  // A round turns the wheel, presses retry if it is there and gives the end of the list half a
  // second. A round that fails is simply repeated, because neither the number of turns nor the
  // moment of a failure is known.
  await expect(async () => {
    await turnWheel(page, 3000);
    if (await again(page).isVisible()) await again(page).click();
    await expect(visibleText(page, '没有更多数据了！！！')).toBeVisible({ timeout: 500 });
  }).toPass();
  const pages = (await agency.requests(METHOD)).map(({ args }) => args as { PageCount: number });
  // Newest first: page 1 came once, page 2 failed twice and then came. A reload of page 1 would
  // add another 1.
  expect(pages.map(({ PageCount }) => PageCount)).toEqual([2, 2, 2, 1]);
});

test('customers come into their own tab, whichever one shows', async ({ page, agency }) => {
  await agency.fault('IM.GetContacts', { delay: 2000, times: 1 });
  await agency.fault('CRM.SalesPersonByUserCode', { kind: 'drop', times: 1 });
  await openPicker(page);
  await tab(page, '销售过的').click();
  await again(page).click();
  await expect(person(page, '陈立群')).toBeVisible();
  // An absent name passes at once, so the check must wait until the contacts, late by the same
  // 2000 ms, have had time to arrive in the wrong tab.
  await page.waitForTimeout(2000);
  await expect(person(page, '方志远')).toHaveCount(0);
  await tab(page, 'Zimmo好友').click();
  await expect(person(page, '方志远')).toBeVisible();
});

test('a tap books in the name of the customer, and leads back to his place', async ({ page }) => {
  await openPicker(page);
  await tab(page, '最近联系').click();
  await expect(person(page, '安然')).toBeVisible();
  // It wrote last of all, but nobody can book for an account that writes by itself.
  await expect(visibleText(page, '订单助手')).toHaveCount(0);
  const customer = person(page, 'Emma Brown');
  // The wheel turns what lies under the mouse, so the mouse goes over the list first.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 200);
  await doubleTap(page, customer);
  await expect(page.frameLocator('iframe').getByText('为 Emma Brown 预订')).toBeVisible();
  await page.goBack();
  await expect(customer).toBeInViewport();
  // At the top of the list this name would be in view again, so its absence shows that the place
  // was kept.
  await expect(person(page, '安然')).not.toBeInViewport();
});

test('the turnover shows without faces too, keeps that of peers secret, and leads to a chat', async ({
  page,
  agency,
}) => {
  // Without a limit of times the faces stay refused to the end, while the report below fails once
  // and comes on retry.
  await agency.fault('CRM.UserFaceGet', { kind: 'refuse' });
  await agency.fault('Ormida.GetPSOPriceAnalysisReport', { kind: 'drop', times: 1 });
  await startSignedIn(page);
  await tab(page, '我的').click();
  await page.getByRole('button', { name: '团队毛利和提成' }).click();
  await expect(visibleText(page, '数据获取失败，请稍后再试!')).toBeVisible();
  await again(page).click();
  const card = (name: string) => page.getByRole('button', { name });
  await expect(card('苏晓雯')).toContainText(/营业额：\d/);
  await expect(card('李志强')).toContainText(/营业额：\d.*毛利：\d/);
  await expect(card('张雪梅')).toContainText('营业额：****毛利：****');
  await doubleTap(page, card('张雪梅'));
  await expect(page.getByRole('heading', { name: '张雪梅' })).toBeVisible();
  await page.goBack();
  await expect(visibleText(page, '团队毛利和提成')).toBeVisible();
});
