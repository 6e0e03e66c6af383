/*
 * Checks the music library through its services and over HTTP, and the scores by plain
 * calculation. `list`, `downloads` and `save` wrap the services, and the rows that `list` returns
 * feed the later steps: they become download records, and their paths are fetched. The numbers
 * expected here follow from the catalogue, so adding a track or a song changes them.
 */
import { testAgency } from '../testing';
import { barsOf, scores } from './scores';

const agency = testAgency();

interface Track {
  ID: number;
  MusicName: string;
  Labels: { Name: string }[];
  MusicDetails: { Url: string }[];
}

async function list(asked: object = {}) {
  const { TotalResults, Musics } = await agency.service('MusicXSer.MusicGets', {
    PageSize: 30,
    PageNo: 0,
    Keywords: '',
    ...asked,
  });
  return { TotalResults, rows: Musics as Track[] };
}
const downloads = async (UserCode: string, PageNo = 0) =>
  (await agency.service('MusicXSer.MusicDownloadRecordGets', { PageSize: 30, PageNo, UserCode }))
    .MusicDownloadRecords as object[];
const save = (record: object) =>
  agency.service('MusicXSer.MusicDownloadRecordSave', { UserCode: '200002', ...record });

test('a second page of tracks follows the first, and word and genre choose together', async () => {
  const [first, second] = [await list(), await list({ PageNo: 1 })];
  expect(first).toMatchObject({ TotalResults: 40 });
  const all = [...first.rows, ...second.rows];
  // Forty different IDs out of 30 and 10 rows show that the pages neither overlap nor leave a gap.
  expect(new Set(all.map(({ ID }) => ID)).size).toBe(40);
  expect(all.filter(({ MusicDetails }) => MusicDetails.length === 0)).toHaveLength(1);
  expect(all.filter(({ Labels }) => Labels.length === 0)).toHaveLength(1);

  const rock = await list({ Labels: [197] });
  expect(new Set(rock.rows.map(({ Labels }) => Labels[0]!.Name))).toEqual(new Set(['摇滚']));
  const names = async (Labels?: number[]) =>
    (await list({ Keywords: '一', Labels })).rows.map(({ MusicName }) => MusicName);
  expect(await names()).toEqual(expect.arrayContaining(['周末的第一班车', '一号公路']));
  // The word is sought in names alone: 登顶 is rock too and has 一 in its introduction, yet must not
  // appear.
  expect(await names([197])).toEqual(['一号公路', '最后一公里']);
});

test('downloads are kept for the one who made them, the latest first, also twice', async () => {
  // The two latest tracks both have a genre and a file, which `record` takes for granted.
  const [track, other] = (await list()).rows as [Track, Track];
  const record = ({ ID, MusicName, Labels, MusicDetails }: Track) => ({
    MusicID: ID,
    MusicName,
    LabelName: Labels[0]!.Name,
    MusicUrl: MusicDetails[0]!.Url,
  });
  for (const one of [track, other, track]) await save(record(one));
  const { MusicName, Labels } = track;
  // The array must match in length too, so the repeated track stays a record of its own.
  expect(await downloads('200002')).toMatchObject([
    { MusicName, Labels },
    { MusicName: other.MusicName },
    { MusicName },
  ]);
  expect(await downloads('200004')).toEqual([]);
  // Page 1 is the second page: 30 records lie before these five.
  expect(await downloads('200003', 1)).toHaveLength(5);
  expect(await save({ ...record(track), MusicUrl: '/../settings.ts' })).toMatchObject({
    Msg: '音乐文件不存在',
  });
});

test('every track and background track plays from any place on, also for a page', async () => {
  const { rows } = await list({ PageSize: 40 });
  const files = new Set(rows.flatMap(({ MusicDetails }) => MusicDetails.map(({ Url }) => Url)));
  // Many tracks share a song, and the one without a file adds nothing.
  expect(files.size).toBe(12);
  const headers = { Range: 'bytes=1000-1999', Origin: 'http://localhost:8081' };
  const background = ['001', '012', '041'].map((end) => `/background/New%20Composition${end}.mp3`);
  for (const path of [...files, ...background]) {
    const part = await fetch(`${agency.url}/music${path}`, { headers });
    expect([path, part.status]).toEqual([path, 206]);
    expect(Object.fromEntries(part.headers)).toMatchObject({
      'content-type': 'audio/mpeg',
      'content-length': '1000',
      'access-control-allow-origin': 'http://localhost:8081',
    });
  }
  // The encoded slash keeps `fetch` from resolving the two dots itself, so the path reaches the
  // server as written.
  for (const path of ['/background/New%20Composition042.mp3', '/none.mp3', '/..%2fmake.ts'])
    expect((await fetch(`${agency.url}/music${path}`)).status).toBe(404);
  await agency.control.fault('/music/weekend.mp3', { kind: 'status500', times: 1 });
  const { headers: own } = agency.control;
  const failed = await fetch(`${agency.url}/music/weekend.mp3`, { headers: own });
  expect(failed.status).toBe(500);
});

test.each(scores)('$song: the melody agrees with its chords', (score) => {
  for (const [index, { chord, melody }] of barsOf(score).entries()) {
    // Only notes that begin on the first beat count, and in bars of four also those on the third.
    const heavy = melody.filter(({ at }) => at === 0 || (!score.beats && at === 2));
    // Octaves do not matter: 62 against 74 leaves -0, which equals 0.
    const strange = heavy.filter(({ pitch }) => !chord.some((one) => (one - pitch) % 12 === 0));
    expect([index, strange]).toEqual([index, []]);
  }
});
