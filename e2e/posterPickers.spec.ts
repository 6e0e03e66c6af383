/*
 * Tries the pickers for materials and travel plans, mostly on a development page that shows as
 * JSON what a picker hands over. The tests delay, drop or refuse answers and then compare three
 * things: what is on the screen, what was handed over and which requests the agency counted. Those
 * requests come newest first, which the checks on their order rely on. The test of the adviser's
 * own plans goes through the real editor instead and follows the code's address to the plan.
 */
import type { FileChooser, Page } from '@playwright/test';
import { doubleTap, expect, site, openSignedIn, test, visibleText } from './app';

/** Opens a picker as the poster's editor does. */
async function openPicker(page: Page, name: string) {
  await page.goto('/dev/posters');
  await page.getByRole('button', { name: '素材、文章与方案' }).click();
  await page.getByRole('button', { name }).click();
}

/** What the pickers have handed over. */
const choices = async (page: Page) => {
  // `allTextContents` does not wait. A test must first wait for a sign that the picker has closed
  // or the choice has come, or it may read an empty list.
  const texts = await page.getByTestId('choice').allTextContents();
  return texts.map((text) => JSON.parse(text) as Record<string, unknown>);
};

/**
 * The anchors keep numbers apart: 2 matches 图片 2 and 视频 2, but not 图片 12 or 图片 20.
 */
const material = (page: Page, number: number) =>
  page.getByRole('button', { name: new RegExp(`^(图片|视频) ${number}$`) });

const MATERIALS = 'Channel.MaterialLibraryByCondition';

test('after quick changes the library shows the materials of the last choice', async ({
  page,
  agency,
}) => {
  // Answers about this one label come 1.5 seconds late, so that an earlier choice can be answered
  // after a later one.
  await agency.fault(MATERIALS, { delay: 1500, containing: '"LabelID":1002' });
  await openPicker(page, '选择素材');
  await page.getByRole('tab', { name: '季节' }).click();
  await page.getByRole('tab', { name: '目的地' }).click();
  await page.getByRole('tab', { name: '亚洲' }).click();
  await page.getByRole('tab', { name: '海南' }).click();
  await expect(material(page, 2)).toBeVisible();
  const underWay = async () =>
    (await agency.requests(MATERIALS)).filter(({ outcome }) => outcome === 'under way');
  // That material 3 is absent proves something only when no request is under way; before that, the
  // late answer could still bring it in.
  await expect.poll(underWay).toEqual([]);
  await expect(material(page, 3)).toHaveCount(0);

  await doubleTap(page, page.getByRole('button', { name: '视频 2' }));
  await expect(page.getByRole('button', { name: '选择素材' })).toBeVisible();
  // A list with exactly one entry: the two touches on the video must not hand it over twice.
  expect(await choices(page)).toEqual([expect.objectContaining({ FileID: 'SYX2', FileTypeID: 2 })]);
});

test('a page of materials that did not come can be asked for again', async ({ page, agency }) => {
  // The two faults hit different pages once each: the first page gets no answer at all, the second
  // a refusal with a message. Both must lead to a 重试 that works.
  await agency.fault(MATERIALS, { kind: 'drop', containing: '"PageCount":1', times: 1 });
  await agency.fault(MATERIALS, {
    kind: 'refuse',
    Msg: '素材库正在整理',
    containing: '"PageCount":2',
    times: 1,
  });
  await openPicker(page, '选择素材');
  await page.getByRole('button', { name: '重试' }).click();
  await material(page, 10).scrollIntoViewIfNeeded();
  await expect(visibleText(page, '素材库正在整理')).toBeVisible();
  await page.getByRole('button', { name: '重试' }).click();
  await material(page, 11).scrollIntoViewIfNeeded();
  const pages = (await agency.requests(MATERIALS)).map(
    ({ args }) => (args as { PageCount: number }).PageCount,
  );
  // Newest first, the oldest four read backwards as page 1, page 1 again, page 2, page 2 again.
  // Taking them from the end leaves out later pages that scrolling may have asked for.
  expect(pages.slice(-4)).toEqual([2, 2, 1, 1]);
});

test('without labels there is still the album, which takes nothing but pictures', async ({
  page,
}) => {
  await openPicker(page, '没有素材标签');
  const choose = async (file: { name: string; mimeType: string; buffer: Buffer }) => {
    const choosers: FileChooser[] = [];
    // Every chooser is collected instead of waiting for one, because the two touches could open
    // two. The count is checked again after the file is set, which gives a second one time to
    // appear.
    const count = (chooser: FileChooser) => choosers.push(chooser);
    page.on('filechooser', count);
    await doubleTap(page, page.getByRole('button', { name: '从手机相册选择' }));
    await expect.poll(() => choosers.length).toBeGreaterThan(0);
    await choosers[0]!.setFiles(file);
    expect(choosers).toHaveLength(1);
    // Without this the listener of the first call would go on collecting choosers during the
    // second.
    page.off('filechooser', count);
  };
  // Name and type claim a PNG while the bytes are plain text, so the picker has to try the content
  // itself. The screenshot below is a real picture under the same kind of name.
  await choose({ name: 'a.png', mimeType: 'image/png', buffer: Buffer.from('Guten Tag') });
  await expect(visibleText(page, '无法打开这个文件')).toBeVisible();
  await choose({ name: 'b.png', mimeType: 'image/png', buffer: await page.screenshot() });
  await expect(page.getByRole('button', { name: '选择素材' })).toBeVisible();
  expect(await choices(page)).toEqual([
    expect.objectContaining({ width: 390, uri: expect.stringMatching(/^data:image/) }),
  ]);
});

