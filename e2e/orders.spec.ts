/*
 * Tests two lists of orders: the one an adviser follows and the one of a business traveller, each
 * with its own request. The tests choose tabs and fill in the filter, then look at the rows that
 * remain and at the requests the agency has recorded. The records come newest first, which the
 * checks of their order rely on. Faults delay, drop or refuse single requests, so that loads
 * overlap or have to be repeated.
 */
import type { Page } from '@playwright/test';
import { doubleTap, expect, openSignedIn, test, turnWheel, visibleText, websiteOn } from './app';
import { card, openFollowedOrders } from './orderCards';

const FOLLOWED = 'OrmidaCore.SalesOrderByBookerID';
const OWN = 'ABIS.BizSimTradeGetList';

/** Those of a business traveller. */
async function openOwnOrders(page: Page) {
  await openSignedIn(page, '/dev/orders');
  await page.getByRole('button', { name: 'BizMyOrdersPage' }).click();
}

/**
 * Exact, since a name given as a string also fits a part: "全部" would find "全部订单" too.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
/**
 * One such line stands for one order, so counting them counts the orders that show.
 */
const numbers = (page: Page) => visibleText(page, /^订单号:/);

/** Looks for orders by the form at the bottom. */
async function filter(page: Page, fields: Record<string, string>, product?: string) {
  await page.getByRole('button', { name: '筛选' }).click();
  for (const [label, value] of Object.entries(fields)) await page.getByLabel(label).fill(value);
  if (product) {
    await page.getByRole('button', { name: '产品类型' }).click();
    await page.getByRole('button', { name: product, exact: true }).click();
  }
  await page.getByRole('button', { name: '确定' }).click();
  // The form stays open after "确定" and is closed here. Exact matching matters, as "取消" is also the
  // beginning of "取消订单" on the cards.
  await page.getByRole('button', { name: '取消', exact: true }).click();
}

test('a page of orders that did not come can be asked for again', async ({ page, agency }) => {
  // Pages count from 0, so this drops the second page and lets the first one through.
  await agency.fault(FOLLOWED, { kind: 'drop', containing: '"PageCount":1', times: 1 });
  await openFollowedOrders(page);
  await expect(numbers(page).first()).toBeVisible();
  const retry = page.getByRole('button', { name: '重试' });
  // The next page is asked for by scrolling, so the wheel turns until the failed load shows its
  // button.
  while (!(await retry.isVisible())) await turnWheel(page, 1500);
  await retry.click();
  const asked = async () =>
    (await agency.requests(FOLLOWED)).map(({ args }) => (args as { PageCount: number }).PageCount);
  // Newest first: page 0 came, page 1 was dropped, and the retry asked for page 1 again instead of
  // beginning anew.
  await expect.poll(asked).toEqual([1, 1, 0]);
  await expect(retry).toHaveCount(0);
});

test('a tab and a filter that are chosen during a load count', async ({ page, agency }) => {
  // The first list, asked for without a status, is still on its way when the tab is pressed. Its
  // late answer must not replace what the tab shows.
  await agency.fault(FOLLOWED, { delay: 1500, containing: '"DocStatusID":null', times: 1 });
  await openFollowedOrders(page);
  await tab(page, '待审批').click();
  await expect(card(page, '待审批')).toBeVisible();
  // Now the tab's own load is the slow one, and the filter is set while it runs.
  await agency.fault(FOLLOWED, { delay: 1500, containing: '"DocStatusID":3', times: 1 });
  await tab(page, '待支付').click();
  await filter(page, { 下单人: '方远行' }, '火车票');
  await expect(numbers(page)).toHaveCount(1);
  const underWay = async () =>
    (await agency.requests(FOLLOWED)).filter(({ outcome }) => outcome === 'under way');
  // The count above may be right before the delayed answer is in. Once nothing is under way, the
  // same count is checked again, so an old answer that overwrites the list is noticed.
  await expect.poll(underWay).toEqual([]);
  await expect(numbers(page)).toHaveCount(1);
  await expect(visibleText(page, '没有更多数据了！！！')).toBeVisible();
  await tab(page, '待审批').click();
  await expect(visibleText(page, '您账户下查无此类型订单！！！')).toBeVisible();
});

test('an adviser writes to a booker as soon as his chat number is known', async ({
  page,
  agency,
}) => {
  // No number of times is given, so the fault holds until it is cleared below.
  await agency.fault('IM.GetToken', { kind: 'drop', containing: '"UserName":null' });
  await openFollowedOrders(page);
  // Defined before the filter but looked up at each use, so it means the first card of whatever
  // list shows then.
  const chat = page.getByRole('button', { name: '联系客户' }).first();
  await filter(page, { 下单人: '李静怡' });
  await chat.click();
  await expect(visibleText(page, '网络')).toBeVisible();

  await agency.clearFaults();
  // The delay keeps the lookup running while the second tap lands. One step back must then reach
  // the list again, so the double tap may open the chat once only.
  await agency.fault('IM.GetToken', { delay: 1000 });
  await doubleTap(page, chat);
  await expect(page.getByRole('heading', { name: '李静怡' })).toBeVisible();
  await page.goBack();
  await filter(page, { 下单人: '方远行' });
  await chat.click();
  await expect(visibleText(page, '该客户暂无Zimmo聊天账户！！！')).toBeVisible();
});

