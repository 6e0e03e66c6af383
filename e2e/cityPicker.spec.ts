/*
 * Exercises the large city picker as opened for flights and for hotels: browsing by letter,
 * continent and history, searching, failing sources, the phone's position and the language. Tests
 * open it from the page under /dev/places and judge it by the picks printed there as JSON. Several
 * picks in one test rely on opening the picker again without a reload. Double taps stand where a
 * second press could pick twice or hit what appears below.
 */
import type { Page } from '@playwright/test';
import { button, doubleTap, expect, test, visibleText } from './app';

const FLIGHT = '出发或到达城市';
const HOTEL = '酒店目的地';

/** Opens a picker as the booking pages do. */
async function openPicker(page: Page, name: string) {
  await page.goto('/dev/places');
  await page.getByRole('button', { name: '选择地点' }).click();
  await reopen(page, name);
}
/**
 * Needs the places page to be on screen already, as it is after a pick or after going back.
 */
const reopen = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).click();

const tab = (page: Page, name: string) =>
  page.getByRole('tab', { name, exact: true }).filter({ visible: true });
const field = (page: Page) => page.getByPlaceholder(/^全球城市/);

/** What the picker handed over, the newest first. */
const picks = async (page: Page) => {
  // The field's absence shows that the picker has closed; the texts are read once and would not
  // wait for a late pick.
  await expect(field(page)).toHaveCount(0);
  const texts = await page.getByTestId('pick').allTextContents();
  return texts.map((text) => JSON.parse(text) as unknown);
};

test('a letter leads to its cities, and a pick is handed over once', async ({ page }) => {
  await openPicker(page, FLIGHT);
  await button(page, 'X').click();
  // The letter stands in the index too, so the last match is taken, the one above the cities.
  await expect(visibleText(page, /^X$/).last()).toBeInViewport();
  await doubleTap(page, button(page, '新巴尔虎右旗'));
  // The whole pick is compared, so a field that is lost or added fails here, not just a wrong
  // code.
  expect(await picks(page)).toEqual([
    {
      countryName: '中国',
      countryCode: 'CN',
      cityCode: 'XRQ',
      cityName: '新巴尔虎右旗',
      cityNameEn: 'XINBAERHUYOUQI',
      isDomestic: true,
      type: 'District',
    },
  ]);

  await reopen(page, FLIGHT);
  await button(page, 'Z').click();
  await expect(button(page, '郑州').last()).toBeInViewport();
  await button(page, '回到字母索引').click();
  await expect(button(page, 'X')).toBeInViewport();
  // Leaving by the back button must add nothing: the count stays at the one pick made above.
  await button(page, '返回').click();
  expect(await picks(page)).toHaveLength(1);

  await reopen(page, FLIGHT);
  // Once picked, the city stands in the history as well as under its letter, hence the first
  // match.
  await button(page, '新巴尔虎右旗').first().click();
  expect(await picks(page)).toHaveLength(2);
  await reopen(page, FLIGHT);
  // Deleting the only entry takes the whole section away, heading included.
  await doubleTap(page, button(page, '删除新巴尔虎右旗'));
  await expect(visibleText(page, '历史搜索')).toHaveCount(0);
  await expect(field(page)).toBeInViewport(); // nothing that moved below the finger was picked
});

test('the world by continents and countries', async ({ page }) => {
  await openPicker(page, FLIGHT);
  await tab(page, '国际城市/港澳台').click();
  for (const region of ['香港', '台湾', '澳门'])
    await expect(page.getByRole('heading', { name: region })).toBeVisible();
  await tab(page, '欧洲').click();
  // Scrolls down within Europe first; otherwise the next continent would begin at its top without
  // anything having to move it there.
  await page.getByRole('heading', { name: '保加利亚' }).scrollIntoViewIfNeeded();
  // The column of continents stays in sight, and leads back to the first country.
  await tab(page, '大洋洲').last().click();
  await expect(page.getByRole('heading', { name: '澳大利亚' })).toBeInViewport();
  await expect(button(page, '墨尔本')).toBeInViewport();
  // Two quick taps must leave the country unfolded: a second one that folded it again would hide
  // 堪培拉 from the next step.
  await doubleTap(page, button(page, '更多').first());
  await button(page, '堪培拉').click();
  expect(await picks(page)).toMatchObject([{ cityCode: 'CBR', isDomestic: false }]);
});

