/*
 * Makes posters in the editor, from the choice of a template to the saved file, and checks both
 * the downloaded picture and the requests the agency received. The helpers build on each other:
 * `openEditor` must come first, `takePhoto` and `chooseCode` change the poster, and `save` returns
 * the bytes in which the QR code is read. Several tests set faults before a step to see what
 * survives a failed upload, a failed fetch of a code or a step back.
 */
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { qrCodeIn } from '../agency/qrCodeIn';
import { button, doubleTap, expect, site, startSignedIn, test, visibleText } from './app';

const photo = 'agency/messaging/files/photos/gate.jpg';
const heading = (page: Page, name: string) => page.getByRole('heading', { name });

/** From the Workbench to the editor of a template. */
async function openEditor(page: Page, template = 0) {
  await startSignedIn(page);
  await button(page, '海报').click();
  await button(page, '自选海报').click();
  // Templates are counted from 0 here and from 1 on the screen: `template` 2 presses 模板3.
  await page.getByRole('radio', { name: `模板${template + 1}`, exact: true }).click();
  await button(page, '下一步').click();
  await expect(heading(page, '编辑海报')).toBeVisible();
}

async function chooseFile(page: Page, open: () => Promise<unknown>, file: string) {
  // The wait has to begin before `open` runs. The chooser's event fires during the click and would
  // be missed by a listener that came later.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), open()]);
  await chooser.setFiles(file);
}

async function takePhoto(page: Page, file = photo) {
  await button(page, '选择图片').click();
  await chooseFile(page, () => button(page, '手机相册').click(), file);
  await expect(heading(page, '编辑海报')).toBeVisible();
}

/** Presses "保存" and answers the file. */
async function save(page: Page) {
  // The button is touched twice on purpose, so each save also tries whether a second touch does
  // harm. As with the file chooser, the wait starts together with the touches.
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    doubleTap(page, button(page, '保存')),
  ]);
  return readFileSync(await download.path());
}

const chooseCode = async (page: Page, source: string) => {
  await button(page, '选择二维码').click();
  await doubleTap(page, button(page, source));
};

test('a poster of one’s own goes from the template into the album and the records', async ({
  page,
  agency,
}) => {
  await openEditor(page, 2);
  await takePhoto(page);
  await button(page, '价格(可编辑)').click();
  await page.getByRole('textbox').fill('3999');
  await button(page, '提交').click();
  await button(page, '预览').click();
  await expect(heading(page, '编辑海报')).toBeHidden();
  // Tab from the preview's button must not reach the editor's 选择图片, which would mean that the
  // keyboard still gets at what lies behind the preview.
  await button(page, '保存').focus();
  await page.keyboard.press('Tab');
  await expect(page.getByLabel('选择图片')).not.toBeFocused();

  const file = await save(page);
  // The code is read from the pixels of the saved file, not from the screen, so this fails too
  // when the code is missing from the export.
  expect(qrCodeIn(file)).toBe(`${site}/homepage/adviserHome/200001`);
  await expect(visibleText(page, '3999')).toBeVisible();
  await button(page, '确定').click();
  await expect(visibleText(page, '海报已保存至手机相册')).toBeVisible();
  // One record, although `save` touched the button twice.
  expect(await agency.requests('Channel.UserPosterAdd')).toHaveLength(1);
});

test('a long price stands whole on the poster', async ({ page }) => {
  await openEditor(page, 1);
  await takePhoto(page);
  await button(page, '价格(可编辑)').click();
  await page.getByRole('textbox').fill('1234567890');
  await button(page, '提交').click();
  // The inner text element is measured, not the button around it. Its `scrollWidth` exceeds its
  // `clientWidth` as soon as the ten digits do not fit.
  const price = button(page, '1234567890').getByText('1234567890');
  const isCut = price.evaluate(({ scrollWidth, clientWidth }) => scrollWidth > clientWidth);
  expect(await isCut).toBe(false);
});

