/*
 * Plays conversations on the messaging pages: texts and pictures between two people, lost
 * connections, restarts, older chats, the keyboard and chats of odd shapes. Each test signs in and
 * enters a conversation with openChat. Pages can lie over one another, so the helpers for buttons
 * and the field look for visible ones. Faults are set before the step that meets them, and
 * agency.requests, which gives the newest first, shows what was really sent. agency.messaging
 * brings in chats and events from outside.
 */
import type { Browser, Locator, Page } from '@playwright/test';
import {
  advisers,
  doubleTap,
  expect,
  startSignedIn,
  tab,
  test,
  turnWheel,
  untilItStands,
  visibleText,
} from './app';

const { one, two } = advisers;
/**
 * Sender ids for the chats that the tests bring in through agency.messaging.
 */
const LI = '10102';
const CHEN = '10103';

/** From the conversations into one of them. */
async function openChat(page: Page, name: string) {
  await tab(page, '消息').click();
  await visibleText(page, name).first().click();
  // Waits for the page to be there, so that the helpers below find the field and buttons of this
  // conversation.
  await expect(heading(page, name)).toBeVisible();
}

/** What was written, in the conversation on top. */
const chats = (page: Page) => page.getByRole('region', { name: '聊天记录' });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/**
 * The pages underneath may have a 返回 of their own; the click would fail if more than one matched.
 */
const back = (page: Page) =>
  page.getByRole('button', { name: '返回' }).filter({ visible: true }).click();
const field = (page: Page) => page.getByLabel('消息', { exact: true }).filter({ visible: true });
const button = (page: Page, name: string) =>
  page.getByRole('button', { name }).filter({ visible: true });

async function write(page: Page, text: string) {
  await field(page).fill(text);
  await page.keyboard.press('Enter');
}

/** A second person at a device of his own, in the same agency. */
async function startAs(browser: Browser, headers: Record<string, string>, adviser = two) {
  // A context of its own keeps storage and sign-in apart from the first page, so both can be
  // signed in at once. The headers tie it to the agency of the running test.
  const context = await browser.newContext({ extraHTTPHeaders: headers });
  const page = await context.newPage();
  await startSignedIn(page, adviser);
  return page;
}

/** A photograph of this size. */
async function photograph(page: Page, width: number, height: number, name = 'photo.jpg') {
  // Drawn in the browser, because Node has no canvas. Only the address of the data comes back.
  const address = await page.evaluate(
    ([w, h]) => {
      const canvas = Object.assign(document.createElement('canvas'), { width: w, height: h });
      canvas.getContext('2d')!.fillRect(0, 0, w! / 2, h!);
      return canvas.toDataURL('image/jpeg');
    },
    [width, height],
  );
  // In a data URL the Base64 of the picture follows the comma; what stands before it names the
  // type.
  return { name, mimeType: 'image/jpeg', buffer: Buffer.from(address.split(',')[1]!, 'base64') };
}

/**
 * Chooses one or more files at once from the album. It empties the field first, so a text not sent
 * yet does not survive it.
 */
async function pick(page: Page, ...files: Awaited<ReturnType<typeof photograph>>[]) {
  await field(page).fill('');
  await button(page, '更多').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, '相册').click();
  await (await chooser).setFiles(files);
}

const picture = (page: Page) => button(page, '查看图片');

