/*
 * Checks who counts as the one who books when an adviser, a traveller and an employee may all be
 * known at once. The tests sign people in through `AccountInfo`, whose effect `bookingUser` finds
 * in the shared `session`, and open or close the employee's home through the routes of
 * `globals.navigatorInstance`. Both are read anew at each call, so every step of a test can change
 * the answer.
 */
import { globals } from '@/globals';
import { Navigator } from '@/navigation/Navigator';
import { screen } from '@/navigation/screens';
import { AccountInfo } from './AccountInfo';
import { bookingUser } from './bookingUser';
import type { BizAccountRecord } from './records';
import { session } from './session';
import { UtilFunc } from './UtilFunc';

jest.mock('@/settings', () => ({ settings: { bodyKey: '0123456789abcdef' } }));

const employee = {
  Account: 'E',
  EmpCode: 'P1',
  EmpName: '陈立群',
  Sex: 'F',
  CorpCode: 'C1',
  IsWait: true,
  PolicyDetail: { PolicyID: 7 },
  Permission: { DataAccessPermissions: [{ SysKey: 'Payment_Month' }] },
  MyInfo: { Result: { Account: { ShareCode: 'S3' }, Information: {}, Company: {} } },
} as BizAccountRecord;
const home = { component: screen('BizTravelHome') };

// Session and navigator outlive a test: without this, somebody signed in by one would still book
// in the next.
beforeEach(() => {
  AccountInfo.removeUserInfo();
  globals.navigatorInstance = new Navigator({ component: () => null });
});

const signInAdviser = () => AccountInfo.setUserInfo(UtilFunc.Encrypt('{"UserCode":"A"}'));
const signInTraveller = () =>
  AccountInfo.setUserInfo({ UserCode: 'T', PersonName: '蔡会员', Sex: 0, Phone: '136' });

test('whoever came last to book acts, and leaves the place to the one before', async () => {
  expect(bookingUser()).toBeUndefined();
  signInAdviser();
  expect(bookingUser()).toMatchObject({ kind: 'adviser', Account: 'A', EmpName: '', Sex: '' });
  signInTraveller();
  await AccountInfo.setEmployee(employee);
  expect(bookingUser()).toMatchObject({ kind: 'traveller', Account: 'T', Sex: 'F', Phone: '136' });

  globals.navigatorInstance!.push(home);
  // Another page now covers the home, which still counts: a place anywhere among the routes is
  // enough.
  globals.navigatorInstance!.push({ component: () => null });
  const { IsWait: _, MyInfo: _info, ...kept } = employee;
  const names = { kind: 'employee', PersonName: '陈立群', OUSubTypeCode: 'US4', ShareCode: 'S3' };
  expect(bookingUser()).toMatchObject({ ...kept, ...names });
  expect(bookingUser()).not.toHaveProperty('IsWait');
  globals.navigatorInstance!.popToTop();
  expect(bookingUser()?.kind).toBe('traveller');
});

test('an adviser is known by both of his records, his staff record first', () => {
  signInAdviser();
  UtilFunc.setStaffInfo({ StaffName: '苏晓雯', Sex: 1, WorkPhone: '138' });
  session.setLoginUserResult({ Name: '旧名', Email: 'a@b.cn', DetailInfo: { PassWord: '' } });
  // Staff fields win where they are filled, so `Sex` 1 gives 'M'; `Email` is missing there and
  // comes from the login record.
  expect(bookingUser()).toMatchObject({
    Account: 'A',
    EmpName: '苏晓雯',
    Sex: 'M',
    Phone: '138',
    Email: 'a@b.cn',
  });
});

test('after a restart an employee is known as soon as his home has read his record', async () => {
  await AccountInfo.setEmployee(employee);
  signInTraveller();
  // This forgets traveller and employee alike, so the open home alone finds nobody until
  // `getEmployee` has brought the record back.
  session.end();
  globals.navigatorInstance!.push(home);
  expect(bookingUser()).toBeUndefined();
  await AccountInfo.getEmployee();
  expect(bookingUser()).toMatchObject({ kind: 'employee', Account: 'E' });
});
