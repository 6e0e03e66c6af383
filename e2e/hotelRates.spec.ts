/*
 * Opens a hotel while part of its rates is held back, then tries to book through three outcomes of
 * the check: sold out, failed, and passed at a higher price. holdRest has to be in place before
 * the page loads, and what it returns lets the rest through. bookIn finds a button just in a room
 * that is open, so the test also proves that rooms stay open.
 */
import type { Page } from '@playwright/test';
import { button, doubleTap, expect, signInToBook, test, visibleText } from './app';

const CHECK = 'HotelService.MainService.Serving.VerifyRoom';

/** Some rates come in; for all others the server waits until what this answers is called. */
async function holdRest(page: Page) {
  let goOn = () => {};
  const going = new Promise<void>((resolve) => (goOn = resolve));
  let asked = 0;
  const isAgency = ({ port }: URL) => port === process.env.AGENCY_PORT;
  await page.route(isAgency, async (route) => {
    const asks = route.request().postData()?.includes('HotelPriceAsyncResult');
    // Counts just the requests that ask for rates: the first two pass, and from the third on they
    // wait for the same promise.
    if (asks && ++asked > 2) await going;
    await route.continue();
  });
  return goOn;
}

/** A kind of room, by its whole name; the cheapest rates have none that can be pressed. */
const room = (page: Page, name: string) => button(page, name);

/** The first rate below it. */
const bookIn = (page: Page, name: string) =>
  page
    .locator('[aria-expanded=true]')
    .and(room(page, name))
    .locator('xpath=../..')
    .getByRole('button', { name: '预订' })
    .first();

test('a rate is found while others come in, checked, and ordered by whoever signs in', async ({
  page,
  agency,
}) => {
  const goOn = await holdRest(page);
  await page.goto('/dev/hotels');
  await button(page, 'HotelDetailPage').click();
  await expect(visibleText(page, '上海悦行商务酒店')).toBeVisible();
  await doubleTap(page, room(page, '豪华双床房'));
  const gone = bookIn(page, '豪华双床房');
  // The button must not move under a finger when the held rates come in.
  const before = await gone.boundingBox();
  goOn();
  await expect(visibleText(page, '加载中...')).toHaveCount(0);
  expect(await gone.boundingBox()).toEqual(before);

  const problem = page.getByRole('alertdialog');
  await doubleTap(page, gone);
  await expect(problem).toContainText('该房型刚刚订满');
  await problem.getByRole('button').click();
  await agency.fault(CHECK, { kind: 'drop', times: 1 });
  await gone.click();
  await expect(problem).toContainText('验价失败，请重试');
  await problem.getByRole('button').click();
  // One request for the two taps, and one for the dropped try.
  expect(await agency.requests(CHECK)).toHaveLength(2);

  await room(page, '豪华大床房').click();
  await doubleTap(page, bookIn(page, '豪华大床房'));
  await signInToBook(page);
  await expect(visibleText(page, '填写资料')).toBeVisible();
  await expect(visibleText(page, '房价刚刚上涨')).toBeVisible();
  await page.goBack();
  await expect(bookIn(page, '豪华大床房')).toBeVisible();
});