test('two advisers write to each other: texts, emoji, stickers and pictures', async ({
  page,
  browser,
  agency,
}) => {
  // The second page is signed in as the other adviser, and each opens the conversation named after
  // the other.
  const other = await startAs(browser, agency.headers);
  await startSignedIn(page, one);
  await openChat(page, two.name);
  await openChat(other, one.name);

  await write(page, '早上好，今天的团几点集合？');
  await expect(chats(other).getByText('早上好，今天的团几点集合？')).toBeVisible();
  await write(other, '八点半[微笑]');
  await expect(chats(page).getByText('八点半')).toBeVisible();

  // Pictures may be there already. The count taken now is also the index of the first new one.
  const pictures = await picture(other).count();
  const drawing = {
    name: 'logo.svg',
    mimeType: 'image/svg+xml',
    buffer: Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="340" height="400"/>'),
  };
  await pick(page, await photograph(page, 1200, 600), drawing, await photograph(page, 100, 400));
  await expect(picture(other)).toHaveCount(pictures + 3);
  const sizes = await Promise.all(
    [0, 1, 2].map(async (index) => {
      const { width, height } = (await picture(other)
        .nth(pictures + index)
        .boundingBox())!;
      return [width, Math.round(height)];
    }),
  );
  // Pictures are 85 wide unless that makes them higher than 200: 1200×600 becomes 85×42.5, rounded
  // to 43, and 340×400 becomes 85×100. At 85 wide, 100×400 would be 340 high, so it is held to 200
  // and gets 50 wide. They are sorted by height because the order of arrival is not what is
  // tested.
  expect(sizes.sort((a, b) => a[1]! - b[1]!)).toEqual([
    [85, 43],
    [85, 100],
    [50, 200],
  ]);
  await expect(field(page)).toBeInViewport();
});

test('a chat that could not be sent stays and goes at a tap; the text not sent yet is still there', async ({
  page,
  agency,
}) => {
  await startSignedIn(page);
  await openChat(page, '李静怡');
  await agency.fault('Chat.SendChat', { kind: 'refuse', times: 1 });
  await write(page, '酒店已经订好了');
  const again = button(page, '重新发送');
  await expect(again).toBeVisible();
  // A draft, left in the field while the conversation is closed and opened again.
  await field(page).fill('还有一件事');
  await back(page);
  await openChat(page, '李静怡');
  await expect(field(page)).toHaveValue('还有一件事');
  await again.click();
  await expect(again).toBeHidden();
  // Sending again must replace the failed chat, not put a second one beside it.
  await expect(chats(page).getByText('酒店已经订好了')).toHaveCount(1);
  const sent = await agency.requests('Chat.SendChat');
  expect(sent).toHaveLength(2);

  // The lower one moves up to where the upper one was.
  await agency.fault('Chat.SendChat', { kind: 'refuse', times: 2 });
  for (const text of ['明早八点', '酒店门口见']) {
    await write(page, text);
    await expect(chats(page).getByText(text)).toBeVisible();
  }
  await expect(again).toHaveCount(2);
  // After the first tap the other failed chat may lie under the finger. The second tap must not
  // send it too.
  await doubleTap(page, again.first());
  await expect(again).toHaveCount(1);
  // Two from before, two refused, and one sent again: a sixth would be the second tap's.
  expect(await agency.requests('Chat.SendChat')).toHaveLength(5);

  await agency.fault('Base.ImageUpload', { kind: 'status500', times: 1 });
  await pick(page, await photograph(page, 300, 300));
  await expect(visibleText(page, '图片发送失败，请稍后再试!')).toBeVisible();
});

test('what is written without a connection goes out by itself, in order and once', async ({
  page,
  agency,
}) => {
  await startSignedIn(page);
  await openChat(page, '李静怡');
  // The first arrives, but nobody hears of it.
  await agency.fault('Chat.SendChat', { kind: 'answerLost', times: 1 });
  await agency.fault('/signalr/reconnect', { kind: 'drop', times: 1 });
  // Written without waiting for any of them to arrive, so that the later ones queue behind the
  // first.
  for (const text of ['第一句', '第二句', '第三句']) await write(page, text);
  const sent = async () =>
    (await agency.requests('Chat.SendChat')).map(
      ({ args }) => (args as { ChatMessage: { TextContent: object } }).ChatMessage.TextContent,
    );
  const texts = ['第三句', '第二句', '第一句'].map((Content) => ({ Content }));
  // The comparison is of the whole list, newest first. A first text sent twice would make it four
  // long, and one overtaken by another would change the order.
  await expect.poll(sent).toEqual(texts);
  // Nothing may still be on its way when the copies of the first text are counted.
  await expect(page.getByLabel('正在发送')).toHaveCount(0);
  await expect(chats(page).getByText('第一句')).toHaveCount(1);
});

