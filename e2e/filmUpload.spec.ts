/*
 * Publishes films in the library and checks both what the adviser sees and which requests reached
 * the agency. Most tests open the library, choose a film, fill in the form and publish; faults set
 * on the agency beforehand make single requests fail, wait or lose their answer. A fault must be
 * set before the press that it should meet. Counting the requests afterwards shows whether a step
 * was repeated or left out.
 */
import type { Page } from '@playwright/test';
import { readFileSync } from 'node:fs';
import { advisers, button, doubleTap, expect, test, visibleText } from './app';
import { chooseFilm, openLibrary } from './films';

const film = 'agency/messaging/files/film.mp4';
/** Tells whether a film is in the library whose answer got lost. */
const LOOK = 'Channel.VideoByCondition';
const LOST = '视频上传失败，可能网络不佳，请稍后再试！';

const titleField = (page: Page) => page.getByRole('textbox', { name: '请编写视频标题' });

/**
 * Fills in title and description. Tests that look for their film in the list use a title of their
 * own, so that one match means one film.
 */
async function writeAbout(page: Page, title: string) {
  await titleField(page).fill(title);
  await page.getByRole('textbox', { name: '请编写视频介绍' }).fill('从机场到酒店');
}

const publish = (page: Page) => button(page, '发布').click();

/**
 * Success is complete when the dialog has been answered and the form is gone; what follows can
 * then rely on the library being in front.
 */
async function expectPublished(page: Page) {
  const done = page.getByRole('alertdialog', { name: '提示' });
  await expect(done).toContainText('视频发布成功！');
  await done.getByRole('button', { name: '确定' }).click();
  await expect(titleField(page)).toBeHidden();
}

test('a film that one adviser publishes plays for the other, who can jump to any part', async ({
  page,
  agency,
  browser,
}) => {
  test.slow(); // two people
  await openLibrary(page);
  await chooseFilm(page, '上传', film);
  await writeAbout(page, '新机场接机全程');
  // Two quick taps must start one upload and save one film, which the two request counts below
  // prove.
  await doubleTap(page, button(page, '发布'));
  await expectPublished(page);
  await expect(visibleText(page, '新机场接机全程')).toHaveCount(1);
  expect(await agency.requests('/films/upload')).toHaveLength(1);
  expect(await agency.requests('Channel.VideoCU')).toHaveLength(1);

  // A context of its own has its own storage, so the second adviser can be signed in while the
  // first still is.
  const context = await browser.newContext({ extraHTTPHeaders: agency.headers });
  const other = await context.newPage();
  await openLibrary(other, advisers.two);
  await visibleText(other, '新机场接机全程').click();
  const video = other.locator('video');
  const jump = (element: HTMLVideoElement) =>
    new Promise<number>((resolve) => {
      // Set before the jump, so that the end of a quick seek is not missed. The position is read
      // then, not when it was asked for.
      element.onseeked = () => resolve(element.currentTime);
      element.currentTime = 6;
    });
  // The duration is NaN until the browser has read the film's header, hence the polling. With 0
  // digits, anything less than half a second from 8 is close enough.
  await expect
    .poll(() => video.evaluate((one: HTMLVideoElement) => one.duration))
    .toBeCloseTo(8, 0);
  // Second 6 lies well inside the film; a jump that fell back to the beginning would return less.
  expect(await video.evaluate(jump)).toBeGreaterThanOrEqual(6);
  await context.close();
});

test('wherever the connection is lost, nothing is lost with it and nothing is done twice', async ({
  page,
  agency,
}) => {
  await openLibrary(page);
  await chooseFilm(page, '上传', film);
  await writeAbout(page, '断网也能发布');
  // In the order in which publishing takes them. Each fault strikes once, so every try gets past
  // the step that stopped the one before and fails at the next.
  const steps = [
    ['/Article/GetSignature', 'drop'],
    ['/films/upload', 'drop'],
    ['/films/cover', 'drop'],
    ['/Profile/Video/ConvertVodFile', 'answerLost'],
    ['Channel.VideoCU', 'drop'],
    ['Channel.VideoCU', 'answerLost'],
  ] as const;
  // Counts the requests that met a fault. Those that look for the film are left out, as they would
  // upset the count of one per try.
  const faults = async () =>
    (await agency.requests()).filter(
      ({ outcome, method }) => outcome === 'fault' && method !== LOOK,
    ).length;
  for (const [index, [method, kind]] of steps.entries()) {
    await agency.fault(method, { kind, times: 1 });
    if (index === steps.length - 1) {
      // It is looked for before this try, and in vain after it.
      await agency.fault(LOOK, { kind: 'drop', times: 1 });
      await agency.fault(LOOK, { delay: 1, times: 1 });
    }
    await publish(page);
    // The message may still stand there from the try before, so the number of faults tells that
    // this try has failed too: after the third, for example, it must be 3.
    await expect.poll(faults, method).toBe(index + 1);
    await expect(visibleText(page, LOST), method).toBeVisible();
    // A failed try must leave the form open with what he wrote.
    await expect(titleField(page)).toHaveValue('断网也能发布');
  }
  await publish(page);
  await expectPublished(page);
  await expect(visibleText(page, '断网也能发布')).toHaveCount(1);
  const uploads = await agency.requests('/films/upload');
  // The newest comes first. The second try lost the upload and the third got it through; the later
  // ones, which failed at the cover or after it, did not send the film again.
  expect(uploads.map(({ outcome }) => outcome)).toEqual(['answered', 'fault']);
});

