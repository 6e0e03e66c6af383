/*
 * Tests the seat, price and time rules of `trains.ts` on records that went through `readTrain`,
 * where seat fields that a case leaves out come to read "-".
 */
import { readTrain } from './requests';
import { arrivalOf, canBook, daysUnderway, isFull, lowestPrice, seatClasses } from './trains';

const train = (train_code: string, seats: object = {}) =>
  readTrain({
    train_code,
    from_station: '北京南',
    arrive_station: '上海',
    from_time: '23:10',
    arrive_time: '00:20',
    cost_time: 70,
    ...seats,
  })!;

// K1 keeps its sold-out class with 0, but loses the line for standing, whose count is "-".
test.each([
  ['G1', { swz_num: 3, swz: 1998 }, '二等座:-,一等座:-,特等座:-,商务座:3'],
  ['K1', { yw_num: '0', ywx: '239', wz_num: '-' }, '硬座:-,硬卧:0,软卧:-,高级软卧:-'],
  // Whoever has no seat only counts where he may come along.
  ['1461', { wz_num: '7', wz: '136.5' }, '硬座:-,硬卧:-,软卧:-,高级软卧:-,无座:7'],
])('%s has its own classes', (code, seats, classes) => {
  const rows = seatClasses(train(code, seats)).map(({ type, num }) => `${type}:${num}`);
  expect(rows.join()).toBe(classes);
});

// As text "1080.5" would sort before "998"; as numbers 998 is lower. In the last case "-" becomes
// NaN, which is never above 0, so no price is left.
test.each([
  [
    'the cheapest ticket, as a number',
    { rz2_num: '9', rz2: '1080.5', swz_num: '1', swz: '998' },
    998,
  ],
  ['not what has sold out', { rz2_num: '0', rz2: '553', rz1_num: '2', rz1: '930' }, 930],
  ['none that is unknown', { rz2_num: '5', rz2: '-', wz_num: '5' }, undefined],
])('the price of a train is that of %s', (_, seats, price) => {
  expect(lowestPrice(train('G1', seats))).toBe(price);
  expect(isFull(train('G1', seats))).toBe(price === undefined);
});

test('a class without a price cannot be booked, however many tickets are left', () => {
  const classes = seatClasses(train('G1', { rz2_num: '5', rz2: '-', rz1_num: '5', rz1: '930' }));
  expect(classes.filter(canBook).map(({ type }) => type)).toEqual(['一等座']);
});

test('a train is full when its last seat and its last place to stand are gone', () => {
  expect(isFull(train('G1', { rz2_num: '0', rz2: '553' }))).toBe(true);
  // A single ticket to stand at 553 is enough to give a lowest price.
  expect(isFull(train('G1', { rz2_num: '0', rz2: '553', wz_num: '1', wz: '553' }))).toBe(false);
});

test('a train through the night arrives on another day, also at the end of a year', () => {
  // 23:10 and 70 minutes make 00:20 on the next day; the 49 minutes below end at 23:59, still on
  // the same one.
  expect(daysUnderway('2027-01-21', train('G1'))).toBe('+1');
  expect(arrivalOf('2027-12-31', train('G1'))).toBe('2028-01-01T00:20:00');
  expect(daysUnderway('2027-01-21', { from_time: '23:10', cost_time: 49 })).toBe('');
});
