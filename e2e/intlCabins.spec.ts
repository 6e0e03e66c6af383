/*
 * Orders a journey to Tokyo and back against the company's rules, and checks the price that the
 * form shows and the rules it lists. insistOn chooses the flight of one leg; after both, a press
 * on a fare has the price checked by the agency. The second half goes back, takes another return
 * flight and meets two failures of that check: no seats, then a dropped request.
 */
import type { Page } from '@playwright/test';
import { button, doubleTap, expect, test, visibleText } from './app';
import { employees, startAsEmployee } from './biz';
import { brokenRules, choosePlace, fares, orderedPrices } from './flights';

const CHECK = 'OpenXSer.IntlAirVerifyPriceV3';

// Shows all flights of a leg at once: none has to be looked for.
test.use({ viewport: { width: 390, height: 3000 } });

/** Opens the way to fly, whose flights then choose it, although the company would rather pay for another. */
async function insistOn(page: Page, leg: string, flight: string) {
  await expect(visibleText(page, leg)).toBeVisible();
  // Looked up anew for each press: the first one opens the card, and then the same flight number
  // stands a second time, in what chooses it.
  const places = button(page, new RegExp(flight));
  await places.first().click();
  await places.nth(1).click();
  await button(page, '任性，继续预订').click();
}

test('abroad the chosen flights are ordered at what they cost by now, with the rules that they break', async ({
  page,
  agency,
}) => {
  await agency.addMany({ answers: 1 });
  await startAsEmployee(page, employees.zheng.phone);
  await button(page, '机票').click();
  await page.getByRole('tab', { name: '因公' }).click();
  await choosePlace(page, '出发地', '广州');
  await button(page, /^目的地/).click();
  await page.getByRole('tab', { name: /^国际/ }).click();
  await button(page, '东京').first().click();
  await page.getByRole('checkbox', { name: '为自己预订' }).click();
  await button(page, '搜索').click();

  await insistOn(page, '(去程)', 'JL1505');
  await insistOn(page, '(回程)', 'MU1506');
  const row = await fares(page).first().locator('..').innerText();
  const listed = Number(/¥(\d+)/.exec(row)![1]);
  await doubleTap(page, fares(page).first());
  // One amount for both legs: listed at ¥3000, it has to be 3080 here.
  expect(await orderedPrices(page)).toEqual([listed + 80]);
  await expect(visibleText(page, `¥${listed} → ¥${listed + 80}`)).toBeVisible();
  for (const flight of [/\SJL1505$/, /\SMU1506$/])
    await expect(visibleText(page, flight)).toBeVisible();
  const broken = await brokenRules(page);
  for (const leg of ['去程', '回程']) expect(broken).toContain(`${leg}\n航班价格`);
  expect(await agency.requests(CHECK)).toHaveLength(1);

  await page.goBack();
  // A trial waits until the button could be pressed but does not press it, so the page is there
  // before the next step back.
  await fares(page).first().click({ trial: true });
  await page.goBack();
  await insistOn(page, '(回程)', 'CZ1512');
  await fares(page).first().click();
  const alert = page.getByRole('alertdialog');
  await alert.filter({ hasText: '航班部分无位,请重新选择航班' }).getByText('确定').click();
  await agency.fault(CHECK, { kind: 'drop', times: 1 });
  await fares(page).first().click();
  await alert.filter({ hasText: '抱歉,验价失败,请重新选择航班' }).getByText('确定').click();
  // After a failed check the choice of cabins stays open.
  await expect(visibleText(page, '选择舱位')).toBeVisible();
});
