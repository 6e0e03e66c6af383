/*
 * Sends usage events through `Analytics.invoke` to a test agency and checks what that agency
 * recorded. A spy passes each request on to the real `fetch` with the sandbox header added.
 * `invoke` ends without waiting for its request, so the tests wait for the spy's results before
 * they ask the agency for its records. `FromURL`, the signed-in user and the spies are shared by
 * all tests, which is why they are reset before each one.
 */
import { globals, storage } from '@/globals';
import { device } from '@/platform/device';
import { settings } from '@/settings';
import { startTestAgency } from '../../agency/testing';
import { Analytics, type PageEvent } from './Analytics';
import { UtilFunc } from './UtilFunc';

// `trackingUrl` is missing here because the agency's address is known only once it runs;
// `beforeEach` adds it. The key is needed as soon as the table with the enciphered adviser is
// built.
jest.mock('@/settings', () => ({ settings: { bodyKey: '0123456789abcdef' } }));
const uniqueId = jest.spyOn(device, 'uniqueId');
const debug = jest.spyOn(console, 'debug').mockImplementation(() => {});

let agency: Awaited<ReturnType<typeof startTestAgency>>;
/**
 * Must be taken before the spy replaces `fetch`, or the spy would call itself without end.
 */
const send = globalThis.fetch;
/** Puts the app's requests into this test's sandbox of the agency. */
const network = jest.spyOn(globalThis, 'fetch').mockImplementation((address, init) => {
  const headers = new Headers(init?.headers);
  headers.set('x-sandbox', agency.control.headers['x-sandbox']);
  return send(address, { ...init, headers });
});

beforeAll(async () => {
  agency = await startTestAgency();
});
afterAll(() => agency.close());

beforeEach(async () => {
  settings.trackingUrl = `${agency.url}/api/track`;
  // `invoke` loads this key first and sends nothing when that fails.
  await storage.save({ key: 'FIRSTKEY', data: 'noFirst' });
  await agency.control.clearFaults();
  await agency.control.clearRequests();
  uniqueId.mockClear().mockResolvedValue('device-1');
  network.mockClear();
  debug.mockClear();
  Analytics.FromURL = null;
  globals.userInfo = null;
});

const signInPage: PageEvent = { AccessURL: '登录页', PageTypeCode: 'L', PageFunctionCode: 'OT' };

/**
 * Waits for failed requests as well as answered ones. A request that never settles would hold this
 * up for good.
 */
const settled = () => Promise.allSettled(network.mock.results.map(({ value }) => value as unknown));

/** Sends an event and answers what the agency took. */
async function track(event: PageEvent) {
  await Analytics.invoke(event);
  await settled();
  // The newest request comes first, so this is the event just sent, even after earlier ones.
  const [entry] = await agency.control.requests('/api/track');
  expect(entry).toMatchObject({ outcome: 'answered' });
  return entry!.args as Record<string, unknown>;
}

it('tells page, device and launch, in the order that the agency knows', async () => {
  // Compares entries because `toEqual` on objects would ignore their order. `AirTicket`,
  // `BrowseOrder` and `Hotel` are undefined here, and `JSON.stringify` drops them.
  expect(Object.entries(await track(signInPage))).toEqual([
    ['WebsiteID', 10004],
    ['AccessURL', '登录页'],
    ['FromURL', null],
    ['PageTypeCode', 'L'],
    ['PageFunctionCode', 'OT'],
    ['ClientHostID', 'device-1'],
    ['SessionID', Analytics.SessionID],
    ['ProductCategoryCode', null],
    ['AccessModeID', 1],
    ['UserCode', null],
    ['EquipmentID', 4],
  ]);
});

it('hands on what belongs to a search or an order, and where the user came from', async () => {
  const search = { AccessModeID: 2, Hotel: { MQuery: { CityCode: 'CAN' } } } as const;
  const order = {
    ProductCategoryCode: 'H',
    BrowseOrder: {
      BookerID: '300001',
      SOShortNr: '2021030001',
      TotalAmount: 1280.5,
      CurrencyID: 4,
      OrderDate: '2021-03-05T09:07:03+08:00',
    },
  } as const;
  await track(signInPage);
  expect(await track({ AccessURL: '酒店查询', ...search })).toMatchObject({
    FromURL: '登录页',
    ...search,
  });
  expect(await track({ AccessURL: '订单提交', ...order })).toMatchObject({
    FromURL: '酒店查询',
    ...order,
  });
});

