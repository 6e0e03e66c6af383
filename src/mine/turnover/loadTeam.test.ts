/*
 * Checks which rows loadTeam builds and which reports it asks for, with requests, faces and user
 * code mocked; the signed-in user is 'me'. Rows are compared as texts like 'peer 0', which show
 * the level after loadTeam has changed it.
 */
import { facePathsOf } from '@/net/services/faces';
import { loadTeam } from './loadTeam';
import { priceAnalysisGet } from './requests';

jest.mock('./requests', () => ({ priceAnalysisGet: jest.fn() }));
jest.mock('@/net/services/faces', () => ({ facePathsOf: jest.fn() }));
jest.mock('@/net/staffInfo', () => ({
  loadUserCode: () => Promise.resolve('me'),
}));

const report = jest.mocked(priceAnalysisGet);
const entry = (UserCode: string, Lev: number) => ({
  UserCode,
  Lev,
  StaffName: UserCode,
  TotalAmount: 1,
  NetGrossProfitAmountTotal: 1,
});
const load = async () => {
  const rows = await loadTeam(new AbortController().signal);
  return rows.map((row) => row.map(({ UserCode, Lev }) => `${UserCode} ${Lev}`));
};

// The reset also drops recorded calls, so calls[0] further down belongs to its own test.
beforeEach(() => {
  report.mockReset();
  jest.mocked(facePathsOf).mockResolvedValue(new Map());
});

// In the report of 'boss', 'peer' has level 1 and comes out as 0, while 'me' is dropped there,
// being in the own report already. Levels 3 and -3 share the last row.
it('shows peers once, from the report of the first superior, and all far levels below', async () => {
  report
    .mockResolvedValueOnce({
      PriceAnalysis: [
        entry('far', 3),
        entry('me', 0),
        entry('boss', -1),
        entry('other boss', -1),
        entry('below', 1),
        entry('top', -2),
        entry('farther', -3),
      ],
    })
    .mockResolvedValueOnce({
      PriceAnalysis: [entry('top', -1), entry('boss', 0), entry('me', 1), entry('peer', 1)],
    });
  expect(await load()).toEqual([
    ['top -2'],
    ['boss -1', 'other boss -1'],
    ['me 0', 'peer 0'],
    ['below 1'],
    ['far 3', 'farther -3'],
  ]);
  expect(report.mock.calls.map(([request]) => request?.UserCode)).toEqual(['me', 'boss']);
});

it('is nobody, and no failure, when the report is empty', async () => {
  report.mockResolvedValue({});
  expect(await load()).toEqual([]);
});

// The end is the first day of the next month, so December reaches into the next year.
it.each([
  ['2027-01-31T23:30:00', '2027-01-01', '2027-02-01'],
  ['2027-12-05T08:00:00', '2027-12-01', '2028-01-01'],
])('asks at %s for the whole month', async (now, RNStartDate, RNEndDate) => {
  jest.useFakeTimers({ now: new Date(now), doNotFake: ['setTimeout', 'clearTimeout'] });
  report.mockResolvedValue({});
  await load();
  // Comes before the expectation, so real timers return even if that fails.
  jest.useRealTimers();
  expect(report.mock.calls[0]![0]).toMatchObject({ RNStartDate, RNEndDate });
});
