/*
 * Tests the ways a traveller can sign in: by password, SMS code, registration, a new password or
 * WeChat. Each starts from a button on the developer's page that asks for a traveller, and ends
 * when that page, or the one that was to follow, shows. Codes are read from the agency's outbox,
 * and faults are set just before the press they are to disturb. The helpers fill the form but
 * check nothing, so they serve for wrong input as well.
 */
import type { Page } from '@playwright/test';
import {
  acceptTerms,
  expect,
  expectSignedIn,
  input,
  startSignedIn,
  test,
  visibleText,
} from './app';

const one = { phone: '13600000001', name: '蔡会员' };
const two = { phone: '13600000002', name: '谢双全', company: '示范文化传播有限公司' };
/**
 * Has no account at the start: finding its password fails and registering succeeds. The name
 * expected for it later, 会员0009, ends in its last four digits.
 */
const newPhone = '15900000009';
const PASSWORD = 'demo1234';

/** The developer's page stands for the screens that need a traveller. */
async function askForTraveller(page: Page, button = '登录后回到这里') {
  await page.goto('/dev/biz');
  await page.getByText('旅客登录', { exact: true }).click();
  await page.getByRole('button', { name: button }).click();
}

/**
 * Chooses the tab and fills both fields each time, so it can simply be called again after a
 * refusal.
 */
const enterPassword = async (page: Page, account: string, password = PASSWORD) => {
  await page.getByRole('tab', { name: '账号密码登录' }).click();
  await input(page, '账号').fill(account);
  await input(page, '密码').fill(password);
  await page.getByRole('button', { name: '登录', exact: true }).click();
};

async function askForCode(page: Page, phone: string) {
  await input(page, '手机号码').fill(phone);
  await page.getByRole('button', { name: '获取验证码' }).click();
}

/**
 * On the sign-in page a complete code signs in without a press; when registering, finding a
 * password or binding, a button must follow.
 */
const enterCode = (page: Page, code: string) => input(page, '验证码').fill(code);

const isSignedIn = (page: Page, name: string) =>
  expect(visibleText(page, `已登录：${name}`)).toBeVisible();

test('signs in with a password while an adviser stays signed in', async ({ page }) => {
  await startSignedIn(page);
  await askForTraveller(page);
  // The terms are not yet accepted, so even the right password leads only to the dialog. It has to
  // be closed before the terms can be reached.
  await enterPassword(page, two.phone);
  await expect(page.getByRole('alertdialog')).toContainText('请先阅读并同意');
  await page.getByRole('button', { name: '确定' }).click();
  await acceptTerms(page);
  await enterPassword(page, two.phone, 'wrong123');
  await expect(visibleText(page, '密码不正确')).toBeVisible();

  await enterPassword(page, two.phone);
  const accounts = page.getByRole('dialog', { name: '账号身份' });
  await expect(accounts.getByText('个人会员')).toBeVisible();
  await accounts.getByText(two.company).click();
  await isSignedIn(page, two.name);

  await page.goto('/');
  await expectSignedIn(page);
  // Looks through everything stored: the company proves that the traveller's account is in there,
  // the password must not be.
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  expect(stored).toContain(two.company);
  expect(stored).not.toContain(PASSWORD);
});

test('signs in by itself once the SMS code is complete', async ({ page, agency }) => {
  await askForTraveller(page, '登录后打开下一页');
  await askForCode(page, '1360');
  await expect(visibleText(page, '请输入正确的手机号')).toBeVisible();
  await askForCode(page, one.phone);
  // Matches 50 to 59 seconds, so the countdown must be seen within its first ten seconds or so.
  await expect(visibleText(page, /剩余5\d秒/)).toBeVisible();
  // The page does not show when the message is out, so the outbox is asked until it holds one.
  await expect.poll(() => agency.outbox(one.phone)).toHaveLength(1);
  const code = (await agency.outbox(one.phone))[0]!.code!;

  // Makes sure that the code is wrong: 0000 is used unless that happens to be the real one, then
  // 0001.
  await enterCode(page, code === '0000' ? '0001' : '0000');
  await expect(visibleText(page, '验证码不正确')).toBeVisible();
  // A wrong code ends the countdown, so a new code can be asked for at once; the old one must
  // still be good below.
  await expect(page.getByRole('button', { name: '获取验证码' })).toBeVisible();
  await enterCode(page, code);
  const accounts = page.getByRole('dialog', { name: '账号身份' });
  await expect(accounts.getByText('个人会员')).toBeVisible();
  // Whoever goes back from the choice can come to it again with the same code.
  await page.goBack();
  await expect(accounts).toBeHidden();
  await page.getByRole('button', { name: '登录', exact: true }).click();
  await accounts.getByText('个人会员').click();
  await expect(visibleText(page, '下一页')).toBeVisible();
  // The sign-in page must be gone, not merely covered, so that one step back leads to the page
  // that asked.
  await expect(page.getByPlaceholder('手机号码')).toHaveCount(0);
  await page.goBack();
  await isSignedIn(page, one.name);
});

test('a new number gets an account and its password by SMS', async ({ page, agency }) => {
  await askForTraveller(page);
  await askForCode(page, newPhone);
  await expect.poll(() => agency.outbox(newPhone)).toHaveLength(1);
  await enterCode(page, (await agency.outbox(newPhone))[0]!.code!);
  await page.getByRole('dialog', { name: '账号身份' }).getByText('个人会员').click();
  await isSignedIn(page, '会员0009');
  // The outbox puts the newest message first: the code stood there a moment ago, now the welcome
  // does.
  const [welcome] = await agency.outbox(newPhone);
  // Eight characters and then the comma, so a longer or shorter password would not match.
  expect(welcome!.text).toMatch(/初始密码为：[0-9a-z]{8}，/);
});

