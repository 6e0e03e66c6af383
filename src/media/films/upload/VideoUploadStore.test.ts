/*
 * Checks the store by what it sends to the server. The requests are replaced by fixed answers, and
 * `open` builds a store, for a stored film or a new one, and waits until its lists have arrived. A
 * test then edits the store, and `publish` returns the request that was saved last. The texts kept
 * after a failure outlive a single store, so the tests share them as well as `saved`.
 */
import dayjs from 'dayjs';
import type { VideoDetail, VideoSaveRequest } from '../records';
import { VideoUploadStore } from './VideoUploadStore';

/**
 * Grows over all tests and is not emptied, so only its last entry belongs to the current one.
 */
const saved: VideoSaveRequest[] = [];
/**
 * Jest moves the mocks above the other code and lets their factories use outer names only if these
 * begin with "mock". The arrow function in the factory reads this one at the call, when it is set.
 */
const mockSave = jest.fn((request: VideoSaveRequest) => {
  saved.push(request);
  return Promise.resolve({});
});
const mockOrder = {
  Nr: 'TK2',
  Provider: '全日空',
  AirwaysTitle: '一二三四五六七八九十一二三四五六',
  SaleDateStart: '2027-03-01T00:00:00',
  FileInfoID: 'order-2',
};
// Enough as long as no test lets go of a film: one that calls `takeFilm` or `release` on a new
// film needs a `releaseFilm` here.
jest.mock('@/platform/films', () => ({}));
jest.mock('../requests', () => ({
  videoCU: (request: VideoSaveRequest) => mockSave(request),
  labelMTRGetAllV2: () =>
    Promise.resolve({ LabelMTRList: [1, 2].map((ID) => ({ ID, Name: `标签${ID}` })) }),
  folderByUserCode: () => Promise.resolve({ FolderList: [{ ID: 7, Name: '第一个' }] }),
  fileInfoBasic: ({ Condition }: { Condition: string }) =>
    Promise.resolve({ FileInfos: Condition === '没有' ? [] : [mockOrder] }),
}));

const UserInfo = { UserCode: '200001', PersonCode: '300001' };
const film: VideoDetail = {
  ID: 5,
  Title: '旧标题',
  Intro: '介绍',
  ClassID: 14,
  ClassName: '其它',
  IsAllowDownload: false,
  IsPublic: true,
  FileID: 'file',
  FileName: 'a.mp4',
  FolderID: 9,
  PlayStartDate: '2027-01-01T08:00:30',
  PlayEndDate: null,
  // Two kinds, which this page could not save by itself.
  VideoAccessAuthoritys: [{ AccessOwnerTypeID: 7 }, { AccessOwnerTypeID: 8 }],
  VideoLabels: [
    { LabelID: 2, LabelName: '标签2' },
    { LabelID: 99, LabelName: '不再热门' },
  ],
  VideoRelateds: [
    { ID: 3, RelateOwnerTypeID: 1, RecordID: 'order-1', DisplayName: '(国航) 去年的票单' },
  ],
};

async function open(stored?: Partial<VideoDetail>) {
  const VideoInfo = stored
    ? { ...film, ...stored }
    : { uri: 'blob:1', path: 'blob:1', fileName: 'b.mp4' };
  const store = new VideoUploadStore({ VideoInfo, UserInfo, isEdit: !!stored });
  store.load();
  // Lets the promises of the mocked requests settle, so the labels, orders and folders are there
  // before the test goes on.
  await new Promise(setImmediate);
  return store;
}

/** What an edit sends that keeps its file. */
async function publish(store: VideoUploadStore) {
  await store.publish();
  return saved.at(-1)!;
}

// Folder 9 and label 99 are in none of the loaded lists and must still be sent. The start keeps
// its 30 seconds because it was not touched.
test('an edit changes only what the adviser has changed', async () => {
  const store = await open({});
  store.edit({ videoTitle: '新标题' });
  expect(await publish(store)).toMatchObject({
    ID: 5,
    FolderID: 9,
    FileID: 'file',
    FileName: 'a.mp4',
    Title: '新标题',
    Intro: '介绍',
    ClassID: 14,
    IsPublic: true,
    IsAllowDownload: false,
    Labels: film.VideoLabels,
    PlayStartDate: '2027-01-01T08:00:30',
    PlayEndDate: null,
    VideoAccessAuthoritys: film.VideoAccessAuthoritys,
    VideoRelateds: [{ ...film.VideoRelateds![0], ID: 0 }],
  });
});

