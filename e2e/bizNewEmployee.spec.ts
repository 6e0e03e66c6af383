/*
 * Enters one new colleague through all steps of the wizard and finds him in the chooser
 * afterwards. On the way a list fails to load, a number is too short, answers get lost and buttons
 * are tapped twice. Every write is counted at the end, because the pages alone would not show a
 * second record. The steps share one wizard, so what is entered early must survive going on and
 * coming back.
 */
import type { Page } from '@playwright/test';
import { button, doubleTap, expect, input, openFor, test, visibleText } from './app';
import { employees } from './biz';

/**
 * Boxes of hidden screens are left out. Exactness matters for plain names, and Playwright ignores
 * it for patterns.
 */
const tick = (page: Page, name: string | RegExp) =>
  page.getByRole('checkbox', { name, exact: true }).filter({ visible: true });
const confirm = (page: Page) => button(page, '确定').click();

/** Takes the first choice that a row offers. */
async function takeFirst(page: Page, row: string) {
  await button(page, new RegExp(`^${row}`)).click();
  await confirm(page);
  // Waits for the sheet to be gone, or the next row could meet the button of the one that is
  // closing.
  await expect(button(page, '确定')).toHaveCount(0);
}

test.beforeEach(async ({ page }) => {
  await openFor(page, '/dev/biz', employees.chen.phone);
});

test('a new colleague is entered once, whatever gets lost, and is there to be chosen', async ({
  page,
  agency,
}) => {
  await visibleText(page, '员工选择').first().click();
  await button(page, '选择员工').first().click();
  await agency.fault('CRM.ProofTypeGet', { kind: 'refuse', times: 1 });
  await button(page, '新增员工').click();

  await input(page, '姓名').fill('温新同');
  await takeFirst(page, '性别');
  // Ten digits, one too few: the step refuses them further down, and eleven are filled in then.
  await input(page, '手机号码').fill('1370000003');
  await button(page, /^所属组织/).click();
  await input(page, '查找所属组织').fill('平台');
  await tick(page, '技术中心_研发部_平台组').click();
  await confirm(page);
  await expect(button(page, /^所属组织/)).toContainText('平台组');
  // The types failed to load when the wizard opened. Pressing the row loads them again instead of
  // opening an empty choice.
  await button(page, /^证件类型.*加载失败/).click();
  await expect(button(page, /^证件类型.*请选择/)).toBeVisible();
  await input(page, '证件号码').fill('440300199001011234');
  await takeFirst(page, '证件类型');
  await button(page, '下一步').click();
  await expect(page.getByRole('alertdialog')).toContainText('号码格式不正确');
  await confirm(page);
  await input(page, '手机号码').fill('13700000031');
  await button(page, '下一步').click();

  for (const row of ['差旅政策', '审批规则', '员工角色']) await takeFirst(page, row);
  await button(page, /^成本中心/).click();
  await input(page, '添加自定义成本中心').fill('展会');
  await doubleTap(page, button(page, '添加'));
  await expect(tick(page, '展会')).toBeChecked();
  await confirm(page);
  // The colleague is created but the answer is lost. The wizard must go on to the account step as
  // if it had come.
  await agency.fault('Base.InsertClientManInfo', { kind: 'answerLost', times: 1 });
  await doubleTap(page, button(page, '保存'));
  await expect(input(page, '帐号密码')).toBeVisible();

  // Saving a second time must change the colleague who exists by now. That is why one insert and
  // one update are expected below.
  await page.goBack();
  await button(page, '保存').click();
  await input(page, '手机号码').fill('13700000031');
  await input(page, '帐号密码').fill('secret12');
  await input(page, '重复账号密码').fill('secret12');
  await agency.fault('CRM.ClientManNoInsert', { kind: 'answerLost', times: 1 });
  await doubleTap(page, button(page, '开通'));
  await expect(page.getByRole('alertdialog')).toContainText('您已成功开通账号');
  await confirm(page);

  await input(page, '请输入员工姓名进行搜索').fill('温新同');
  await input(page, '请输入员工姓名进行搜索').press('Enter');
  // The pattern asks for more text after the name, which fits a row of the list, and a count of 1
  // rules out a duplicate.
  await expect(tick(page, /^温新同.+/)).toHaveCount(1);
  const sent = async (method: string) => (await agency.requests(method)).length;
  expect(await sent('Biz3.CostInsert')).toBe(1);
  expect(await sent('Base.InsertClientManInfo')).toBe(1);
  expect(await sent('Base.UpdateClientManInfo')).toBe(1);
  expect(await sent('CRM.ClientManNoInsert')).toBe(1);
});
