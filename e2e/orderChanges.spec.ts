/*
 * Follows orders through cancelling, refunding and approval while answers are lost on the way. The
 * first test stays in one browser and taps twice where a second request would do harm. The second
 * has three people in three browser contexts: a manager approves, a director approves after him,
 * and the booker then sees the result. The order number read from the manager's page is what ties
 * these three together, so the steps cannot be reordered.
 */
import type { Page } from '@playwright/test';
import { button, doubleTap, expect, tab, test, visibleText } from './app';
import { employees, startAsEmployee, startWithEmployee } from './biz';
import { card, findOrder, openOwnOrder } from './orderCards';

const REFUND = 'Ormida.CreateRefundNoteByPSOShortNr';
const DECIDE = 'Biz3.PSOCustomerActuallyApprovalAdd';

/**
 * Looked for inside the alert dialog, because the page behind it may have a button of the same
 * name.
 */
const confirm = (page: Page) =>
  page.getByRole('alertdialog').getByRole('button', { name: '确定' }).click();

/** To the tickets of the first flight of an order. */
async function chooseTickets(page: Page, order: string) {
  await openOwnOrder(page, order);
  await button(page, '退票').click();
  await page.getByRole('dialog').getByText('广州-北京').click();
}

test('a booker cancels an order and gives back one of two tickets, once, although answers get lost', async ({
  page,
  agency,
}) => {
  await startWithEmployee(page, employees.chen.phone);
  await button(page, '我的订单').click();
  await openOwnOrder(page, 'T700010');
  await agency.fault('ABIS.SalesOrderCancel', { kind: 'answerLost', times: 1 });
  // Both taps come before the question is answered, so they must lead to one dialog that a single
  // press of confirm settles.
  await doubleTap(page, button(page, '取消订单'));
  await confirm(page);
  await expect(visibleText(page, 'T700010已取消')).toBeVisible();
  await expect(button(page, '马上支付')).toHaveCount(0);
  await page.goBack();
  await expect(card(page, 'T700010').getByText('已取消').first()).toBeVisible();

  await chooseTickets(page, 'T700002');
  // This locator serves twice: it finds two tickets now and, looked up anew at the end, the one
  // that is left after the refund.
  const tickets = page.getByRole('checkbox').filter({ visible: true });
  await expect(tickets).toHaveCount(2);
  await tickets.first().click();
  await expect(visibleText(page, '经计算本次退票的费用为:')).toBeVisible();
  await agency.fault(REFUND, { kind: 'answerLost', times: 1 });
  await doubleTap(page, button(page, '确定'));
  await expect(visibleText(page, '您的退票申请已提交,请稍后查看申请结果!')).toBeVisible();
  // The answer was lost and the button tapped twice, yet the refund may go out once; a second
  // request could give back a ticket twice.
  expect(await agency.requests(REFUND)).toHaveLength(1);
  await confirm(page);
  await expect(tab(page, '工作台')).toBeVisible();

  // Confirming has led to the workbench, so the way to the order starts from there again.
  await button(page, '企业差旅').click();
  await button(page, '我的订单').click();
  await chooseTickets(page, 'T700002');
  await expect(tickets).toHaveCount(1);
});

test('an order waits for one approver after the other, and goes on when both agree', async ({
  page: booker,
  browser,
  agency,
}) => {
  // Separate contexts keep separate sign-ins, so the approvers and the booker can be present at
  // once. A context made by hand has none of the test's headers, so they are handed over to tie it
  // to the same agency.
  const newBrowser = async () =>
    (await browser.newContext({ extraHTTPHeaders: agency.headers })).newPage();
  const [manager, director] = await Promise.all([newBrowser(), newBrowser()]);
  const openPage = async (page: Page, phone: string, entry: string | RegExp) => {
    await startAsEmployee(page, phone);
    await button(page, entry).click();
  };
  // Fits the entry with or without a count behind it: "待我审批", "待我审批2" and "待我审批 2".
  const approvals = /^待我审批 ?\d*$/;
  await openPage(manager, employees.lin.phone, approvals);
  await button(manager, '查看订单').first().click();
  const number = await visibleText(manager, /^T\d{3,}$/).innerText();
  await doubleTap(manager, button(manager, '审批同意'));
  await expect(visibleText(manager, '审批同意成功!')).toBeVisible();
  // One approval is not enough: the order still waits, but this approver can no longer press the
  // button.
  await expect(visibleText(manager, '待审批').first()).toBeVisible();
  await expect(button(manager, '审批同意')).toHaveCount(0);

  await openPage(director, employees.zheng.phone, approvals);
  await findOrder(director, number);
  await button(director, '查看订单').click();
  await agency.fault(DECIDE, { kind: 'answerLost', times: 1 });
  // With the decision's answer lost and the list dropped twice, the first press ends in a network
  // message. The second press has to reach the success message although the decision may stand
  // already.
  await agency.fault('ABIS.BizSimTradeGetList', { kind: 'drop', times: 2 });
  await button(director, '审批同意').click();
  await expect(visibleText(director, '无法连接到网络')).toBeVisible();
  await button(director, '审批同意').click();
  await expect(visibleText(director, '审批同意成功!')).toBeVisible();
  await expect(visibleText(director, '出票中').first()).toBeVisible();
  expect(await agency.requests(DECIDE)).toHaveLength(2);

  await openPage(booker, employees.chen.phone, '我的订单');
  await expect(card(booker, number).getByText('出票中').first()).toBeVisible();
});
