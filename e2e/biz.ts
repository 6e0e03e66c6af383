import type { Page } from '@playwright/test';
import { advisers, button, expect, input, openFor, tab } from './app';

/** Employees of client companies: one who books in each, and the two who approve his journeys. */
export const employees = {
  chen: { phone: '13900000001', name: '陈立群', company: '示范科技有限公司' },
  lin: { phone: '13900000002', name: '林婉清', company: '示范科技有限公司' },
  zheng: { phone: '13900000003', name: '郑伟民', company: '示范科技有限公司' },
  zhou: { phone: '13900000004', name: '周雨桐', company: '示范贸易有限公司' },
  he: { phone: '13900000005', name: '何佩珊', company: '示范贸易有限公司' },
  luo: { phone: '13900000006', name: '罗启明', company: '示范贸易有限公司' },
};

/** Fills the sign-in for client companies; what comes of it is for the caller to see. */
export async function enterBizPassword(page: Page, account: string, password = 'demo1234') {
  await input(page, '账号/手机号码/邮箱').fill(account);
  await input(page, '密码').fill(password);
  await button(page, '登录').click();
}

/** From the tabs, where an adviser is at work, to the employee's home. */
export async function signInEmployee(page: Page, phone: string) {
  await tab(page, '工作台').click();
  await button(page, '企业差旅').click();
  await enterBizPassword(page, phone);
  await expect(button(page, '登录')).toHaveCount(0);
}

export const expectAtHome = (page: Page) => expect(button(page, '我的账号')).toBeVisible();

/** At an employee's home, above the tabs of an adviser. */
export async function startWithEmployee(page: Page, phone: string, adviser = advisers.one) {
  await openFor(page, '/', phone, adviser.account);
  await button(page, '企业差旅').click();
  await expectAtHome(page);
}

/** At an employee's home, without an adviser; below it every page can be opened by its name. */
export async function startAsEmployee(page: Page, phone: string) {
  await openFor(page, '/dev/biz', phone);
  await button(page, 'BizTravelHome').click();
  await expectAtHome(page);
}

/** After a decision the next card moves up; whoever presses sooner has not read it, and decides nothing. */
export const readNextCard = (page: Page) => page.waitForTimeout(500);