it('gives two events at once the same page before them', async () => {
  await track(signInPage);
  // Each call reads `FromURL` before its first `await`, so the second can't see the page that the
  // first one sets.
  await Promise.all(['旅客列表', '旅客编辑'].map((AccessURL) => Analytics.invoke({ AccessURL })));
  await settled();
  const entries = await agency.control.requests('/api/track');
  // Newest first: the two simultaneous events, then the sign-in page, which had nothing before it.
  expect(entries.map(({ args }) => (args as { FromURL: string }).FromURL)).toEqual([
    '登录页',
    '登录页',
    null,
  ]);
});

it.each([
  ['a traveller', { Account: '300001', Name: '李旅客' }, '300001'],
  ['an adviser', UtilFunc.Encrypt('{"UserCode":"200001","Account":"guwen1"}'), undefined],
])('names %s as the records do', async (_, user, UserCode) => {
  globals.userInfo = user;
  // Undefined means that the field is absent from the request, unlike the null sent when nobody is
  // signed in.
  expect((await track(signInPage)).UserCode).toBe(UserCode);
});

it.each([
  ['refuse', 0],
  ['status500', 0],
  ['unreadable', 0],
  ['drop', 1],
] as const)('goes on after the fault "%s"', async (kind, lines) => {
  await agency.control.fault('/api/track', { kind, times: 1 });
  await Analytics.invoke(signInPage);
  await settled();
  // Only a dropped connection makes the request itself fail and writes a line; the other faults
  // still bring an answer, which `invoke` doesn't look at.
  expect(debug).toHaveBeenCalledTimes(lines);
  expect(await track({ AccessURL: '旅客列表' })).toMatchObject({ FromURL: '登录页' });
});

it('waits for no answer', async () => {
  network.mockReturnValueOnce(new Promise(() => {}));
  await Analytics.invoke(signInPage);
  // Takes the request that never settles out of the spy's results; otherwise `track` would wait
  // for it forever.
  network.mockClear();
  expect(await track({ AccessURL: '旅客列表' })).toMatchObject({ FromURL: '登录页' });
});

it('loses an event that cannot be made, and no more than that', async () => {
  await track(signInPage);
  uniqueId.mockRejectedValueOnce(new Error('no id'));
  await Analytics.invoke({ AccessURL: '旅客列表' });
  expect(debug.mock.calls).toEqual([['Usage event not sent: no id']]);
  // The failure came before `FromURL` was set, so the lost page is not named as the previous one.
  expect(await track({ AccessURL: '旅客编辑' })).toMatchObject({ FromURL: '登录页' });
});

it('neither reads the device nor sends anything before the user has agreed', async () => {
  await storage.remove({ key: 'FIRSTKEY' });
  network.mockClear();
  await Analytics.invoke(signInPage);
  expect(uniqueId).not.toHaveBeenCalled();
  expect(network).not.toHaveBeenCalled();
});

it('names the launch by its time', () => {
  // The time stands in the id with its lowest digits first. The pattern also checks the version,
  // the variant and the odd second digit of the node, which is its multicast bit.
  const [, low, middle, high] =
    /^(.{8})-(.{4})-1(.{3})-[89ab][\da-f]{3}-[\da-f][13579bdf][\da-f]{10}$/.exec(
      Analytics.SessionID,
    )!;
  // Ten thousand steps of 100 nanoseconds make a millisecond. The number is too large to be exact,
  // but the error is far below one millisecond.
  const since1582 = Number.parseInt(`${high}${middle}${low}`, 16) / 10_000;
  const madeAt = since1582 + Date.UTC(1582, 9, 15);
  expect(Math.abs(Date.now() - madeAt)).toBeLessThan(60_000);
});
