/*
 * Checks how the orders of a trade are merged, which ticket each traveller is left with, and how
 * states are named. The orders go through `merged` first; `changePassengers` then makes one row
 * per traveller from the result, so its rows also show whether each ticket kept its own order
 * number through the merging.
 */
import { locale } from '@/i18n/locale';
import { changePassengers } from './changePassengers';
import { stateName } from './orderStates';
import { flight, merged } from './testOrders';

test('of two who fly there and back, one has exchanged and one given back: each keeps his own tickets', () => {
  // The refund comes first here to show that changes and refunds move to the end. P1 and P2 share
  // a flight and add up to 1600, yet both tickets keep their own numbers. 乙 has Index 1 even where
  // he is alone.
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
  // The refund P2.1 is no new ticket: the row stays with P2, and no third number joins the two he
  // had.
  expect(second).toMatchObject({ Name: '乙', OrderID: 'P2', StatusID: 32, ReturnSuccess: true });
  expect(second).toMatchObject({ IsChange: false, ChangeSuccess: false });
  expect(second!.OrderNumArr).toHaveLength(2);
});

test.each([
  ['failed', 48],
  ['was given up', 14],
])('a change that %s leaves the traveller his old ticket', (_, StatusID) => {
  const orders = merged([
    flight('P1', 'out', { 甲: 22 }),
    flight('P1.1', 'later', { 甲: 0 }, { BusinessTypeID: 2, StatusID }),
  ]);
  // Only the change that failed is reported as such; one that was given up leaves no trace in the
  // row.
  const ChangeFail = StatusID === 48;
  const row = { OrderID: 'P1', TicketNr: '甲-P1', StatusID: 22, ChangeFail, IsChange: false };
  expect(changePassengers(orders)).toMatchObject([row]);
});

// Without flights there is nothing to compare, so even two equal insurances stay apart. P9.1 goes
// last as a change, although its P9 is not there.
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
  // A function, so that the names are looked up again after the language has changed.
  const names = () => [17, 47, 99, undefined].map(stateName);
  expect(names()).toEqual(['改签中', '留用票', '', '']);
  jest.replaceProperty(locale, 'lang', 'EN');
  expect(names()).toEqual(['Endorsing', '', '', '']);
});
