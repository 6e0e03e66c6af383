/*
 * Runs `orderProblem` over a table of traveller lists, with the exact text, a pattern or
 * `undefined` expected for each. The age groups are worked out from the same list and the day of
 * the flight, and the order allows the certificates `ID` and `PP`. A last column can change the
 * search that the order is compared with.
 */
import type { EmployeeProof } from '@/net/services/EmployeeInfo';
import { flightAges } from '@/booking/common/travellers/ages';
import { travellerOf, type Employee } from '@/booking/common/travellers/travellers';
import { orderProblem } from './orderProblem';

/**
 * Ages are counted on this day, and a certificate has to last until then: one that ends on
 * 2027-03-09 is a day short.
 */
const FLIGHT = '2027-03-10';
const UNFINISHED = '请完善乘机人信息';
const OTHER_COUNTS = '旅客人数和类型与查询的条件不一致，请返回重新选择好人数';

const on = (Name: string, EndDate: string | null = null) =>
  ({ Name, Value: 'N1', EndDate }) as EmployeeProof;
const adult = {
  PersonCode: '1',
  PersonName: '李雷',
  PersonLastNameEN: 'LI',
  PersonFirstNameEN: 'LEI',
  Birthday: '1990-01-01',
  defaultCertificate: on('ID'),
} as Employee;
/**
 * Nine years old on the day of the flight, so he counts as `CHD`: with `adult` that makes 1 and 1,
 * against the 1 and 0 searched for.
 */
const child = { ...adult, Birthday: '2018-01-01' };
const abroad = { ...adult, defaultCertificate: on('PP') };
const half = { ...abroad, PersonFirstNameEN: '' };
const english = { ...adult, PersonName: 'John' };

/**
 * A case's own search is spread over this one, so `{ isPrivate: false }` keeps the counts of 1 and
 * 0.
 */
const private1 = { isPrivate: true, adultQty: 1, childQty: 0 };

test.each<[string, Employee[], string | RegExp | undefined, object?]>([
  ['nobody', [], '请选择乘机人'],
  ['somebody with all he needs', [adult], undefined],
  ['without a certificate', [adult, { ...adult, defaultCertificate: undefined }], UNFINISHED],
  ['with half a name on his passport', [half], UNFINISHED],
  ['with a foreign name on an identity card', [english], '姓名必须为中文，请更改'],
  [
    'on a certificate that is not allowed',
    [{ ...adult, defaultCertificate: on('11') }],
    UNFINISHED,
  ],
  [
    'on one that runs out before',
    [{ ...abroad, defaultCertificate: on('PP', '2027-03-09') }],
    UNFINISHED,
  ],
  ['an infant', [adult, { ...adult, Birthday: '2026-01-01' }], /婴儿/],
  ['a child more than was searched for', [adult, child], OTHER_COUNTS],
  ['a boy of fifteen as an adult', [{ ...adult, Birthday: '2012-01-01' }], undefined],
  ['any number on business', [adult, child], undefined, { isPrivate: false }],
  // What is missing comes before what doesn't fit.
  ['several problems', [english, { ...adult, defaultCertificate: on('11') }, half], UNFINISHED],
])('who can be booked: %s', (_, employeeList, problem, search = {}) => {
  const order = {
    employeeList,
    passengers: [],
    proofTypes: ['ID', 'PP'].map((TypeCode) => ({ TypeCode, Name: TypeCode }) as never),
    selectedFlights: [{ ArrivalDate: `${FLIGHT} 11:05:00` } as never],
    travellers: employeeList.map((one) => travellerOf(one, flightAges(FLIGHT))),
  };
  const found = orderProblem(order, { ...private1, ...search } as never);
  if (problem instanceof RegExp) expect(found).toMatch(problem);
  else expect(found).toBe(problem);
});
