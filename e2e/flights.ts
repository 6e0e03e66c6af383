import type { Page } from '@playwright/test';
import { button, expect, visibleText } from './app';

/** On the form for a search, where nothing is chosen yet: its "出发地" or "目的地". */
export async function choosePlace(page: Page, end: string, place: string) {
  await button(page, new RegExp(`^${end}`)).click();
  await button(page, place).first().click();
}

/** From an employee's home to the form for flights: on business, from Guangzhou to Beijing only. */
export async function planOneWay(page: Page) {
  await button(page, '机票').click();
  await page.getByRole('tab', { name: '因公' }).click();
  await page.getByRole('tab', { name: '单程' }).click();
  await choosePlace(page, '出发地', '广州');
  await choosePlace(page, '目的地', '北京');
}

/** The list of flights from Guangzhou to Beijing and back, three weeks from now. */
export async function openList(page: Page) {
  await page.goto('/dev/flights');
  await button(page, 'DomesticFlightListPage').click();
}

/** In a list, with what they cost at least. */
export const flights = (page: Page) => button(page, /¥\d+ 起/);

/** Of the flights that are open. */
export const fares = (page: Page) => button(page, /^订/);

/** Long lists use their rows again: the first one that is found can stand anywhere. */
async function firstFlight(page: Page) {
  const found = await flights(page).all();
  const heights = await Promise.all(found.map(async (one) => (await one.boundingBox())!.y));
  return found[heights.indexOf(Math.min(...heights))]!;
}

/** On the list of a leg, "(去程)" or "(回程)". The cheapest flight of all breaks no rule. */
export async function bookCheapest(page: Page, leg: string) {
  await expect(visibleText(page, leg)).toBeVisible();
  await expect(flights(page).first()).toBeVisible();
  await expect(visibleText(page, '加载中...')).toHaveCount(0);
  await (await firstFlight(page)).click();
  await fares(page).first().click();
}

/** Searches get their first answer; all that follows waits until what this answers is called. */
export async function holdAnswers(page: Page) {
  let goOn = () => {};
  const going = new Promise<void>((resolve) => (goOn = resolve));
  let asked = 0;
  const isShopping = ({ port, pathname }: URL) =>
    port === process.env.AGENCY_PORT && pathname === '/';
  await page.route(isShopping, async (route) => {
    const asks = /get(Domestic|Inter)Air/.test(route.request().postData() ?? '');
    if (asks && ++asked > 1) await going;
    await route.continue();
  });
  return goOn;
}

/** On the form of an order: what an adult pays for each leg without taxes; abroad for all, with taxes. */
export async function orderedPrices(page: Page) {
  const taxes = visibleText(page, /^(机建\+燃油费:|票价)¥/);
  await expect(taxes.first()).toBeVisible();
  const rows = await taxes.locator('..').allInnerTexts();
  return rows.map((row) => Number(/¥\s*([\d.]+)\s*$/.exec(row)![1]));
}

/** On the form of an order that goes against the travel policy: which of its rules. */
export async function brokenRules(page: Page) {
  await button(page, '违背明细').click();
  const told = page.getByRole('alertdialog');
  const text = await told.innerText();
  await told.getByText('确定').click();
  await expect(told).toHaveCount(0);
  return text;
}
