/*
 * Tests the older chat pages, which keep messages in SQLite files in the browser's private file
 * system. The helper written reads those files directly, so a test can wait until something is
 * stored, or make sure that it is gone. The tests open the pages without a network, with the files
 * held by another page, after a change of adviser and after a deletion. Each openOlder loads the
 * app anew, so what shows afterwards comes from storage or the server and not from memory.
 */
import type { Page } from '@playwright/test';
import {
  advisers,
  button,
  expect,
  signIn,
  startSignedIn,
  tab,
  test,
  turnWheel,
  visibleText,
} from './app';
import { expectForEverybody } from './everybody';

const ME = '1001';
const CHEN = '10103';
/** The oldest chat with him that a history holds at first. */
const OLDEST = '我太太的护照明天才能拿到，先发三本行吗？';

const chats = (page: Page) => page.getByRole('region', { name: '聊天记录' });

/** The app starts anew; the chat page is that with 陈嘉树. */
async function openOlder(page: Page, name = 'ChatRoomPage') {
  await page.goto('/dev/older');
  await page.getByText(name, { exact: true }).click();
}

/** All that SQLite has written in this browser. */
const written = (page: Page) =>
  page.evaluate(async () => {
    const root = await navigator.storage.getDirectory();
    // Creating the folder if needed gives an empty text instead of an error when nothing has been
    // stored yet.
    const folder = await root.getDirectoryHandle('expo-sqlite', { create: true });
    const files = await Array.fromAsync(folder.values());
    // SQLite keeps its texts unencrypted in the file, so a message can be found in the raw
    // contents. That includes rows deleted from a table whose bytes are still in the file.
    const texts = files.map(async (file) =>
      (await (file as FileSystemFileHandle).getFile()).text(),
    );
    return (await Promise.all(texts)).join('');
  });

/** While SQLite writes, nobody else can read. */
const expectWritten = (page: Page, text: string) =>
  expect(async () => expect(await written(page)).toContain(text)).toPass();

/** A worker that holds SQLite's files for a moment. */
const HOLD = `(async () => {
  const root = await navigator.storage.getDirectory();
  const folder = await root.getDirectoryHandle('expo-sqlite');
  const files = await Array.fromAsync(folder.values());
  const open = (file) => file.createSyncAccessHandle().catch(() => open(file));
  const opened = await Promise.all(files.map(open));
  postMessage('');
  setTimeout(() => opened.forEach((file) => file.close()), 1500);
})()`;

/** As a page does that closes while it still writes. */
async function holdFiles(page: Page) {
  await page.goto('/closed.html'); // the app would take the chats over from the other page
  // It has to be a worker, since sync access handles exist only there, and such a handle locks its
  // file. The promise resolves once all the files are held; they are let go 1500 ms later.
  await page.evaluate(async (code) => {
    const worker = new Worker(URL.createObjectURL(new Blob([code])));
    await new Promise((resolve) => (worker.onmessage = resolve));
  }, HOLD);
}

/** Leafs back until this shows. */
async function findAbove(page: Page, text: string) {
  // Each round turns the wheel and looks for only 100 ms, with no pause between rounds, so a long
  // chat is passed quickly.
  await expect(async () => {
    await turnWheel(page, -3000);
    await expect(chats(page).getByText(text)).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [0] });
  await expect(chats(page).getByText(text)).toHaveCount(1);
}

test('the older chat page has what no history holds any more, also without a network', async ({
  page,
  agency,
  context,
}) => {
  await startSignedIn(page);
  await openOlder(page);
  await expect(visibleText(page, '玩得开心最重要')).toBeVisible();
  // Both kinds of quotation marks are in the text, which would break a statement put together from
  // it. The messages are numbered, so the last one ends in 30.
  await agency.messaging.write({ from: CHEN, to: ME, text: `"第'`, count: 30 });
  await expect(visibleText(page, `"第'30`)).toBeVisible();
  await page.getByLabel('消息', { exact: true }).fill('都收到了');
  await button(page, '发送').click();
  // Leaving the page earlier could cut the writing short.
  await expectWritten(page, '都收到了');

  await page.goto('/');
  // A page of the same context shares the storage, so the app opened next finds the files still
  // locked.
  await holdFiles(await context.newPage());
  // Only calls to the agency fail; the app itself comes from another port and still loads.
  await context.route(
    ({ port }) => port === process.env.AGENCY_PORT,
    (route) => route.abort(),
  );
  await openOlder(page);
  await expect(visibleText(page, '都收到了')).toBeVisible();
  await expect(visibleText(page, '无法连接到网络')).toBeVisible();
  // Without a network, this can only come from what was kept.
  await findAbove(page, OLDEST);

  await context.unrouteAll();
  const connected = page.getByLabel('消息', { exact: true });
  await expect(async () => {
    // It may have connected by itself.
    if (await button(page, '重试').isVisible()) await button(page, '重试').click({ timeout: 1000 });
    await expect(connected).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expect(visibleText(page, '都收到了')).toBeVisible();
  // Now the server's history and the kept messages meet, and findAbove also checks that the
  // message stands there just once.
  await findAbove(page, OLDEST);

  await page.goto('/');
  await tab(page, '消息').click();
  await button(page, /陈嘉树/).click();
  await expect(chats(page)).toContainText(/"第'29.*"第'30.*都收到了/s);
});

test('kept messages are for their reader alone, and go when he takes his consent back', async ({
  page,
}) => {
  await startSignedIn(page);
  await openOlder(page);
  await expect(visibleText(page, '玩得开心最重要')).toBeVisible();
  // Makes sure that the first adviser's messages are really stored; otherwise their absence later
  // would mean nothing.
  await expectWritten(page, OLDEST);
  await page.goto('/');
  await tab(page, '我的').click();
  await page.getByText('退出登录').click();
  await button(page, '确定').click();

  await signIn(page, advisers.two);
  await openOlder(page);
  await expect(visibleText(page, '由Velfan发起对话信息')).toBeVisible();
  await openOlder(page);
  // On the second opening the message is both kept and sent by the server, and must still show
  // once.
  await expect(visibleText(page, '由Velfan发起对话信息')).toHaveCount(1);
  await expect(page.getByText('玩得开心最重要')).toHaveCount(0);
  await expectWritten(page, '由Velfan发起对话信息');

  await page.goto('/');
  await tab(page, '我的').click();
  await visibleText(page, advisers.two.name).click();
  await button(page, '撤回、删除同意收集的个人信息').click();
  await button(page, '确定').click();
  await expect(page.getByPlaceholder('输入密码')).toBeVisible();
  const left = await written(page);
  // The message of the first adviser must be gone too, although it is the second who takes his
  // consent back.
  expect(left).not.toContain(OLDEST);
  expect(left).not.toContain('由Velfan发起对话信息');
});

test('a conversation that was deleted from the older list comes back with the next chat', async ({
  page,
  agency,
}) => {
  const row = button(page, /^陈嘉树/);
  await startSignedIn(page);
  await openOlder(page, 'ConversationListPage');
  await expect(row).toBeVisible();
  await expectForEverybody(page);
  await button(page, '删除陈嘉树').click();
  await expect(row).toBeHidden();
  await openOlder(page, 'ConversationListPage');
  // Another row shows that the list has loaded; before that, the deleted one would be missing
  // anyway.
  await expect(button(page, /^马晓东/)).toBeVisible();
  await expect(row).toBeHidden();

  await agency.messaging.write({ from: CHEN, to: ME, text: '在吗' });
  await button(page, /陈嘉树.*在吗/).click();
  await expect(chats(page)).toContainText('在吗');
  await expectForEverybody(page);
});
