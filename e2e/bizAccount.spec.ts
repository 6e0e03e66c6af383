/*
 * Tests what an employee can change on his account page: telephone, name, mail, airline cards and
 * face, and finally how he leaves it. Each test opens the page through openAccount, and edit fills
 * the field behind one row. Faults set on the agency then make answers fail, come late or get
 * lost, and the requests it has recorded show what was really sent. The recorded requests add up
 * within a test, so they are cleared where only the later ones matter.
 */
import type { Page } from '@playwright/test';
import {
  button,
  doubleTap,
  expect,
  expectSignedIn,
  input,
  picture,
  startSignedIn,
  test,
  visibleText,
} from './app';
import { employees, signInEmployee, startWithEmployee } from './biz';

/**
 * The telephone and the name are both sent with this method, so a fault limited to one time hits
 * whichever change comes next.
 */
const METHOD = 'Base.UpdateClientManInfo';

const back = (page: Page) => button(page, '返回').click();

/**
 * With a colleague's number the adviser signs in first and the employee after him; without one,
 * chen is taken. Both ways must end on the home, where the account button is.
 */
async function openAccount(page: Page, colleague?: string) {
  if (colleague) {
    await startSignedIn(page);
    await signInEmployee(page, colleague);
  } else await startWithEmployee(page, employees.chen.phone);
  await button(page, '我的账号').click();
}

/** From the account page: types into the field of a row. */
async function edit(page: Page, row: string, text: string) {
  // The name of a row goes on with its present value, as in 手机号码 followed by the number, so only
  // its beginning is matched.
  await button(page, new RegExp(`^${row}`)).click();
  await input(page, row).fill(text);
}

test('of two telephone numbers only the one that shows changes, also without an answer', async ({
  page,
  agency,
}) => {
  await openAccount(page, '13800130005');
  // Seven digits are turned down by the page itself. The count of two requests at the end leaves
  // no room for this attempt.
  await edit(page, '手机号码', '1380013');
  await button(page, '确定').click();
  await expect(visibleText(page, '手机号码输入有误，请确认!')).toBeVisible();

  await agency.fault(METHOD, { kind: 'refuse', Msg: '请稍后再试', times: 1 });
  await input(page, '手机号码').fill('14700001111');
  await button(page, '确定').click();
  await expect(visibleText(page, '请稍后再试')).toBeVisible();
  // The change arrives but its answer does not. The page must still show the new number, and the
  // hasty second tap must not send it again.
  await agency.fault(METHOD, { kind: 'answerLost', times: 1 });
  await doubleTap(page, button(page, '确定'));
  await expect(button(page, /手机号码.*14700001111/)).toBeVisible();

  // A reload drops what the page held in memory, so the number must come back from what was really
  // kept.
  await page.reload();
  await button(page, '企业差旅').click();
  await button(page, '我的账号').click();
  await expect(button(page, /手机号码.*14700001111/)).toBeVisible();
  // One refused request and one with a lost answer make two. They are listed newest first, so
  // sent[0] is the change that went through, and it must still carry the other telephone number
  // unchanged.
  const sent = (await agency.requests(METHOD)) as { args?: unknown }[];
  expect(sent).toHaveLength(2);
  expect(JSON.stringify(sent[0])).toContain('13800139999');
});

test('what the server has not taken over yet waits for the next change', async ({
  page,
  agency,
}) => {
  await openAccount(page);
  // The delay of 1.5 seconds leaves time to go back and change the mail while the name is still
  // under way.
  await agency.fault(METHOD, { delay: 1500, times: 1 });
  await edit(page, '姓名', '陈新名');
  await button(page, '确定').click();
  await expect(visibleText(page, '加载中...')).toBeVisible();
  await page.goBack();
  await edit(page, '电子邮箱', 'new.name@example.com');
  await button(page, '确定').click();
  // Both rows are checked because a second change built on the old record would put the old name
  // back.
  await expect(button(page, /姓名.*陈新名/)).toBeVisible();
  await expect(button(page, /电子邮箱.*new.name@example.com/)).toBeVisible();
});

test('a card needs its airline, and a face is cut to a square', async ({ page, agency }) => {
  await openAccount(page, '13800130009');
  await button(page, '航司常用卡').click();
  await expect(visibleText(page, '暂无任何常用航司卡信息')).toBeVisible();
  await button(page, '新增航司卡').click();
  await input(page, '卡号:').fill('SC123');
  await button(page, '完成').click();
  await expect(visibleText(page, '请填写航司卡相关信息再提交！')).toBeVisible();
  await button(page, /名称/).click();
  await page.getByRole('radio', { name: '昆航' }).click();
  await button(page, '确定').click();
  await doubleTap(page, button(page, '完成'));
  await expect(visibleText(page, '成功新增航司卡')).toBeVisible();
  // Two taps on 完成 must leave one card, not two.
  await expect(visibleText(page, '昆航')).toHaveCount(1);
  await expect(visibleText(page, '卡号:SC123')).toBeVisible();

  await back(page);
  // The wait has to begin before the click that opens the chooser, or the event could pass
  // unnoticed. It is awaited only once the click is done.
  const chooser = page.waitForEvent('filechooser');
  await button(page, '头像').click();
  await button(page, '选择相册').click();
  await (await chooser).setFiles(await picture(page, 90, 60));
  const face = page.locator('img[src*="/uploads/"]').filter({ visible: true });
  const size = (image: HTMLImageElement) => [image.naturalWidth, image.naturalHeight];
  // An image has a natural size of 0 until it is loaded, hence the poll. The shorter side decides:
  // 90 by 60 becomes 60 by 60.
  await expect.poll(() => face.evaluate(size)).toEqual([60, 60]);
  expect(await agency.requests('Base.UserFaceUpload')).toHaveLength(1);
});

test('who leaves finds the sign-in, and the adviser his tabs below it', async ({
  page,
  agency,
}) => {
  await openAccount(page);
  await edit(page, '姓名', '陈新名');
  await button(page, '确定').click();
  await expect(button(page, /姓名.*陈新名/)).toBeVisible();
  await back(page);
  await expect(button(page, '我的账号')).toContainText('陈新名');

  await button(page, '我的账号').click();
  await doubleTap(page, button(page, '退出登录'));
  // He signed in by telephone number, yet the field now offers his account name.
  await expect(input(page, '账号/手机号码/邮箱')).toHaveValue('chenshanglv');
  await back(page);
  await button(page, '企业差旅').click();
  await expect(button(page, '登录')).toBeVisible();
  await back(page);
  await expectSignedIn(page);

  // From here on the record holds only what is sent for the next employee, so neither identifier
  // of the one who left may turn up in it.
  await agency.clearRequests();
  await signInEmployee(page, employees.zhou.phone);
  await button(page, '我的账号').click();
  await expect(button(page, /姓名.*周雨桐/)).toBeVisible();
  expect(JSON.stringify(await agency.requests())).not.toMatch(/500001|C5001/);
});
