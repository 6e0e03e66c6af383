/*
 * Checks how order lines are sorted into blocks and which travellers still count on each. The
 * helpers build raw lines, pass them through `OrderDetail` and hand the result to
 * `sortIntoBlocks`, so the tests cover the reading of the record together with the sorting.
 */
import { sortIntoBlocks } from './blocks';
import { OrderDetail } from './records';

/**
 * Lines here name only the fields that matter to a test; `OrderDetail` has to supply the lists
 * that the sorting reads.
 */
const order = (lines: object[], Passengers: object[] = []) =>
  sortIntoBlocks(OrderDetail({ SOShortNr: 'T1', Passengers, ProductSalesOrders: lines })!);

/**
 * The default Intro makes lines count as the same trip unless a test says otherwise. One empty
 * ticket detail is enough to make a flight.
 */
const flight = (PSOTypeID: number, state: number, names: string[], Intro = '北京-上海') => ({
  ProductCategoryID: 8,
  Intro,
  PSOTypeID,
  CustomerDocStatusID: state,
  TicketDetails: [{}],
  PSOPassengers: names.map((PassengerName) => ({ PassengerName })),
});

// In the expected text commas part the names of a line and spaces part the lines. '乙 甲' means that
// the first line kept 乙 and the change has 甲; the leading space in ' 甲' is a line with nobody
// left.
test.each([
  [
    'a change takes its travellers over',
    [flight(1, 11, ['甲', '乙']), flight(2, 11, ['甲'])],
    '乙 甲',
  ],
  ['a refund does, too', [flight(1, 11, ['甲']), flight(4, 20, ['甲'])], ' 甲'],
  ['a cancelled change does not', [flight(1, 11, ['甲']), flight(2, 14, ['甲'])], '甲 甲'],
  ['the same flight booked twice stays', [flight(1, 11, ['甲']), flight(1, 11, ['甲'])], '甲 甲'],
  ['another journey stays', [flight(1, 11, ['甲']), flight(2, 11, ['甲'], '上海-北京')], '甲 甲'],
  [
    'a change can be changed again',
    [flight(1, 11, ['甲']), flight(2, 18, ['甲']), flight(2, 18, ['甲'])],
    '  甲',
  ],
])('%s', (_, lines, expected) => {
  const { flightInfo } = order(lines);
  const left = flightInfo.map(({ PSOPassengers }) =>
    PSOPassengers.flatMap(({ visible, PassengerName }) => (visible ? [PassengerName] : [])),
  );
  expect(left.map((names) => names.join()).join(' ')).toBe(expected);
  // A line is visible exactly when one of its travellers is.
  expect(flightInfo.map(({ visible }) => visible)).toEqual(left.map((names) => names.length > 0));
});

test('each line stands in the first block that its details fit, category by category', () => {
  const blocks = order([
    { ProductCategoryID: 9, Intro: '1', TicketDetails: [{}] },
    { ProductCategoryID: 809, Intro: '2' },
    { ProductCategoryID: 8, Intro: '3', TicketDetails: [{}], HotelDetails: [{}] },
    { ProductCategoryID: 9, Intro: '4', TicketDetails: [{}] },
    { ProductCategoryID: 796, Intro: '5' },
    { ProductCategoryID: 2, Intro: '6', HotelDetails: [{}], TrainDetails: [{}] },
    { ProductCategoryID: 5, Intro: '7', VisaDetails: [{}] },
  ]);
  const intros = Object.entries(blocks).map(([name, lines]) => [
    name,
    lines.map(({ Intro }: { Intro?: string }) => Intro).join(),
  ]);
  expect(Object.fromEntries(intros)).toEqual({
    flightInfo: '1,4,3',
    trainInfo: '',
    hotelInfo: '6',
    carInfo: '2',
    insureInfo: '',
    visaInfo: '7',
  });
});

test('a line takes what the order knows of its travellers', () => {
  // The first traveller is matched by index 1 and filled in from the order. 丙 has no index and
  // must not be matched with 甲, who has none either.
  const { flightInfo } = order(
    [{ TicketDetails: [{}], PSOPassengers: [{ PassengerIndex: 1 }, { PassengerName: '丙' }] }],
    [{ PassengerName: '甲' }, { PassengerIndex: 1, PassengerName: '乙', CertNr: 'G1' }],
  );
  expect(flightInfo[0]!.PSOPassengers).toMatchObject([
    { PassengerName: '乙', CertNr: 'G1' },
    { PassengerName: '丙' },
  ]);
});