test('after a refusal the next attempt has a new signature, and the film is transcoded again', async ({
  page,
  agency,
}) => {
  await openLibrary(page);
  await chooseFilm(page, '上传', film);
  // The agency's own words in Msg are expected on the screen as they are.
  await agency.fault('/films/upload', { kind: 'refuse', Msg: '上传签名已过期', times: 1 });
  await publish(page);
  await expect(visibleText(page, '上传签名已过期')).toBeVisible();
  // A page in place of an answer says nothing of the failure.
  await agency.fault('/Profile/Video/ConvertVodFile', { kind: 'unreadable', times: 1 });
  // This try uploads the film and fails at transcoding, where no readable answer comes and the app
  // has to use words of its own.
  await publish(page);
  await expect(visibleText(page, '视频文件不存在或尚未转码')).toBeVisible();
  await publish(page);
  await expectPublished(page);
  // Three tries, two signatures: the refusal used up the first, while the failed transcoding did
  // not call for a third.
  expect(await agency.requests('/Article/GetSignature')).toHaveLength(2);
});

test('what is no film, or none for this browser, is refused before anything is uploaded', async ({
  page,
  agency,
}) => {
  await openLibrary(page);
  // Gives any text the name and type of a film, so that it can be found out only by its content.
  const file = (text: string) => ({
    name: 'film.mp4',
    mimeType: 'video/mp4',
    buffer: Buffer.from(text),
  });
  await chooseFilm(page, '上传', file(''));
  await publish(page);
  await expect(visibleText(page, '无法打开这个文件，请选择一段视频')).toBeVisible();
  // Once a file has been chosen, even a useless one, the button that asks for another has a
  // different name.
  await chooseFilm(page, '重选视频', file('Dear passengers'));
  await publish(page);
  await expect(visibleText(page, '无法打开这个文件，请选择一段视频')).toBeVisible();
  // Films of some phones are made in a way that not every browser knows.
  const foreign = readFileSync(film, 'latin1').replaceAll('avc1', 'zzz1');
  // Latin-1 turns each byte into one character and back, so the rest of the film survives. The new
  // name of the codec is as long as avc1, which keeps every offset in the file right.
  await chooseFilm(page, '重选视频', { ...file(''), buffer: Buffer.from(foreign, 'latin1') });
  await publish(page);
  await expect(visibleText(page, '此浏览器无法读取这段视频')).toBeVisible();
  // Checked before the good film is chosen, as that one is uploaded.
  expect(await agency.requests('/films/upload')).toEqual([]);
  await chooseFilm(page, '重选视频', film);
  await publish(page);
  await expectPublished(page);
});

test('a film that is on its way goes on without its page, and he hears of it', async ({
  page,
  agency,
}) => {
  await openLibrary(page);
  await chooseFilm(page, '上传', film);
  await writeAbout(page, '边传边看');
  // Going back with a form that is filled in raises a question first; whoever goes on editing
  // finds his title again.
  await page.goBack();
  await button(page, '继续编辑').click();
  await expect(titleField(page)).toHaveValue('边传边看');
  // Holds the upload for a second and a half, long enough to see the progress and to leave during
  // it.
  await agency.fault('/films/upload', { delay: 1500 });
  await publish(page);
  await expect(visibleText(page, /^上传视频中...\d+%$/)).toBeVisible();
  await page.goBack();
  await expect(titleField(page)).toBeHidden();
  await expect(visibleText(page, /^上传视频中/)).toBeHidden();
  // Neither the form nor the progress is on the screen any more, so this message has to come from
  // work that went on without them.
  await expect(visibleText(page, '视频发布成功！')).toBeVisible();
  await expect(visibleText(page, '边传边看')).toHaveCount(1);
});

