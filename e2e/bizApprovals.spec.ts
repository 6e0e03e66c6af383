/*
 * Follows decisions on journeys and orders from the approver's list to what others see of them,
 * and an approved journey on into booking. One test runs two approvers in two browsers against the
 * same agency, the others use a single page. Refusals, late answers and lost answers are set just
 * before the press they are meant for, since most of them hold for one request only. The recorded
 * requests then show whether a decision went out once and whether a list was fetched again.
 */
import type { Page } from '@playwright/test';
import { advisers, button, doubleTap, expect, test, visibleText, websiteOn } from './app';
import { employees, readNextCard, startWithEmployee } from './biz';

/**
 * The label carries the number of waiting decisions when there are any, so it is matched with or
 * without digits.
 */
const openApprovals = (page: Page) => button(page, /^待我审批 ?\d*$/).click();

async function openOwnApplications(page: Page) {
  await button(page, '出差申请').click();
  await button(page, '列表').click();
}

/** Says why in the sheet that opens, and presses in haste. */
async function agree(page: Page, remark: string) {
  await page.getByRole('textbox', { name: '备注' }).fill(remark);
  // The list behind the sheet has buttons of the same name, so the search is limited to the
  // dialog.
  await doubleTap(page, page.getByRole('dialog').getByRole('button', { name: '审批同意' }));
}

test('a journey is approved step by step, and each approver sees the other’s decision', async ({
  page: manager,
  browser,
  agency,
}) => {
  // The second browser gets the same headers, so that both approvers work on the same data.
  const context = await browser.newContext({ extraHTTPHeaders: agency.headers });
  const director = await context.newPage();
  // An adviser who signs in elsewhere would be signed out here: each browser has its own.
  await Promise.all([
    startWithEmployee(manager, employees.he.phone),
    startWithEmployee(director, employees.luo.phone, advisers.two),
  ]);
  await openApprovals(manager);
  await button(manager, '审批同意').first().click();
  await agree(manager, '早去早回');
  await expect(visibleText(manager, '审批已同意')).toBeVisible();

  // The director comes second: he opens his list after the manager has agreed, and must find that
  // decision in the details.
  await openApprovals(director);
  await button(director, '查看订单').first().click();
  await expect(visibleText(director, '审批已同意')).toBeVisible();
  await agency.fault('BIZ.ActuallyApprovalAdd', { kind: 'answerLost', times: 1 });
  await button(director, '审批通过').click();
  await agree(director, '');
  await expect(visibleText(director, '审批已通过')).toBeVisible();
  // Although the answer was lost, the decision counts as made and cannot be pressed again.
  await expect(button(director, '审批通过')).toBeHidden();

  await manager.getByRole('tab', { name: '已完成' }).click();
  await button(manager, '查看订单').first().click();
  await expect(visibleText(manager, '审批已同意')).toHaveCount(2);
  const decisions = await agency.requests('BIZ.ActuallyApprovalAdd');
  // The newest request comes first, so the director's empty remark stands before the manager's. A
  // repeat after the lost answer would make three entries.
  expect(decisions.map(({ args }) => args)).toMatchObject([{ Remark: '' }, { Remark: '早去早回' }]);
});

test('an order is decided once; where somebody was faster, he is told and the list is fresh', async ({
  page,
  agency,
}) => {
  const DECIDE = 'Biz3.PSOCustomerActuallyApprovalAdd';
  await startWithEmployee(page, employees.lin.phone);
  await openApprovals(page);
  // The finished list is loaded before anything is decided. It therefore holds an old state later,
  // and has to be renewed to show the new decision.
  await page.getByRole('tab', { name: '已完成' }).click();
  await expect(button(page, '查看订单').first()).toBeVisible();
  await page.getByRole('tab', { name: '待审批' }).click();
  // The departure line serves to recognise the order again, and must be read now because the card
  // leaves this list once it is decided.
  const departure = (await visibleText(page, /^出发日期/)
    .first()
    .textContent())!;
  await doubleTap(page, button(page, '审批同意').first());
  await expect(visibleText(page, '审批已同意')).toBeVisible();
  expect(await agency.requests(DECIDE)).toHaveLength(1);
  await page.getByRole('tab', { name: '已完成' }).click();
  // Being somewhere in the list is not enough: the order just decided must be in sight without
  // scrolling.
  await expect(visibleText(page, departure)).toBeInViewport();
  await page.getByRole('tab', { name: '待审批' }).click();

  await agency.fault(DECIDE, { kind: 'refuse', Msg: '该订单已由他人审批', times: 1 });
  // Requests for the list made until now are dropped, so that the poll at the end can be satisfied
  // only by later ones.
  await agency.clearRequests();
  await readNextCard(page);
  await button(page, '审批拒绝').first().click();
  await expect(visibleText(page, '该订单已由他人审批')).toBeVisible();
  await expect
    .poll(async () => (await agency.requests('ABIS.BizSimTradeGetList')).length)
    .toBeGreaterThan(0);
});

test('whoever leaves with his decision under way reads what became of it; a server that breaks down decides nothing', async ({
  page,
  agency,
}) => {
  const DECIDE = 'Biz3.PSOCustomerActuallyApprovalAdd';
  await startWithEmployee(page, employees.lin.phone);
  await openApprovals(page);
  // The second of delay lets him leave while the decision is under way, and the refusal arrives
  // when he is already back at home.
  await agency.fault(DECIDE, { kind: 'refuse', Msg: '该订单已由他人审批', delay: 1000, times: 1 });
  await button(page, '审批同意').first().click();
  await expect(visibleText(page, '审批中...')).toBeVisible();
  await page.goBack();
  await expect(visibleText(page, '审批中...')).toBeHidden();
  // Away from the list the message needs its subject, so it is preceded by 我的审批.
  await expect(visibleText(page, '我的审批：该订单已由他人审批')).toBeVisible();
  await expect(button(page, /^待我审批 ?\d*$/)).toBeVisible();

  await openApprovals(page);
  // A status of 500 says nothing about the decision, so the page reports a failed connection and
  // must not claim approval.
  await agency.fault(DECIDE, { kind: 'status500', times: 1 });
  await button(page, '审批同意').first().click();
  await expect(visibleText(page, '无法连接到网络')).toBeVisible();
  await expect(visibleText(page, '审批已同意')).toBeHidden();
});

test('an approved journey leads to flights and into the train website, and the back key out of it', async ({
  page,
}) => {
  await startWithEmployee(page, employees.zhou.phone);
  await openOwnApplications(page);
  // Counted from 0, this is the fourth application in the list, one from which flights and trains
  // can be booked.
  await button(page, '查看明细').nth(3).click();
  await button(page, '订机票').click();
  await expect(button(page, '搜索')).toBeVisible();
  await page.goBack();
  await button(page, '订火车票').click();
  const site = await websiteOn(page);
  await site.getByText('广州南—深圳北').click();
  await expect(site.getByText(/^G6201/)).toBeVisible();
  // The back key first goes back inside the website, from the trains to its start page. Only the
  // next press leaves it for the application.
  await page.goBack();
  await expect(site.getByText('为 周雨桐 预订')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: '申请详情' })).toBeVisible();
});
