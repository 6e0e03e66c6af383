/*
 * Checks which posters are made while a list loads and what the rows say afterwards. Both requests
 * are mocked with promises that stay open until a test answers them, so a test sets the order in
 * which the replies arrive.
 */
import { DailyPosters, stateOf } from './DailyPosters';

/**
 * Calls in the order they were made; `answer` settles the one it belongs to.
 */
const asked: { posters: { PosterID: number }[]; answer: (reply: object | null) => void }[] = [];
const listed: { category: number; answer: (rows: object[]) => void }[] = [];

jest.mock('../requests', () => ({
  userPosterList: ({ PosterCategoryID }: { PosterCategoryID: number }) =>
    new Promise((resolve) =>
      listed.push({
        category: PosterCategoryID,
        answer: (UserPosterList) => resolve({ RowCount: 4, UserPosterList }),
      }),
    ),
  userPosterBatchCreate: ({ UserPosters }: { UserPosters: { PosterID: number }[] }) =>
    new Promise((answer) => asked.push({ posters: UserPosters, answer })),
}));

const poster = (ID: number, EndDate: string, IsShare: boolean | null = null) => ({
  ID,
  StartDate: '2020-01-01T00:00:00',
  EndDate,
  IsShare,
});
const PAST = '2020-01-02T00:00:00';
const FUTURE = '2999-01-01T00:00:00';
/**
 * Lets the promise callbacks that are already waiting run first.
 */
const settle = () => new Promise(setImmediate);
const adviser = { UserCode: 'A', PersonCode: 'P' };

beforeEach(() => {
  asked.length = 0;
  listed.length = 0;
});

/**
 * Only 1 and 4 can be made: 2 has expired, and 3 counts as made, since its `IsShare` is false and
 * not null.
 */
const rows = [poster(1, FUTURE), poster(2, PAST), poster(3, FUTURE, false), poster(4, FUTURE)];

// An empty object is still a reply, so 1 and 4 become made; null leaves them as they came.
test.each([
  [{}, ['海报已生成', '海报已过期，无法生成', '海报已生成', '海报已生成']],
  [null, ['海报可生成', '海报已过期，无法生成', '海报已生成', '海报可生成']],
])('posters that are still valid are made with one request, answered %j', async (reply, states) => {
  const posters = new DailyPosters(adviser, null);
  void posters.list.reload();
  listed[0]!.answer(rows);
  await settle();
  expect(asked.map((one) => one.posters)).toEqual([
    [1, 4].map((PosterID) => ({ UserCode: 'A', StaffCode: 'P', PosterID })),
  ]);
  // The rows are held back until the request that makes them is answered.
  expect(posters.list.rows).toEqual([]);
  asked[0]!.answer(reply);
  await settle();
  expect(posters.list.rows.map(stateOf)).toEqual(states);
});

test('the late posters of another tab take nothing from those that are being made', async () => {
  const posters = new DailyPosters(adviser, null);
  posters.choose(0);
  posters.choose(1);
  // The second tab answers first, and the first tab's rows come too late to be shown.
  listed[1]!.answer([poster(5, FUTURE)]);
  await settle();
  listed[0]!.answer(rows);
  await settle();
  asked.forEach(({ answer }) => answer({}));
  await settle();
  expect(posters.list.rows.map(stateOf)).toEqual(['海报已生成']);
});
