/*
 * Tests choosing and editing delivery addresses and invoice titles, and sharing a page. Each test
 * opens a chooser from the developer's page, works through its form, and reads what comes back
 * there. Faults make the agency refuse, store without answering, or drop a request, so that the
 * tests can tell what was saved from what the app was told. The helpers look at visible elements,
 * since covered pages stay in the document.
 */
import type { Page } from '@playwright/test';
import { button, expect, input, openSignedIn, test, visibleText } from './app';

const ADD = 'CRM.DeliveryAddressAdd';
const UPDATE = 'CRM.DeliveryAddressUpdate';
const LIST = 'CRM.DeliveryAddressGet';

/** Opens a chooser as orders do; what comes back shows behind it. */
async function choose(page: Page, what: string) {
  await openSignedIn(page, '/dev/travellers');
  await button(page, '地址抬头分享').click();
  await button(page, what).click();
}
const row = (page: Page, name: string | RegExp) =>
  page.getByRole('radio', { name }).filter({ visible: true });
/**
 * Counts the wheels from 0, so this is the second one, whose choice decides which districts there
 * are.
 */
const CITY = 1;
/** Takes the next row of a wheel, or the one before it. */
async function turn(page: Page, wheel = 0, key = 'ArrowDown') {
  await page.getByRole('slider').nth(wheel).press(key);
  await confirm(page);
}
const confirm = (page: Page) => button(page, '确定').click();
const submit = (page: Page) => button(page, '提交').click();
const result = (page: Page, text: string | RegExp) =>
  expect(visibleText(page, /^得到/)).toContainText(text);
/**
 * Looks the alert up by its name, so closing it also proves that the right one was shown.
 */
const closeAlert = (page: Page, name: string) =>
  page.getByRole('alertdialog', { name }).getByRole('button').click();

test('an address is there once, whatever is lost on the way, and nothing typed is lost', async ({
  page,
  agency,
}) => {
  await choose(page, '选择收件地址');
  await button(page, '新增').click();
  // Submitted empty on purpose: the missing district is the first thing to be asked for.
  await submit(page);
  await closeAlert(page, '请选择配送地区');
  await button(page, /^选择地区/).click();
  await turn(page, CITY);
  await expect(button(page, /^选择地区/)).toContainText('浙江,宁波,海曙区');
  await input(page, '详细地址').fill('药行街 1 号');
  await input(page, '收件人姓名').fill('何淑仪');
  // Typed with a hyphen and a space, but the saved row below shows 13800138000.
  await input(page, '收件人手机').fill('138-0013 8000');

  await agency.fault(ADD, { kind: 'refuse', Msg: '地址过多', times: 1 });
  await submit(page);
  await closeAlert(page, '地址过多');
  // Stored without an answer, and whether it is there cannot be told either.
  await agency.fault(ADD, { kind: 'answerLost', times: 1 });
  await agency.fault(LIST, { kind: 'drop', times: 1 });
  await submit(page);
  await closeAlert(page, '添加地址失败');
  // The address with number 1 is already stored though the app reported a failure. Sending the
  // corrected one must replace it, so a single row is expected afterwards.
  await input(page, '详细地址').fill('药行街 2 号');
  await submit(page);

  await expect(row(page, /^何淑仪/)).toHaveCount(1);
  await row(page, '何淑仪 13800138000 浙江宁波海曙区药行街 2 号').click();
  await confirm(page);
  await result(page, '药行街 2 号');
});

test('an address that moves leaves its district, and goes to the order as it was just saved', async ({
  page,
  agency,
}) => {
  await choose(page, '选择收件地址');
  await row(page, /^方志远/).click();
  await button(page, '编辑').last().click();
  await button(page, /^选择地区/).click();
  // The new city has no district, so the old one must be cleared and not sent along: the request
  // carries an empty CountyCode.
  await turn(page, CITY);
  await agency.fault(UPDATE, { kind: 'answerLost', times: 1 });
  // The list is slow to tell what was saved.
  await agency.fault(LIST, { delay: 2000 });
  await submit(page);
  // The list is still two seconds late here, so the row has to show what was just submitted, and
  // stay chosen.
  await expect(row(page, /^方志远.*浙江义乌双溪西路/)).toBeChecked();
  await confirm(page);
  await result(page, '"CityName":"义乌"');
  // Reads what the agency received, because the answer to this request was lost.
  const [saved] = await agency.requests(UPDATE);
  expect(saved!.args).toMatchObject({ CityCode: 'CNYIW', CountyCode: '', IsDefault: true });
});

test("a person's invoice title has no tax number, and shows although its answer was lost", async ({
  page,
  agency,
}) => {
  await choose(page, '选择发票抬头');
  await expect(row(page, '广州示范旅行社 91440100000000004X 公司')).not.toBeChecked();
  await button(page, '新增').click();
  await input(page, '抬头').fill('韩梅梅');
  await button(page, /^类型/).click();
  // One step down makes it a company, which cannot be submitted without a tax number.
  await turn(page);
  await submit(page);
  await closeAlert(page, '请输入税号');
  await input(page, '税号').fill('9144');
  await button(page, /^类型/).click();
  // Back to a person. The tax number typed meanwhile must not be saved with the title, hence the
  // null at the end.
  await turn(page, 0, 'ArrowUp');
  // Stored, but nobody can tell; he gives up.
  await agency.fault('CRM.UserInvoiceCU', { kind: 'answerLost', times: 1 });
  await agency.fault('CRM.UserInvoiceByCondition', { kind: 'drop', times: 1 });
  await submit(page);
  await closeAlert(page, '无法连接到网络');
  await page.goBack();
  // The title was stored although the form was left after an error, so it has to be in the list.
  await row(page, '韩梅梅 个人').click();
  await confirm(page);
  await result(page, '"TaxpayerIDNr":null');
});

test('a page is shared as a short link for any browser, or with its address', async ({
  page,
  context,
  agency,
}) => {
  // The page writes the link to the clipboard and the test reads it back; the browser asks for
  // leave for both.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await choose(page, '分享一家酒店');
  await agency.fault('VelunorCom.CreateRoute', { kind: 'drop', times: 1 });
  await button(page, '复制链接').click();
  await expect(visibleText(page, '复制失败，请稍后再试')).toBeVisible();
  await button(page, '分享一家酒店').click();
  await button(page, '复制链接').click();
  await expect(visibleText(page, '复制成功')).toBeVisible();
  const link = await page.evaluate(() => navigator.clipboard.readText());
  // The redirect is not followed, so that its target can be read from the header.
  const { headers } = await fetch(link, { redirect: 'manual' });
  expect(headers.get('location')).toContain('%E7%99%BD%E5%A4%A9%E9%B9%85');

  await button(page, '分享一家酒店').click();
  await button(page, '微博').click();
  const shared = await page.evaluate(() => {
    const { nativeCalls } = globalThis as unknown as { nativeCalls: { args: unknown[] }[] };
    // The last recorded call is the one that pressing the share button has just made.
    return nativeCalls.at(-1)!.args;
  });
  // The address carries its parameters as encoded JSON and must end with the user's code. The text
  // that goes with it has a link after a space.
  const Url = expect.stringMatching(/\?q=%7B%22name%22:%22%E7.*&userCode=500001$/);
  expect(shared).toEqual([
    expect.objectContaining({ Url, Text: expect.stringMatching(/ http/) }),
    3,
  ]);
});
