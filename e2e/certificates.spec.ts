/*
 * Follows certificates of travellers from a photo or a correction to the list that shows them.
 * Each test starts with openCertificates, which signs in and waits for the first page of the list.
 * Faults are set with agency.fault before the step that is to meet them, and those with a number
 * of times are used up by that many requests. What the page shows is then compared with
 * agency.requests, which tells whether something was sent twice or not at all.
 */
import type { Locator, Page } from '@playwright/test';
import { doubleTap, expect, input, startSignedIn, test, turnWheel, visibleText } from './app';
import { largePhoto, widthOf } from './photos';

const photo = 'agency/messaging/files/photos/beach.jpg';
const LIST = 'CRM.MobilePassengerGet';
const ADD = 'CRM.MobilePassengerAdd';
const UPDATE = 'CRM.MobilePassengerUpdate';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const save = (page: Page) => button(page, '保存并提交');

async function openCertificates(page: Page) {
  await startSignedIn(page);
  await visibleText(page, '旅客信息').click();
  // The first page brings 30 lines; waiting for that number keeps later steps from searching an
  // empty list.
  await expect(visibleText(page, '上传记录：共30条')).toBeVisible();
}

/**
 * Either a path, such as photo, or a file made in memory with name, type and buffer.
 */
type File = Parameters<Locator['setInputFiles']>[0];

async function photograph(page: Page, file: File) {
  await button(page, '拍护照').click();
  // The wait begins before the click and is awaited after it. Awaiting it here would never end,
  // and starting it after the click could miss the chooser.
  const chooser = page.waitForEvent('filechooser');
  await button(page, '选择照片').click();
  await (await chooser).setFiles(file);
}

test('all travellers come, with a line for each of their certificates', async ({
  page,
  agency,
}) => {
  // Hits the first request for the second page and nothing else, so that the list has to offer 重试.
  await agency.fault(LIST, { kind: 'status500', containing: '"PageNo":2', times: 1 });
  await openCertificates(page);
  await expect(button(page, /^谢志强/)).toHaveCount(2);
  // Scrolling, retrying and looking are repeated as a whole until the last 4 lines have joined the
  // first 30. The short timeout lets the next round begin soon.
  await expect(async () => {
    await turnWheel(page, 3000);
    if (await button(page, '重试').isVisible()) await button(page, '重试').click();
    await expect(visibleText(page, '上传记录：共34条')).toBeVisible({ timeout: 500 });
  }).toPass();
  // The first page, the second one that failed, and the second one again.
  expect(await agency.requests(LIST)).toHaveLength(3);
});

test('a photo of a passport becomes one traveller, whatever is lost on the way', async ({
  page,
  agency,
}) => {
  await openCertificates(page);
  await photograph(page, await largePhoto(page));
  // A filled field shows that the reading has come back, so its request can be looked up next.
  await expect(input(page, '姓(拼音)')).not.toHaveValue('');
  const [reading] = await agency.requests('AI.OCRPassport');
  const { ImageBase64 } = reading!.args as { ImageBase64: string };
  // The large photo is expected to be sent with a width of 2048 pixels.
  expect(widthOf(ImageBase64)).toBe(2048);

  await input(page, '中文姓名').fill('');
  await save(page).click();
  await expect(visibleText(page, '请输入中文姓名')).toBeVisible();
  await input(page, '中文姓名').fill('新旅客');
  // A refusal is shown in the agency's own words; a lost request and a lost answer share one
  // general message.
  const faults = [
    [{ kind: 'refuse', Msg: '证件已过期' }, '证件已过期'],
    [{ kind: 'drop' }, '上传失败，请稍后再试!'],
    [{ kind: 'answerLost' }, '上传失败，请稍后再试!'],
  ] as const;
  for (const [fault, told] of faults) {
    await agency.fault(ADD, { ...fault, times: 1 });
    if (fault.kind === 'answerLost') {
      // He is looked for before this try, and in vain after it.
      await agency.fault(LIST, { kind: 'drop', times: 1 });
      await agency.fault(LIST, { delay: 1, times: 1 });
    }
    await save(page).click();
    await expect(visibleText(page, told)).toBeVisible();
    // The second and third fault have the same message. Unless it is gone before the next round,
    // the old one would pass for the new.
    await expect(visibleText(page, told)).toBeHidden();
    await expect(input(page, '中文姓名')).toHaveValue('新旅客');
  }
  await input(page, '出生地点').fill('杭州');
  await save(page).click();
  await expect(button(page, /^新旅客/)).toHaveCount(1);
  // Four saves had a name, the three that failed and the last, yet there are three additions. The
  // last one found the traveller already stored by the try whose answer was lost, and still
  // brought the birthplace with it.
  expect(await agency.requests(ADD)).toHaveLength(3);
  await button(page, /^新旅客/).click();
  await expect(input(page, '出生地点')).toHaveValue('杭州');
});