test('registers and signs the new member in', async ({ page, agency }) => {
  await askForTraveller(page);
  await page.getByRole('tab', { name: '账号密码登录' }).click();
  await page.getByText('立即注册').click();
  await expect(page.getByRole('heading', { name: '注册' })).toBeVisible();
  await askForCode(page, one.phone);
  await expect(visibleText(page, '该账号已经注册了！')).toBeVisible();
  await askForCode(page, newPhone);
  await expect.poll(() => agency.outbox(newPhone)).toHaveLength(1);
  await enterCode(page, (await agency.outbox(newPhone))[0]!.code!);

  const password = page.getByPlaceholder('新密码6-18位密码');
  // Five characters, one too few; the six of abc123 further down are just enough.
  await password.fill('12345');
  await page.getByRole('checkbox').filter({ visible: true }).click();
  const register = page.getByRole('button', { name: '立即注册' });
  await register.click();
  await expect(visibleText(page, '密码为6-18位密码，仅支持数字、字母')).toBeVisible();
  await password.fill('abc123');
  // The first press learns neither from the signup nor from the check after it whether there is an
  // account, so the app can only say that there may be one. The second press must then sign in,
  // not complain that the number is taken.
  await agency.fault('CRM.AccountSignup', { kind: 'answerLost', times: 1 });
  await agency.fault('CRM.ChkSignIn', { kind: 'drop', times: 1 }); // which would tell of the account
  await register.click();
  await expect(visibleText(page, /账号可能已经开通，请再按一次/)).toBeVisible();
  await register.click();
  await isSignedIn(page, '会员0009');
});

test('sets a new password after a code, and signs in with it', async ({ page, agency }) => {
  await askForTraveller(page);
  await acceptTerms(page);
  await page.getByRole('tab', { name: '账号密码登录' }).click();
  await page.getByText('忘记密码?').click();
  await expect(page.getByRole('heading', { name: '找回密码' })).toBeVisible();
  await askForCode(page, newPhone);
  await expect(visibleText(page, '该账号不存在！')).toBeVisible();
  await askForCode(page, one.phone);
  await expect.poll(() => agency.outbox(one.phone)).toHaveLength(1);
  await enterCode(page, (await agency.outbox(one.phone))[0]!.code!);
  await page.getByRole('button', { name: '下一步' }).click();

  // Placeholders match by part of their text; the bracket is part of it and ties each search to
  // one field.
  await page.getByPlaceholder('新密码(').fill('fresh123');
  await page.getByPlaceholder('确认密码(').fill('fresh124');
  const change = page.getByRole('button', { name: '确认修改' });
  await change.click();
  await expect(visibleText(page, '两次输入密码不一致')).toBeVisible();
  await page.getByPlaceholder('确认密码(').fill('fresh123');
  // One press must be enough: the dialog has to report the new password though the answer to the
  // change is lost.
  await agency.fault('CRM.PasswordUpdateByVerifyCode', { kind: 'answerLost', times: 1 });
  await change.click();
  await expect(page.getByRole('alertdialog')).toContainText('密码修改成功,请重新登录');
  await page.getByRole('button', { name: '确定' }).click();
  // Uses the mail address instead of the telephone number; the name below shows that both lead to
  // the same account.
  await enterPassword(page, 'cai@example.com', 'fresh123');
  await isSignedIn(page, one.name);
});

test('who signs in with WeChat may bind a telephone number or go on without', async ({
  page,
  agency,
}) => {
  await askForTraveller(page);
  await acceptTerms(page);
  await page.getByRole('button', { name: '微信登录' }).click();
  await expect(page.getByRole('heading', { name: '绑定手机号' })).toBeVisible();
  await page.getByText('跳过').click();
  await isSignedIn(page, '微信用户');

  // Asks for a traveller a second time without accepting the terms again, so the consent given
  // above must still hold.
  await page.getByRole('button', { name: '登录后回到这里' }).click();
  await page.getByRole('button', { name: '微信登录' }).click();
  await expect(page.getByRole('heading', { name: '绑定手机号' })).toBeVisible();
  await askForCode(page, one.phone);
  await expect.poll(() => agency.outbox(one.phone)).toHaveLength(1);
  const bind = page.getByRole('button', { name: '立即绑定' });
  await bind.click();
  await expect(visibleText(page, '请输入验证码')).toBeVisible();
  await enterCode(page, (await agency.outbox(one.phone))[0]!.code!);
  // Two things go wrong in one press: the answer to the binding is lost, which the app must still
  // see as bound, and then the account cannot be read. The next press has to finish the sign-in
  // although the number is bound already.
  await agency.fault('CRM.AccountInfoByUserCode', { kind: 'drop', times: 1 });
  await agency.fault('CRM.ThrParty.ExternalLoginBind', { kind: 'answerLost', times: 1 });
  await bind.click();
  await expect(visibleText(page, '绑定成功，正在跳转...')).toBeVisible();
  await expect(visibleText(page, '用户信息获取失败')).toBeVisible();
  await bind.click();
  await isSignedIn(page, one.name);
});
