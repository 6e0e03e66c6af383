/*
 * Drives the selection through toggle and reads the result back as person codes, so the order of
 * choosing is checked as well. The cases cover identity by code, the common travel policy with its
 * exception, and the limit on trains. The last one needs Alert.alert to be a mock.
 */
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import { Alert } from '@/platform/Alert';
import { EmployeeSelection } from './EmployeeSelection';

/** A record of its own at each call, as every list has its own. */
const person = (PersonCode: string, PolicyID: number | null = 41) =>
  ({ PersonCode, PolicyID }) as EmployeeRecord;
const codes = (selection: EmployeeSelection) =>
  selection.employees.map(({ PersonCode }) => PersonCode);

test('somebody is one person in every list', () => {
  const selection = new EmployeeSelection({ productType: 0 }, [person('a'), person('b')]);
  selection.toggle(person('c'));
  // Another object with a code that is already chosen: it takes that person out instead of adding
  // him twice.
  selection.toggle(person('a'));
  expect(codes(selection)).toEqual(['b', 'c']);
  expect(selection.has(person('a'))).toBe(false);
  expect(selection.has(person('b'))).toBe(true);
});

test('the first one says under which travel policy the others travel', () => {
  const selection = new EmployeeSelection({ productType: 0 });
  const [standard, executive, none] = [person('a'), person('b', 42), person('c', null)];
  expect(selection.isBarred(executive)).toBe(false);
  selection.toggle(standard);
  selection.toggle(executive);
  selection.toggle(none);
  expect(codes(selection)).toEqual(['a']);
  // Empties the selection, so the next one sets the policy. He has none, which bars 41 and 42 but
  // not 0, since 0 counts as none too.
  selection.toggle(standard);
  selection.toggle(none);
  expect([standard, executive, person('d', 0)].map(selection.isBarred)).toEqual([
    true,
    true,
    false,
  ]);

  // With a routetrip given, 42 may join 41.
  const application = new EmployeeSelection({ productType: 0, routetrip: {} }, [standard]);
  application.toggle(executive);
  expect(codes(application)).toEqual(['a', 'b']);
});

test('a sixth traveller finds no place on a train until another one leaves', () => {
  const five = ['a', 'b', 'c', 'd', 'e'].map((code) => person(code));
  const selection = new EmployeeSelection({ productType: 3 }, five);
  selection.toggle(person('f'));
  expect(Alert.alert).toHaveBeenCalledWith('', '火车票下单最多为5名乘客');
  selection.toggle(person('b'));
  selection.toggle(person('f'));
  expect(codes(selection)).toEqual(['a', 'c', 'd', 'e', 'f']);
});
