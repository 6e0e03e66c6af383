/*
 * Checks posters, the picture library and QR codes by asking the agency as an adviser's page
 * would. Lists and changes go through service calls, while pictures are fetched over HTTP and
 * compared as bytes or decoded as QR codes. The tests share one agency object and use two
 * advisers, so that what one of them does can be checked against what the other sees.
 */
import { isoTime } from '../dates';
import { qrCodeIn } from '../qrCodeIn';
import { testAgency } from '../testing';

const agency = testAgency();

/** A picture as a page asks for it that only has the address. */
async function picture(address: string) {
  // The address may be whole or only a path. Just its path is kept and put behind the agency's own
  // URL, so an address that names another host is still fetched here, and a query is dropped.
  const { pathname } = new URL(address, agency.url);
  const response = await fetch(agency.url + pathname, {
    headers: { Origin: 'http://localhost:8081' },
  });
  // Without this header naming the asking origin, a browser would not let a page on that origin
  // read the bytes.
  expect(response.headers.get('access-control-allow-origin')).toBe('http://localhost:8081');
  return new Uint8Array(await response.arrayBuffer());
}

interface Poster {
  ID: number;
  Title: string;
  StartDate: string;
  EndDate: string;
  IsShare: boolean | number | null;
  ImagePath: string;
}
const adviser = { UserCode: '200001', StaffCode: '300001' };
const colleague = { UserCode: '200002', StaffCode: '300002' };

/**
 * Asks for the first page of up to 100 posters. As more is spread last, it can replace any
 * default, such as the page size.
 */
async function list(UserCode: string, PosterCategoryID = 2, more: object = {}) {
  const args = { UserCode, PosterCategoryID, PageSize: 100, PageCount: 1, ...more };
  const { RowCount, UserPosterList } = await agency.service(
    'Channel.UserPosterListByUserCode',
    args,
  );
  return { RowCount, posters: UserPosterList as Poster[] };
}

describe('daily posters', () => {
  const create = (...UserPosters: object[]) =>
    agency.service('Channel.UserPosterBatchCreate', { UserPosters });

  // Each category must offer all three states, so that a page has something to show under each of
  // them.
  it.each([1, 2, 3, 4, 6, 7])('of category %i run, come and have ended', async (category) => {
    const now = isoTime();
    const { posters } = await list('200002', category);
    // The times are compared as text, which gives the order of time only while both sides are
    // written in the same ISO form. A poster that begins or ends exactly now counts as running.
    const states = posters.map(({ StartDate, EndDate }) =>
      EndDate < now ? 'ended' : StartDate > now ? 'coming' : 'running',
    );
    expect(posters.length).toBeGreaterThanOrEqual(9);
    expect(new Set(states)).toEqual(new Set(['ended', 'coming', 'running']));
  });

  it('are made once, for one adviser, and only until they end', async () => {
    // The exclamation mark only quiets the type checker: a poster that is not in the list still
    // comes back as undefined.
    const stateOf = async ({ UserCode }: typeof adviser, id: number) =>
      (await list(UserCode)).posters.find(({ ID }) => ID === id)!;
    // Null says that the adviser has not made this poster yet; once made, it turns to false.
    expect(await stateOf(adviser, 8197)).toMatchObject({ IsShare: null });
    // Relies on the order of the list, whose last poster must be one that has ended.
    const ended = (await list('200002')).posters.at(-1)!.ID;

    // One that is over stops the others too.
    const refused = await create({ ...adviser, PosterID: 8197 }, { ...adviser, PosterID: ended });
    expect(refused).toEqual({ Code: -1, Msg: '海报已过期，无法生成' });
    // The batch is all or nothing: 8197 is still running, yet it was not made along with the
    // refused one.
    expect(await stateOf(adviser, 8197)).toMatchObject({ IsShare: null });

    await create({ ...adviser, PosterID: 8197 }, { ...adviser, PosterID: 8198 });
    const made = await stateOf(adviser, 8197);
    expect(made).toMatchObject({ IsShare: false, UserPosterCreateDate: expect.any(String) });
    expect(await stateOf(colleague, 8197)).toMatchObject({ IsShare: null });

    // Making it a second time must leave the whole row as it was, its creation date included.
    await agency.service('Channel.UserPosterAdd', { ...adviser, PosterID: 8197 });
    expect(await stateOf(adviser, 8197)).toEqual(made);
  });
});