test('who leaves while the library takes his film still learns that it is there', async ({
  page,
  agency,
}) => {
  await openLibrary(page);
  // Goes back and expects the form to close at once, without a question.
  const leave = async () => {
    await page.goBack();
    await expect(titleField(page)).toBeHidden();
  };
  await chooseFilm(page, '上传', film);
  await writeAbout(page, '没等到答复');
  // The film is saved but the answer is lost, and the look for it fails as well, so the app cannot
  // know better than to report a failure.
  await agency.fault('Channel.VideoCU', { kind: 'answerLost', times: 1 });
  await agency.fault(LOOK, { kind: 'drop', times: 1 });
  await publish(page);
  await expect(visibleText(page, LOST)).toBeVisible();
  await page.goBack();
  await button(page, '离开').click();
  // Although he was told of a failure, the library shows the film when he returns to it.
  await expect(visibleText(page, '没等到答复')).toBeVisible();

  await chooseFilm(page, '上传', film);
  await writeAbout(page, '没有等');
  await agency.fault('Channel.VideoCU', { delay: 2000, times: 1 });
  await publish(page);
  // One request came from the first film, so the second means that this film is being saved.
  // Leaving earlier would test something else.
  await expect.poll(() => agency.requests('Channel.VideoCU')).toHaveLength(2);
  await leave();
  await expect(visibleText(page, '视频发布成功！')).toBeVisible();
  await expect(visibleText(page, '没有等')).toBeVisible();
});

test('a new title leaves a film with its file and its audience', async ({ page, agency }) => {
  await openLibrary(page);
  const search = page.getByRole('textbox', { name: '请输入关键字搜索' });
  await search.fill('升舱');
  await search.press('Enter');
  await visibleText(page, '企业客户专享：差旅升舱规则').click();
  await button(page, '编辑').click();
  await titleField(page).fill('企业客户专享：升舱规则');
  await publish(page);
  await expectPublished(page);
  await expect(visibleText(page, '企业客户专享：升舱规则')).toHaveCount(1);
  const [saved] = await agency.requests('Channel.VideoCU');
  // He changed nothing but the title, so the audience has to be sent along as it was; otherwise
  // saving would alter who may see the film.
  expect(saved!.args).toMatchObject({ VideoAccessAuthoritys: [{ AccessOwnerTypeID: 7 }] });
  expect(await agency.requests('/films/upload')).toEqual([]);
  await page.goBack();
  // The page from which he began editing must show the new title as well.
  await expect(page.getByRole('button', { name: '企业客户专享：升舱规则' })).toBeVisible();
});

test('a film for colleagues needs some, whom the adviser finds among his contacts', async ({
  page,
  agency,
}) => {
  await openLibrary(page);
  await chooseFilm(page, '上传', film);
  await writeAbout(page, '只给同事看');
  await page.getByRole('checkbox', { name: '内部员工' }).click();
  // Choosing colleagues as the audience without naming one must stop the publishing.
  await publish(page);
  await expect(visibleText(page, '请选择内部员工')).toBeVisible();
  await button(page, '修改').click();
  await visibleText(page, advisers.two.name).click();
  await button(page, '已选(1)人').click();
  await expect(visibleText(page, '(1人)')).toBeVisible();
  await publish(page);
  await expectPublished(page);
  // The one request also shows that the refused press above saved nothing.
  const [saved] = await agency.requests('Channel.VideoCU');
  expect(saved!.args).toMatchObject({
    VideoAccessAuthoritys: [{ AccessOwnerTypeID: 6, AccessOwnerCode: '200002' }],
  });
});

test('folders and ticket orders that did not come can be asked for again', async ({
  page,
  agency,
}) => {
  // Both faults are set before the library opens, so that the first request for each list fails
  // whenever the form makes it.
  for (const method of ['Channel.FolderByUserCode', 'ProStored.FileInfoBasic'])
    await agency.fault(method, { kind: 'status500', times: 1 });
  await openLibrary(page);
  await chooseFilm(page, '上传', film);
  await expect(visibleText(page, '文件夹加载失败')).toBeVisible();
  await button(page, '重试').click();
  await expect(button(page, /^文件夹/)).toBeVisible();
  // The ticket orders have a retry of their own, apart from that of the folders.
  await button(page, '关联票单').click();
  await button(page, '重试').click();
  await expect(visibleText(page, 'T800123')).toBeVisible();
});