test('a picture on its way when the app ends stands there as failed, and goes at a tap', async ({
  page,
  agency,
}) => {
  await startSignedIn(page);
  await openChat(page, '方志远');
  // The upload gets no answer, so it is still under way when the page is reloaded.
  await agency.fault('Base.ImageUpload', { kind: 'silence', times: 1 });
  await pick(page, await photograph(page, 300, 200));
  // The request must have arrived before the reload; otherwise the app would end before the upload
  // had begun.
  await expect.poll(() => agency.requests('Base.ImageUpload')).toHaveLength(1);
  await expect(picture(page)).toHaveCount(0);
  // Stands for the end of the app: what was in memory is gone, and the failed picture has to come
  // from what was stored.
  await page.reload();
  await openChat(page, '方志远');
  const again = button(page, '重新发送');
  await again.click();
  await expect(again).toBeHidden();
  await expect.poll(() => agency.requests('Chat.SendChat')).toHaveLength(1);
  await expect(page.getByLabel('正在发送')).toHaveCount(0);
  // A second start shows whether the success was kept as well: one picture, and nothing left to
  // send again.
  await page.reload();
  await openChat(page, '方志远');
  await expect(picture(page)).toHaveCount(1);
  await expect(again).toBeHidden();
});

test('chats that lie one over the other each keep to their own', async ({ page, agency }) => {
  await startSignedIn(page);
  await openChat(page, '关西六日小团');
  // Five seconds are enough to reach another conversation while the picture is still being
  // uploaded.
  await agency.fault('Base.ImageUpload', { delay: 5000, times: 1 });
  await pick(page, await photograph(page, 300, 200));
  await expect(visibleText(page, '图片发送中...')).toBeVisible();

  // Over the settings and the members to one of them.
  await page.getByRole('button').filter({ visible: true }).nth(1).click();
  await visibleText(page, '群成员').click();
  await expect(heading(page, '聊天设置')).toBeHidden();
  await visibleText(page, '田野').click();
  await button(page, '开始聊天').click();
  await expect(heading(page, '田野')).toBeVisible();
  await write(page, '私下问您一句');
  /** The upload may end before the text is written. */
  const sent = async () =>
    (await agency.requests('Chat.SendChat'))
      .map(({ args }) => {
        type Sent = { ConversationType: string; ChatMessage: { MessageType: string } };
        const { ConversationType, ChatMessage } = args as Sent;
        // Puts type and kind of conversation into one string, so that a picture sent to the wrong
        // conversation shows in the comparison.
        return `${ChatMessage.MessageType} to ${ConversationType}`;
      })
      .sort();
  await expect.poll(sent).toEqual(['Image to Group', 'Text to C2C']);
  await expect(chats(page).getByText('私下问您一句')).toBeVisible();
  // The picture belongs to the group underneath, so the conversation on top must not show it.
  await expect(picture(page)).toHaveCount(0);

  // Four pages lie over the group: settings, members, the member and the conversation with him.
  for (let pages = 0; pages < 4; pages++) await back(page);
  await expect(heading(page, '关西六日小团')).toBeVisible();
  await expect(chats(page).getByText('私下问您一句')).toHaveCount(0);
  await expect(picture(page).last()).toBeInViewport();
  await write(page, '大家好');
  await expect.poll(sent).toEqual(['Image to Group', 'Text to C2C', 'Text to Group']);
});