test('what is typed is text, and only what was found for it can be picked', async ({
  page,
  agency,
}) => {
  await agency.fault('/service/suggest', { delay: 1500, containing: '上海' });
  await openPicker(page, FLIGHT);
  await field(page).fill('上海');
  // Gives the search for 上海 time to leave before the text changes, so that there is a late answer
  // to be ignored.
  await page.waitForTimeout(500);
  await field(page).fill('new york (');
  await expect(button(page, /纽约/).first()).toBeVisible();
  // By now at least 500 + 1500 = 2000 ms have passed since 上海 was typed, more than the 1500 ms its
  // answer is held back.
  await page.waitForTimeout(1500);
  await expect(button(page, /上海/)).toHaveCount(0);

  // An unclosed bracket is an invalid regular expression, so marking the match in red works only
  // if the text is taken literally.
  await field(page).fill('(NYC');
  const mark = page.getByText('(NYC', { exact: true });
  await expect(mark.first()).toHaveCSS('color', 'rgb(217, 35, 43)');

  await agency.fault('/service/suggest', { kind: 'refuse', Msg: '稍后再试', times: 1 });
  // The characters & and # have a meaning in addresses and form data; the request checked below
  // must carry them unchanged.
  await field(page).fill('R&B #1');
  await expect(visibleText(page, '稍后再试')).toBeVisible();
  // A refused search also clears the results of the text before it, so nothing stale can be
  // picked.
  await expect(button(page, /纽约/)).toHaveCount(0);
  await button(page, '重试').click();
  await expect(visibleText(page, '查询不到数据')).toBeVisible();
  // The requests come newest first, so this is the one made by the retry.
  const [asked] = await agency.requests('/service/suggest');
  expect(asked).toMatchObject({ args: { keywords: 'R&B #1' } });
  // The second tap falls on the list that has come back, where it must neither open a city nor
  // focus the field.
  await doubleTap(page, button(page, '取消'));
  await expect(button(page, '广州').first()).toBeVisible();
  await expect(field(page)).not.toBeFocused();
});

test('a list that fails leaves the others alone', async ({ page, agency }) => {
  const failed = { kind: 'drop', times: 2 } as const;
  await agency.fault('/service/fastDataSource', failed);
  await agency.fault('BaseDest.DistrictByGoodType', { kind: 'refuse', Msg: '稍后再试', times: 1 });
  // The three faults hit separate sources, so each failure has to show, and be retried, in its own
  // place.
  await agency.fault('Article.SearchFullTextDestn', { kind: 'silence', containing: '"Hotel"' });
  await openPicker(page, HOTEL);
  await expect(visibleText(page, '无法获取位置')).toBeVisible();
  await button(page, '重试').click();
  await expect(button(page, '成都').first()).toBeVisible();
  await tab(page, '国际/港澳台').click();
  await expect(visibleText(page, '稍后再试')).toBeVisible();
  await button(page, '重试').last().click();
  await expect(tab(page, '非洲')).toBeVisible();

  await field(page).fill('北京');
  // The search must show cities and places although the hotel part of it is disturbed.
  await expect(button(page, /城市$/)).toBeVisible();
  await button(page, /国贸/).click();
  expect(await picks(page)).toMatchObject([{ type: 'Location', cityCode: 'CNBJS' }]);
});

test.describe('where the phone may be found', () => {
  // Applies to this group only; the hotel test above runs without a position and expects the
  // picker to say so.
  test.use({
    geolocation: { latitude: 23.13, longitude: 113.32 },
    permissions: ['geolocation'],
  });

  test('hotels are looked for around it', async ({ page }) => {
    await openPicker(page, HOTEL);
    await button(page, '更多热搜').click();
    // The title names the city that the coordinates lead to, so this also proves that the position
    // was used.
    const sheet = page.getByRole('dialog', { name: '广州酒店热搜' });
    await sheet.getByRole('button', { name: '展开' }).click();
    await sheet.getByRole('button', { name: '番禺万博' }).click();
    await reopen(page, HOTEL);
    await field(page).fill('云庭');
    await button(page, /云庭大酒店/)
      .first()
      .click();
    await reopen(page, HOTEL);
    await button(page, /附近$/).click();
    // Newest first: the place nearby was picked last, the hotel before it and the hot search at
    // the start.
    expect(await picks(page)).toMatchObject([
      { type: 'Location', address: '广州天河体育中心附近', isDomestic: true },
      { type: 'Hotel', HotelName: expect.stringContaining('云庭') as unknown },
      { type: 'Location', LocationName: '番禺万博', cityCode: 'CNCAN' },
    ]);
  });
});

test('it speaks Chinese in an English app, and Traditional where that is chosen', async ({
  page,
}) => {
  await page.goto('/dev');
  // English keeps the simplified 广州, and only 繁體 turns it into 廣州, title included.
  for (const [language, title, name] of [
    ['English', '选择目的地', '广州'],
    ['繁體', '選擇目的地', '廣州'],
  ] as const) {
    await tab(page, language).click();
    await page.getByRole('button', { name: /^地[点點]$/ }).click();
    await page.getByRole('button', { name: /^CityListNew$/ }).click();
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await expect(button(page, name).first()).toBeVisible();
    await button(page, '返回').click();
    // The first step back leaves the picker and this one the places page, which returns to where
    // the next language can be chosen.
    await page.getByRole('button', { name: '返回' }).filter({ visible: true }).click();
  }
});
