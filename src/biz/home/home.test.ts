/*
 * Checks the plain functions behind the home page without drawing a component: the way into each
 * menu entry, the badge, lengths of time, the approver's sentence and the choice of the flight to
 * show. Expected texts are Chinese unless a test switches the locale.
 */
import { en_US, setLocale, zh_CN } from '@/i18n/locale';
import { getTimeLength } from '@/i18n/timeLength';
import { readJourneys } from '@/net/services/JourneyInfo';
import { badgeOf, wayInto, type MenuEntry } from './menu';
import { pendingText } from './PendingCard';
import { shownTrip } from './trip';

// The locale is shared by all tests here; without this reset, the switch to English below would
// leak into later ones.
afterEach(() => setLocale(zh_CN));

/**
 * The two kinds of company differ only in `CompanyApproveTypeID`; 2 is what `approvesJourneys`
 * looks for.
 */
const orders = { IsWait: false, IsHotel: true, IsTrain: true, CompanyApproveTypeID: 1 } as const;
const journeys = { ...orders, CompanyApproveTypeID: 2 } as const;

it.each<[MenuEntry, object, string]>([
  ['flight', {}, 'open'],
  ['application', {}, 'closed'],
  ['hotel', { IsHotel: false }, 'closed'],
  ['train', { IsTrain: false }, 'closed'],
  ['flight', journeys, 'ask'],
  ['train', journeys, 'ask'],
  // Without the right there is nothing to ask.
  ['train', { ...journeys, IsTrain: false }, 'closed'],
  ['hotel', journeys, 'open'],
  ['application', journeys, 'open'],
])('entry %s with %j: %s', (entry, rights, way) => {
  // The row's rights are spread last, so they override those of `orders`.
  expect(wayInto(entry, { ...orders, ...rights })).toBe(way);
});

it('counts up to 99', () => {
  expect([0, 1, 99, 100].map(badgeOf)).toEqual(['', '1', '99', '···']);
});

// Seconds are cut off, so 10:00:59 still counts as 0 minutes. Units that come to nothing are left
// out: 24 hours and 5 minutes read as a day and five minutes, with no hours. The last row lies
// before ten o'clock and still gives a positive length.
it.each([
  ['2027-03-05T10:00:59', '0分钟'],
  ['2027-03-05T10:59:00', '59分钟'],
  ['2027-03-05T11:00:00', '1小时'],
  ['2027-03-06T10:05:00', '1天5分钟'],
  ['2027-03-06T11:00:00', '1天1小时'],
  ['2027-03-05T09:30:00', '30分钟'],
])('from ten o’clock until %s it is %s', (time, length) => {
  expect(getTimeLength('2027-03-05T10:00:00', time)).toBe(length);
});

const item = {
  ID: 1,
  BookerID: '1',
  CreateTime: '',
  DepartureDate: '2027-03-05T10:00:00',
  product: 8,
  travellers: '陈立群',
};

it('tells an approver in a sentence what waits', () => {
  expect(pendingText(item)).toBe(
    '有一张2027.03.05 10:00出发的机票订单待您审批，旅客:陈立群;请及时查阅完成审批！',
  );
  // A date without a time must leave no clock and no stray blank before the verb.
  expect(pendingText({ ...item, product: 2, DepartureDate: '2027-03-05' })).toContain(
    '有一张2027.03.05入住的酒店订单待您审批',
  );
  expect(pendingText({ ...item, product: 3, isApplication: true })).toContain(
    '出发的火车票申请:待您审批',
  );
  setLocale(en_US);
  expect(pendingText(item)).toContain('10:00 departure: Flights order: ');
});

// The journey's `SeqNr` of 2 picks the second flight, not the first in the list.
it('shows the flight back once the way out is over, also without its order', () => {
  const [journey] = readJourneys([
    {
      SeqNr: 2,
      ProductCategoryID: 8,
      Flights: [
        { SeqNr: 1, FlightNr: 'CZ3101', TakeOffDate: '2027-03-05T08:00:00' },
        { SeqNr: 2, FlightNr: 'CZ3106', TakeOffDate: '2027-03-08T17:30:00', CabinClass: 'W' },
      ],
    },
  ]);
  // `ElapsedTime` goes into the facts unchanged, so the empty string beside `CZ3106` has to come
  // from `readJourneys`. The other blanks are fallbacks for the aircraft, the distance and the
  // number of passengers.
  expect(shownTrip(journey!)).toMatchObject({
    departure: '2027-03-08T17:30:00',
    from: { name: '17:30' },
    facts: [
      ['CZ3106', ''],
      ['', ''],
      ['高端经济舱', ''],
    ],
  });
});
