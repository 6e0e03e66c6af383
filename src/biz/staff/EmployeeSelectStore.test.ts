/*
 * Checks whom EmployeeSelectStore offers: by the rights of the user, by typed text and filter, and
 * among the latest travellers. userWith builds a user from rights and departments, and everybody
 * pages through the whole list, so that the tests judge complete results and not just a first
 * page. The last test covers the text made from a policy.
 */
import type { BizAccountRecord } from '@/net/records';
import { EmployeeInfo, type EmployeeRecord } from '@/net/services/EmployeeInfo';
import { PassengerInfo } from '@/net/services/PassengerInfo';
import { settings } from '@/settings';
import { agencyFor } from '../../../agency/testing';
import { EmployeeSelectStore } from './EmployeeSelectStore';

agencyFor(settings);

const MARKETING = 'D5101';
const FINANCE = 'D5300';
/**
 * Ties a right to its departments: only entries of AccessOUs with the same id as the custom right
 * count. userWith always adds D5200 under the id 8, which therefore must never widen the scope.
 */
const CUSTOM = 7;

/** 陈立群 of the marketing department, with some rights and the departments that go with them. */
const userWith = (rights: string[], departments: string[] = []) =>
  ({
    Account: '500001',
    CorpCode: 'C5001',
    DeptCode: MARKETING,
    EmpCode: '600001',
    Permission: {
      DataAccessPermissions: rights.map((SysKey) => ({ SysKey, ResourcePropertyID: CUSTOM })),
      AccessOUs: [
        ...departments.map((OUCode) => ({ ResourcePropertyID: CUSTOM, OUCode })),
        { ResourcePropertyID: 8, OUCode: 'D5200' },
      ],
    },
  }) as BizAccountRecord;

/**
 * Calls reload itself instead of open, so there are no recent names to wait for.
 */
async function everybody({ employeeList }: EmployeeSelectStore) {
  await employeeList.reload();
  // Goes on only while there is more to fetch. If a page fails, the loop ends too, and the
  // expectation below stops the test before half a list is taken for the whole.
  while (employeeList.status === 'ready') await employeeList.more();
  expect(employeeList.status).toBe('complete');
  return employeeList.rows;
}
/**
 * Each department once and sorted, so expected values must be written in that order too: D5101
 * before D5300.
 */
const departmentsOf = (people: readonly EmployeeRecord[]) =>
  [...new Set(people.map(({ DepartmentCode }) => DepartmentCode))].sort();

test.each([
  ['the departments of his right, and his own', [FINANCE], [MARKETING, FINANCE]],
  ['his own department', [], [MARKETING]],
])('somebody books for %s', async (_, others, departments) => {
  const rights = ['BookingFor_Organization', ...(others.length ? ['BookingFor_Custom'] : [])];
  const store = new EmployeeSelectStore(userWith(rights, others));
  const people = await everybody(store);
  expect(departmentsOf(people)).toEqual(departments);
  // More people than departments means that at least one department gave more than one person, so
  // a list cut down to single people would not pass.
  expect(people.length).toBeGreaterThan(departments.length);
});

test.each([
  ['without any right', []],
  ['with a right that no department goes with', ['BookingFor_Custom']],
])('somebody %s books for himself, whatever he looks for', async (_, rights) => {
  const store = new EmployeeSelectStore(userWith(rights));
  const names = async () => (await everybody(store)).map(({ PersonName }) => PersonName);
  expect(await names()).toEqual(['陈立群']);
  // With nothing ticked, the filter adds neither department nor policy, and the scope with the
  // user's own PersonCode must survive.
  store.applyFilter();
  expect(await names()).toEqual(['陈立群']);
  // His name lacks this character. An empty answer shows that the text narrows the search within
  // his scope and does not replace it.
  store.type('林');
  store.search();
  expect(await names()).toEqual([]);
  // Looking for fellow workers, the store drops the user himself, who is the only one his scope
  // allows.
  expect(await everybody(new EmployeeSelectStore(userWith(rights), true))).toEqual([]);
});

