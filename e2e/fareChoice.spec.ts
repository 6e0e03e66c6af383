/*
 * Follows a fare from the list of flights through the price check to the order. The flight list is
 * opened first, then openFares opens one flight and reads its price, and pressing a fare starts
 * the check. Faults on that check and a movable clock bring about the failures, delays and late
 * departures. Prices are compared with those read from the page, so no fare is written down here.
 */
import type { Page } from '@playwright/test';
import { button, doubleTap, expect, signInToBook, test, visibleText } from './app';
import { employees, startAsEmployee } from './biz';
import { brokenRules, fares, openList, orderedPrices, planOneWay } from './flights';

const CHECK = 'OpenXSer.IntlAirVerifyPriceV3';

// Shows all flights of a day at once: none has to be looked for.
test.use({ viewport: { width: 390, height: 9000 } });
test.beforeEach(({ agency }) => agency.addMany({ answers: 2 }));

const card = (page: Page, flight: string) => button(page, new RegExp(flight));

/** Opens the flight when all of its fares have come; answers what the first of them costs. */
async function openFares(page: Page, flight: string) {
  // The card must come first: before loading has begun there is no loading text either, and the
  // second check would pass too early.
  await expect(card(page, flight)).toBeVisible();
  await expect(visibleText(page, '加载中...')).toHaveCount(0);
  await card(page, flight).click();
  await expect(fares(page).first()).toBeVisible();
  // A card that reads "¥980 起" gives 980. A card without such a price makes the test fail here.
  return Number(/¥(\d+) 起/.exec(await card(page, flight).innerText())![1]);
}

const dialog = (page: Page, text: string) =>
  page.getByRole('alertdialog').filter({ hasText: text });

test('there and back are ordered at what both cost by now, by whoever signs in', async ({
  page,
  agency,
}) => {
  await openList(page);
  const there = await openFares(page, 'ZH4330');
  await doubleTap(page, fares(page).first());
  const back = await openFares(page, 'HU4329');
  await doubleTap(page, fares(page).first());
  await signInToBook(page);

  // The check raises the two fares by 50 and 30. With 1000 there and 900 back, the order holds
  // 1050 and 930, and the notice reads ¥1900 → ¥1980.
  expect(await orderedPrices(page)).toEqual([there + 50, back + 30]);
  const prices = `¥${there + back} → ¥${there + back + 80}`;
  await expect(visibleText(page, `票价刚刚上涨：每位成人 ${prices}`)).toBeVisible();
  // One check for each direction, although both fares were pressed twice.
  expect(await agency.requests(CHECK)).toHaveLength(2);
});

test('who wants more than his company offers says so, and it stands in that order alone', async ({
  page,
}) => {
  await startAsEmployee(page, employees.chen.phone);
  await planOneWay(page);
  await page.getByRole('checkbox', { name: '为自己预订' }).click();
  await button(page, '搜索').click();
  await openFares(page, 'ZH4330');

  const offer = page.getByRole('dialog', { name: /符合差旅政策/ });
  await fares(page).last().click();
  await offer.getByText('取消').click();
  await expect(offer).toHaveCount(0);
  await fares(page).last().click();
  await doubleTap(page, offer.getByText('任性，继续预订'));
  expect(await brokenRules(page)).toContain('航班价格前后120分钟内是最低价');

  await page.goBack();
  await fares(page).last().click();
  // This time a flight from the offer is taken instead, so the rules broken in the order before
  // must not turn up in this one.
  await offer.getByRole('button', { name: /¥/ }).first().click();
  await expect(visibleText(page, '填写资料')).toBeVisible();
  await expect(button(page, '违背明细')).toHaveCount(0);
});

test('a failed check says so and can be made again; a full flight is not ordered', async ({
  page,
  agency,
}) => {
  await openList(page);
  await openFares(page, 'SC4336');
  for (const kind of ['refuse', 'drop'] as const) {
    await agency.fault(CHECK, { kind, times: 1 });
    await fares(page).first().click();
    await dialog(page, '验价失败，请重试').getByText('确定').click();
  }
  // Both faults are used up, so this press gets the server's own answer: the flight is full.
  await fares(page).first().click();
  await dialog(page, '航班无可订座位,请重新选择航班').getByText('确定').click();

  await agency.fault(CHECK, { delay: 1000 });
  await fares(page).first().click();
  await expect(visibleText(page, '正在验价...')).toBeVisible();
  await page.goBack();
  await expect(visibleText(page, '正在验价...')).toHaveCount(0);
  // The answer takes 1000 ms. After 1200 it has come, and must not lead away from the page that
  // going back has reached.
  await page.waitForTimeout(1200);
  await expect(button(page, 'DomesticFlightListPage')).toBeVisible();
});

test('wherever the phone is, flights leave at the same time, and soon at the same moment', async ({
  browser,
  agency,
}) => {
  const zones = ['Asia/Shanghai', 'America/New_York', 'Pacific/Auckland'];
  const lists = zones.map(async (timezoneId) => {
    const context = await browser.newContext({ timezoneId, extraHTTPHeaders: agency.headers });
    const page = await context.newPage();
    // The clock is installed before the page loads, so the app runs on the one that is moved
    // later.
    await page.clock.install();
    await openList(page);
    await openFares(page, 'ZH4330');
    const text = await page.locator('body').innerText();
    const day = /\d{4}\.\d\d\.\d\d/.exec(text)![0].replaceAll('.', '-');
    // The offset fixes the moment whatever the zone: 11:25 at +08:00 is 03:25 UTC.
    const departure = Date.parse(`${day}T11:25:00+08:00`);
    // 59 minutes before departure brings the warning, 61 minutes lets the choice go on to the
    // flight back, so the limit lies between them.
    await page.clock.setSystemTime(departure - 59 * 60_000);
    await fares(page).first().click();
    await dialog(page, '航班临近起飞时间').getByText('取消').click();
    await page.clock.setSystemTime(departure - 61 * 60_000);
    await fares(page).first().click();
    await expect(visibleText(page, '请选择 回程')).toBeVisible();
    await context.close();
    return text;
  });
  const [inChina, ...abroad] = await Promise.all(lists);
  // The texts were taken before the clocks were moved, so they differ only if a zone shifts a date
  // or time.
  expect(abroad).toEqual([inChina, inChina]);
});
