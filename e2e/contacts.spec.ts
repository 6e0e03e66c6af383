/*
 * Follows an adviser through contacts, chats, groups and chat settings, and lets a second adviser
 * watch the same group from another browser. Small helpers find visible elements by exact text,
 * label or heading and go back page by page. The tests therefore depend on how pages are stacked:
 * a wrong number of steps back ends on another page. The agency fixture refuses a request or lists
 * those that were sent.
 */
import type { Browser, Page } from '@playwright/test';
import { advisers, expect, site, startSignedIn, tab, test, visibleText } from './app';

const shown = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true });
/** On the page on top, should the one below still show. */
const press = (page: Page, text: string) => shown(page, text).last().click();
const labelled = (page: Page, name: string) =>
  page.getByLabel(name, { exact: true }).filter({ visible: true });
const title = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true }).filter({ visible: true });
const answer = (page: Page, name: string) =>
  page.getByRole('alertdialog').getByRole('button', { name }).click();

async function startMessages(page: Page, adviser = advisers.one) {
  await startSignedIn(page, adviser);
  await tab(page, '消息').click();
}

async function openContacts(page: Page) {
  await startMessages(page);
  await labelled(page, '联系人').click();
}

async function openSettings(page: Page, conversation: string) {
  await press(page, conversation);
  // Waiting for each heading keeps the next press from landing on the page that is just being
  // left.
  await expect(title(page, conversation)).toBeVisible();
  await labelled(page, '聊天设置').click();
  await expect(title(page, '聊天设置')).toBeVisible();
}

/** A page that still slides away is not pressed. */
async function back(page: Page, times = 1) {
  for (let count = 0; count < times; count++) await labelled(page, '返回').last().click();
}

/** The second adviser, in a browser of his own. */
async function colleague(browser: Browser, agency: { headers: Record<string, string> }) {
  // Both browsers send the same agency headers; the group test relies on each side seeing what the
  // other does.
  const context = await browser.newContext({ extraHTTPHeaders: agency.headers });
  const page = await context.newPage();
  await startMessages(page, advisers.two);
  return page;
}

test('finds anybody by letter, pinyin or name, and writes from the profile', async ({ page }) => {
  await openContacts(page);
  // Covers pinyin typed in Latin letters, a part of a person's name and the beginning of a group's
  // name.
  for (const [text, found] of [
    ['hanmeng', '韩梦洁'],
    ['晓琳', '范晓琳'],
    ['关西', '关西六日小团'],
  ] as const) {
    await labelled(page, '搜索').fill(text);
    await expect(shown(page, found)).toBeVisible();
    // A contact who does not match must vanish, or an unfiltered list would pass as well.
    await expect(shown(page, '安然')).toHaveCount(0);
  }
  await press(page, '取消');
  // The forced click goes to the letter's position without checking that the letter itself would
  // receive it.
  await page.getByLabel('字母索引').getByText('Z').click({ force: true });
  await press(page, '周雨桐');
  await expect(title(page, '周雨桐')).toBeVisible();
  await press(page, '开始聊天');
  await labelled(page, '消息').fill('在忙吗？');
  await page.keyboard.press('Enter');
  await expect(shown(page, '在忙吗？')).toBeVisible();
});

