/*
 * Checks the short city lists for flights and trains by what they hand back, which the page under
 * /dev/places prints as JSON. A test opens a list, picks or searches, and then reads the picks,
 * which works only once the list has closed. The agency fixture delays or drops requests to the
 * service and tells afterwards which were made.
 */
import type { Page } from '@playwright/test';
import { doubleTap, expect, test, visibleText } from './app';

/** Opens a list as the booking pages do. */
async function openList(page: Page, name: string) {
  await page.goto('/dev/places');
  await page.getByRole('button', { name: '选择地点' }).click();
  await reopen(page, name);
}
/**
 * Does not load the page again, so the picks made before are still there to be counted.
 */
const reopen = (page: Page, name: string) =>
  page.getByRole('button', { name: `短列表：${name}` }).click();

/**
 * For a string, exact keeps 广州 from matching longer names that contain it; for a pattern
 * Playwright ignores it.
 */
const city = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const field = (page: Page) => page.getByPlaceholder(/^全球城市/);

/** What the lists have handed over, the newest first. */
const picks = async (page: Page) => {
  // The search field goes away with the list. Reading the texts does not wait by itself, so
  // without this line a pick could be missed.
  await expect(field(page)).toHaveCount(0);
  const texts = await page.getByTestId('pick').allTextContents();
  return texts.map((text) => JSON.parse(text) as unknown);
};

const LISTS = '/service/fastDataSource';
const FLIGHTS = '/service/suggest';
/**
 * Differs from the flight path in capitals only, so neither may be brought into the other's
 * spelling.
 */
const TRAINS = '/Service/Suggest';

test('a hot city is handed over once, and stands in the history of its kind', async ({
  page,
  agency,
}) => {
  await openList(page, '飞机');
  await page.getByRole('tab', { name: '国际城市/港澳台' }).click();
  await doubleTap(page, city(page, '东京'));
  const tokyo = { cityCode: 'TYO', cityName: '东京', cityNameEn: 'Tokyo', isDomestic: false };
  expect(await picks(page)).toEqual([tokyo]);
  const asked = (await agency.requests(LISTS)).length;

  await reopen(page, '飞机');
  await expect(visibleText(page, '历史城市')).toBeVisible();
  await city(page, '东京').click();
  expect(await picks(page)).toEqual([tokyo, tokyo]);
  expect(await agency.requests(LISTS)).toHaveLength(asked); // the lists are a day old at most

  await reopen(page, '火车');
  await expect(city(page, '广州')).toBeVisible();
  // Tokyo was picked among the flights, so the trains must not show a history yet.
  await expect(visibleText(page, '历史城市')).toHaveCount(0);
  await page.goBack();
  expect(await picks(page)).toHaveLength(2);
});

test('only places found for the typed text can be picked', async ({ page, agency }) => {
  // Holds back the answer for "b" so that it comes after the one for "PVG", which is typed
  // straight after it.
  await agency.fault(FLIGHTS, { delay: 1500, containing: '"keywords":"b"' });
  await openList(page, '飞机');
  await field(page).fill('b');
  await field(page).fill('PVG');
  const airport = city(page, /浦东/);
  await expect(airport).toBeVisible();
  const underWay = async () =>
    (await agency.requests(FLIGHTS)).filter(({ outcome }) => outcome === 'under way');
  // Only when no search is under way has the late answer had its chance to replace the airport.
  await expect.poll(underWay).toEqual([]);
  await doubleTap(page, airport);
  expect(await picks(page)).toEqual([
    expect.objectContaining({ cityCode: 'SHA', airportCode: 'PVG', isAirport: true }),
  ]);

  await reopen(page, '火车');
  await agency.fault(TRAINS, { kind: 'drop', times: 1 });
  await field(page).fill('suzhou');
  await page.getByRole('button', { name: '重试' }).click();
  await city(page, /苏州/).click();
  const [station] = await picks(page);
  expect(station).toMatchObject({ cityName: '苏州', cityNameEn: 'suzhou' });
  // A station found by typing carries no isDomestic, whereas the city picked from the train list
  // in the next test does.
  expect(station).not.toHaveProperty('isDomestic');
});

test('lists that did not come can be asked for again, and a search works all the same', async ({
  page,
  agency,
}) => {
  await agency.fault(LISTS, { kind: 'drop', times: 2 });
  await openList(page, '火车');
  await expect(page.getByRole('button', { name: '重试' })).toBeVisible();
  await field(page).fill('广州');
  // Search results begin with a code in brackets, which tells them from the plain 广州 button of the
  // list.
  await expect(city(page, /^\(.+\) 广州/)).toBeVisible();
  // Leaving the search uncovers the failed list again, whose own retry must still work.
  await page.getByRole('button', { name: '取消' }).click();
  await page.getByRole('button', { name: '重试' }).click();
  await city(page, '广州').click();
  expect(await picks(page)).toEqual([expect.objectContaining({ isDomestic: true })]);
});