describe('own posters', () => {
  const save = (Title: string, ImagePath: unknown) =>
    agency.service('Channel.PosterCU', {
      PosterCategoryID: 5,
      ImagePath,
      UserCode: '200001',
      StaffCode: 'S0001',
      Title,
      PlatFormID: 3,
    });

  it('are kept with their picture, the newest first, for nobody else', async () => {
    // The bytes of a served QR code give the upload a real picture to work with.
    const bytes = await picture('/posters/codes/aHR0cDovL2E.png');
    const { Path } = await agency.service('Base.ImageUpload', {
      BucketName: 'kov-share',
      ImageBytes: Buffer.from(bytes).toString('base64'),
    });
    // The order matters, since the one saved last has to lead the list. PosterCU only returns the
    // ID, and UserPosterAdd then makes the poster for the adviser.
    for (const Title of ['上午', '下午']) {
      const { ID } = await save(Title, Path);
      await agency.service('Channel.UserPosterAdd', { ...adviser, PosterID: ID });
    }
    const { posters } = await list('200001', 5, { PosterUserCode: '200001', PageSize: 2 });
    // Matching against an array also checks its length, so exactly two rows must come back.
    expect(posters).toMatchObject([
      { Title: '下午', IsShare: false, ImagePath: Path },
      { Title: '上午' },
    ]);
    expect((await list('200002', 5, { PosterUserCode: '200002' })).posters).toEqual([]);
    // The one path that the upload returned has to give the same bytes under each of the three
    // picture hosts.
    for (const host of ['posters', 'faces', 'resources']) {
      const { headers } = agency.control;
      const response = await fetch(`${agency.url}/${host}${Path as string}`, { headers });
      expect(Buffer.from(await response.arrayBuffer())).toEqual(Buffer.from(bytes));
    }
  });

  it('need a picture', async () => {
    // A path at which nothing was uploaded is refused with Code -1.
    expect(await save('无图', '/none.png')).toMatchObject({ Code: -1 });
  });
});

describe('the library', () => {
  interface Label {
    LabelID: number;
    LabelName: string;
  }
  type LabelType = { LabelTypeID: number; LabelInfos: Label[] };
  const period = { StartDate: '2016-11-19T00:00:00', EndDate: '2030-01-10T00:00:00' };

  it('gives the pictures of a label by the page', async () => {
    const { LabelTypeInfos } = await agency.service('Channel.LabelInfoGetAll', {});
    const { LabelTypeID, LabelInfos } = (LabelTypeInfos as LabelType[])[0]!;
    // The label is looked up by its name, so the test does not depend on its number.
    const { LabelID } = LabelInfos.find(({ LabelName }) => LabelName === '国内')!;
    const pages = await Promise.all(
      [1, 2, 3].map((PageCount) =>
        agency.service('Channel.MaterialLibraryByCondition', {
          ...period,
          PageSize: 10,
          PageCount,
          FileTypeID: 1,
          LabelTypeID,
          LabelID,
        }),
      ),
    );
    const rows = pages.map(({ MaterialLibraryList }) => MaterialLibraryList as object[]);
    // There are 21 pictures, so pages of 10 hold 10, 10 and 1.
    expect(rows.map(({ length }) => length)).toEqual([10, 10, 1]);
    // Rows are compared as JSON because a Set tells objects apart by identity. As many different
    // rows as RowCount means that none was repeated or lost between pages.
    expect(new Set(rows.flat().map((row) => JSON.stringify(row))).size).toBe(pages[0]!.RowCount);
  });

  it('gives all of a district, films too', async () => {
    // No FileTypeID is given, so pictures and films both come, here exactly one of each.
    const { MaterialLibraryList } = await agency.service('Channel.MaterialLibraryByCondition', {
      ...period,
      PageSize: 1000,
      Condition: '海南',
    });
    expect(MaterialLibraryList).toMatchObject([{ FileTypeID: 1 }, { FileTypeID: 2 }]);
  });
});

describe('a QR code', () => {
  const create = (Url: string) => agency.rest('Base.CreateRoute', { Url, CreateQRCode: true });

  it('leads to the page that was asked for', async () => {
    // The Chinese characters, the query and the !120 at the end must all come back from the code
    // unchanged.
    const Url = 'https://site.example/homepage/adviserHome/200001?from=海报&size=!120';
    const { QRCode } = (await create(Url)).Result as { QRCode: string };
    expect(qrCodeIn(await picture(QRCode))).toBe(Url);
  });

  it('of his own stands with the adviser who has uploaded one', async () => {
    // Asks two services for the same adviser, as his WeChat code comes with the employee and his
    // Douyin code with the account. Only the first entry of each answer is read.
    const codesOf = async (...UserCodes: string[]) => {
      const { Employees } = await agency.service('CRM.EmployeeGet', { UserCodes });
      const { AccountInfos } = await agency.service('CRM.AccountInfoByUserCode', { UserCodes });
      const [{ WXOriginalUrl }] = Employees as [{ WXOriginalUrl: string }];
      const [{ DYOriginalURL }] = AccountInfos as [{ DYOriginalURL: string }];
      return [WXOriginalUrl, DYOriginalURL];
    };
    const [weChat, douyin] = await codesOf('200001');
    expect(qrCodeIn(await picture(`/posters/${weChat}`))).toMatch(/200001\?from=wechat$/);
    // The code must still be readable when it is asked for with the !120 suffix.
    expect(qrCodeIn(await picture(`/posters/${douyin}!120`))).toMatch(/200001\?from=douyin$/);
    expect(await codesOf('200002')).toEqual(['', '']);
  });

  // Refused are two schemes that lead to no web page, a path without a host, and a scheme with
  // nothing after it.
  it.each(['javascript:alert(1)', 'tel:110', '/homepage', 'https://'])('refuses %s', async (Url) =>
    expect(await create(Url)).toMatchObject({ Code: 1, Msg: expect.stringContaining('Url') }),
  );
});
