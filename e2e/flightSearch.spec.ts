/*
 * Searches for flights in three roles: an employee on business, an adviser on a private journey,
 * and someone who exchanges a ticket. The search form leads to the list, where bookCheapest takes
 * one flight for each direction, and on to the page with the travellers. The tests look at what
 * each role may change and what the form remembers. Flights come in one answer, which keeps the
 * lists short of surprises.
 */
import {
  advisers,
  button,
  doubleTap,
  expect,
  signIn,
  startSignedIn,
  tab,
  test,
  visibleText,
} from './app';
import { employees, startAsEmployee } from './biz';
import { bookCheapest, choosePlace } from './flights';

test.beforeEach(({ agency }) => agency.addMany({ answers: 1 }));

test('an employee gets from his home to checked fares there and back, for himself and a colleague', async ({
  page,
  agency,
}) => {
  await startAsEmployee(page, employees.chen.phone);
  await button(page, '机票').click();
  await page.getByRole('tab', { name: '因公' }).click();
  await choosePlace(page, '出发地', '广州');
  await choosePlace(page, '目的地', '北京');
  await page.getByRole('checkbox', { name: '为自己预订' }).click();
  // He has ticked that he travels himself; his name now opens the list in which a colleague can be
  // added.
  await button(page, '陈立群').click();
  await page.getByRole('checkbox', { name: /^王志强/ }).click();
  await button(page, '确定').click();
  await doubleTap(page, button(page, '搜索'));
  await bookCheapest(page, '(去程)');
  await bookCheapest(page, '(回程)');

  await expect(visibleText(page, /^出差原因$/)).toBeVisible();
  // The s flag lets the dot match line breaks too, as name and document may stand on separate
  // lines.
  for (const name of ['陈立群', '王志强'])
    await expect(button(page, new RegExp(`^${name}.*身份证：\\d+`, 's'))).toBeVisible();
  // One search for each direction. The double tap on the search button must not add a third.
  expect(await agency.requests('TicketAir.Shopping.searchFlight')).toHaveLength(2);
});

test('an adviser searches privately; who signs in after him does not see for what', async ({
  page,
}) => {
  // Loads the page anew, so whatever the form still knows has been stored and is not left in
  // memory.
  const openSearch = async () => {
    await page.goto('/dev/flights');
    await button(page, 'FlightSearchPage').click();
  };
  await startSignedIn(page);
  await openSearch();
  await expect(page.getByRole('tab', { name: '因公' })).toHaveCount(0);
  await choosePlace(page, '出发地', '广州');
  await choosePlace(page, '目的地', '北京');
  await button(page, '搜索').click();
  await expect(visibleText(page, '(去程)')).toBeVisible();
  await openSearch();
  await expect(button(page, /^广州 /)).toBeVisible();
  // The journey is also kept as an entry in the history, which can be pressed to take it up again.
  await button(page, /^往返 广州-北京/).click();

  await page.goto('/');
  await tab(page, '我的').click();
  await button(page, '退出登录').click();
  await button(page, '确定').click();
  await signIn(page, advisers.two);
  // The same browser with the same storage, but another adviser: neither the form nor the history
  // may show the first one's cities.
  await openSearch();
  await expect(button(page, /^出发地/)).toBeVisible();
  await expect(visibleText(page, /广州/)).toHaveCount(0);
});

test('for another ticket only the day can be chosen', async ({ page }) => {
  await startAsEmployee(page, employees.chen.phone);
  await page.goto('/dev/flights');
  await button(page, '改签').click();
  // Private, there and back.
  await button(page, '改签').nth(3).click();
  // The cities belong to the ticket, so they are shown but cannot be changed.
  for (const place of [/^广州/, /^北京/]) await expect(button(page, place)).toBeDisabled();
  await expect(page.getByRole('tab')).toHaveCount(0);
  await button(page, /出发日期$/).click();
  await page
    .getByRole('button', { name: /月15日$/, disabled: false })
    .first()
    .click();
  // The button now carries the 15th, so the search that follows is for the new day.
  await expect(button(page, /-15 周. 出发日期$/)).toBeVisible();
  await button(page, '搜索').click();
  await bookCheapest(page, '(去程)');
  await expect(visibleText(page, '原航班信息')).toBeVisible();
  await expect(visibleText(page, /^票号：\d/)).toBeVisible();
  // His company pays for no private journey.
  await expect(page.getByRole('radio')).toHaveCount(1);
});
