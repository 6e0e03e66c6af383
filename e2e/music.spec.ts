/*
 * Plays, searches and downloads songs, and checks what can be heard as well as what is shown. The
 * helper listen has to be called before the first page is opened, because it puts its counter into
 * the page ahead of the app's own code; the function it returns then waits for a number of
 * sounding elements. Faults and held requests bring answers late, broken or not at all. Downloads
 * are followed both as files in the browser and as records at the agency.
 */
import type { Page } from '@playwright/test';
import {
  advisers,
  button,
  expect,
  signIn,
  openSignedIn,
  startSignedIn,
  tab,
  test,
  visibleText,
} from './app';

/**
 * A row's name starts with its number, as in "3 石板路". With an empty name the pattern fits any
 * numbered row, which is how names gets the whole list.
 */
const song = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`\\d+\\s*${name}`) }).filter({ visible: true });
/**
 * The first line of a row is its number, the second the title. Nothing here waits for the list, so
 * callers poll when it may still change.
 */
const names = async (page: Page) =>
  (await song(page, '').allInnerTexts()).map((text) => text.split('\n')[1]);
const confirm = (page: Page) => page.getByRole('alertdialog').getByText('确定').click();

async function openMusic(page: Page) {
  await startSignedIn(page);
  await button(page, '音乐列表').click();
  await expect(song(page, '周末的第一班车')).toBeVisible();
}

/** How many sounds are to be heard, by way of everything that was ever told to play. */
async function listen(page: Page) {
  // Runs again at each loading of a page, before the app's scripts, so the set starts empty and no
  // call of play is missed.
  await page.addInitScript(() => {
    const sounds = new Set<HTMLMediaElement>();
    const { play } = HTMLMediaElement.prototype;
    // Sounds made by script need not stand in the document, where a selector would find them;
    // catching play finds those too.
    HTMLMediaElement.prototype.play = function () {
      sounds.add(this);
      return play.call(this);
    };
    const heard = () => [...sounds].filter(({ paused, src }) => !paused && src).length;
    Object.assign(globalThis, { heard });
  });
  return (count: number) =>
    expect
      .poll(() => page.evaluate(() => (globalThis as unknown as { heard(): number }).heard()))
      .toBe(count);
}

test('one song plays after the other, one at a time, until the page is left', async ({ page }) => {
  const expectSounds = await listen(page);
  await openMusic(page);
  await expect(button(page, '播放')).toBeEnabled();
  // The button is ready, but nothing may sound before he asks for it.
  await expectSounds(0);
  await song(page, '寄一张明信片').click();
  await expectSounds(1);

  // While he looks for something else, the song ends.
  await page.getByPlaceholder('请输入关键字搜索').fill('雪夜木屋');
  await expect(song(page, '雪夜木屋')).toBeVisible();
  await button(page, '歌曲详情').click();
  const heading = page.getByRole('dialog').getByRole('heading');
  await expect(heading).toHaveText('寄一张明信片');
  // While the maximum is 0 the length is not known yet, and End would have nowhere to go.
  await expect(page.getByRole('slider')).not.toHaveAttribute('aria-valuemax', '0');
  // End puts the slider at its maximum, so the song finishes without being waited for.
  await page.getByRole('slider').press('End');
  await expect(heading).toHaveText('雪夜木屋');
  // One button in the dialog and one on the page behind it, both for the same single sound.
  await expect(button(page, '暂停')).toHaveCount(2);
  await expectSounds(1);
  await visibleText(page, '歌曲流派：古典').click();
  await expect(heading).toBeHidden();

  await button(page, '下载列表').click();
  await expectSounds(0);
  await song(page, '石板路').click();
  await expectSounds(1);
  await page.goBack();
  // Leaving the download list stops its song; the list beneath does not start again until 播放 is
  // pressed.
  await expectSounds(0);
  await button(page, '播放').click();
  await expectSounds(1);
  await page.goBack();
  await expectSounds(0);
});

test('a song that does not load says so, and plays once it can', async ({ page }) => {
  const expectSounds = await listen(page);
  await openMusic(page);
  await page.route('**/music/*.mp3', (route) => route.abort());
  await song(page, '一号公路').click();
  await expect(visibleText(page, '无法播放：一号公路')).toBeVisible();
  await page.unroute('**/music/*.mp3');
  await button(page, '播放').click();
  await expect(button(page, '暂停')).toBeVisible();
  await expect(visibleText(page, '无法播放：一号公路')).toBeHidden();

  await page.route('**/music/*.mp3', (route) => route.abort());
  await song(page, '庭院午后').click();
  await button(page, '歌曲详情').click();
  const dialog = page.getByRole('dialog');
  await expect(dialog.getByText('无法播放')).toBeVisible();
  await page.unroute('**/music/*.mp3');
  // The song that failed must not block the way: the next one plays as soon as files can be had.
  await dialog.getByRole('button', { name: '下一首' }).click();
  await expect(dialog.getByRole('heading')).toHaveText('一号公路');
  await expectSounds(1);
});

