/*
 * Checks how rates are grouped, which of them a group keeps, and in what order an open group shows
 * them. Rates are written as short strings that also become their VendorRateCode, so the expected
 * results can be written the same way.
 */
import { readRate, type HotelRate } from '../rates';
import { OpenRooms } from './OpenRooms';
import { getGroupRoomInfoList, isGroup, type RoomGroup } from './roomRows';

/** "EAN 980 双床房 早 退": who sells a room for how much, with breakfast, and to be cancelled. */
function rateOf(words: string): HotelRate {
  // The third word is always the room, so terms need it written out; "HB 9" alone means 大床房.
  const [Vendor, price, RoomName = '大床房', ...terms] = words.split(' ');
  return readRate({
    Vendor,
    VendorRateCode: words,
    RoomName,
    AveragePrice: Number(price),
    TotalAmount: Number(price),
    Breakfast: { Breakfast: terms.includes('早') },
    CancelPolicy: { Cancelable: terms.includes('退') },
  })!;
}

/**
 * They fill the three places for lone rates, so any dearer rate in a test lands in a group.
 */
const cheapest = ['HB 3', 'HB 1', 'HB 2'];
const rows = (...rates: string[]) =>
  getGroupRoomInfoList([...rates, ...cheapest].map((words) => rateOf(words)));
const codes = (rates: readonly HotelRate[]) => rates.map(({ VendorRateCode }) => VendorRateCode);

const groupOf = (...rates: string[]) => rows(...rates).find(isGroup)!;

test('the three cheapest rates stand alone, all others below their rooms', () => {
  // "HB 2" is also among the cheapest. If it were kept twice, 1, 2 and 2 would stand alone and 3
  // would slip into a group.
  const given = ['HB 9 双床房', 'HB 8 大床房', 'HB 7 双床房', 'HB 2'];
  expect(rows(...given).map(({ RoomName, AveragePrice }) => `${RoomName} ${AveragePrice}`)).toEqual(
    ['大床房 1', '大床房 2', '大床房 3', '双床房 7', '大床房 8'],
  );
  expect(getGroupRoomInfoList([rateOf('HB 2'), rateOf('HB 1')])).toHaveLength(2);
});

// HB 8 and EAN 9 have the same terms, yet EAN is added because its price differs. At 8 it is left
// out: sorting keeps the given order for equal prices, so HB 8 comes first and stays.
test.each([
  [
    'the cheapest of each kind of terms',
    ['HB 9', 'HB 8', 'QT 7 大床房 早'],
    ['QT 7 大床房 早', 'HB 8'],
  ],
  ['EAN, although it is dearer', ['HB 8', 'EAN 9'], ['HB 8', 'EAN 9']],
  ['no second EAN', ['EAN 8', 'HB 9', 'EAN 9'], ['EAN 8']],
  ['no EAN at the price of another one', ['HB 8', 'EAN 8'], ['HB 8']],
])('a room offers %s', (_, given, kept) =>
  expect(codes(groupOf(...given)._RoomList)).toEqual(kept),
);

test('a room is shown as EAN describes it, at its lowest price', () =>
  expect(groupOf('HB 8', 'EAN 9')).toMatchObject({ Vendor: 'EAN', AveragePrice: 8 }));

test('an open room stays open, and its rates where they are, while others come in', () => {
  const openRooms = new OpenRooms();
  const shown = (group: RoomGroup) => codes(openRooms.of(group).map(([, rate]) => rate));
  const first = groupOf('HB 20', 'HB 30 大床房 早');
  openRooms.toggle(first);
  expect(shown(first)).toEqual(['HB 20', 'HB 30 大床房 早']);

  // QT 10 takes the place of HB 30, which has the same terms; QT 9 has new terms and goes to the
  // end, although it is the cheapest.
  const next = groupOf('HB 20', 'QT 10 大床房 早', 'QT 9 大床房 退', 'HB 30 大床房 早');
  expect(shown(next)).toEqual(['HB 20', 'QT 10 大床房 早', 'QT 9 大床房 退']);
  openRooms.toggle(next);
  expect(shown(next)).toEqual([]);
  openRooms.toggle(next);
  // Opening again takes the order afresh, by price: 9, 10, 20.
  expect(shown(next)).toEqual(['QT 9 大床房 退', 'QT 10 大床房 早', 'HB 20']);
});
