/*
 * Tests how travellers are chosen, corrected and read from photos, partly from a page for trying
 * out and partly inside a train order. On the former, ask opens the task and result reads what it
 * gave back. Faults hit the saving, the reading of the list or the upload, and the tests then
 * check that ticks, new numbers and photos survive. Where several faults concern one request, the
 * order in which they are set decides which comes first.
 */
import type { Page } from '@playwright/test';
import { button, expect, input, openSignedIn, test, visibleText } from './app';
import { chooseTrain } from './orderSteps';
import { largePhoto, widthOf } from './photos';

const LIST = 'CRM.MobilePassengerGet';
const UPDATE = 'CRM.MobilePassengerUpdate';
const READ = 'AI.OCRIDCard';

/** Asks as an order does; what comes back shows behind the page. */
async function ask(page: Page, what: string) {
  await openSignedIn(page, '/dev/travellers');
  await button(page, '旅客').click();
  await button(page, what).click();
}
const result = (page: Page) => visibleText(page, /^得到/);
/**
 * Matches the beginning of a row's name, since certificate details follow it; a short name can
 * therefore fit a longer one as well.
 */
const traveller = (page: Page, name: string) =>
  page.getByRole('checkbox', { name: new RegExp(`^${name}`) }).filter({ visible: true });

test('whoever is put right travels under his new name, although no answer came, and the others stay ticked', async ({
  page,
  agency,
}) => {
  // Without the allowed types all papers would look wrong.
  await agency.fault('CRM.ProofTypeGet', { kind: 'status500', containing: '8', times: 1 });
  await ask(page, '旅客，国内机票');
  await button(page, '重试').click();
  // The customers whose certificates the adviser has stored.
  await traveller(page, '谢志强').first().click();
  await traveller(page, '宋雪梅').click();

  await button(page, '编辑').nth(1).click();
  await input(page, '姓名').fill('宋雪');
  await agency.fault(UPDATE, { kind: 'answerLost', times: 1 });
  // His record is read before he is saved, and in vain afterwards.
  await agency.fault(LIST, { kind: 'drop', times: 1 });
  // Set last and used first: this one lets the read before the save through, with a delay of 1 ms.
  // The drop above is then left for the read after it.
  await agency.fault(LIST, { delay: 1, times: 1 });
  await button(page, '提交').click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await page.goBack();
  // The space after the name matters, because the old name begins with the same characters and
  // would match without it.
  await expect(traveller(page, '宋雪 ')).toBeChecked();
  await button(page, '确定').click();
  // Both travellers come back in one result, the untouched one first and the other under the new
  // name.
  await expect(result(page)).toContainText(/"FullName":"谢志强".*"FullName":"宋雪"/);
});

test('a red row asks for a certificate that fits, and an order waits for a form that was left while it saved', async ({
  page,
  agency,
}) => {
  await chooseTrain(page);
  await button(page, /^二等座/).click();
  await button(page, '新增旅客').click();
  await traveller(page, '韩伟').click();
  await traveller(page, '张静').click();
  await button(page, '确定').click();

  // She has only a military card.
  await button(page, /^张静.*没有符合行程/).click();
  // The form already offers a type that suits the journey, so just the number has to be filled in.
  await expect(button(page, /^证件类型/)).toContainText('身份证');
  await input(page, '证件号码').fill('110101199001010029');
  await button(page, '提交').click();
  await expect(button(page, /^张静.*身份证：110101199001010029/)).toBeVisible();

  await button(page, /^韩伟/).click();
  await input(page, '证件号码').fill('110101199001010010');
  // Two seconds leave time to go back and press on while the save still runs. If the order did not
  // wait for it, the old number would go along.
  await agency.fault(UPDATE, { delay: 2000, times: 1 });
  await button(page, '提交').click();
  await page.goBack();
  await button(page, '下一步').click();
  await expect(visibleText(page, '确认资料')).toBeVisible();
  // The new number has to appear, and once, so the change has not added a second entry for the
  // same person.
  await expect(visibleText(page, '身份证：110101199001010010')).toHaveCount(1);
});

test('an identity card is read from two photos, each made smaller, and one that fails can be taken again', async ({
  page,
  agency,
}) => {
  const take = async (side: string) => {
    await button(page, `上传照片：${side}`).click();
    // Awaited from before the click, as the chooser may open at once.
    const chooser = page.waitForEvent('filechooser');
    await button(page, '选择相册').click();
    await (await chooser).setFiles(await largePhoto(page));
  };
  await ask(page, '识别身份证');
  await take('身份证正面');
  await button(page, '提交').click();
  await expect(visibleText(page, '请上传身份证反面')).toBeVisible();
  // Else the fault would hit this one.
  await expect.poll(() => agency.requests('Base.ImageUpload')).toHaveLength(1);

  await agency.fault('Base.ImageUpload', { kind: 'drop', times: 1 });
  await take('身份证背面');
  await expect(visibleText(page, '图片上传失败，请重试')).toBeVisible();
  // Nothing may be sent for reading while one side is missing.
  expect(await agency.requests(READ)).toEqual([]);

  // Pressed while the photo is on its way.
  await agency.fault('Base.ImageUpload', { delay: 1000, times: 1 });
  await take('身份证背面');
  await expect(page.getByRole('progressbar').filter({ visible: true })).toBeVisible();
  await agency.fault(READ, { kind: 'refuse', Msg: '照片不清晰', times: 1 });
  // Pressed during the upload, yet the refusal of the reading is what shows, so the press has
  // waited for the photo. The second press goes on with the same photos.
  await button(page, '提交').click();
  await expect(visibleText(page, '照片不清晰')).toBeVisible();
  await button(page, '提交').click();
  // The one stands on the front, the other on the back.
  await expect(result(page)).toContainText(/"No":"99.*"ExpiryDate":"20/);

  const uploads = await agency.requests('Base.ImageUpload');
  // Holds for every recorded upload, whichever side it was: the picture goes out 2048 pixels wide.
  for (const { args } of uploads)
    expect(widthOf((args as { ImageBytes: string }).ImageBytes)).toBe(2048);
});