test('the list follows what is typed and the genre, however late or broken the answers', async ({
  page,
  agency,
}) => {
  const METHOD = 'MusicXSer.MusicGets';
  await openMusic(page);
  // The first answer takes 1500 ms, the second 800 and the last has no delay, so they arrive in
  // the reverse order of typing. The closing quote in each pattern keeps "的" from also matching
  // the longer words.
  await agency.fault(METHOD, { delay: 1500, containing: '"Keywords":"的"' });
  await agency.fault(METHOD, { delay: 800, containing: '"Keywords":"的晚"' });
  const field = page.getByPlaceholder('请输入关键字搜索');
  await field.pressSequentially('的晚上');
  await expect(field).toHaveValue('的晚上');
  await expect.poll(() => names(page)).toEqual(['音乐节的晚上']);
  // Longer than the slowest answer of 1500 ms: by now both outdated ones have come in, and the
  // list must not have followed them.
  await page.waitForTimeout(1800);
  expect(await names(page)).toEqual(['音乐节的晚上']);

  await field.fill('晚');
  await agency.fault(METHOD, { kind: 'drop', times: 1, containing: '[196]' });
  await page.getByRole('tab', { name: '流行' }).click();
  await page.getByRole('tab', { name: '古典' }).click();
  await visibleText(page, '重试').click();
  // The retry must ask with the typed word and the chosen genre together.
  await expect.poll(() => names(page)).toEqual(['烛光晚餐']);
  await button(page, '取消').click();
  await expect(field).toHaveValue('');
  await expect(song(page, '庭院午后')).toBeVisible();
  await field.fill('没有这首歌');
  await expect(visibleText(page, '查无相关音乐！')).toBeVisible();
});

test('only a whole file counts as downloaded, and only with its record', async ({
  page,
  agency,
}) => {
  const RECORD = 'MusicXSer.MusicDownloadRecordSave';
  await openMusic(page);
  const download = async () => {
    await button(page, '下载启程').click();
    await confirm(page);
  };
  // The request itself succeeds and even has a body; only the status tells that this is not the
  // song.
  await page.route('**/departure.mp3', (route) => route.fulfill({ status: 502, body: '502' }));
  await download();
  await expect(visibleText(page, '下载失败')).toBeVisible();
  // No file, so no record may have been sent.
  expect(await agency.requests(RECORD)).toEqual([]);
  await page.unroute('**/departure.mp3');

  // Now the file arrives but the record is refused, and the song must not count as downloaded: the
  // button can be pressed again below.
  await agency.fault(RECORD, { kind: 'refuse', Msg: '记录已满', times: 1 });
  const file = page.waitForEvent('download');
  await download();
  expect((await file).suggestedFilename()).toBe('启程.mp3');
  await confirm(page);
  await expect(visibleText(page, '记录已满')).toBeVisible();

  let release = () => {};
  // A promise resolved by hand holds the file back, so the download stays at 0% until release is
  // called.
  const held = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/departure.mp3', (route) => held.then(() => route.continue()));
  await download();
  await expect(visibleText(page, '0%↓')).toHaveCount(1);
  // A second press during the download must not ask again.
  await button(page, '下载启程').click();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  // The record is saved but its answer is lost; the download must still end well, and the list
  // below must show the song once, not twice.
  await agency.fault(RECORD, { kind: 'answerLost', times: 1 });
  release();
  await expect(visibleText(page, '下载完成，存储位置：启程.mp3')).toBeVisible();
  await confirm(page);
  await expect(visibleText(page, '%↓')).toHaveCount(0);
  await button(page, '已下载启程').click();
  await expect(visibleText(page, '该音乐已下载过，可到下载列表查看！')).toBeVisible();
  await button(page, '下载列表').click();
  await expect(song(page, '启程')).toHaveCount(1);
});

test('a background track is heard when it is chosen, and handed on as a file', async ({ page }) => {
  const expectSounds = await listen(page);
  await openSignedIn(page, '/dev/media');
  await button(page, 'BackgroundMusicPage').click();
  const track = page.getByRole('radio', { name: '#007' });
  await track.click();
  await expect(track).toBeChecked();
  await expectSounds(1);
  const file = page.waitForEvent('download');
  // Two quick presses must still hand on the file, close the page and end the sound.
  await button(page, '确定').dblclick();
  expect((await file).suggestedFilename()).toBe('#007.mp3');
  await expect(page.getByRole('heading', { name: '背景音乐' })).toBeHidden();
  await expectSounds(0);
});

test('whoever signs in next hears nothing of a download that was on its way', async ({
  page,
  agency,
}) => {
  await openMusic(page);
  // The delay keeps the file on its way while he leaves the page and signs out.
  await agency.fault('/music/departure.mp3', { delay: 4000 });
  await button(page, '下载启程').click();
  await confirm(page);
  await page.goBack();
  await tab(page, '我的').click();
  await button(page, '退出登录').click();
  await button(page, '确定').click();
  await signIn(page, advisers.two);
  // The song still counts as downloaded by the one who wanted it.
  const records = () => agency.requests('MusicXSer.MusicDownloadRecordSave');
  // The record shows that the download has ended. Only after that does the absence of a dialog
  // prove anything.
  await expect.poll(async () => (await records()).length).toBe(1);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});
