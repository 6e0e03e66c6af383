import { storage } from '@/globals';
import { parseJson } from './json';
import type { BizAccountRecord } from './records';
import { listOf, record, text } from './shapes';
import { UtilFunc } from './UtilFunc';

const PLACE = { key: 'EMPLOYEEACCOUNTINFO' };

/** What no page for employees can do without: an earlier version may have stored something else. */
const essentials = record({
  Account: text,
  EmpCode: text,
  CorpCode: text,
  Permission: record({ DataAccessPermissions: listOf(record({ SysKey: text })) }),
  MyInfo: record({
    Result: record({ Account: record({}), Information: record({}), Company: record({}) }),
  }),
});

/** The stored record of whoever is signed in for his company; fails when there is none to be read. */
export async function loadEmployeeRecord() {
  const stored = await storage.load(PLACE);
  // Earlier versions left it readable.
  const employee = typeof stored === 'string' ? parseJson(UtilFunc.Decrypt(stored)) : stored;
  if (!essentials(employee)) throw new Error('The record cannot be read');
  return employee as BizAccountRecord;
}

/** It has the numbers of his certificates, which nobody else shall read on the device. */
export const saveEmployeeRecord = (employee: BizAccountRecord) =>
  storage.save({ ...PLACE, data: UtilFunc.Encrypt(JSON.stringify(employee)) });

export const removeEmployeeRecord = () => storage.remove(PLACE);
