/*
 * Tests the list of trips with its two tabs, both filled by the same server method and told apart
 * by one field of the request. Pages that fail are asked for again, late answers must not land in
 * the wrong tab, and going back from an order must lead to the same place. Faults pick their
 * requests by a piece of the text sent.
 */
import type { Page } from '@playwright/test';
import { doubleTap, expect, startSignedIn, tab, test, turnWheel, visibleText } from './app';

const METHOD = 'ABIS.CustomerJourneyByConditionGet';
/** Only requests for the trips that were made say so. */
const MADE = '"IsDesc"';

/**
 * The part of a request that the first test reads; `IsDesc` is missing in those for trips still to
 * come.
 */
interface Asked {
  PageCount: number;
  StartDate: string;
  IsDesc?: boolean;
}

async function openTrips(page: Page) {
  await startSignedIn(page);
  await visibleText(page, '行程跟单').click();
  await expect(tab(page, '待出行')).toBeVisible();
}

const again = (page: Page) => page.getByRole('button', { name: '重试' });

test('a page of trips that fails is asked for again, and no other', async ({ page, agency }) => {
  // Four ways to fail, each once, all for page 2: it is asked for five times, and only the fifth
  // goes well.
  for (const kind of ['drop', 'unreadable', 'status500', 'refuse'] as const) {
    await agency.fault(METHOD, { kind, containing: '"PageCount":2', times: 1 });
  }
  await openTrips(page);
  await expect(visibleText(page, '被保人:李静怡、')).toBeVisible();
  const pages = async () => {
    const requests = (await agency.requests(METHOD)).map(({ args }) => args as Asked);
    // Leaves out the trips already made. The agency lists the newest request first, so turning the
    // list round gives the order of asking.
    return requests.filter(({ IsDesc }) => !IsDesc).toReversed();
  };
  // The block is run again until it passes: each round scrolls, presses 重试 if it shows, and
  // compares the requests so far.
  await expect(async () => {
    await turnWheel(page, 3000);
    if (await again(page).isVisible()) await again(page).click();
    const asked = (await pages()).map(({ PageCount }) => PageCount);
    // There are more pages, and one of them may be on its way already.
    expect(asked.slice(0, 8)).toEqual([1, 2, 2, 2, 2, 2, 3, 4]);
  }).toPass();
  // All pages are of one moment, or trips that begin meanwhile would move the others.
  expect(new Set((await pages()).map(({ StartDate }) => StartDate)).size).toBe(1);
});

test('trips come into their own tab, whichever one shows', async ({ page, agency }) => {
  // At the opening, and again when their tab is chosen.
  await agency.fault(METHOD, { kind: 'drop', containing: MADE, times: 2 });
  await openTrips(page);
  await tab(page, '已出行').click();
  // The answer comes after the other tab has been chosen; it must neither replace the trips there
  // nor be lost for its own tab.
  await agency.fault(METHOD, { delay: 1500, containing: MADE, times: 1 });
  await again(page).click();
  await tab(page, '待出行').click();
  await expect(visibleText(page, '被保人:李静怡、')).toBeVisible();
  // The check above may pass before the late answer is in, so it is made again once the delay is
  // over.
  await page.waitForTimeout(1500);
  await expect(visibleText(page, '被保人:李静怡、')).toBeVisible();
  await tab(page, '已出行').click();
  await expect(visibleText(page, /旅客:陈立群/).first()).toBeVisible();
  await expect(visibleText(page, '被保人:李静怡、')).toHaveCount(0);
});

test('a trip leads to its order once, and back to its place', async ({ page }) => {
  await openTrips(page);
  const trip = visibleText(page, /票号999/).nth(2);
  await trip.scrollIntoViewIfNeeded();
  // Two taps must open one order page, or the single step back below would end on a second one.
  await doubleTap(page, trip);
  await expect(visibleText(page, '订单详情')).toBeVisible();
  await page.goBack();
  await expect(visibleText(page, '我的行程')).toBeVisible();
  // Being in the page is not enough: the trip must be within sight, so the list has kept its
  // scroll position.
  await expect(trip).toBeInViewport();
});