const PLANS = 'Knowledge.TravelFormulaByCondition';

test('only a submitted keyword searches', async ({ page, agency }) => {
  await openPicker(page, '选择旅行方案');
  await expect(visibleText(page, '日本关西赏枫六日')).toBeVisible();
  const keyword = page.getByPlaceholder('请输入关键词搜方案');
  await keyword.fill('海岛');
  // Scrolling with the keyword typed but not submitted may load more of the list; such requests
  // must still go out without a title.
  await visibleText(page, '丽江大理慢生活六日').scrollIntoViewIfNeeded();
  await keyword.press('Enter');
  await expect(visibleText(page, '日本关西赏枫六日')).toHaveCount(0);
  await expect(visibleText(page, '新马海岛六日')).toBeVisible();
  const titles = (await agency.requests(PLANS)).map(
    ({ args }) => (args as { Title: string }).Title,
  );
  expect(titles[0]).toBe('海岛');
  // The newest request carries the keyword and all before it carry `null`, so typing alone never
  // reached the search.
  expect(titles.slice(1).every((title) => title === null)).toBe(true);
});

test('the QR code of a poster leads to one of the adviser’s own plans', async ({
  page,
  agency,
}) => {
  await openSignedIn(page, '/dev/posters');
  await page.getByRole('button', { name: 'PosterEditPage' }).click();
  await page.getByRole('button', { name: '选择二维码' }).click();
  await page.getByRole('button', { name: '从旅行方案选择' }).click();
  await page.getByRole('button', { name: '西湖慢游三日' }).click();
  await expect(page.getByRole('heading', { name: '编辑海报' })).toBeVisible();
  // Destructuring takes the first entry, which is the newest request.
  const [plans] = await agency.requests(PLANS);
  expect(plans!.args).toMatchObject({ UserCode: '200001', IsPublish: true, Effectiveness: true });
  const [code] = await agency.requests('Base.CreateRoute');
  const { Url } = code!.args as { Url: string };
  expect(Url).toMatch(`${site}/Travelplan/Detail/`);
  // The address is taken from the request that had the code made, then opened as somebody who
  // scans it would, to see that it leads to the chosen plan.
  await page.goto(Url);
  await expect(page.getByRole('heading', { name: '西湖慢游三日' })).toBeVisible();
});

test('one QR code is made for two touches, and none for somebody who went back', async ({
  page,
  agency,
}) => {
  await agency.fault('Base.CreateRoute', { kind: 'refuse', Msg: '二维码服务繁忙', times: 1 });
  await openPicker(page, '选择旅行方案');
  const plan = page.getByRole('button', { name: '日本关西赏枫六日' });
  await plan.click();
  await expect(visibleText(page, '二维码服务繁忙')).toBeVisible();

  // The delay leaves time to go back before the code arrives. The abandoned request must not hand
  // over a choice later.
  await agency.fault('Base.CreateRoute', { delay: 1000 });
  await plan.click();
  await page.getByRole('button', { name: '返回' }).last().click();
  await page.getByRole('button', { name: '选择旅行方案' }).click();
  await doubleTap(page, plan);
  await expect(page.getByTestId('choice')).toHaveCount(1);
  expect(await choices(page)).toEqual([
    expect.objectContaining({ Name: '大阪', Result: { QRCode: expect.stringMatching(/^http/) } }),
  ]);
  // Three in all: the refused one, the one left by going back, and a single one for the two
  // touches.
  expect(await agency.requests('Base.CreateRoute')).toHaveLength(3);
});

test('only somebody who has never had a plan is told to write one', async ({ page, agency }) => {
  const search = async (keyword: string) => {
    await page.getByPlaceholder('请输入关键词搜方案').fill(keyword);
    await page.keyboard.press('Enter');
  };
  const alert = page.getByRole('alertdialog', { name: '你还没写旅行方案' });
  // With the first load lost, no plan has been seen yet, so the empty search for 火星 brings the
  // alert. Once 西湖 has found a plan, the same empty search must only show the end of the list.
  await agency.fault(PLANS, { kind: 'drop', times: 1 });
  await openPicker(page, '选择旅行方案');
  await expect(page.getByRole('button', { name: '重试' })).toBeVisible();
  await search('火星');
  await alert.getByRole('button').click();
  await search('西湖');
  await expect(visibleText(page, '西湖慢游三日')).toBeVisible();
  await search('火星');
  // This waits until the empty result is there; without it the missing alert below could simply be
  // early.
  await expect(visibleText(page, '没有更多了')).toBeVisible();
  await expect(alert).toHaveCount(0);
});
