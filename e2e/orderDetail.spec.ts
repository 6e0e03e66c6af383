/*
 * Checks the page of a single order and the payment page that opens from it. The tests enter
 * through openOrder, which picks a card by a text in it, and four of them go on to the payment.
 * There the link is the shared thread: it is shown as a code, sent by SMS or mail, copied, shared,
 * and followed in a second page to pay. Faults are set before the step they should hit, since a
 * request that has gone out already would miss them.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { qrCodeIn } from '../agency/qrCodeIn';
import { button, doubleTap, expect, test, visibleText } from './app';
import { card, openFollowedOrders } from './orderCards';

async function openOrder(page: Page, product: string) {
  await openFollowedOrders(page);
  await card(page, product).getByText('查看订单').click();
}

/** Of an order of which 1000 yuan are paid already. */
async function openPayment(page: Page) {
  await openOrder(page, '日本单次旅游签证');
  await button(page, '订票人支付').click();
}

test('an order shows each kind of what was booked, with the names of the airports', async ({
  page,
  agency,
}) => {
  // Holds the airport names back for a second, so the full name below has to appear even when its
  // table comes late.
  await agency.fault('Base.ComparisonTable.Airports', { delay: 1000 });
  await openOrder(page, '舒适型 5 座轿车');
  for (const title of ['机票', '酒店', '旅客', '用车', '保险'])
    await expect(visibleText(page, `${title}信息`)).toBeVisible();
  await expect(visibleText(page, '广州白云国际机场')).toBeVisible();
  await expect(visibleText(page, '客户服务数：768')).toBeVisible();
});

test('a booker pays by the code that he was given, and the order shows it', async ({
  page,
  context,
}) => {
  await openPayment(page);
  await button(page, '生成支付二维码').click();
  // The wait starts before the click, because a download that begins at once would otherwise be
  // missed.
  const saving = page.waitForEvent('download');
  await button(page, '保存二维码').click();
  await expect(visibleText(page, '图片已保存至相册')).toBeVisible();
  // The link is read out of the saved picture and not off the page, so the next line proves that
  // the code and the text carry the same one.
  const link = qrCodeIn(await readFile(await (await saving).path()))!;
  await expect(visibleText(page, link).last()).toHaveText(link);

  // Same context, second tab: the payment happens beside the adviser's page, which stays open and
  // has to find out by itself.
  const booker = await context.newPage();
  await booker.goto(link);
  await expect(booker.getByText('¥6940')).toBeVisible();
  await booker.getByRole('button', { name: '确认支付' }).click();
  await expect(booker.getByRole('heading', { name: '出票中' })).toBeVisible();

  await button(page, '关闭').click();
  // Fires by hand the event that a browser sends when its connection returns. The page is then
  // expected to know of the payment made in the other tab.
  await page.evaluate(() => window.dispatchEvent(new Event('online')));
  await expect(visibleText(page, '该订单已无需支付')).toBeVisible();
  await expect(button(page, '短信发送')).toHaveCount(0);
  await button(page, '返回').click();
  await expect(visibleText(page, '出票中').first()).toBeVisible();
  await expect(button(page, '订票人支付')).toHaveCount(0);
});

test('an SMS counts as sent only when the server has taken it', async ({ page, agency }) => {
  await openPayment(page);
  const send = async () => {
    await doubleTap(page, button(page, '短信发送'));
    await doubleTap(page, button(page, '发送'));
  };
  // The refusal is good for one request. If the second tap sent another, that one would get
  // through and the outbox would not be empty.
  await agency.fault('BaseComm.SmsSend', { kind: 'refuse', Msg: '号码已停用', times: 1 });
  await send();
  await expect(visibleText(page, '号码已停用')).toBeVisible();
  expect(await agency.outbox()).toEqual([]);
  await send();
  await expect(visibleText(page, '短信已发送')).toBeVisible();
  // The list has one matcher, so exactly one message may be there: neither the refused try nor a
  // second tap has left another.
  expect((await agency.outbox()).map(({ text }) => text)).toEqual([
    expect.stringMatching(/金额为:6940元的交易，请点击链接：http\S+ 在60分钟内/),
  ]);
});

test('the text with the link reaches the clipboard, a mail and other apps', async ({
  page,
  context,
}) => {
  // Reading the clipboard from a script needs this permission; without it the check of the copied
  // text could not run.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openPayment(page);
  const mail = page.waitForRequest(/^mailto:/);
  await button(page, '短信Email').click();
  // The address is percent-encoded, so it is decoded before the Chinese text can be compared.
  expect(decodeURIComponent((await mail).url())).toContain('@example.com?body=短信内容');

  await button(page, '生成支付二维码').click();
  await button(page, '复制').click();
  await expect(visibleText(page, '文本内容复制成功！')).toBeVisible();
  const copied = await page.evaluate(() => navigator.clipboard.readText());
  expect(copied).toMatch(/^短信内容：.*http/);

  await button(page, '分享给订票人').click();
  await button(page, '朋友圈').click();
  const calls = () => page.evaluate(() => (globalThis as { nativeCalls?: object[] }).nativeCalls);
  const content = expect.objectContaining({ Title: '订单支付', Text: copied }) as object;
  // Polled, because the call may come a moment after the tap. Title and Text are compared and
  // further fields may be present; Text must equal what was copied before.
  await expect.poll(calls).toContainEqual({ name: 'shareToPlatform', args: [content, 2] });
});

test('an order and its link that did not come can be asked for again', async ({ page, agency }) => {
  await agency.fault('OrmidaCore.SalesOrderGet', { kind: 'drop', times: 1 });
  // This second fault waits until the payment page asks for a link, so it is still unused while
  // the order itself is fetched again.
  await agency.fault('VelunorCom.CreateRoute', { kind: 'refuse', Msg: '链接服务维护中', times: 1 });
  await openOrder(page, '日本单次旅游签证');
  await expect(visibleText(page, '数据获取失败，请稍后再试!')).toBeVisible();
  await expect(visibleText(page, '营业员信息')).toBeVisible();
  await button(page, '重试').click();
  await button(page, '订票人支付').click();
  await expect(visibleText(page, '链接服务维护中')).toBeVisible();
  // Without a link there is nothing to send, so the button has to say so.
  await button(page, '短信发送').click();
  await expect(visibleText(page, '支付链接尚未生成，请稍后再试!')).toBeVisible();
  await button(page, '重试').click();
  // The SMS promises 60 minutes, so a fresh link's countdown reads 59 and some seconds once the
  // first second has passed.
  await expect(visibleText(page, /^59分/)).toBeVisible();
});
