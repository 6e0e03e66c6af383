/*
 * Checks the film library from upload to deletion: who sees a film, what advisers do with it, and
 * how its file is stored and played. Records go through service calls and files through the film
 * service. A new file takes a fixed path: fetch a signature, upload, transcode, then save a record
 * that names the file. Two advisers act in turn, to show what belongs to one and what both share.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { day } from '../dates';
import { testAgency } from '../testing';

const agency = testAgency();

const adviser = { UserCode: '200001', PersonCode: '300001' };
const colleague = { UserCode: '200002', PersonCode: '300002' };

interface Row {
  ID: number;
  Title: string;
  UserCode: string;
  UserVideoFavouriteID: number | null;
  VideoDetail: object | null;
}

/**
 * Lists films as the given user sees them. The fields in asked come last and can replace the page
 * and its size.
 */
async function list(LoginUserCode: string, asked: object = {}) {
  const { RowCount, VideoList } = await agency.service('Channel.VideoByCondition', {
    PageCount: 1,
    PageSize: 100,
    LoginUserCode,
    ...asked,
  });
  return { RowCount, rows: VideoList as Row[] };
}
const titles = async (...asked: Parameters<typeof list>) =>
  (await list(...asked)).rows.map(({ Title }) => Title);

const detail = async (ID: number) =>
  (await agency.service('Channel.VideoByIDGet', { ID })).VideoDetail as Record<string, unknown>;

/** The film service, as a browser speaks to it. */
function films(path: string, init: RequestInit = {}, more: object = {}) {
  // Headers belong in more: those inside init would be overwritten, as headers is set after init
  // is spread.
  const headers = { ...agency.control.headers, ...more };
  return fetch(`${agency.url}/films${path}`, { ...init, headers });
}
/**
 * A signature comes from the agency itself, and uploads and covers are refused or accepted by it.
 */
const sign = async () => {
  const answer = await fetch(`${agency.url}/Article/GetSignature`);
  return ((await answer.json()) as { result: { SIG: string } }).result.SIG;
};
const film = readFileSync(join(__dirname, '../films/files/kansai.mp4'));
const cover = readFileSync(join(__dirname, '../posters/files/library/OSA-1.jpg'));
const send = (signature: string, body: Uint8Array<ArrayBuffer> = film) =>
  films('/upload?name=a.mp4', { method: 'POST', body }, { 'x-signature': signature });

/**
 * Uploads the sample film and adds its path without /films, because films puts that in front
 * again.
 */
async function upload() {
  const answer = (await (await send(await sign())).json()) as { VideoId: string; VideoURL: string };
  return { ...answer, path: new URL(answer.VideoURL).pathname.replace('/films', '') };
}
/**
 * The file ID goes as a form field, not as JSON.
 */
const transcode = (id: string) => agency.post('/Profile/Video/ConvertVodFile', `fileId=${id}`);

/**
 * Creates a film when ID is null and changes the one named otherwise. The default file, kansai,
 * can be saved without an upload; more comes last, so it can even put another adviser in as the
 * one who saves.
 */
const save = (more: object) =>
  agency.service('Channel.VideoCU', {
    ...adviser,
    ID: null,
    ChannelID: 1,
    FolderID: null,
    FileID: 'kansai',
    FileName: 'a.mp4',
    Title: '新片',
    Intro: '',
    ClassID: 2,
    UpLoadDate: `${day(0)} 12:00:00`,
    IsPublic: true,
    Labels: [],
    PlayStartDate: null,
    PlayEndDate: null,
    VideoAccessAuthoritys: [],
    IsAllowDownload: true,
    VideoRelateds: [],
    ...more,
  });