const staff = (AccessOwnerCode: string) => ({ AccessOwnerTypeID: 6, AccessOwnerCode });

test.each([
  ['for himself', { isPublic: false }, [staff('200001')]],
  ['for everybody', { groups: [] }, []],
  // As somebody has published it elsewhere.
  ['for two kinds of customers', {}, [{ AccessOwnerTypeID: 7 }]],
  [
    'for colleagues',
    { groups: ['内部员工', '企业客户'], internalStaff: ['2', '3'] },
    [staff('2'), staff('3')],
  ],
] as const)('a film %s', async (_, audience, access) => {
  // One stored kind instead of the two of `film`: else the case with both groups could count as
  // unchanged and send the stored list back.
  const store = await open({ VideoAccessAuthoritys: [{ AccessOwnerTypeID: 8 }] });
  store.editAudience({ groups: ['企业客户', '同行客户'], ...audience });
  expect((await publish(store)).VideoAccessAuthoritys).toEqual(access);
});

// The afternoon matters: a 12-hour format would save 15:30 as 03:30.
test('a period is saved to the minute, in the afternoon too', async () => {
  const store = await open({ PlayStartDate: null });
  expect(store.allTimePlayer).toBe(true);
  store.edit({ allTimePlayer: false, startDate: dayjs('2027-02-01 15:30') });
  expect((await publish(store)).PlayStartDate).toBe('2027-02-01 15:30');
});

test('a film is dated by the clock in China, wherever the phone is', async () => {
  const store = await open({});
  // 20:00 UTC on 1 January is 04:00 on the 2nd in China. The value holds for one call only, so it
  // is set after `open`, which reads the clock too.
  jest.spyOn(Date, 'now').mockReturnValueOnce(Date.UTC(2027, 0, 1, 20));
  expect((await publish(store)).UpLoadDate).toBe('2027-01-02 04:00:00');
});

test('an order is held once, whatever is searched for, and saved with a short title', async () => {
  // Without stored orders, `offersOrders` can only come from the search.
  const store = await open({ VideoRelateds: [] });
  expect(store.offersOrders).toBe(true);
  store.toggleOrder(store.foundOrders[0]!);
  await store.getTicketOrder();
  expect(store.isChosen(store.foundOrders[0]!)).toBe(true);
  // This search finds nothing, yet the offer stays and the chosen order is saved.
  store.edit({ ticketOrderNr: '没有' });
  await store.getTicketOrder();
  expect(store.offersOrders).toBe(true);
  // The title has 16 characters; the first 15 are kept, followed by the dots.
  const DisplayName = '(全日空) 一二三四五六七八九十一二三四五... (2027.03.01)';
  expect((await publish(store)).VideoRelateds).toEqual([
    { ID: 0, RelateOwnerTypeID: 1, RecordID: 'order-2', DisplayName },
  ]);
  store.toggleOrder(mockOrder);
  expect(store.selectTicketOrder).toEqual([]);
});

test('what was written about a film is there again until it is saved', async () => {
  const texts = { videoTitle: '新标题', videoDescribe: '新介绍' };
  const store = await open({});
  store.edit(texts);
  mockSave.mockRejectedValueOnce(new Error('no network'));
  await expect(store.publish()).rejects.toThrow();
  // The texts are kept per adviser and film, so film 6 doesn't get those of film 5.
  expect(await open({ ID: 6 })).toMatchObject({ videoTitle: film.Title });
  const again = await open({});
  expect(again).toMatchObject(texts);
  // The successful save drops the kept texts, so the next store shows the stored ones.
  await again.publish();
  expect(await open({})).toMatchObject({ videoTitle: film.Title, videoDescribe: film.Intro });
});

test('a new film goes into the first folder unless the adviser says otherwise', async () => {
  // No stored film means a new one, whose folder is the first loaded, 7.
  const store = await open();
  expect(store.shownFolder).toBe(7);
});
