/*
 * Tries the calendars and a wheel on the development pages, with the clock set to a known day. The
 * calendar tests go through openCalendar and then compare the list of picks that the page shows,
 * which tells both what was handed over and how often. Double taps check that an impatient finger
 * adds nothing to that list. The last test leaves the calendars and moves a wheel with raw touch
 * events.
 */
import type { Page } from '@playwright/test';
import { doubleTap, expect, test, visibleText } from './app';

/** Opens a calendar as the booking pages do, on a given day. */
async function openCalendar(page: Page, name: string, now = '2027-02-11T12:00:00') {
  // The clock is set before the page loads, so that its first script already sees this day as
  // today. A time without a zone is read in the zone of the test process; noon leaves the most
  // room before the browser's zone makes another day of it.
  await page.clock.setSystemTime(new Date(now));
  await page.goto('/dev/pickers');
  await page.getByRole('button', { name: '日历' }).click();
  await page.getByRole('button', { name, exact: true }).click();
}

/**
 * A name given as a string matches any part of a label. The 年 in front and the 日 behind keep it to
 * one day: 2027年3月1日 is not found in 2027年3月11日.
 */
const day = (page: Page, date: string) => page.getByRole('button', { name: `2027年${date}日` });
/** What the calendars have handed over, the newest first. */
const picks = (page: Page) => page.getByTestId('pick');
/**
 * A single day is handed over with null in the place where a round trip has its second date.
 */
const oneDay = (date: string) => `"${date}" null`;

// Both moments fall on 11 February where the phone is: 06:00Z less eight hours is 22:00 on the
// 11th, 17:00Z on the 10th plus eight is 01:00 on the 11th. So the same expectations hold for
// both, while Greenwich has the 12th and the 10th.
for (const [timezoneId, now] of [
  ['America/Los_Angeles', '2027-02-12T06:00:00Z'],
  ['Asia/Shanghai', '2027-02-10T17:00:00Z'],
] as const)
  test.describe(timezoneId, () => {
    test.use({ timezoneId });

    test('days are those of the phone, though it is another day in Greenwich', async ({ page }) => {
      await openCalendar(page, '三十一天之内（火车）', now);
      await expect(day(page, '2月10')).toBeDisabled();
      // The last day is today plus 31: 11 + 31 = 42, less the 28 days of February, is 14 March.
      await expect(day(page, '3月14')).toBeEnabled();
      await expect(day(page, '3月15')).toBeDisabled();
      await expect(visibleText(page, '2027年04月')).toHaveCount(0);
      await day(page, '2月11').click();
      await expect(picks(page)).toHaveText([oneDay('2027-02-11')]);

      await page.getByRole('button', { name: '四十天之后（离店）' }).click();
      // The first day is today plus 40: 11 + 40 = 51, less 28, is 23 March. The double tap on it
      // must add one pick, not two.
      await expect(day(page, '3月22')).toBeDisabled();
      await doubleTap(page, day(page, '3月23'));
      await expect(picks(page)).toHaveText([oneDay('2027-03-23'), oneDay('2027-02-11')]);
    });
  });

test('a day there and a day back take two taps, and none of them counts twice', async ({
  page,
}) => {
  await openCalendar(page, '往返');
  const there = page.getByRole('button', { name: '去程日期' });
  // The second tap must not count as the choice of the day back, so no pick is expected yet.
  await doubleTap(page, day(page, '2月20'));
  await expect(there).toContainText('2027-02-20');
  await expect(day(page, '2月19')).toBeDisabled();
  await expect(page.getByRole('button', { name: '回程日期' })).toBeDisabled();

  // Tapping the first date starts the choice over: the date goes, and the days before it can be
  // chosen again.
  await there.click();
  await expect(visibleText(page, '2027-02-20')).toHaveCount(0);
  await expect(day(page, '2月19')).toBeEnabled();

  await day(page, '2月28').click();
  // After the last day of February the next month has to be in view without scrolling, as the way
  // back will often lie there.
  await expect(day(page, '3月1')).toBeInViewport();
  await doubleTap(page, day(page, '3月5'));
  await expect(picks(page)).toHaveText(['"2027-02-28" "2027-03-05"']);
});

test('who closes the calendar has chosen nothing', async ({ page }) => {
  await openCalendar(page, '往返');
  await day(page, '2月20').click();
  await page.getByRole('button', { name: '返回' }).last().click();
  await page.getByRole('button', { name: '往返', exact: true }).click();
  // 11 February lies before the abandoned 20 February; that it can be chosen shows that nothing of
  // the first visit was kept.
  await expect(day(page, '2月11')).toBeEnabled();
  await page.goBack();
  await expect(page.getByRole('button', { name: '往返', exact: true })).toBeVisible();
  await expect(picks(page)).toHaveCount(0);
});

const PRICES = 'ProductCatalog.PPSalesUnitByCondition';

test('a product sold by day has its prices below the days, if they come', async ({
  page,
  agency,
}) => {
  await openCalendar(page, '每天有价格');
  await expect(visibleText(page, '¥98').first()).toBeVisible();
  await page.getByRole('button', { name: '返回' }).last().click();
  // Set after the first visit has shown its prices, so that the second one has to do without an
  // answer. The day must be selectable all the same.
  await agency.fault(PRICES, { kind: 'drop' });
  await page.getByRole('button', { name: '每天有价格', exact: true }).click();
  await day(page, '2月11').click();
  await expect(picks(page)).toHaveText([oneDay('2027-02-11')]);
});

test('a wheel can be confirmed while it still rolls', async ({ page }) => {
  await page.goto('/dev/components');
  await visibleText(page, '选择器').click();
  await page.getByRole('button', { name: /^性别/ }).click();
  const confirm = page.getByRole('button', { name: '确定' });
  await confirm.click({ trial: true }); // the sheet stands
  const { x, y } = (await page.getByRole('slider').boundingBox())!;
  const finger = await page.context().newCDPSession(page);
  // Sends touches through the DevTools protocol. With no points given the list is empty, which is
  // what the protocol requires of touchEnd.
  const touch = (
    type: 'touchStart' | 'touchMove' | 'touchEnd',
    ...touchPoints: { x: number; y: number }[]
  ) => finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: x + 50, y: y + 100 });
  // The finger goes down 95 pixels and is lifted without a rest, so the wheel has speed left when
  // 确定 is tapped right after.
  for (const way of [20, 45, 70, 95]) await touch('touchMove', { x: x + 50, y: y + 100 + way });
  await touch('touchEnd');
  await confirm.tap();
  await expect(confirm).toHaveCount(0);
  await expect(page.getByRole('button', { name: /^性别/ })).toContainText('女');
});
