/*
 * Renders whole orders from raw server-like data and checks the text on the screen. The data
 * passes through readTrade and mergeTrade first, so these tests cover reading, merging and drawing
 * together. The first group feeds in missing or malformed products; the others follow one
 * traveller through changes and refunds, or keep the guests of two hotels apart.
 */
import { render, screen } from '@testing-library/react-native';
import { mergeTrade } from '@/booking/common/trade/mergedTrade';
import { readTrade } from '@/net/services/Trade';
import { OrderView } from './OrderView';

/**
 * Orders is unknown so that a test can pass nonsense. The trade around it is valid, which is why
 * the result of readTrade is asserted to exist.
 */
const show = (Orders: unknown) =>
  render(
    <OrderView
      trade={mergeTrade(readTrade({ TradeID: 'T1', BookerName: '陈立群', Orders })!)}
      StatusName="已出票"
    />,
  );

/** Each kind of product with nothing more than what makes it one, then changes without a first order. */
const bare = [2, 3, 4, 5, 8, 9, 796].map((OrderType) => ({ OrderType, Passengers: [{}, {}] }));
/**
 * All seven share the number P1.1, and no order P1 stands beside them, so looking up the order
 * they came from finds nothing.
 */
const derived = bare.map((one) => ({ ...one, OrderID: 'P1.1', BusinessTypeID: 4, StatusID: 49 }));

test.each([
  ['without products', undefined],
  ['with bare ones', [...bare, ...derived]],
  [
    'with nonsense',
    [
      null,
      'x',
      ...bare.map((one) => ({
        ...one,
        Passengers: [null, { Name: {}, CertNr: [] }],
        Policy: 'x',
        QuotePrices: [null],
        Ticket: { Segments: [null, { Flights: [{ DepartureTime: 'soon' }] }], Expenses: {} },
        EurailP2P: { Segments: [{ Trains: [{}] }, { Trains: [] }], Expenses: [{}, {}, {}] },
        Hotal: { CheckInDate: 'soon', Rooms: 2 },
        Insure: { EffectiveStart: {} },
      })),
    ],
  ],
])('an order %s still shows the rest', (_, Orders) => {
  show(Orders);
  // Exactly one match: the booker's name must not turn up again among the nameless passengers.
  expect(screen.getAllByText('陈立群')).toHaveLength(1);
  // The trade has no remark, so Contact falls back to its placeholder. As the last card, it also
  // proves that rendering got to the end.
  expect(screen.getByText('未填写')).toBeTruthy();
  // These are the traces that a missing value, a bad date or an object leaves when it slips into a
  // string.
  expect(screen.queryByText(/undefined|NaN|Invalid|null|\[object/)).toBeNull();
});

/**
 * One string serves as number, name and certificate, so seat('11', …) in two orders is the same
 * person.
 */
const seat = (CertNr: string, StatusID: number) => ({ ID: Number(CertNr), Name: CertNr, CertNr, StatusID }); // prettier-ignore

const train = (OrderID: string, people: ReturnType<typeof seat>[], rest: object = {}) => ({
  OrderID,
  OrderType: 3,
  BusinessTypeID: 1,
  StatusID: 11,
  EurailP2P: {
    Segments: [{ Trains: [{ TrainNumber: OrderID, CabinCode: '05车', Seat: '1A,2B,3C' }] }],
    Expenses: [{ TicketPrice: 100, PassengerQty: people.length }],
  },
  Passengers: people,
  ...rest,
});

// Seats go by position in the traveller's own order: 11 is at index 0 of G1.1 and gets 1A there,
// but no seat on G1, which he has left. On G1, 22 and 33 keep indexes 1 and 2, hence 2B and 3C.
test('whoever has changed his train leaves the old one to the others, who keep their seats', () => {
  show([
    train('G1', [seat('11', 18), seat('22', 22), seat('33', 22)], { TotalAmount: 330 }),
    train('G1.1', [seat('11', 22)], { BusinessTypeID: 2, StatusID: 18 }),
  ]);
  expect(screen.getByText('火车票信息(旧)')).toBeTruthy();
  expect(screen.getAllByText('改签成功')).toHaveLength(2);
  // Three tickets at 100 make 300, and the remaining 30 of the 330 is shown as the service fee.
  expect(screen.getByText('¥100x3  服务费 ¥30')).toBeTruthy();
  // The first seat is the one on the new train.
  expect(screen.getAllByText(/^05车/).map(({ props }) => props.children as string)).toEqual([
    '05车   1A',
    '05车   2B',
    '05车   3C',
  ]);
});

test('a ticket that was given back after a change had failed reads so', () => {
  // The second argument is the status of the ticket; the status of the order is set through rest.
  const flight = (OrderID: string, ticket: number, rest: object = {}) => ({
    OrderID,
    OrderType: 8,
    BusinessTypeID: 1,
    StatusID: 11,
    Passengers: [seat('11', ticket)],
    ...rest,
  });
  // The same traveller is in all three orders. The last one has to decide what is shown, and the
  // failed one in between must leave no trace.
  show([
    flight('P1', 32),
    flight('P1.1', 0, { BusinessTypeID: 2, StatusID: 48 }),
    flight('P1.2', 32, { BusinessTypeID: 4, StatusID: 20 }),
  ]);
  expect(screen.getByText('退款完成')).toBeTruthy();
  expect(screen.queryByText('改签失败')).toBeNull();
});

test('each hotel has its own guests', () => {
  // IDs are indexes and start at 0 in each stay, so 甲 and 丙 share an ID and still must not be
  // mixed up.
  const stay = (name: string, guests: string[]) => ({
    OrderType: 2,
    Hotal: { HotelName: name, CheckInDate: '2019-01-21', CheckOutDate: '2019-01-23' },
    Passengers: guests.map((Name, ID) => ({ Name, ID })),
  });
  show([stay('一', ['甲', '乙']), stay('二', ['丙'])]);
  expect(screen.getByText('甲、乙(2人)')).toBeTruthy();
  expect(screen.getByText('丙(1人)')).toBeTruthy();
  expect(screen.getAllByText('2019.01.21-2019.01.23 (2晚)')).toHaveLength(2);
});