describe('the library', () => {
  // The four IDs of each row stand in the order of the expected counts, and the last of them is a
  // group without films.
  it.each([
    ['LabelID', [1901, 1902, 1903, 1904]],
    ['ClassID', [1, 2, 4, 5]],
    ['FolderID', [101, 102, 103, 104]],
  ])('has groups of 45, 5, 4 and no films by %s, for both advisers', async (field, ids) => {
    for (const { UserCode } of [adviser, colleague]) {
      const found = await Promise.all(
        ids.map((id) => list(UserCode, { [field]: id, IsPublish: true })),
      );
      expect(found.map(({ RowCount }) => RowCount)).toEqual([45, 5, 4, 0]);
    }
  });

  it('gives 21 films of one word by the page, each once', async () => {
    const pages = await Promise.all(
      [1, 2].map((PageCount) => list('200001', { Title: '攻略', PageCount, PageSize: 20 })),
    );
    // With 21 films, pages of 20 hold 20 and 1; 21 different IDs then show that no film came
    // twice.
    expect(pages.map(({ rows }) => rows.length)).toEqual([20, 1]);
    expect(new Set(pages.flatMap(({ rows }) => rows.map(({ ID }) => ID))).size).toBe(21);
  });

  it('finds films by their day and by who uploaded them', async () => {
    // From the first to the last second of today, as both ends are given with their time.
    const today = { StartDate: `${day(0)}T00:00:00`, EndDate: `${day(0)}T23:59:59` };
    expect((await list('200001', today)).RowCount).toBe(2);
    const own = (await list('200001', { IsOwnVideo: true })).rows;
    const others = (await list('200001', { IsOwnVideo: false })).rows;
    expect(new Set(own.map(({ UserCode }) => UserCode))).toEqual(new Set(['200001']));
    expect(others.some(({ UserCode }) => UserCode === '200001')).toBe(false);
    // Own films and those of others must add up to the full list, so no film may fall out of both.
    expect(own.length + others.length).toBe((await list('200001')).RowCount);
  });
});

describe('a film for some', () => {
  // Each row gives a title, the fields that limit access, and the users other than the owner who
  // may see the film.
  it.each<[string, object, string[]]>([
    ['仅自己', { IsPublic: false }, []],
    [
      'colleagues',
      { VideoAccessAuthoritys: [{ AccessOwnerTypeID: 6, AccessOwnerCode: '200002' }] },
      ['200002'],
    ],
    ['companies', { VideoAccessAuthoritys: [{ AccessOwnerTypeID: 7 }] }, ['500001']],
    ['a folder of a team', { ...colleague, FolderID: 105 }, ['200002']],
    ['later', { PlayStartDate: `${day(1)} 09:00`, PlayEndDate: `${day(2)} 09:00` }, []],
    [
      'now',
      { PlayStartDate: `${day(-1)} 09:00`, PlayEndDate: `${day(1)} 09:00` },
      ['200002', '200003', '500001'],
    ],
  ])('(%s) is seen by them, and always by its owner', async (Title, access, seenBy) => {
    const { ID } = await save({ Title, ...access });
    // The owner is read back from the film because a row may save it as the colleague, as the one
    // with the team folder does.
    const owner = (await detail(ID as number)).UserCode as string;
    for (const user of ['200001', '200002', '200003', '500001']) {
      const seen = (await titles(user)).includes(Title);
      // The user stands in the compared pair so that a failure tells whose view was wrong. The
      // owner sees the film in every row, even before it starts to play.
      expect([user, seen]).toEqual([user, user === owner || seenBy.includes(user)]);
    }
  });
});

describe('what an adviser does with a film', () => {
  const act = (method: string, who: typeof adviser, more: object = {}) =>
    agency.service(`Channel.${method}`, { VideoID: 5001, ...who, ...more });
  const vote = ({ UserCode }: typeof adviser, more: object) => ({
    VideoID: 5001,
    VoterUserCode: UserCode,
    VoteTypeID: 1,
    ...more,
  });

  it('counts likes once, and knows whose they are', async () => {
    // Read first, so that the test depends on the increase and not on the count the film starts
    // with.
    const before = (await detail(5001)).PlacetCount as number;
    // The taps run one after the other, and the second must not add to the count.
    for (let tap = 0; tap < 2; tap++)
      await agency.service('Channel.VideoVoteAdd', vote(adviser, { Action: 1 }));
    expect((await detail(5001)).PlacetCount).toBe(before + 1);
    const flags = [adviser, colleague].map((who) =>
      agency.service('Channel.CheckVideoVote', vote(who, { IP: '127.0.0.1' })),
    );
    expect(await Promise.all(flags)).toEqual([{ Flag: true }, { Flag: false }]);
  });

  it('keeps favourites for him alone, until he names the right one', async () => {
    // Gives the film's row among the favourites of this user, or undefined when it is not one of
    // them.
    const kept = async ({ UserCode }: typeof adviser) =>
      (await list(UserCode, { IsLoginUserFavorite: true })).rows.find(({ ID }) => ID === 5001);
    // Action 1 adds the favourite and returns its own ID, which is not that of the film. Action 3
    // needs this ID to remove it.
    const { ID } = await act('VideoFavouriteCD', adviser, { Action: 1, ID: null });
    expect(await kept(adviser)).toMatchObject({ UserVideoFavouriteID: ID });
    expect(await kept(colleague)).toBeUndefined();
    const refused = await act('VideoFavouriteCD', adviser, { Action: 3, ID: 1 });
    expect(refused).toMatchObject({ Msg: '收藏不存在' });
    await act('VideoFavouriteCD', adviser, { Action: 3, ID });
    expect(await kept(adviser)).toBeUndefined();
  });

  it('puts the last viewer first and the last comment last', async () => {
    const rows = { VideoID: 5001, PageSize: 100 };
    await act('VideoPlayAdd', colleague);
    const { VideoPlays } = await agency.service('Channel.VideoPlayByVideoID', rows);
    // The page is full, so the new view can only be seen here if it comes before older ones.
    expect(VideoPlays).toHaveLength(100);
    // An object with the key 0 checks the first row alone; an array would have to match in length
    // as well.
    expect(VideoPlays).toMatchObject({ 0: { UserCode: '200002', PersonName: '方志远' } });
    await act('VideoCommentAdd', colleague, { Content: '好看 <b>' });
    const { VideoComments } = await agency.service('Channel.VideoCommentByVideoID', rows);
    // The tag in the comment must come back exactly as it was typed.
    expect((VideoComments as object[]).at(-1)).toMatchObject({ Content: '好看 <b>' });
  });
});

