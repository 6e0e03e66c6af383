/*
 * Searches hotels for a family while answers are held back, then checks what was asked, that the
 * list does not jump, and that filters and words narrow it. holdRest must be set before the search
 * and its result called later. day counts dates eight hours ahead of UTC, both for the calendar's
 * buttons and for the expected request. firstSeen is taken before and after the rest arrives, to
 * compare.
 */
import type { Page } from '@playwright/test';
import { button, doubleTap, expect, tab, test, visibleText } from './app';
import { employees, startAsEmployee } from './biz';
import { choosePlace } from './flights';

const hotels = (page: Page) => button(page, /¥\d+ 起/);

/** 2027-01-15, so many days from now. */
const day = (later: number) =>
  new Date(Date.now() + (later * 24 + 8) * 3_600_000).toISOString().slice(0, 10);

async function chooseDay(page: Page, label: string, later: number) {
  await button(page, new RegExp(`^${label}`)).click();
  // Number drops leading zeros, as the calendar's labels have none: 2027-01-05 becomes 2027年1月5日.
  const [year, month, date] = day(later).split('-').map(Number);
  await button(page, `${year}年${month}月${date}日`).click();
}

/** The next row of the wheels of a sheet. */
async function turn(page: Page, title: string) {
  const sheet = page.getByRole('dialog', { name: title });
  await sheet.getByRole('slider').press('ArrowDown');
  await sheet.getByRole('button', { name: '确定' }).click();
  await expect(sheet).toHaveCount(0);
}

/** Some hotels come in; for all others the server waits until what this answers is called. */
async function holdRest(page: Page) {
  let goOn = () => {};
  const going = new Promise<void>((resolve) => (goOn = resolve));
  let asked = 0;
  await page.route(/HotelSummaryGetResult/, async (route) => {
    // Two requests pass; from the third on they wait for one promise, and after it resolves none
    // waits.
    if (++asked > 2) await going;
    await route.continue();
  });
  return goOn;
}

/** The hotel below the bars, and how high it stands. */
async function firstSeen(page: Page) {
  // The line lies 60 below the top of the search field. With the field at 50 it is 110: a hotel
  // from 20 to 140 crosses it and is taken, one that ends at 110 is not.
  const bars = (await page.getByPlaceholder('输入关键字/商圈/品牌/酒店名').boundingBox())!.y + 60;
  const rows = hotels(page);
  const boxes = await Promise.all((await rows.all()).map((row) => row.boundingBox()));
  const place = boxes.findIndex((box) => box && box.y <= bars && box.y + box.height > bars);
  return { name: (await rows.nth(place).innerText()).split('\n')[0], y: boxes[place]?.y };
}

test('two rooms for a family are found while more hotels come in', async ({ page, agency }) => {
  const asked = async (method: string) =>
    (await agency.requests(`ASHotel.${method}`)).map(({ args }) => args as Record<string, unknown>);
  await startAsEmployee(page, employees.chen.phone);
  await button(page, '酒店').click();
  await choosePlace(page, '全球目的地', '上海');
  await chooseDay(page, '入住时间', 10);
  await chooseDay(page, '退房时间', 13);
  await expect(visibleText(page, '共3晚')).toBeVisible();
  await button(page, /^房间数/).click();
  await turn(page, '房间数');
  await button(page, /^每间入住/).click();
  await button(page, '增加成人').click();
  await button(page, '增加儿童').click();
  await button(page, /^儿童年龄/).click();
  await turn(page, '儿童年龄');
  await button(page, '确定').click();
  const goOn = await holdRest(page);
  await doubleTap(page, button(page, '搜索'));

  await expect(hotels(page).first()).toBeVisible();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 700);
  // The list must really have been scrolled, or keeping its place would prove little.
  await expect(button(page, '上海云庭大酒店')).not.toBeInViewport();
  const seen = await firstSeen(page);
  goOn();
  await expect(visibleText(page, '加载中...')).toHaveCount(0);
  expect(await firstSeen(page)).toEqual(seen);
  // An array has to match in length too, so the two taps may have asked just once. One row further
  // gave 2 rooms and the age 6, one press each gave 2 adults and 1 child.
  expect(await asked('HotelSummaryGetID')).toMatchObject([
    {
      CheckInDate: day(10),
      CheckOutDate: day(13),
      RoomCount: 2,
      Adult: 2,
      Children: 1,
      ChildrenAge: [6],
    },
  ]);

  await tab(page, '筛选').click();
  await visibleText(page, '酒店星级').click();
  await visibleText(page, '五星/豪华').click();
  await doubleTap(page, button(page, '确定'));
  await expect(hotels(page).filter({ hasText: '快捷' })).toHaveCount(0);
  await page.getByPlaceholder('输入关键字/商圈/品牌/酒店名').fill('云庭');
  // An empty list would pass this as well; the tap on the first hotel shows that one is left.
  await expect(hotels(page).filter({ hasNotText: '云庭' })).toHaveCount(0);
  await doubleTap(page, hotels(page).first());
  await expect(visibleText(page, '酒店详情')).toBeVisible();
  await page.goBack();
  await expect(hotels(page).first()).toBeVisible();
});
