/*
 * Covers what happens to an order between the form and the server's word on it. The tests book a
 * train or a flight, then lose answers, go back through the pages or reload in the middle. Two
 * promises are checked by counting recorded requests: an order is placed once however often it is
 * submitted, and approvers are named once. What the app settles in the background gets a longer
 * wait.
 */
import type { Page } from '@playwright/test';
import { button, expect, tab, test, visibleText } from './app';
import { fares, flights } from './flights';
import { chooseTrain, searchFor } from './orderSteps';

const PLACE = 'Ormida.Order.SalesOrderAddAutoFlow';
const ORDERS = 'ABIS.BizSimTradeGetList';
const NAME_APPROVERS = 'Biz3.PSOCustomerApproveRoutingAdd';

const travellers = (page: Page) => page.getByRole('checkbox').filter({ visible: true });
const alert = (page: Page) => page.getByRole('alertdialog');

/** From a train to the page from which an order goes out. */
async function fillIn(page: Page) {
  await button(page, /^二等座/).click();
  await button(page, '新增旅客').click();
  await travellers(page).first().click();
  await button(page, '确定').click();
  await button(page, '下一步').click();
  await expect(visibleText(page, '确认资料')).toBeVisible();
}

/**
 * A trial click waits until the button could be pressed but does not press it, so each page has
 * come to rest before the next step back.
 */
async function leaveForm(page: Page) {
  await page.goBack();
  await button(page, '下一步').click({ trial: true });
  await page.goBack();
  await button(page, /^二等座/).click({ trial: true });
}

test('an order of which nobody can tell is joined by the next one, and its booker hears of it where he is', async ({
  page,
  agency,
}) => {
  await chooseTrain(page);
  await agency.fault(PLACE, { kind: 'answerLost', times: 1 });
  await agency.fault(ORDERS, { kind: 'status500' });
  // Set last and used first: it has no kind, so one list request gets its answer. The later ones
  // fall to the status 500 above and cannot tell whether the order stands.
  await agency.fault(ORDERS, { times: 1 }); // the look before it goes out
  // The same journey is submitted twice while the first order is in doubt, and both rounds must
  // end in the same message.
  for (const _order of ['first', 'again']) {
    await fillIn(page);
    await button(page, '提交订单/出票').click();
    await expect(alert(page)).toContainText('暂时无法确认订单是否提交成功');
    await alert(page).getByRole('button').click();
    await leaveForm(page);
  }
  await agency.clearFaults(ORDERS);
  // Nothing is pressed here: the app has to look again by itself, and 40 seconds leave room for
  // that.
  await expect(alert(page)).toContainText('订单提交成功', { timeout: 40_000 });
  const number = /T\d+/.exec(await alert(page).innerText())![0];
  await alert(page).getByRole('button', { name: '查看订单' }).click();
  await expect(visibleText(page, number)).toBeVisible();
  // Two submissions but one request to place, so the second has joined the first.
  expect(await agency.requests(PLACE)).toHaveLength(1);
});

test('a form whose order stands leads to it; from a filled one nobody goes back by mistake', async ({
  page,
}) => {
  await chooseTrain(page);
  await button(page, /^二等座/).click();
  await button(page, '新增旅客').click({ trial: true });
  // The form is still empty, so back leaves it without a question; the filled one below has to
  // ask.
  await button(page, '返回').click();
  await fillIn(page);
  await page.goBack();
  await button(page, '下一步').click({ trial: true });
  await button(page, '返回').click();
  // The first button of the question keeps the user on the form, as the next step shows by going
  // on from there.
  await alert(page).getByRole('button').first().click();
  await button(page, '下一步').click();
  await button(page, '提交订单/出票').click();
  const placed = visibleText(page, /^订单号:T/);
  const number = /T\d+/.exec(await placed.innerText())![0];
  await page.goBack();
  // Here a space follows the colon, unlike in the pattern of placed, so the two texts tell the
  // form from the order's page.
  await expect(visibleText(page, `订单号: ${number}`)).toBeVisible();
  await button(page, '查看订单').click();
  await expect(placed).toBeVisible();
});

test('approvers are named after a restart, and only once', async ({ page, agency }) => {
  await searchFor(page, '郑伟民');
  await flights(page).first().click();
  await fares(page).first().click();
  await button(page, '下一步').click();
  await expect(visibleText(page, '确认资料')).toBeVisible();
  await agency.fault(NAME_APPROVERS, { kind: 'drop' });
  await button(page, '提交订单').click();
  const named = async () =>
    (await agency.requests(NAME_APPROVERS)).filter(({ outcome }) => outcome === 'answered').length;
  // Waits for at least one failed attempt, since a reload before it would not test a naming that
  // was broken off.
  await expect.poll(async () => (await agency.requests(NAME_APPROVERS)).length).toBeGreaterThan(0);
  await page.reload();
  await expect(tab(page, '工作台')).toBeVisible();
  expect(await named()).toBe(0);
  await agency.clearFaults(NAME_APPROVERS);
  // After the reload nobody touches the form again, so the naming must have been kept and repeated
  // by the app. Dropped attempts do not count, just the answered one.
  await expect.poll(named, { timeout: 40_000 }).toBe(1);
});
