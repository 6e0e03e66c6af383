/*
 * Tests every way into business travel: password, code by SMS, a replaced password, and an
 * application by a company that has no account yet. Most tests start as a signed-in adviser, so
 * that the employee's sign-in lies above his tabs; one starts without him to see what is left when
 * nothing lies below. What the device stores is read as one text and searched for things that must
 * or must not be there. Codes are taken from the agency's outbox, so each must be requested before
 * it is read.
 */
import type { Page } from '@playwright/test';
import { button, expect, input, startSignedIn, tab, test, visibleText } from './app';
import { employees, enterBizPassword } from './biz';

const { chen, zhou } = employees;
const PASSWORD = 'demo1234';

const home = (page: Page) => page.getByRole('heading', { name: '企业差旅' });
const stored = (page: Page) => page.evaluate(() => JSON.stringify(localStorage));
/** Under this name the device keeps whoever is signed in. */
const RECORD = 'EMPLOYEEACCOUNTINFO';

/** Without an adviser: nothing lies below the sign-in once somebody has left his account. */
async function openAlone(page: Page, screen: string) {
  await page.goto('/dev/biz');
  await button(page, screen).click();
}

test('employees alone get in, and their home takes the place of the sign-in', async ({
  page,
  agency,
}) => {
  // Listening starts before the first page is opened, so that no early message escapes the search
  // for passwords at the end.
  const logged: string[] = [];
  page.on('console', (message) => logged.push(message.text()));
  await startSignedIn(page);
  await button(page, '企业差旅').click();
  await button(page, '登录').click();
  await expect(visibleText(page, '账号密码不能为空')).toBeVisible();
  // The first two accounts are refused in spite of the right password, the third because of a
  // wrong one. Each gets its own message.
  for (const [account, password, problem] of [
    ['13900000000', PASSWORD, '超级管理员账号暂无权限登录手机版！'],
    ['13800000001', PASSWORD, '此账号非差旅账号，请确认！'],
    [chen.phone, 'wrong-secret', /密码不正确/],
  ] as const) {
    await enterBizPassword(page, account, password);
    await expect(visibleText(page, problem)).toBeVisible();
  }
  // The password is right but the answer about the person cannot be read. The sign-in must fail as
  // a whole and leave no record on the device.
  await agency.fault('Biz3.BizPersonGet', { kind: 'unreadable', times: 1 });
  await enterBizPassword(page, chen.phone);
  await expect(visibleText(page, '登录超时，查看网络是否正常')).toBeVisible();
  expect(await stored(page)).not.toContain(RECORD);

  // A missing face is no reason to refuse anybody. The form has kept its entries, so pressing the
  // button again is enough.
  await agency.fault('Base.UserFaceGet', { kind: 'status500' });
  await button(page, '登录').click();
  await expect(home(page)).toBeVisible();
  // Going back leads to the adviser's tabs and not to the sign-in, and the next visit opens the
  // home directly.
  await page.goBack();
  await expect(tab(page, '工作台')).toBeVisible();
  await button(page, '企业差旅').click();
  await expect(home(page)).toBeVisible();
  expect(await stored(page)).toContain(RECORD);
  // Enciphered: it has the numbers of his certificates.
  expect(await stored(page)).not.toContain(chen.company);
  expect((await stored(page)) + logged.join()).not.toMatch(/demo1234|wrong-secret/);
});

test('after his exit an employee is offered again, and somebody else can sign in', async ({
  page,
}) => {
  await openAlone(page, 'BizLoginPage');
  await enterBizPassword(page, chen.phone);
  await expect(home(page)).toBeVisible();
  await page.goBack();
  await button(page, 'MyAccount').click();
  await button(page, '退出登录').click();

  // He signed in with his telephone number; what is offered afterwards is his account name,
  // together with the password.
  await expect(input(page, '账号/手机号码/邮箱')).toHaveValue('chenshanglv');
  await expect(input(page, '密码')).toHaveValue(PASSWORD);
  // Nothing lies below the sign-in here, so the first press of the back key only warns, and the
  // fields can still be used.
  await page.goBack();
  await expect(visibleText(page, '再按一次退出应用')).toBeVisible();

  await input(page, '账号/手机号码/邮箱').fill(zhou.phone);
  // The offered password belongs to the former account, so it must vanish as soon as another
  // account is typed.
  await expect(input(page, '密码')).toHaveValue('');
  await page.getByRole('checkbox', { name: '记住密码' }).click();
  await enterBizPassword(page, zhou.phone);
  await expect(home(page)).toBeVisible();
  // The box concerns the password. The record of who is signed in is kept in either case.
  expect(await stored(page)).toContain(RECORD);
});

