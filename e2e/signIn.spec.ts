/*
 * Covers the ways into the app and out of it: password, SMS code, the reasons for a refusal, the
 * consent box, signing out, reloading the adviser's data and the notice of a new version. Most
 * tests start with `openApp` and `agree`, and a sign-in also needs `acceptTerms` before it can
 * succeed. Faults are set just before the step they are meant for, since those with `times: 1` are
 * used up by the first matching request.
 */
import {
  acceptTerms,
  advisers,
  agree,
  enterPassword,
  expect,
  expectSignedIn,
  openApp,
  signIn,
  startSignedIn,
  tab,
  test,
  visibleText,
} from './app';

const { one, two } = advisers;

test('signs in with a password, and is still signed in after a restart', async ({
  page,
  agency,
}) => {
  await openApp(page);
  await expect(page.getByRole('dialog')).toBeVisible();
  // Until the dialog has been agreed to, the app must not have sent a single request.
  expect(await agency.requests()).toEqual([]);
  await agree(page);

  await acceptTerms(page);
  await page.getByPlaceholder('输入员工账号/手机号码/邮箱').fill('guwen1');
  // Nothing is clicked here: the first Enter has to move the focus to the password, and the second
  // has to submit.
  await page.keyboard.press('Enter');
  await page.keyboard.type('demo1234');
  await page.keyboard.press('Enter');
  await expectSignedIn(page);
  await expect(visibleText(page, one.phone)).toBeVisible();

  await page.reload();
  await expect(tab(page, '工作台')).toHaveAttribute('aria-selected', 'true');
  await expectSignedIn(page);
});

test('signs in with an SMS code', async ({ page, agency }) => {
  await openApp(page);
  await agree(page);
  await acceptTerms(page);
  await page.getByRole('tab', { name: '快速登录' }).click();
  // Seven digits are too few, so the app must refuse the number itself and show the dialog.
  await page.getByPlaceholder('输入手机号码').fill('1380000');
  await page.getByText('获取验证码').click();
  await expect(page.getByRole('alertdialog')).toContainText('手机号码格式不正确');
  await page.getByRole('button', { name: '确定' }).click();

  // Country code, space and hyphens must be accepted; that the message lands in the second
  // adviser's outbox shows that the number was understood.
  await page.getByPlaceholder('输入手机号码').fill('+86 138-0000-0002');
  await page.getByText('获取验证码').click();
  const notice = visibleText(page, '验证码已发送');
  await expect(notice).toBeVisible();
  // It lies over the field for the code, which can be pressed all the same.
  await page.getByPlaceholder('输入验证码').click();
  await expect(notice).toBeVisible();
  // Pressing the text of the countdown must not send another code, which the single message in the
  // outbox confirms.
  await page.getByText(/^\d+s 后重发$/).click();
  const messages = await agency.outbox(two.account);
  expect(messages).toHaveLength(1);

  const enterCode = async () => {
    // Read at each call, not once, because the second attempt needs the code that was sent after
    // the first was used up.
    const [newest] = await agency.outbox(two.account);
    await page.getByPlaceholder('输入验证码').fill(newest!.code!);
    await page.getByRole('button', { name: '登录', exact: true }).click();
  };
  // The code is used up then: another one can be had at once.
  await agency.fault('CRM.UserLoginBySecurityCode', { kind: 'answerLost', times: 1 });
  await enterCode();
  await page.getByText('获取验证码').click();
  // The second message must have arrived before `enterCode` runs, or it would enter the old code
  // again.
  await expect.poll(() => agency.outbox(two.account)).toHaveLength(2);
  await enterCode();
  await expectSignedIn(page, two);
});

