/*
 * Books two rooms, each for an adult and a child, from the search to the order's detail. The price
 * read beside the room goes into the later checks: the notice of the rise, the form's total, the
 * page after booking and the detail. The order's number is read from that page to find the order
 * again. take and typeGuest fill the form through its sheets and fields.
 */
import type { Page } from '@playwright/test';
import { button, doubleTap, expect, input, test, visibleText, websiteOn } from './app';
import { employees, startWithEmployee } from './biz';
import { choosePlace } from './flights';
import { openOwnOrder } from './orderCards';
import { total } from './orderSteps';

const PLACE = 'Ormida.Order.SalesOrderAddAutoFlow';

/** Opens the wheels of a row, and takes what they show, or so many rows further on. */
async function take(page: Page, title: string, { row = 0, further = 0 } = {}) {
  await button(page, new RegExp(`^${title}`))
    .nth(row)
    .click();
  const sheet = page.getByRole('dialog', { name: title });
  // Each press moves the wheel by one row; at 0 the loop is skipped and what shows is confirmed as
  // it stands.
  for (let turned = 0; turned < further; turned++)
    await sheet.getByRole('slider').first().press('ArrowDown');
  await sheet.getByRole('button', { name: '确定' }).click();
  await expect(sheet).toHaveCount(0);
}

/** Types in somebody: guests are counted through all rooms, from 0. */
async function typeGuest(page: Page, row: number, name: string, [first, last]: [string, string]) {
  // Two guests share a room: 0 and 1 give room 0, 2 and 3 give room 1. Name fields are picked by
  // room, the sheet for the gender by guest.
  const room = Math.floor(row / 2);
  await input(page, `${name} 名`).nth(room).fill(first);
  await input(page, `${name} 姓`).nth(room).fill(last);
  await take(page, '性别', { row });
}

test('two rooms with a child each are booked once, at the price of the last check', async ({
  page,
  agency,
}) => {
  test.slow(); // from the search to the order's detail
  await startWithEmployee(page, employees.chen.phone);
  await button(page, '酒店').click();
  await choosePlace(page, '全球目的地', '上海');
  await take(page, '房间数', { further: 1 });
  await button(page, /^每间入住/).click();
  await button(page, '增加儿童').click();
  await button(page, '确定').click();
  await button(page, '搜索').click();
  await page.getByPlaceholder('输入关键字/商圈/品牌/酒店名').fill('悦行商务');
  await button(page, /^上海悦行商务酒店 Shanghai/).click();
  await button(page, '豪华大床房').click();
  const shown = /¥\s*(\d+)/.exec(await button(page, '豪华大床房').locator('..').innerText())![1]!;
  await button(page, '预订').nth(3).click();

  // With ¥500 read above, the notice has to say ¥500 → ¥530, and two rooms for one night make 2 *
  // 530 = 1060.
  await expect(visibleText(page, /^房价刚刚上涨/)).toContainText(`¥${shown} → ¥${+shown + 30}`);
  const price = await total(page);
  expect(price).toBe(2 * (Number(shown) + 30));
  await button(page, '选择旅客').first().click();
  await page.getByRole('checkbox', { name: /韩伟/ }).click();
  await button(page, '确定').click();
  await expect(input(page, '旅客1 名').first()).toHaveValue('WEI');
  await typeGuest(page, 1, '旅客2', ['BAO', 'HAN']);
  await typeGuest(page, 2, '旅客1', ['MEI', 'WU']);
  await typeGuest(page, 3, '旅客2', ['XIN', 'WU']);
  // The first try leaves the fourth guest without a birth date, so the second room still lacks its
  // child and the form has to refuse.
  await take(page, '出生日期', { row: 1 });
  await button(page, '下一步').click();
  await expect(page.getByRole('alertdialog')).toContainText('每间客房请添加1成人 1儿童旅客');
  await button(page, '确定').click();
  await take(page, '出生日期', { row: 3 });
  await button(page, '下一步').click();

  await agency.fault(PLACE, { kind: 'answerLost', times: 1 });
  await doubleTap(page, button(page, '提交订单'));
  const site = await websiteOn(page);
  const number = /T\d+/.exec(await site.getByText(/^订单号 T/).innerText())![0];
  await expect(site.getByText(`¥${price}`, { exact: true }).first()).toBeVisible();
  // Neither the second tap nor the lost answer may lead to a second request, which could book the
  // rooms twice.
  expect(await agency.requests(PLACE)).toHaveLength(1);

  await site.getByText('返回应用首页', { exact: true }).click();
  await button(page, '企业差旅').click();
  await button(page, '我的订单').click();
  await openOwnOrder(page, number);
  await expect(visibleText(page, `房价:¥${price / 2}x2间x1晚`)).toBeVisible();
  await expect(visibleText(page, 'WEI/HAN、BAO/HAN、MEI/WU、XIN/WU(4人)')).toBeVisible();
});
