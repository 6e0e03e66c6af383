/*
 * Checks how rooms are filled, changed and judged, using the real functions and made-up people.
 * Rooms are compared as short lists of names, so that places and the main guest show at a glance.
 * Birthdays are counted back from today, which keeps ages the same whenever the tests run.
 */
import dayjs from 'dayjs';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import type { PassengerRecord } from '@/net/services/PassengerInfo';
import {
  emptyRoom,
  getOccupantsQty,
  recordOfEmployee,
  roomsFor,
  withNewest,
  withPassengers,
  type Room,
} from './guests';
import { roomProblem } from './roomProblem';

const born = (years: number) => dayjs().subtract(years, 'year').format('YYYY-MM-DD');

/**
 * One text for each place: `LEI*` is the main guest, `-` a place without a first name.
 */
const guests = (room: Room) =>
  room.map(({ FirstNameEn, Master }) => (FirstNameEn || '-') + (Master ? '*' : ''));
/**
 * The name is the code as well, so two calls with one name mean the same traveller. Fields not
 * given here are lacking, hence the cast.
 */
const person = (FirstNameEn: string, age = 40) =>
  ({ PersonCode: FirstNameEn, FirstNameEn, BirthDay: born(age), Sex: 1 }) as PassengerRecord;

test.each([
  ['EAN', 1, 1],
  ['HB', 1, 0],
  ['QT', 1, 0],
  ['MST', 2, 1],
])('%s wants to know %i adults and %i children of two and one', (vendor, Adult, Children) => {
  expect(getOccupantsQty(vendor, 2, 1)).toEqual({ Adult, Children });
});

test('whoever is chosen for a room takes nobody else’s place, and its first adult is the main guest', () => {
  const [typed, ...others] = emptyRoom({ Adult: 2, Children: 1 });
  const room = [{ ...typed!, FirstNameEn: 'LEI' }, ...others];
  const chosen = withPassengers(room, [person('BAO', 5), person('WEI')]);
  expect(guests(chosen)).toEqual(['LEI*', 'BAO', 'WEI']);
  // BAO is no longer chosen, which frees the middle place for MEI; WEI keeps his.
  expect(guests(withPassengers(chosen, [person('WEI'), person('MEI')]))).toEqual([
    'LEI*',
    'MEI',
    'WEI',
  ]);
  // WEI stays and MEI takes the place BAO leaves. None is free then, so XIN replaces LEI, who was
  // typed in, and YU finds no place.
  const full = withPassengers(
    chosen,
    ['WEI', 'MEI', 'XIN', 'YU'].map((one) => person(one)),
  );
  expect(guests(full)).toEqual(['XIN*', 'MEI', 'WEI']);
});

// No adult is found, so `findIndex` gives -1 and the first place is taken instead.
test('a child by a wrong birthday is the main guest all the same', () => {
  const room = withPassengers(emptyRoom({ Adult: 1, Children: 0 }), [person('MEI', 0)]);
  expect(guests(room)).toEqual(['MEI*']);
});

// The employee has no birthday and so counts as an adult.
test('what is saved of a guest later reaches him, and he stays the main guest', () => {
  const employee = { PersonCode: 'WEI', PersonFirstNameEN: 'WEI', Annts: [] } as unknown;
  const [room] = roomsFor(1, { Adult: 2, Children: 0 }, [employee as EmployeeRecord]);
  const saved = { ...(employee as EmployeeRecord), PersonFirstNameEN: 'WEIWEI' };
  expect(guests(withNewest(room!, recordOfEmployee(saved)))).toEqual(['WEIWEI*', '-']);
});

test('what a record lacks stays as it was typed', () => {
  const room = withPassengers(emptyRoom({ Adult: 1, Children: 0 }), [person('WEI')]);
  const typed = room.map((guest) => ({ ...guest, LastNameEn: 'HAN' }));
  expect(withPassengers(typed, [person('WEI')])[0]).toMatchObject({ LastNameEn: 'HAN' });
});

// Order does not matter, neither of guests nor of ages. Null is a guest without a birthday, an
// adult; 17 is still a child. Wrong numbers of adults and children are told apart from wrong ages.
test.each<[ages: (number | null)[], ChildrenAge: number[], problem: string]>([
  [[40, null, 5, 9], [9, 5], ''],
  [[17, 40, 40, 5], [5, 17], ''],
  [[40, null, 5, 5], [5, 9], '儿童年龄需与搜索条件的年龄一致'],
  [[40, 40, 7, 9], [5, 9], '儿童年龄需与搜索条件的年龄一致'],
  [[40, null, null, 5], [5, 9], '每间客房请添加2成人 2儿童旅客'],
  [[40, 5, 5, 9], [5, 9], '每间客房请添加2成人 2儿童旅客'],
])('guests of %j in a room for children of %j: %s', (ages, ChildrenAge, problem) => {
  const qty = { Adult: 2, Children: 2 };
  const [empty] = roomsFor(1, qty, []);
  const room = empty!.map((guest, place) => ({
    ...guest,
    BirthDay: ages[place] === null ? null : born(ages[place]!),
  }));
  expect(roomProblem([room], qty, { ChildrenAge }) ?? '').toBe(problem);
});