test('tells why somebody does not get in', async ({ page, agency }) => {
  await openApp(page);
  await agree(page);
  // The password is right here; only the missing consent stops the sign-in.
  await enterPassword(page, one.account);
  await expect(visibleText(page, '请先阅读该应用的隐私政策说明以及服务协议')).toBeVisible();
  await acceptTerms(page);
  await enterPassword(page, one.account, 'wrong');
  await expect(visibleText(page, '密码不正确')).toBeVisible();
  await enterPassword(page, '13900000001');
  await expect(visibleText(page, '非内部员工账号无法登录Ormida系统!')).toBeVisible();
  // Lost only once, so the same details must work at the next attempt without a reload.
  await agency.fault('CRM.Login.AccountLogin', { kind: 'drop', times: 1 });
  await enterPassword(page, one.account);
  await expect(visibleText(page, '登录失败，请稍后再试!')).toBeVisible();
  await enterPassword(page, one.account);
  await expectSignedIn(page);
});

test('a tap on the consent row flips the box once, a tap on its links does not', async ({
  page,
}) => {
  await openApp(page);
  await agree(page);
  const box = page.getByRole('checkbox');
  // If both the row and the box reacted to the tap, it would flip twice and end unchecked.
  await page.getByText('我已阅读并同意').tap();
  await expect(box).toBeChecked();
  // The word between the two links belongs to the row as well, so a tap on it flips the box back.
  await page.getByText('和', { exact: true }).tap();
  await expect(box).not.toBeChecked();
  for (const title of ['服务协议', '隐私政策']) {
    await page.getByRole('link', { name: title }).tap();
    await expect(page.getByRole('heading', { name: title, exact: true })).toBeVisible();
    await page.goBack();
    await expect(page.getByRole('link', { name: title })).toBeVisible();
    // Unchecked before the link was opened and unchecked after coming back: the tap on the link
    // did not reach the row.
    await expect(box).not.toBeChecked();
  }
});

test('after signing out nothing of the adviser is left for the next one', async ({
  page,
  agency,
}) => {
  await startSignedIn(page, one);
  // The first adviser's data must have been loaded, or there would be nothing that could be left
  // behind.
  await expectSignedIn(page);
  await page.getByText('退出登录').click();
  // Cancelling must leave the adviser signed in, so that 退出登录 can be pressed a second time.
  await page.getByRole('button', { name: '取消' }).click();
  await page.getByText('退出登录').click();
  await page.getByRole('button', { name: '确定' }).click();
  await expect(page.getByPlaceholder('输入密码')).toHaveValue('');
  // A reload drops what was held in memory. That the password is asked for again shows that the
  // stored sign-in is gone too.
  await page.reload();
  await expect(page.getByPlaceholder('输入密码')).toBeVisible();

  // The second adviser's data comes late: meanwhile the first one's must not stand in.
  await agency.fault('CRM.EmployeeGet', { delay: 1000 });
  await signIn(page, two);
  await tab(page, '我的').click();
  // Checked while the second adviser's data are still delayed, and again below once they are
  // shown, since the old name could turn up at either moment.
  await expect(page.getByText(one.name)).toHaveCount(0);
  await expectSignedIn(page, two);
  await expect(visibleText(page, two.phone)).toBeVisible();
  await expect(page.getByText(one.name)).toHaveCount(0);
});

test("the adviser's own data can be tried again", async ({ page, agency }) => {
  // Without `times` the fault is meant to last until `clearFaults`, so requests repeated by the
  // app itself cannot hide the error.
  await agency.fault('CRM.EmployeeGet', { kind: 'status500' });
  await startSignedIn(page);
  await tab(page, '我的').click();
  await expect(visibleText(page, '个人资料加载失败')).toBeVisible();
  await agency.clearFaults();
  await page.getByRole('button', { name: '重试' }).click();
  await expectSignedIn(page);
});

test('announces a newer version and leads to it', async ({ page, agency }) => {
  // Set before the app is opened, so the newer version is already known when the app asks for it.
  await agency.setVersion({ internalVersionNr: 2, versionNote: '新增海报模板' });
  await openApp(page);
  await agree(page);
  const notice = page.getByRole('alertdialog');
  await expect(notice).toContainText('更新提示');
  await expect(notice).toContainText('新增海报模板');
  // The update opens in a new window, whose event fires during the click; the wait therefore has
  // to stand before it.
  const download = page.waitForEvent('popup');
  await notice.getByRole('button', { name: '马上更新' }).click();
  await download;
  await expect(notice).toBeHidden();
});