describe('uploading', () => {
  const picture = Buffer.from(cover);

  // Each row has one fault only: a bad signature goes with a real film, and undefined makes the
  // test fetch a good signature for the bad bodies.
  it.each([
    ['a signature that was not given here', 'none', film],
    ['an empty file', undefined, new Uint8Array()],
    ['a picture', undefined, picture],
  ])('refuses %s', async (_, signature, body) => {
    const response = await send(signature ?? (await sign()), body);
    expect(response.status).toBe(400);
  });

  it('keeps a film with its cover, which plays once it is transcoded', async () => {
    const { VideoId, path } = await upload();
    // Until it is transcoded, the file can neither be played nor be saved as a film.
    expect((await films(path)).status).toBe(400);
    expect(await save({ FileID: VideoId })).toMatchObject({ Msg: '视频文件不存在或尚未转码' });
    // The cover is sent under the film's ID, before transcoding and with a signature of its own.
    await films(
      `/cover?id=${VideoId}`,
      { method: 'PUT', body: cover },
      { 'x-signature': await sign() },
    );
    await transcode(VideoId);

    const { ID } = await save({ FileID: VideoId, Title: '刚上传' });
    // The colleague's list begins with the newest film, so the one just saved must be its first
    // row.
    const [newest] = (await list('200002')).rows;
    expect(newest).toMatchObject({
      ID,
      Title: '刚上传',
      VideoDetail: { ImageUrl: expect.any(String) },
    });
    expect(await detail(ID as number)).toMatchObject({
      OutVideoDetail: { ImageVideo: { VideoUrls: [{ Definition: 30 }] } },
    });
  });

  const bytes = async (response: Response) => new Uint8Array(await response.arrayBuffer());

  it('plays from anywhere in the film', async () => {
    const { VideoId, path } = await upload();
    await transcode(VideoId);
    // Both ends of a Range count, so this asks for 1000 bytes; subarray leaves its end out and
    // therefore needs 2000.
    const part = await films(path, {}, { Range: 'bytes=1000-1999' });
    expect(part.status).toBe(206);
    expect(part.headers.get('content-range')).toBe(`bytes 1000-1999/${film.length}`);
    expect(film.subarray(1000, 2000).equals(await bytes(part))).toBe(true);
    // Without a Range the whole film must come, byte for byte.
    expect(film.equals(await bytes(await films(path)))).toBe(true);
  });

  it('refuses to make ready what it does not have', async () => {
    expect((await transcode('none')).status).toBe(400);
  });
});

it('saves a film for its owner alone', async () => {
  const { ID } = await save({ Title: '原题' });
  const refused = await save({ ...colleague, ID, Title: '改题' });
  expect(refused).toMatchObject({ Msg: '只能修改自己上传的视频' });
  // A file that does not exist must stop the whole change. As save fills in the title 新片, a
  // half-done change would show in the next check.
  expect(await save({ ID, FileID: 'none' })).toMatchObject({ Code: -1 });
  expect(await detail(ID as number)).toMatchObject({ Title: '原题' });
  expect(await save({ ID, Title: '改题' })).toEqual({ ID });
  expect(await detail(ID as number)).toMatchObject({ Title: '改题' });
  await agency.service('Channel.VideoDelete', { ID });
  // Deleting again finds nothing, which shows that the first call removed the film.
  expect(await agency.service('Channel.VideoDelete', { ID })).toMatchObject({ Msg: '视频不存在' });
});