test('who reads older chats keeps his place, and is told of new ones', async ({ page, agency }) => {
  await startSignedIn(page);
  await openChat(page, '陈嘉树');
  const read = chats(page).getByText('婴儿车能租吗');
  // Scrolling waits until the page has come to rest, since a place measured during a movement
  // could not be compared later.
  await untilItStands(page);
  await read.scrollIntoViewIfNeeded();
  const before = await read.boundingBox();
  // Five chats, numbered at the end of their text.
  await agency.messaging.write({ from: CHEN, to: '1001', text: '新的问题', count: 5 });
  await expect(button(page, '新消息')).toBeVisible();
  // The button shows that the new chats have arrived, so an unchanged place means that they did
  // not push the old one away.
  expect(await read.boundingBox()).toEqual(before);
  await button(page, '新消息').click();
  await expect(chats(page).getByText('新的问题5')).toBeInViewport();
  await expect(button(page, '新消息')).toBeHidden();
  await agency.messaging.write({ from: CHEN, to: '1001', text: '最后一个问题' });
  // After 新消息 the reader is at the end again, and there the next chat comes into view by itself,
  // to its full height.
  await expect(chats(page).getByText('最后一个问题')).toBeInViewport({ ratio: 1 });

  // Who writes himself sees it at once.
  await read.scrollIntoViewIfNeeded();
  await write(page, '我查一下');
  await expect(chats(page).getByText('我查一下')).toBeInViewport({ ratio: 1 });
});

test('a keyboard on the screen hides neither the text nor the last chat', async ({ page }) => {
  await startSignedIn(page);
  await openChat(page, '陈嘉树');
  await field(page).click();
  // No real keyboard opens in a test. The visual viewport is made to report 300 pixels less than
  // the window, and the resize event makes the page notice. The value returned is where the
  // keyboard would begin.
  const keyboardTop = await page.evaluate(() => {
    const seen = innerHeight - 300;
    Object.defineProperty(visualViewport!, 'height', { get: () => seen, configurable: true });
    visualViewport!.dispatchEvent(new Event('resize'));
    return seen;
  });
  const bottom = async (locator: Locator) => {
    const { y, height } = (await locator.boundingBox())!;
    return Math.round(y + height);
  };
  // Polled, because the layout follows the event a little later.
  await expect.poll(() => bottom(field(page))).toBeLessThan(keyboardTop);
  const last = chats(page).getByText('玩得开心最重要！');
  expect(await bottom(last)).toBeLessThan(await bottom(chats(page)));

  // A panel takes the keyboard's place and needs no more room.
  await button(page, '表情').click();
  // The shortened viewport is still in force here; nothing puts the old height back.
  await expect(button(page, '[微笑]')).toBeVisible();
  await expect.poll(() => bottom(page.getByRole('tablist').last())).toBe(844);
});

test('after an emoji and a picture the typing goes on, and Enter sends', async ({ page }) => {
  await startSignedIn(page);
  await openChat(page, '王思远');
  const open = page.getByRole('dialog', { name: /^图片/ });
  // Once with a finger and once with a mouse, which may move the focus differently.
  for (const press of ['tap', 'click'] as const) {
    await button(page, '表情')[press]();
    await button(page, '[微笑]')[press]();
    // Types into whatever has the focus, so the text reaches the field only if the emoji button
    // did not keep it.
    await page.keyboard.type('ok');
    await expect(field(page)).toHaveValue('[微笑]ok');
    await button(page, '表情')[press]();

    await picture(page).last()[press]();
    await expect(open).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(open).toBeHidden();
    // If the focus had stayed on the picture, Enter would open it again instead of sending. That
    // is why its absence is checked once more below.
    await page.keyboard.press('Enter');
    await expect(field(page)).toHaveValue('');
    await expect(open).toBeHidden();
  }
  // The first tap opens the picture, and the second lands on it and must not close it.
  await doubleTap(page, picture(page).last());
  await page.waitForTimeout(500); // a single tap on the open picture closes it after a while
  await expect(open).toBeVisible();
});