test('a group from its first day to its last, as both sides see it', async ({
  page,
  browser,
  agency,
}) => {
  test.slow(); // two people and many pages
  await startMessages(page);
  // The colleague is signed in before the group exists, so he has to see it arrive without
  // reloading.
  const other = await colleague(browser, agency);
  await openSettings(page, '方志远');
  await labelled(page, '发起群聊').click();
  await press(page, '安然');
  // Counts only the person just added, although the group will have three members: the founder,
  // 方志远 and 安然.
  await press(page, '已选(1)人');
  await expect(title(page, '苏晓雯、方志远、安然')).toBeVisible();
  await expect(shown(other, '苏晓雯、方志远、安然')).toBeVisible();

  // The picker has done its work: the way back leads to where the group was begun.
  await back(page);
  await expect(title(page, '聊天设置')).toBeVisible();
  // Two steps back: from the settings to the chat with 方志远, and from there to the messages.
  await back(page, 2);
  await openSettings(page, '苏晓雯、方志远、安然');
  await press(page, '群名称');
  await labelled(page, '群名称').last().fill('  踏青  ');
  await press(page, '确定');
  await expect(shown(page, '踏青')).toBeVisible();
  await openSettings(other, '踏青');
  // A member who did not found the group is offered to leave it, while the founder gets 解散并退出
  // further down.
  await expect(shown(other, '删除并退出')).toBeVisible();

  await labelled(page, '添加成员').click();
  await press(page, '白雪');
  // Here the count includes those who already belong: three members and 白雪 make four. When
  // removing, below, it counts only the one marked.
  await press(page, '已选(4)人');
  await expect(shown(other, '4人')).toBeVisible();
  await labelled(page, '删除成员').click();
  await press(page, '安然');
  await press(page, '已选(1)人');
  await expect(shown(other, '3人')).toBeVisible();

  // The refusal holds once: the founder must see its reason and keep the group, and the same press
  // then succeeds.
  await agency.fault('Chat.DismissGroup', { kind: 'refuse', Msg: '请先结清团款', times: 1 });
  await press(page, '解散并退出');
  await answer(page, '确定');
  await expect(shown(page, '请先结清团款')).toBeVisible();
  await press(page, '解散并退出');
  await answer(page, '确定');
  await expect(title(page, '联系人')).toBeVisible();

  // What somebody else ended stays readable until one leaves it.
  await back(other, 2);
  await expect(shown(other, '踏青')).toHaveCount(1);
  await openSettings(other, '踏青');
  await press(other, '删除并退出');
  await answer(other, '确定');
  await expect(title(other, '联系人')).toBeVisible();
  // The way back leads over the chat that there is no more.
  for (const [user, customer] of [
    [page, '陈嘉树'],
    [other, '倪佳'],
  ] as const) {
    await back(user, 2);
    await expect(shown(user, '您已不在这个群组中，不能再发送消息')).toBeVisible();
    await back(user);
    await expect(title(user, 'Zimmo')).toBeVisible();
    await expect(shown(user, customer)).toBeVisible();
    await expect(shown(user, '踏青')).toHaveCount(0);
  }
});

test('pinning and muting in one go both hold', async ({ page }) => {
  await startMessages(page);
  await openSettings(page, '马晓东');
  await page.getByRole('switch').first().click({ trial: true }); // the page stands
  // Both switches are clicked within one script, so the second change starts before the first can
  // be answered. Settings saved as a whole from an old state would let one undo the other.
  await page.evaluate(() =>
    document.querySelectorAll<HTMLElement>('[role=switch]').forEach((one) => one.click()),
  );
  // After a reload the switches show what was kept, not what the page had merely drawn.
  await page.reload();
  await tab(page, '消息').click();
  await openSettings(page, '马晓东');
  for (const name of ['置顶聊天', '消息免打扰'])
    await expect(page.getByRole('switch', { name })).toBeChecked();
});

test('a page of the website is shared with whomever one finds, once', async ({ page, agency }) => {
  test.slow(); // many pages
  await openContacts(page);
  await press(page, '安然');
  await press(page, '机票');
  await expect(page.frameLocator('iframe').getByText('为 安然 预订')).toBeVisible();
  // The first frame is the page itself, so the second is the embedded website, which is sent to
  // the page with the sharing buttons.
  await page.frames()[1]!.goto(`${site}/bridge`);
  await expect(visibleText(page, '加载中')).toHaveCount(0); // until then fingers don't reach the page
  await page.frameLocator('iframe').getByText('聊天联系人').click();
  await expect(title(page, '联系人')).toBeVisible();
  // Opened for sharing, the contacts offer only whom to send to, not the adding of friends.
  await expect(shown(page, '添加朋友')).toHaveCount(0);

  // Each entry holds a name, the way to reach it and the number of steps from its chat back to the
  // contacts. The group takes 2, because 我的群组 lies between.
  const ways: [string, () => Promise<void>, number][] = [
    ['白雪', async () => undefined, 1],
    ['关西六日小团', () => press(page, '我的群组'), 2],
    ['韩梦洁', () => labelled(page, '搜索').fill('hanmeng'), 1],
  ];
  for (const [name, find, pages] of ways) {
    await find();
    await press(page, name);
    await expect(title(page, name)).toBeVisible();
    await expect(shown(page, '京都奈良，秋天慢慢走')).toBeVisible();
    // What covers the chat for a while sends nothing again.
    await labelled(page, '聊天设置').click();
    // One step more than listed, for the settings opened on top of the chat: 2 for a person, 3 for
    // the group.
    await back(page, pages + 1);
  }
  const sent = await agency.requests('Chat.SendChat');
  // A message sent again when the chat came back into view would show here as a fourth entry.
  expect(sent.map(({ args }) => (args as { Peer: string }).Peer)).toEqual([
    '10110',
    '300001',
    '10105',
  ]);
});
