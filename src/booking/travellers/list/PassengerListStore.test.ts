/*
 * Tries the store of travellers against a test agency: what a row says of the papers, how many can
 * be ticked, and what outlasts saving or a failed request. `listFor` loads the list before a test
 * looks anybody up, and faults are set just before the request they shall hit.
 */
import { Product } from '@/booking/common/codes';
import type { Passenger } from '@/booking/common/travellers/travellers';
import type { TravellerAccount } from '@/net/records';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import { PassengerInfo } from '@/net/services/PassengerInfo';
import { session } from '@/net/session';
import { Alert } from '@/platform/Alert';
import { settings } from '@/settings';
import { agencyFor } from '../../../../agency/testing';
import { PassengerListStore, type PassengerChoice } from './PassengerListStore';

const agency = agencyFor(settings);
const [HOME, ABROAD, TRAIN] = [8, 9, 94];

beforeEach(() => session.keep('traveller', { UserCode: '700001' } as TravellerAccount));

/**
 * Looks rows up by name; a name that isn't in the list makes `toggle` throw. After a successful
 * load `names` follows the order of the list, not that of the ticks.
 */
async function listFor(choice: Partial<PassengerChoice>) {
  const store = new PassengerListStore({ passengers: [], ...choice });
  await store.list.reload();
  const find = (name: string) => store.list.rows.find(({ FullName }) => FullName === name)!;
  const toggle = (...names: string[]) => names.forEach((name) => store.toggle(find(name)));
  const names = () => store.passengers.map(({ FullName }) => FullName);
  return { store, find, toggle, names };
}

// The same person can do for one trip and not for another: 韩伟 has a good paper at home, but abroad
// it runs out before the last day, 2999-01-01.
test.each<[where: string, choice: Partial<PassengerChoice>, lines: Record<string, RegExp>]>([
  [
    'a flight at home',
    { ProductCategoryID: HOME, param: { ticketType: 0 } },
    { 韩伟: /^身份证：99/, 张静: /^军人证：/, 王丽娜: /^证件不能为空/, 冯俊杰: /^英文姓或名/ },
  ],
  [
    'a flight abroad',
    { ProductCategoryID: ABROAD, param: { ticketType: 1, departureDates: ['2999-01-01'] } },
    { 韩伟: /^证件在行程结束前到期/, 邓芳: /^没有符合行程/, 张静: /^没有符合行程/ },
  ],
  ['a hotel', { param: {} }, { 韩伟: /^护照：E/, 邓芳: /^身份证：/ }],
])('for %s each row says whether his papers do', async (_, choice, lines) => {
  const { store, find } = await listFor(choice);
  for (const [name, line] of Object.entries(lines))
    expect(store.shown(find(name)).certificate).toMatch(line);
});

test('no more can be ticked than the order takes, but everybody can stay at home', async () => {
  // Their number is all that the store reads. With 3 employees the ticks ask for room at 3, 4 and
  // 5 people, and the third is refused.
  const employeeList = Array.from({ length: 3 }) as EmployeeRecord[];
  const byTrain = await listFor({ productType: Product.train, employeeList });
  byTrain.toggle('韩伟', '邓芳', '张静');
  expect(Alert.alert).toHaveBeenCalledWith('', '火车票下单最多为5名乘客');
  expect(byTrain.names()).toEqual(['韩伟', '邓芳']);
  byTrain.toggle('邓芳');
  expect(byTrain.names()).toEqual(['韩伟']);

  // The room was made smaller since.
  const passengers = byTrain.store.list.rows.slice(0, 3);
  // Three are ticked where two fit. 韩伟 is taken off, which leaves 2, so 张静 is refused because 2 >=
  // 2.
  const inRoom = await listFor({ maxQty: 2, passengers });
  inRoom.toggle('韩伟', '张静');
  expect(inRoom.names()).toEqual(passengers.slice(1).map(({ FullName }) => FullName));
});

test('ticks and chosen certificates outlast whatever is saved', async () => {
  const first = await listFor({ ProductCategoryID: HOME, param: { ticketType: 0 } });
  const [card, passport] = first.find('韩伟').Credentials;
  const passengers: Passenger[] = [{ ...first.find('韩伟'), defaultCertificate: passport }];
  const again = await listFor({ passengers, param: { ticketType: 0 } });
  again.toggle('邓芳');
  // 韩伟 keeps the passport chosen earlier; 邓芳 has no choice stored and gets the default.
  expect(again.store.passengers.map((one) => one.defaultCertificate?.ProofType)).toEqual([
    'PP',
    'ID',
  ]);

  const { PersonCode, Credentials, Sex } = again.find('邓芳');
  const renamed = { PassengerCode: PersonCode, Name: '邓小芳', Credentials, Sex };
  // Saved past the store, so the new name can only arrive with the list that `update` has fetched
  // again.
  await PassengerInfo.updatePassenger(renamed);
  await again.store.update(again.find('韩伟'), card!);
  expect(again.names()).toEqual(['韩伟', '邓小芳']);
  expect(again.store.passengers[0]!.defaultCertificate).toMatchObject({ Number: card!.Number });

  // Whoever is new shows, even if the list can't be had again: else he would be added twice.
  await agency.control.fault('CRM.MobilePassengerGet', { kind: 'drop', times: 1 });
  await again.store.update({ ...again.find('韩伟'), PersonCode: 'new', FullName: '何淑仪' }, card!);
  expect(again.store.shown(again.find('何淑仪')).certificate).toBe(`身份证：${card!.Number}`);
  // `update` stores a certificate but sets no tick, so the new traveller shows without coming
  // along.
  expect(again.names()).toHaveLength(2);
});

test('until the travellers are there, the earlier choice stands', async () => {
  const passengers = [{ PersonCode: '1', FullName: '韩伟' } as Passenger];
  // Without the allowed types all papers would look wrong.
  await agency.control.fault('CRM.ProofTypeGet', { kind: 'status500', containing: '94', times: 1 });
  // One failed request fails the whole load, so `allowed` stays unset and the earlier array itself
  // is handed back.
  const { store } = await listFor({ passengers, ProductCategoryID: TRAIN });
  expect(store.list.status).toBe('failed');
  expect(store.passengers).toBe(passengers);
  await store.list.reload();
  // Once loaded, only ticked people in the list count, and nobody there has the code 1.
  expect(store.passengers).toEqual([]);
});