test('a list without the user ends all the same', async () => {
  // His own department is among them, so the server does return him, and only the store's own
  // filtering keeps him out.
  const departments = ['D5000', 'D5100', MARKETING, 'D5102', 'D5200', 'D5201', FINANCE, 'D5400'];
  const store = new EmployeeSelectStore(userWith(['BookingFor_Custom'], departments), true);
  const people = await everybody(store);
  // One page asks for 20, so more than 20 rows prove that paging went on although a page lost a
  // row to the filtering.
  expect(people.length).toBeGreaterThan(20);
  expect(people.map(({ PersonCode }) => PersonCode)).not.toContain('600001');
});

test('the filter counts once it is confirmed, and never leads out of the scope', async () => {
  const scope = [FINANCE, MARKETING];
  const store = new EmployeeSelectStore(userWith(['BookingFor_Custom'], scope));
  // The codes to apply are read off the loaded tree; without this step the tick below would yield
  // none.
  await store.filter.departments.reload();
  store.filter.tick(FINANCE);
  // A search alone must not pick up the new tick: both departments are still expected.
  store.search();
  expect(departmentsOf(await everybody(store))).toEqual([MARKETING, FINANCE]);
  store.applyFilter();
  expect(departmentsOf(await everybody(store))).toEqual([FINANCE]);

  // A second tick takes the department away again, so that the policy is the only filter left and
  // the departments of the scope, D5300 and D5101, apply once more.
  store.filter.tick(FINANCE);
  store.filter.tickPolicy(42);
  store.applyFilter();
  const executives = await everybody(store);
  expect(executives.length).toBeGreaterThan(0);
  expect(departmentsOf(executives).every((code) => scope.includes(code))).toBe(true);
  expect(executives.every(({ PolicyID }) => PolicyID === 42)).toBe(true);
});

test('of the latest travellers only those show for whom the user may book', async () => {
  const travelled = jest.spyOn(PassengerInfo, 'getPSOPassengerByBookerID');
  const lookedUp = jest.spyOn(EmployeeInfo, 'getList');
  const recent = async (user: BizAccountRecord, codes: (string | null)[]) => {
    // Bare codes are enough, because the names that are shown come from the second request, to
    // EmployeeInfo.
    const PSOPassengerList = codes.map((PersonCode) => ({ PersonCode }) as EmployeeRecord);
    travelled.mockResolvedValueOnce({ PSOPassengerList });
    const { PSOPassengerList: loading } = new EmployeeSelectStore(user);
    await loading.reload();
    return loading.result?.map(({ PersonName }) => PersonName);
  };
  const manager = userWith(['BookingFor_Organization']);
  // null is dropped before anything is asked. The other two codes are sent along with the
  // manager's department, and just one of them comes back.
  expect(await recent(manager, ['600003', '600002', null])).toEqual(['林婉清']);
  // Here the scope is a single person, so 600002 falls out before the request and only his own
  // code is looked up.
  expect(await recent(userWith([]), ['600002', '600001'])).toEqual(['陈立群']);
  // Forgets the calls made so far, which would otherwise spoil the last expectation; the spy still
  // passes calls on.
  lookedUp.mockClear();
  expect(await recent(manager, [null, ''])).toEqual([]);
  expect(await recent(userWith([]), ['600002'])).toEqual([]);
  // In both cases no code is left, and the store must answer with an empty list by itself: a
  // request without codes would not be limited to the travellers.
  expect(lookedUp).not.toHaveBeenCalled();
});

// A policy without rules for the kind asked about, and no policy at all, both give the notice that
// there is no data. The anchors in the pattern make sure that nothing else stands in the text.
test.each([
  [41, 2, /元\/间\/夜/],
  [53, 0, /^暂无数据$/],
  [null, 0, /^暂无数据$/],
] as const)('the rules of policy %s', async (policy, kind, text) => {
  const store = new EmployeeSelectStore(userWith([]));
  expect(await store.getPolicy(policy, kind)).toMatch(text);
});