test('an impatient finger stores a traveller once', async ({ page, agency }) => {
  await openCertificates(page);
  await photograph(page, photo);
  // Holds the answer back, so that the second tap falls while the first save is still under way.
  await agency.fault(ADD, { delay: 500 });
  await doubleTap(page, save(page));
  await expect(save(page)).toBeHidden();
  await expect(visibleText(page, '旅客证件信息')).toBeVisible();
  expect(await agency.requests(ADD)).toHaveLength(1);
});

test('what is no picture, and a photo that cannot be read, are told as such', async ({
  page,
  agency,
}) => {
  await openCertificates(page);
  // Named and typed as a JPEG, but its bytes are text, so it takes an attempt to open it to find
  // out. It must not reach the passport reading.
  const buffer = Buffer.from('Dear passengers');
  await photograph(page, { name: 'passport.jpg', mimeType: 'image/jpeg', buffer });
  await expect(visibleText(page, '无法打开这个文件，请选择一张图片')).toBeVisible();
  expect(await agency.requests('AI.OCRPassport')).toEqual([]);

  const Msg = '未能识别护照，请重新拍摄';
  await agency.fault('AI.OCRPassport', { kind: 'refuse', Msg, times: 1 });
  await photograph(page, photo);
  // The refusal stands in an alert, which has to be closed before the next photo can be taken.
  await page.getByRole('alertdialog', { name: Msg }).getByRole('button').click();
  await agency.fault('AI.OCRPassport', { kind: 'unreadable', times: 1 });
  await photograph(page, photo);
  await expect(visibleText(page, '获取失败，请稍后再试!')).toBeVisible();
  // Both faults are used up by now, so the same photo leads to the form.
  await photograph(page, photo);
  await expect(save(page)).toBeVisible();
});

test('a correction stays in the form until it is stored, and shows in the list', async ({
  page,
  agency,
}) => {
  await openCertificates(page);
  // The number in the pattern picks one of the two lines of this traveller.
  await button(page, /^谢志强.*E11583819/).click();
  await input(page, '证件号').fill('');
  await save(page).click();
  await expect(visibleText(page, '请输入证件号')).toBeVisible();
  await input(page, '证件号').fill('E20000001');
  await button(page, /^性别/).click();
  await page.getByRole('radio', { name: '女' }).click();
  await agency.fault(UPDATE, { kind: 'refuse', Msg: '证件号已被使用', times: 1 });
  await save(page).click();
  await expect(visibleText(page, '证件号已被使用')).toBeVisible();

  // Who leaves before the answer comes finds it in the list all the same.
  await agency.fault(UPDATE, { delay: 2000, times: 1 });
  await save(page).click();
  await expect(visibleText(page, '修改证件信息中...')).toBeVisible();
  await page.goBack();
  // Until then no form opens that would bring the old number back.
  await expect(visibleText(page, '旅客证件信息')).toBeVisible();
  // While the correction is under way the traveller's lines are missing from the list; afterwards
  // both are back, one with the new number.
  await expect(button(page, /^谢志强/)).toHaveCount(0);
  await expect(button(page, /^谢志强.*E20000001/)).toBeVisible();
  await expect(button(page, /^谢志强/)).toHaveCount(2);
  await button(page, /^谢志强.*E20000001/).click();
  // The choice made before the refused save has survived it and was stored with the second one.
  await expect(button(page, /^性别/)).toContainText('女');
});

test('a date that nobody knows is not taken for today', async ({ page }) => {
  await openCertificates(page);
  await button(page, /^宋雪梅/).click();
  await expect(button(page, /^有效期至/)).toContainText('请选择');
});
