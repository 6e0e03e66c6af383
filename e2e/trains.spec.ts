/*
 * Follows an employee from choosing two places to the seats of a train, with double taps and an
 * unanswered search on the way. The days asked of the server tell how often and for when trains
 * were sought, and the last of them must show on the later pages.
 */
import { button, doubleTap, expect, tab, test, visibleText } from './app';
import { employees, startAsEmployee } from './biz';
import { choosePlace } from './flights';

test('an employee gets from his home to seats on a train of another day', async ({
  page,
  agency,
}) => {
  // Reads the requests afresh at each call, so it counts everything since the test began.
  const daysAsked = async () =>
    (await agency.requests('Train.QueryLeftTicket')).map(
      ({ args }) => (args as { travel_time: string }).travel_time,
    );
  await startAsEmployee(page, employees.chen.phone);
  await button(page, '火车票').click();
  await choosePlace(page, '出发地', '北京');
  await choosePlace(page, '目的地', '上海');
  await doubleTap(page, button(page, '搜索'));
  await expect(button(page, /K\d+.*张/s).first()).toBeVisible();
  expect(await daysAsked()).toHaveLength(1);

  // Nobody hears of the day between.
  await agency.fault('Train.QueryLeftTicket', { kind: 'silence', times: 1 });
  await button(page, '后一天').click();
  await button(page, '后一天').click();
  const trains = button(page, /¥.*张/s);
  await expect(trains.first()).toBeVisible();
  // Both presses ask, the first without an answer. Days written year first sort as text in order
  // of time, so the last one belongs to the second press.
  const day = (await daysAsked()).toSorted().at(-1)!;
  await expect(visibleText(page, day.replaceAll('-', '.'))).toBeVisible();

  await tab(page, '筛选').click();
  await visibleText(page, '车次类型').click();
  await visibleText(page, '动车(D)').click();
  await button(page, '确定').click();
  await expect(button(page, /[GKTZ]\d+.*张/s)).toHaveCount(0);
  // `trains` is looked up anew at each use, so after the filter its first match is a D train, as
  // the timetable's title below requires.
  await doubleTap(page, trains.first());

  await button(page, '时刻表').click();
  const stops = page.getByRole('dialog', { name: /^D\d+时刻表/ });
  await expect(stops.getByText(/^北京/)).toBeVisible();
  await page.goBack();
  await expect(stops).toHaveCount(0);
  await doubleTap(page, button(page, /^二等座/));
  await expect(visibleText(page, '填写资料')).toBeVisible();
  // The pattern drops the year: 2030-05-08 becomes 05月08日.
  await expect(visibleText(page, day.replace(/.*-(.*)-(.*)/, '$1月$2日')).first()).toBeVisible();
  await page.goBack();
  await expect(visibleText(page, '车次详情')).toBeVisible();
});
