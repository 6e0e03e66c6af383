/*
 * Chooses a journey abroad leg by leg while later answers are held back by holdAnswers, and orders
 * it. card and details tell the two buttons of one flight apart by the price, which just the card
 * shows. costOf reads a card's price with taxes, first to see it fall when the rest comes in, then
 * to compare it with the order's form.
 */
import type { Page } from '@playwright/test';
import { button, doubleTap, expect, test, visibleText } from './app';
import { employees, startAsEmployee } from './biz';
import { brokenRules, choosePlace, fares, holdAnswers, orderedPrices } from './flights';

// Shows all flights at once: none has to be looked for.
test.use({ viewport: { width: 390, height: 9000 } });

/** With the price of the whole journey. */
const card = (page: Page, flight: string) =>
  button(page, /^\d\d:\d\d.*¥\d/s).filter({ hasText: flight });
/** Below a card that is open: a press chooses it. */
const details = (page: Page, flight: string) =>
  button(page, /^\d\d:\d\d/).filter({ hasText: flight, hasNotText: '¥' });

/** With taxes. */
async function costOf(page: Page, flight: string) {
  // A card with ¥2000 and then 税费 ¥300 gives 2300.
  const [, price, tax] = /¥(\d+)\s*税费 ¥(\d+)/.exec(await card(page, flight).innerText())!;
  return Number(price) + Number(tax);
}

test('a journey abroad is chosen leg by leg while flights still come in, and ordered as it was chosen', async ({
  page,
}) => {
  await startAsEmployee(page, employees.zheng.phone);
  await button(page, '机票').click();
  await page.getByRole('tab', { name: '因公' }).click();
  await choosePlace(page, '出发地', '广州');
  await button(page, /^目的地/).click();
  await page.getByRole('tab', { name: /国际/ }).click();
  await button(page, '东京').first().click();
  await page.getByRole('checkbox', { name: '为自己预订' }).click();
  // Must stand before the search, whose first request already counts.
  const goOn = await holdAnswers(page);
  await button(page, '搜索').click();

  // His company wants direct flights.
  await card(page, 'CA4503').click();
  await doubleTap(page, details(page, 'CA4503'));
  await expect(visibleText(page, '仅限直飞航班')).toBeVisible();
  await doubleTap(page, button(page, '任性，继续预订'));

  await expect(visibleText(page, '请选择 回程')).toBeVisible();
  await card(page, 'CI2716').click();
  // Taken from the first answer: the later ones must bring a lower price and leave the opened card
  // open.
  const before = await costOf(page, 'CI2716');
  goOn();
  await expect(card(page, 'CZ386')).toBeVisible();
  await expect(visibleText(page, '加载中...')).toHaveCount(0);
  expect(await costOf(page, 'CI2716')).toBeLessThan(before);
  await expect(details(page, 'CI2716')).toBeVisible();

  const cost = await costOf(page, 'CZ386');
  await card(page, 'CZ386').click();
  await doubleTap(page, details(page, 'CZ386'));
  await expect(fares(page).first()).toBeVisible();
  await doubleTap(page, fares(page).first());
  expect(await orderedPrices(page)).toEqual([cost]);
  for (const flight of [/\SCA4503$/, /\SCZ386$/])
    await expect(visibleText(page, flight)).toBeVisible();
  const broken = await brokenRules(page);
  // Just the outward flight went against the rule, so the return must not be named.
  expect(broken).toContain('去程\n仅限直飞');
  expect(broken).not.toContain('回程');
});
