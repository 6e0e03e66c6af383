import { locale } from '@/i18n/locale';
import { readTrade } from '@/net/services/Trade';
import { changePassengers } from './changePassengers';
import { mergeTrade } from './mergedTrade';
import { stateName } from './orderStates';

const days = {
  out: '2027-03-01T08:00:00',
  back: '2027-03-05T18:00:00',
  later: '2027-03-02T08:00:00',
};

/** A flight order as servers write it; `people` are those who travel on it, with their tickets' states. */
const flight = (
  OrderID: string,
  way: keyof typeof days,
  people: Record<string, number>,
  rest: object = {},
) => ({
  OrderID,
  InnerID: { ID: Number(OrderID.replace(/\D/g, '')) },
  TransferOrderFormulaID: `F${OrderID}`,
  OrderType: 8,
  BusinessTypeID: 1,
  StatusID: 11,
  Intro: way === 'back' ? '上海-广州' : '广州-上海',
  TotalAmount: 800,
  Ticket: {
    Segments: [
      { Flights: [{ FlightNumber: way === 'back' ? '2' : '1', DepartureTime: days[way] }] },
    ],
  },
  Passengers: Object.entries(people).map(([Name, StatusID]) => ({
    ID: Name === '甲' ? 1 : 2,
    Index: Name === '甲' ? 0 : 1,
    Name,
    CertNr: Name === '甲' ? '440106' : undefined,
    TicketNr: StatusID ? `${Name}-${OrderID}` : '',
    StatusID,
  })),
  ...rest,
});

const merged = (Orders: unknown) => mergeTrade(readTrade({ TradeID: 'T1', Orders })!).Orders;

test('of two who fly there and back, one has exchanged and one given back: each keeps his own tickets', () => {
  const orders = merged([
    flight('P2.1', 'out', { 乙: 0 }, { BusinessTypeID: 4, StatusID: 20, TotalAmount: -600 }),
    flight('P1', 'out', { 甲: 18 }),
    flight('P2', 'out', { 乙: 32 }),
    flight('P3', 'back', { 甲: 22 }),
    flight('P4', 'back', { 乙: 22 }),
    flight('P1.1', 'later', { 甲: 22 }, { BusinessTypeID: 2, StatusID: 18, TotalAmount: 120 }),
  ]);
  expect(
    orders.map(({ OrderID, TotalAmount, Passengers }) => [
      OrderID,
      TotalAmount,
      Passengers.map((one) =>
        [one.Name, one.OrderID, one.TransferOrderFormulaID, one.Index].join(),
      ),
    ]),
  ).toEqual([
    ['P1', 1600, ['甲,P1,FP1,0', '乙,P2,FP2,1']],
    ['P3', 1600, ['甲,P3,FP3,0', '乙,P4,FP4,1']],
    ['P2.1', -600, ['乙,P2.1,FP2.1,1']],
    ['P1.1', 120, ['甲,P1.1,FP1.1,0']],
  ]);

  const [first, second] = changePassengers(orders);
  expect(first).toMatchObject({ Name: '甲', OrderID: 'P1.1', StatusID: 22, ChangeSuccess: true });
  expect(first!.OrderNumArr.map(({ Info }) => Info)).toEqual([
    '原票号:甲-P1  (广州-上海)',
    '原票号:甲-P3  (上海-广州)',
    '换票号:甲-P1.1  (广州-上海)',
  ]);
  expect(second).toMatchObject({ Name: '乙', OrderID: 'P2', StatusID: 32, ReturnSuccess: true });
  expect(second).toMatchObject({ IsChange: false, ChangeSuccess: false });
  expect(second!.OrderNumArr).toHaveLength(2);
});

test('a change that failed leaves the traveller his old ticket', () => {
  const orders = merged([
    flight('P1', 'out', { 甲: 22 }),
    flight('P1.1', 'later', { 甲: 0 }, { BusinessTypeID: 2, StatusID: 48 }),
  ]);
  const row = { OrderID: 'P1', TicketNr: '甲-P1', StatusID: 22, ChangeFail: true, IsChange: false };
  expect(changePassengers(orders)).toMatchObject([row]);
});

test('what lacks its flights, its travellers or its first order stays an order by itself', () => {
  const insurance = { OrderType: 4, Intro: '航意险' };
  const orders = merged([
    flight('P9.1', 'out', { 甲: 22 }, { BusinessTypeID: 2 }),
    insurance,
    insurance,
    flight('P1', 'out', {}, { Ticket: undefined }),
    flight('P2', 'out', {}, { Ticket: {}, Passengers: undefined }),
    null,
  ]);
  expect(orders.map(({ OrderID }) => OrderID)).toEqual(['', '', 'P1', 'P2', 'P9.1']);
  expect(merged(undefined)).toEqual([]);
});

test('states are called as the language has them; unknown ones have no name', () => {
  const names = () => [17, 47, 99, undefined].map(stateName);
  expect(names()).toEqual(['改签中', '留用票', '', '']);
  jest.replaceProperty(locale, 'lang', 'EN');
  expect(names()).toEqual(['Endorsing', '', '', '']);
});