test('a booker’s chat number is looked up once for all his orders', async ({ page, agency }) => {
  await openFollowedOrders(page);
  await filter(page, { 下单人: '陈立群' });
  // At least two orders have to show here and again under the next tab. A lookup for each row, or
  // for each load, would therefore make more than one request.
  await expect(numbers(page).nth(1)).toBeVisible();
  await tab(page, '待审批').click();
  await expect(numbers(page).nth(1)).toBeVisible();
  const lookups = (await agency.requests('IM.GetToken')).filter(
    ({ args }) => (args as { UserCode: string }).UserCode === '500001',
  );
  expect(lookups).toHaveLength(1);
});

test('an order that was paid on another page shows so when the adviser returns', async ({
  page,
}) => {
  await openFollowedOrders(page);
  await tab(page, '待支付').click();
  await filter(page, { 下单人: '方远行' });
  await page.getByRole('button', { name: '员工信用支付' }).click();
  const site = await websiteOn(page);
  await site.getByRole('button', { name: '确认支付' }).click();
  await expect(site.getByText('出票中').first()).toBeVisible();
  await site.getByRole('button', { name: '关闭' }).click();
  // The paid order has left this tab without a reload by the test; under "全部" it is found with its
  // new state.
  await expect(visibleText(page, '您账户下查无此类型订单！！！')).toBeVisible();
  await tab(page, '全部').click();
  await expect(card(page, '出票中')).toBeVisible();
});

test('a business traveller cancels an order, also when the answer gets lost', async ({
  page,
  agency,
}) => {
  await openOwnOrders(page);
  await tab(page, '待付款').click();
  // This is the whole line with "订单号:" in front, not the bare number. The card is found by it, and
  // the message at the end repeats it.
  const number = await numbers(page).first().innerText();
  const order = card(page, number);
  const cancel = async () => {
    await order.getByRole('button', { name: '取消订单' }).click();
    await page.getByRole('alertdialog').getByRole('button', { name: '确定' }).click();
  };
  await agency.fault('ABIS.SalesOrderCancel', { kind: 'refuse', Msg: '请稍后再试', times: 1 });
  await cancel();
  await expect(visibleText(page, '请稍后再试')).toBeVisible();

  await agency.fault('ABIS.SalesOrderCancel', { kind: 'answerLost', times: 1 });
  // The cancelling goes through but its answer is lost, and this request is dropped as well, so
  // the user is told of the network and can try again.
  await agency.fault('ABIS.SimTradeGet', { kind: 'drop', times: 1 });
  await cancel();
  await expect(visibleText(page, '无法连接到网络')).toBeVisible();
  // It is closed already, which the server refuses to do again.
  await cancel();
  await expect(visibleText(page, `${number}已取消`)).toBeVisible();
  await expect(order.getByText('已取消').first()).toBeVisible();
  await expect(order.getByRole('button', { name: '取消订单' })).toHaveCount(0);
});

test('what a business traveller finds is the whole list, until he looks for nothing', async ({
  page,
  agency,
}) => {
  await openOwnOrders(page);
  const first = await numbers(page).first().innerText();
  await filter(page, { 订单号: 'NIRGENDS' });
  await expect(visibleText(page, '查无此单，请确认查询信息')).toBeVisible();
  // A search that finds nothing leaves the old list standing, which the first row shows.
  await expect(numbers(page).first()).toHaveText(first);

  await tab(page, '已完成').click();
  // The form wants the bare number, so the label is cut off: "订单号:T1" becomes "T1".
  await filter(page, { 订单号: first.replace('订单号:', '') });
  await expect(tab(page, '全部订单')).toHaveAttribute('aria-selected', 'true');
  await expect(numbers(page)).toHaveCount(1);
  const [search] = await agency.requests(OWN);
  // The search was made from the tab "已完成", yet neither dates nor an order type may narrow it;
  // otherwise an order in another state could not be found.
  expect(search!.args).toMatchObject({ StartDate: '', EndDate: '' });
  expect(search!.args).not.toHaveProperty('OrderType');

  await filter(page, { 订单号: '' }, '全部');
  // An empty number brings back the full list; a second row proves that the single hit is gone.
  await expect(numbers(page).nth(1)).toBeVisible();
});
