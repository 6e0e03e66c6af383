/*
 * Checks the rules by which a new employee's entries are judged: which numbers are mobile under a
 * dialling code, which certificates ask for a Latin name, and when a colleague on record is the
 * same person.
 */
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import { isMobileOf, isSamePerson, needsLatinName, newEmployee } from './newEmployee';

// Under 86, also written 0086, eleven digits pass, while ten or twelve fail. Other codes have
// their own lengths: eight digits pass under 65.
test.each([
  ['86', '13800000001', true],
  ['0086', '13800000001', true],
  ['+86', '1380000000', false],
  ['0086', '138000000012', false],
  ['65', '91234567', true],
  ['1809', '1234', false],
  ['852', '123456789012', false],
])('with the dialling code %s, %s is a mobile number: %s', (code, phone, expected) => {
  expect(isMobileOf(code, phone)).toBe(expected);
});

test.each([
  [['ID', '10', ''], false],
  [['ID', 'PP'], true],
])('with the certificates %j a name in Latin letters is asked for: %s', (names, expected) => {
  const proofs = names.map((Name) => ({ Name, Value: null, EndDate: null }));
  expect(needsLatinName(proofs)).toBe(expected);
});

test('only a colleague with the same name, number and certificates is the one who was lost', () => {
  // A new record brings one empty certificate. An empty value matches nobody, so it has to be
  // replaced below for the first comparison to succeed.
  const record = newEmployee({ Account: '1', CorpCode: 'C' });
  record.ClientMan.Name = '王新';
  record.ClientMan.Annts[0].Value = '13800000001';
  record.ClientMan.Proofs = [{ Name: 'ID', Value: 'A1', EndDate: null }];
  const known = {
    PersonName: '王新',
    Annts: [{ Name: 'PHONE', Value: '13800000001' }],
    Proofs: [{ Name: 'ID', Value: 'A1', EndDate: null }],
  } as EmployeeRecord;
  expect(isSamePerson(record, known)).toBe(true);
  // From here each case spoils one of the three conditions, so that each is seen to count by
  // itself.
  expect(isSamePerson(record, { ...known, PersonName: '王旧' })).toBe(false);
  expect(isSamePerson(record, { ...known, Annts: [] })).toBe(false);
  expect(isSamePerson(record, { ...known, Proofs: [] })).toBe(false);
});