/** What nobody should send, and somebody will. */
const malformed = [
  null,
  {},
  { MessageType: 'Text' },
  { MessageType: 'Notify', NotifyContent: { Notify: [{}] } },
  { MessageType: 'Timeline' },
  { MessageType: 'constructor' },
  { MessageType: 'Image', ImageContent: { Url: 5 } },
  { MessageType: 'Share', ShareContent: { Title: '一个链接', Url: 'javascript:alert(1)' } },
  { MessageType: 'Html', HtmlContent: { Content: '<img src=x onerror="alert(1)">好的' } },
  { MessageType: 'Text', TextContent: { Content: { a: 1 } } },
  { MessageType: 'Share', ShareContent: { Title: { a: 1 } } },
];

test('a chat of every type and malformed ones draw; links open pages, tickets with a token', async ({
  page,
  agency,
}) => {
  // Gathers script errors and dialogs during the whole test. An alert from one of the malformed
  // chats would end up here too.
  const errors: string[] = [];
  page.on('pageerror', ({ message }) => errors.push(message));
  page.on('dialog', (dialog) => errors.push(dialog.message()));
  await startSignedIn(page);
  await openChat(page, '李静怡');
  // The times alternate as well: even numbers get an ISO string, odd ones milliseconds. Each chat
  // has its own id, so none can pass for a repetition of another.
  for (const [number, ChatMessage] of malformed.entries())
    await agency.messaging.notify('1001', 'OnChat', {
      MessageId: `malformed${number}`,
      Sender: LI,
      Peer: LI,
      ConversationType: 'C2C',
      CreateTime: number % 2 ? Date.now() : new Date().toISOString(),
      ChatMessage,
    });
  // The text of the Html chat, without its image; the two chats after it have objects where texts
  // belong.
  await expect(chats(page).getByText('好的', { exact: true })).toBeInViewport();
  await chats(page).getByText('一个链接').click();
  // One step back leads to the list of conversations, so the tap on the javascript: link has
  // opened no page in between.
  await back(page);
  await expect(visibleText(page, '陈嘉树')).toBeVisible();
  await openChat(page, '李静怡');

  // The ticket lies further up. The wheel is turned until older chats have brought it into view.
  await expect(async () => {
    await turnWheel(page, -400);
    await expect(chats(page).getByText('三亚亲子五日行程单')).toBeInViewport({ timeout: 100 });
  }).toPass();
  await chats(page).getByText('三亚亲子五日行程单').click();
  await expect(page.frameLocator('iframe').getByText('票单号 T800123')).toBeVisible();
  expect(await agency.requests('CRM.CreateAccessToken')).toHaveLength(1);
  await page.goBack();

  // The second tap asks for a token again, so losing that request must be told instead of opening
  // the page.
  await agency.fault('CRM.CreateAccessToken', { kind: 'drop', times: 1 });
  await chats(page).getByText('三亚亲子五日行程单').click();
  await expect(visibleText(page, '数据请求失败，请稍后再试!')).toBeVisible();
  // Checked last, so that it covers the links and tickets as well as the drawing.
  expect(errors).toEqual([]);
});

test('an alert that comes while somebody writes is not answered by his next keys', async ({
  page,
  agency,
}) => {
  await startSignedIn(page);
  await openChat(page, '李静怡');
  await field(page).click();
  await page.keyboard.type('还在写');
  // Comes while the focus is in the field, as it would for somebody in the middle of a word.
  await agency.messaging.kickOff('1001');
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('您的账号在另一处登录');
  await page.keyboard.press('Space');
  await page.keyboard.press('Enter');
  await expect(alert).toBeVisible();
  // Only a deliberate step to the alert's button lets Enter answer it.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(alert).toBeHidden();
  await button(page, '重新登录').click();
  // The draft has outlived the new sign-in, and the space and Enter pressed under the alert have
  // neither changed nor sent it.
  await expect(field(page)).toHaveValue('还在写');
});
