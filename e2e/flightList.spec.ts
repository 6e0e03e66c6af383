/*
 * Checks the list of flights while its answers arrive in several parts. holdAnswers keeps the
 * later parts back until the function that it returns is called, so a test can act on a
 * half-filled list and then let the rest in. It has to be called before openList. The word for
 * loading, which searching finds, tells whether more is to come.
 */
import type { Page } from '@playwright/test';
import { button, expect, test, visibleText } from './app';
import { fares, flights, holdAnswers, openList } from './flights';

const ASK = 'TicketAir.DomesticAir.getDomesticAir';

const searching = (page: Page) => visibleText(page, '加载中...');

test('whoever chooses while flights still come in is not disturbed by them', async ({
  page,
  agency,
}) => {
  // Many flights in four parts, so that plenty is still to come when he has chosen.
  await agency.addMany({ flights: 100, answers: 4 });
  const goOn = await holdAnswers(page);
  await openList(page);
  await expect(flights(page).first()).toBeVisible();
  await page.getByRole('tab', { name: '筛选' }).click();
  await page.getByRole('checkbox', { name: /下午/ }).first().click();
  await visibleText(page, '确定').click();
  await flights(page).nth(2).click();
  await button(page, '更多舱位').click();
  const [book, before] = [fares(page).last(), await fares(page).count()];
  // The fare's place on the screen is the measure: a flight put in above it would push it down.
  const place = await book.boundingBox();

  // Proves that the search was still running up to here; otherwise the comparison below would show
  // nothing.
  await expect(searching(page)).toBeVisible();
  goOn();
  await expect(searching(page)).toHaveCount(0);
  expect(await book.boundingBox()).toEqual(place);
  expect(await fares(page).count()).toBe(before);
  // The filter must hold for late flights too: the pattern lets departures from 12 to 18 o'clock
  // through.
  for (const flight of await flights(page).allInnerTexts()) expect(flight).toMatch(/^1[2-8]:/);

  // Another day begins from nothing.
  await button(page, '后一天').click();
  await expect(flights(page)).toHaveCount(0);
  await expect(flights(page).first()).toBeVisible();
  await expect(fares(page)).toHaveCount(0);
});

test('a search that fails says so, and keeps what has come; a lost answer takes no flight with it', async ({
  page,
  agency,
}) => {
  // Shows all flights of the day at once.
  await page.setViewportSize({ width: 390, height: 9000 });
  await agency.addMany({ answers: 2 });
  // The very first search fails, so there is nothing to show but the retry.
  await agency.fault('TicketAir.Shopping.searchFlight', { kind: 'unreadable', times: 1 });
  const goOn = await holdAnswers(page);
  await openList(page);
  await button(page, '重试').click();
  await expect(flights(page).first()).toBeVisible();
  await agency.fault(ASK, { kind: 'refuse', Msg: '查询繁忙', times: 1 });
  goOn();
  await expect(visibleText(page, '查询繁忙')).toBeVisible();
  await expect(flights(page).first()).toBeVisible();

  // Waits until the search is over and sorts what it finds, so that two searches can be compared
  // whatever order their flights are in.
  const all = async () => {
    await expect(flights(page).first()).toBeVisible();
    await expect(searching(page)).toHaveCount(0);
    return (await flights(page).allInnerTexts()).sort();
  };
  const some = await flights(page).count();
  await button(page, '重试').click();
  await expect(searching(page)).toBeVisible();
  // While the retry is running, the flights that had already come stay in the list.
  expect(await flights(page).count()).toBe(some);
  const found = await all();
  await agency.fault(ASK, { kind: 'answerLost', times: 1 });
  await openList(page);
  // The same flights as in the undisturbed search: what the lost answer held has come after all.
  expect(await all()).toEqual(found);
});
