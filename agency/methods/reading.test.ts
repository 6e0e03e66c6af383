/*
 * Checks what can be read: articles and travel plans through REST calls, and the pages and the
 * trip search of the site as HTML. The lists come from the agency's own address and the pages from
 * siteUrl, so the IDs of the first must lead somewhere on the second.
 */
import { testAgency } from '../testing';

const agency = testAgency();

interface Item {
  ID: string | number;
  Title: string;
}
interface Found {
  RowCount: number;
  ArticleList: Item[];
  TravelFormulaInfos: Item[];
}

/**
 * Fields in more replace the defaults, so a test names only what it changes.
 */
const articles = async (more: object = {}) => {
  const args = { Title: null, ArticleAccessAuthorityIDs: '1', PageCount: 1, PageSize: 10, ...more };
  return (await agency.rest('Knowledge.ArticleListGetForMobile', args)).Result as Found;
};
const plans = async (more: object = {}) => {
  const args = { Title: null, UserCode: '200001', PageCount: 1, PageSize: 100, ...more };
  return (await agency.rest('Knowledge.TravelFormulaByCondition', args)).Result as Found;
};
const titles = (items: Item[]) => items.map(({ Title }) => Title);

it('articles come by the page and are found by a word of their title', async () => {
  // Three full pages make 30 articles, and a page past the end is empty instead of an error.
  const pages = await Promise.all([1, 2, 3, 4].map((PageCount) => articles({ PageCount })));
  expect(pages.map(({ ArticleList }) => ArticleList.length)).toEqual([10, 10, 10, 0]);
  expect(new Set(pages.flatMap(({ ArticleList }) => titles(ArticleList))).size).toBe(30);
  expect(await articles({ Title: '极光' })).toMatchObject({
    RowCount: 1,
    ArticleList: [{ AreaLists: [{}, { ReferTypeID: 1, DisplayName: '雷克雅未克' }] }],
  });
});

it('drafts and past journeys are left out where only what can be booked is wanted', async () => {
  const all = titles((await plans()).TravelFormulaInfos);
  const open = titles((await plans({ IsPublish: true, Effectiveness: true })).TravelFormulaInfos);
  // The two that drop out are those that fail at least one of the two conditions.
  expect(all.filter((title) => !open.includes(title))).toEqual(['东京赏樱五日', '迪拜亲子六日']);
});

it('each article and each published plan has its page', async () => {
  const { ArticleList } = await articles({ PageSize: 100 });
  const { TravelFormulaInfos } = await plans({ IsPublish: true });
  const addresses = [
    ...ArticleList.map(({ ID }) => `/Weixin/Article/${ID}`),
    ...TravelFormulaInfos.map(({ ID }) => `/Travelplan/Detail/${ID}`),
  ];
  const pages = await Promise.all(addresses.map((path) => fetch(agency.siteUrl + path)));
  // Comparing the addresses that failed with an empty list makes a failure name them.
  expect(pages.filter(({ ok }) => !ok).map(({ url }) => url)).toEqual([]);
  expect(await pages[0]!.text()).toContain(ArticleList[0]!.Title);
});

it('journeys are found by all words that were typed', async () => {
  const search = async (q: string) => {
    const page = await fetch(`${agency.siteUrl}/Trips/SearchTrips?${new URLSearchParams({ q })}`);
    // Picks the text right after each b tag; match gives null, not an empty list, when there is
    // none.
    return (await page.text()).match(/(?<=<b>)[^<]+/g);
  };
  // Spare blanks are ignored, and the title found lacks 亲子, so more than titles is searched.
  expect(await search(' 海岛  亲子 ')).toEqual(['新马海岛六日']);
  expect(await search('<b>')).toBeNull();
});
