/*
 * Tests the chooser of employees, which shows recent travellers and a full list side by side and
 * returns the choice to the screen that asked. The helpers row and recent tell the two lists apart
 * by their labels, since the same person can stand in both. Each test starts from a fresh chooser
 * area, picks a caller by position, and finally reads the names that came back.
 */
import type { Page } from '@playwright/test';
import { button, expect, openFor, test, visibleText } from './app';
import { employees } from './biz';

/** Opens the chooser as one of the screens that need it does. */
async function choose(page: Page, caller: number) {
  await button(page, '选择员工').nth(caller).click();
  // Waits for the list to arrive; until then there is nothing to tick.
  await expect(row(page, '王志强')).toBeVisible();
}
/**
 * Positions of the callers among the buttons named 选择员工, counted from 0. The caller decides which
 * limits hold.
 */
const FLIGHT = 0;
const TRAIN = 1;

const tick = (page: Page, name: string | RegExp) =>
  page.getByRole('checkbox', { name }).filter({ visible: true });
/** Rows say more than a name, recent travellers do not. */
const row = (page: Page, name: string) => tick(page, new RegExp(`^${name}.+`));
/**
 * The label must end with the name. In JavaScript \W also takes Chinese characters, so other text
 * before the name does no harm, while row demands text after it.
 */
const recent = (page: Page, name: string) => tick(page, new RegExp(`^\\W*${name}$`));
const confirm = (page: Page) => button(page, '确定').click();

test.beforeEach(async ({ page }) => {
  await openFor(page, '/dev/biz', employees.chen.phone);
  await visibleText(page, '员工选择').first().click();
});

test('whoever is ticked in one list is ticked in all, and comes back to who asked', async ({
  page,
}) => {
  await choose(page, FLIGHT);
  await recent(page, '林婉清').click();
  await expect(row(page, '林婉清')).toBeChecked();
  // Some employees are listed but cannot be taken for a flight.
  await expect(row(page, '郑伟民')).toBeDisabled();
  await row(page, '王志强').click();
  // Whoever is chosen also gets a button of his own, and pressing it must clear his box in both
  // lists.
  await button(page, /^林婉清/).click();
  await expect(recent(page, '林婉清')).not.toBeChecked();
  await expect(row(page, '林婉清')).not.toBeChecked();
  await confirm(page);
  await expect(visibleText(page, '已选：王志强')).toBeVisible();
});

test('a list that failed can be had again, and a train takes no sixth traveller', async ({
  page,
  agency,
}) => {
  // The list, and those who travelled lately.
  await agency.fault('Biz3.EmployeeByCondition', { kind: 'refuse', Msg: '系统繁忙', times: 2 });
  await button(page, '选择员工').nth(TRAIN).click();
  await expect(visibleText(page, '系统繁忙')).toHaveCount(2);
  // Two buttons are there at first, so one is picked by position. Once its list has loaded a
  // single one remains, and the plain search is unique again.
  await button(page, '重试').last().click();
  await button(page, '重试').click();

  for (const name of ['王志强', '李雪梅', '刘晓燕', '黄思琪', '陈立群'])
    await row(page, name).click();
  // Five are chosen, so a sixth must be turned down from either list, and his box must stay empty
  // after the dialog.
  for (const sixth of [recent(page, '林婉清'), row(page, '林婉清')]) {
    await sixth.click();
    const refusal = page.getByRole('alertdialog', { name: '火车票下单最多为5名乘客' });
    await refusal.getByRole('button').click();
    await expect(sixth).not.toBeChecked();
  }
  // Taking one out makes room for another. The newcomer joins at the end, so the names come back
  // in the order of choice.
  await button(page, /^陈立群/).click();
  await row(page, '林婉清').click();
  await confirm(page);
  await expect(visibleText(page, '已选：王志强、李雪梅、刘晓燕、黄思琪、林婉清')).toBeVisible();
});