test('an upload that fails half way stops there, and the poster stays', async ({
  page,
  agency,
}) => {
  // The first save is refused at `Channel.PosterCU`, so `Channel.UserPosterAdd` must not be asked
  // at all, and the message tells both the reason and that the picture is in the album.
  await agency.fault('Channel.PosterCU', { kind: 'refuse', Msg: '海报数量已满', times: 1 });
  await openEditor(page, 3);
  await takePhoto(page);
  await save(page);
  await button(page, '确定').click();
  await expect(visibleText(page, /海报数量已满\s*海报已保存到本地相册/)).toBeVisible();
  expect(await agency.requests('Channel.UserPosterAdd')).toHaveLength(0);
  await button(page, '确定').click();
  await expect(heading(page, '编辑海报')).toBeVisible();

  // Saved again, it goes on from the step that failed.
  await agency.fault('Channel.PosterCU', { kind: 'answerLost', times: 1 });
  // The second save gets past `Channel.PosterCU`, whose answer is lost, and fails at the next
  // step. The third has only that step left to do.
  await agency.fault('Channel.UserPosterAdd', { kind: 'drop', times: 1 });
  await save(page);
  await button(page, '确定').click();
  await expect(visibleText(page, /上传失败/)).toBeVisible();
  await button(page, '确定').click();
  await agency.fault('Channel.UserPosterAdd', { kind: 'answerLost', times: 1 });
  await save(page);
  await button(page, '确定').click();
  await expect(visibleText(page, '海报已保存至手机相册')).toBeVisible();
  // Two requests in three saves: the refused one and the one whose answer was lost. A third would
  // mean that the last save had begun from the start again.
  expect(await agency.requests('Channel.PosterCU')).toHaveLength(2);
});

test('the QR code comes from where the adviser says, and stays when nothing comes', async ({
  page,
  agency,
}) => {
  await agency.fault('Base.CreateRoute', { kind: 'status500', times: 1 });
  await agency.fault('Channel.LabelInfoGetAll', { kind: 'drop' });
  await openEditor(page);
  await chooseCode(page, '抖音码');
  await expect(visibleText(page, /打开抖音识别/)).toBeVisible();
  await agency.fault('CRM.EmployeeGet', { kind: 'refuse', Msg: '查无此人', times: 1 });
  await chooseCode(page, 'Ormida上传的微信二维码');
  await expect(visibleText(page, '查无此人')).toBeVisible();
  // The failed fetch must leave the code chosen before in place, so its caption is still there
  // beside the error.
  await expect(visibleText(page, /打开抖音识别/)).toBeVisible();
  await chooseCode(page, '默认个人品牌二维码');
  await expect(visibleText(page, '扫码看原文')).toBeVisible();

  await chooseCode(page, '从旅行方案选择');
  await button(page, '日本关西赏枫六日').click();
  await takePhoto(page);
  // Given a string, `toMatch` looks for it anywhere in the text; the plan's own part of the
  // address may therefore follow.
  expect(qrCodeIn(await save(page))).toMatch(`${site}/Travelplan/Detail/`);
});

test('going back asks before a poster is lost, and while a code is fetched ends only the waiting', async ({
  page,
  agency,
}) => {
  await openEditor(page);
  await takePhoto(page);
  // A minute's delay keeps the fetch open for as long as the steps back take.
  await agency.fault('CRM.EmployeeGet', { delay: 60_000 });
  await chooseCode(page, 'Ormida上传的微信二维码');
  const waiting = visibleText(page, '获取Ormida上的二维码...');
  await expect(waiting).toBeVisible();
  // The first step back ends only the waiting and leaves the editor open. The next one, with
  // nothing being fetched, brings the question whether to leave.
  await page.goBack();
  await expect(waiting).toBeHidden();
  await expect(heading(page, '编辑海报')).toBeVisible();
  await page.goBack();
  await button(page, '继续编辑').click();
  // More than one 返回 can be in the document; `last()` takes the one that comes latest in it.
  await page.getByRole('button', { name: '返回' }).last().click();
  await button(page, '离开').click();
  await expect(heading(page, '编辑海报')).toBeHidden();
});