test('a code signs in from any country, once the number is complete', async ({ page, agency }) => {
  await startSignedIn(page);
  await button(page, '企业差旅').click();
  await page.getByRole('tab', { name: '快速登录' }).click();
  await button(page, '登录').click();
  await expect(visibleText(page, '验证码输入不正确!')).toBeVisible();

  const ask = button(page, '发送验证码');
  // Eight digits are too few for +86, which holds at first, but complete for +852. The same number
  // therefore becomes valid when the country changes.
  await input(page, '手机号码').fill('91234567');
  await expect(ask).toBeDisabled();
  await button(page, '国家或地区代码').click();
  await button(page, '香港 +852').click();
  await expect(visibleText(page, '+ 852')).toBeVisible();
  await ask.click();
  // Fits 50 to 59, so a slow run may miss a few seconds of the countdown without failing.
  await expect(visibleText(page, /5\ds 后重发/)).toBeVisible();
  expect((await agency.outbox('91234567'))[0]!.code).toBeTruthy();
  await input(page, '验证码').fill('0');
  await button(page, '登录').click();
  await expect(visibleText(page, /验证码不正确/)).toBeVisible();

  await button(page, '国家或地区代码').click();
  await button(page, '中国 +86').click();
  await input(page, '手机号码').fill(chen.phone);
  await ask.click();
  // The click returns before the message has been sent, so the outbox is polled until it is there.
  await expect.poll(() => agency.outbox(chen.phone)).toHaveLength(1);
  // The space at the end is deliberate: a pasted code often has one, and it must not make the code
  // wrong.
  await input(page, '验证码').fill(`${(await agency.outbox(chen.phone))[0]!.code!} `);
  // The request for permissions is lost after the code has been entered. The second press must
  // succeed with the same code, without a new message.
  await agency.fault('Base.AccessPermissionByRoleIDGet', { kind: 'drop', times: 1 });
  await button(page, '登录').click();
  await expect(visibleText(page, '登录超时，查看网络是否正常')).toBeVisible();
  await button(page, '登录').click();
  await expect(home(page)).toBeVisible();
});

test('a forgotten password is replaced by SMS or by mail', async ({ page, agency }) => {
  await startSignedIn(page);
  await button(page, '企业差旅').click();
  // Gives the field a content, so that finding it empty after the reset means something.
  await input(page, '密码').fill('forgotten');
  const account = input(page, '请输入手机号或者邮箱');
  const ask = button(page, '发送验证码');
  for (const [address, password] of [
    [zhou.phone, 'first123'],
    ['zhou.yutong@example.com', 'second123'],
  ] as const) {
    await page.getByRole('link', { name: '忘记密码?' }).click();
    // Neither a number nor a mail address, so the dialog must appear before any code is sent.
    await account.fill('zhou');
    await ask.click();
    await expect(page.getByRole('alertdialog')).toContainText('不是有效的手机号或者邮箱');
    await button(page, '确定').click();
    await account.fill(address);
    await ask.click();
    await expect(visibleText(page, /5\ds 后重发/)).toBeVisible();
    await input(page, '验证码').fill((await agency.outbox(address))[0]!.code!);
    await button(page, '下一步').click();

    // The password is replaced although the answer is lost, so the page must report success rather
    // than send him round again.
    await agency.fault('CRM.PasswordUpdateByVerifyCode', { kind: 'answerLost', times: 1 });
    await input(page, '请输入新密码').fill(password);
    await button(page, '完成').click();
    await expect(visibleText(page, '密码重置成功')).toBeVisible();
    await expect(input(page, '密码')).toHaveValue('');
  }
  // Both rounds changed the same account, one by number and one by mail. The first new password
  // must therefore fail and the second work.
  await enterBizPassword(page, zhou.phone, 'first123');
  await expect(visibleText(page, /密码不正确/)).toBeVisible();
  await enterBizPassword(page, zhou.phone, 'second123');
  await expect(home(page)).toBeVisible();
});

test('a company without an account leaves word, or calls', async ({ page, agency }) => {
  await startSignedIn(page);
  await button(page, '企业差旅').click();
  await page.getByRole('link', { name: /申请入驻/ }).click();
  await button(page, /销售经理/).click();
  await expect(page.getByRole('alertdialog')).toContainText('拨打电话');
  await button(page, '取消').click();

  const fields = ['公司名称', '联系人', '联系号码', '电子邮箱'];
  // Fills all fields but the message, which is enough to have the form called incomplete.
  for (const name of fields) await input(page, `${name}:`).fill(`我的${name}`);
  await button(page, '提交').click();
  await expect(visibleText(page, '申请内容不完整,请确认')).toBeVisible();
  await input(page, '留言:').fill('请在下午联系');
  // After a refusal the form must keep what was typed, since the next press sends it without
  // filling anything in.
  await agency.fault('Biz3.BIZCompanyApplyCU', { kind: 'refuse', Msg: '请稍后再试', times: 1 });
  await button(page, '提交').click();
  await expect(visibleText(page, '请稍后再试')).toBeVisible();
  await button(page, '提交').click();
  await expect(visibleText(page, /申请已提交/)).toBeVisible();
  await expect(button(page, '登录')).toBeVisible();
});
