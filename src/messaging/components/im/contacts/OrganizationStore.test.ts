/*
 * Checks when `OrganizationStore` searches, what it asks for and which answers it keeps. Fake
 * timers stand for the typing pause, and a prepared world answers the requests. A search by name
 * stays open until the test calls its entry in `waiting`, so answers can arrive in any chosen
 * order. A request without a name is answered at once.
 */
import { imClient } from '@/messaging/core';
import { asked, prepareWorld } from '@/messaging/core/fakeHub';
import { IMServingClient } from '@/messaging/core/IMServingClient';
import { OrganizationStore } from './OrganizationStore';

const units = [
  { Code: 'C1', ScopeTypeID: 'Company', Name: '公司' },
  { Code: 'D1', ParentCode: 'C1', ScopeTypeID: 'Department', Name: '部门' },
];

/** Searches whose answers a test lets go, by the name searched for. */
let waiting: Record<string, () => void> = {};

beforeEach(() => {
  jest.useFakeTimers();
  waiting = {};
  prepareWorld({
    OrganizationGetAll: () => units,
    EmployeesSearch: ({ StaffName }: { StaffName: string | null }) => {
      const reply = { Employees: [{ IMNr: '1', Name: StaffName, UserLogo: '/face.png' }] };
      if (!StaffName) return reply;
      return new Promise((resolve) => (waiting[StaffName] = () => resolve(reply)));
    },
  });
  imClient._servingClient = new IMServingClient('http://127.0.0.1', 'token');
});
afterEach(() => jest.useRealTimers());

/**
 * The asynchronous form lets promises go on between timers, so `pause(0)` is enough for an answer
 * just released to reach the store.
 */
const pause = (ms = 300) => jest.advanceTimersByTimeAsync(ms);
const searches = () => asked.filter(([name]) => name === 'EmployeesSearch').map(([, body]) => body);
const names = (store: OrganizationStore) => store.found.result?.map(({ Name }) => Name);

// A unit's code goes into the field for its kind and the other stays null: 'C1' is a company, so
// it fills `CompanyCode`. At the top both are null.
test.each([
  ['the whole organisation', undefined, null, null],
  ['a company', 'C1', 'C1', null],
  ['a department', 'D1', null, 'D1'],
])('searches %s once the typing pauses', async (_, code, CompanyCode, DepartmentCode) => {
  const store = new OrganizationStore(code, jest.fn());
  // Each keystroke restarts the 300 ms, so three waits of 299 start nothing though 897 ms have
  // passed. One more millisecond does, and ' li ' is sent trimmed.
  for (const text of ['l', 'li', ' li ']) {
    store.type(text);
    await pause(299);
  }
  expect(searches()).toEqual([]);
  await pause(1);
  const request = { PageNo: 0, PageSize: 20, TeamCode: null, StaffName: 'li' };
  expect(searches()).toEqual([{ ...request, CompanyCode, DepartmentCode }]);
});

test('whoever has gone on hears no more of an older search', async () => {
  const store = new OrganizationStore('D1', jest.fn());
  const search = async (text: string) => {
    store.type(text);
    await pause();
  };
  // Both searches are open now. The newer is answered first, so the late answer to 'old' would
  // replace it if the store still listened.
  await search('old');
  await search('new');
  waiting.new!();
  await pause(0);
  waiting.old!();
  await pause(0);
  expect(names(store)).toEqual(['new']);

  // 'last' has been sent and 'never' is still waiting for its pause when both are cancelled. The
  // full pause below would let a forgotten timer fire; the count of three stands for 'old', 'new'
  // and 'last'.
  await search('last');
  store.type('never');
  store.cancelSearch();
  waiting.last!();
  await pause();
  expect([store.filter, store.currentFilter, names(store)]).toEqual(['', '', undefined]);
  expect(searches()).toHaveLength(3);
});

test('a department shows its people again when only spaces are left of the search', async () => {
  const tellUnit = jest.fn();
  const store = new OrganizationStore('D1', tellUnit);
  // Two spaces trim to an empty name, so the pause ends in a load of the level. Nothing else loads
  // it here, hence the single call of `tellUnit`.
  store.type('  ');
  await pause();
  expect(store.level.result).toMatchObject({
    units: [],
    employees: [{ FaceUrlPath: '/face.png' }],
  });
  expect([store.currentFilter, tellUnit.mock.calls]).toEqual(['', [[units[1]]]]);
});
