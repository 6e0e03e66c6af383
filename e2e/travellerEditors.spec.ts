/*
 * Tests the forms in which travellers and employees are edited, opened from examples on the
 * developer's page. Input is first refused by the form, then by the server, and then an answer is
 * lost. What was typed must outlast each refusal, and what was saved must reach the page that
 * asked or show in the account.
 */
import type { Page } from '@playwright/test';
import { button, doubleTap, expect, input, picture, startSignedIn, test, visibleText } from './app';
import { employees, startWithEmployee } from './biz';

/** What the form has handed to the page that asked for it. */
const answer = (page: Page) => visibleText(page, /^得到/);

async function openExample(page: Page, name: string) {
  await page.goto('/dev/travellers');
  await visibleText(page, '编辑旅客').first().click();
  await button(page, name).click();
}

/**
 * Checks the notice and closes it, which the form behind it needs before it can be used again. The
 * notice must have a single button, or the click fails.
 */
const read = async (page: Page, text: string) => {
  const notice = page.getByRole('alertdialog');
  await expect(notice).toContainText(text);
  await notice.getByRole('button').click();
};

test('a passenger read from his passport is stored once, whatever the server says first', async ({
  page,
  agency,
}) => {
  await startSignedIn(page);
  await openExample(page, '添加旅客');
  // Without a type of document chosen a Chinese name is wanted, so this one is refused; with the
  // passport the letters are wanted in the 拼音 fields instead.
  await input(page, '姓名').fill('John');
  await input(page, '手机号码').fill('13700000031');
  await button(page, '提交').click();
  await read(page, '请输入中文姓名');

  await agency.fault('CRM.ProofTypeGet', { kind: 'refuse', Msg: '系统繁忙', times: 1 });
  await button(page, /^证件类型/).click();
  await expect(visibleText(page, '系统繁忙')).toBeVisible();
  await button(page, '重试').click();
  await page.getByRole('radio', { name: '护照' }).click();
  await button(page, '确定').click();
  await input(page, '姓(拼音)').fill('李');
  await expect(visibleText(page, '姓名必须为英文字母')).toBeVisible();

  await button(page, '扫描上传').click();
  await button(page, '上传照片：护照').click();
  // The wait has to start before the click, or the event could pass unheard.
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    button(page, '选择相册').click(),
  ]);
  await chooser.setFiles(await picture(page));
  await button(page, '提交').click();
  // Waits until the passport has been read into the form, so that the name taken next is the one
  // that will be stored.
  await expect(input(page, '姓(拼音)')).toHaveValue(/^[A-Z]+$/);
  const name = await input(page, '姓名').inputValue();

  await agency.fault('CRM.MobilePassengerAdd', { kind: 'answerLost', times: 1 });
  await agency.fault('CRM.MobilePassengerAdd', { kind: 'refuse', Msg: '旅客已满', times: 1 });
  await button(page, '提交').click();
  await read(page, '旅客已满');
  await expect(input(page, '手机号码')).toHaveValue('13700000031');
  await doubleTap(page, button(page, '提交'));
  await expect(answer(page)).toContainText(name);
  // One press was refused, and the double tap sent one more request. A third would mean that the
  // second tap or the lost answer had stored the passenger again.
  expect(await agency.requests('CRM.MobilePassengerAdd')).toHaveLength(2);
});

test('who books puts his own papers right, and a refusal costs him nothing', async ({
  page,
  agency,
}) => {
  await startWithEmployee(page, employees.chen.phone);
  await openExample(page, '编辑员工600001');
  await input(page, '手机号码').fill('13900000099');
  await agency.fault('Base.UpdateClientManInfo', { kind: 'refuse', Msg: '请稍后再试', times: 1 });
  await button(page, '提交').click();
  await read(page, '请稍后再试');
  // After this lost answer there is no look at the form: the new number in the account shows
  // whether the change was kept.
  await agency.fault('Base.UpdateClientManInfo', { kind: 'answerLost', times: 1 });
  await button(page, '提交').click();
  await button(page, '我的账号').click();
  await expect(visibleText(page, '13900000099').first()).toBeVisible();
});
