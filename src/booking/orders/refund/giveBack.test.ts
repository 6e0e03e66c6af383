/*
 * Runs giveBack on a real store and a really merged trade, with both ends of the network mocked:
 * getSimTrade tells how the orders stand, and createRefundNote takes the notes. The tests then
 * look at which notes were sent, with what amounts, and at the message that the ends add up to.
 * The last test uses the same picked tickets to check what changedOrder hands on.
 */
import { hasFailed, refundMessage } from '@/booking/common/trade/giveBack';
import { mergeTrade } from '@/booking/common/trade/mergedTrade';
import { FlightRefundChangeStore } from '@/booking/common/trade/refundChange';
import { OrderInfo } from '@/net/services/OrderInfo';
import { readTrade } from '@/net/services/Trade';
import { changedOrder } from '@/booking/common/trade/changedOrder';
import { giveBack } from './giveBack';
import { createRefundNote } from './requests';

jest.mock('@/net/services/OrderInfo', () => ({ OrderInfo: { getSimTrade: jest.fn() } }));
jest.mock('./requests', () => ({ createRefundNote: jest.fn() }));

const note = jest.mocked(createRefundNote);

/**
 * Every character of `names` becomes a passenger, and his ticket number is made of name and order:
 * order('P2', '乙童') has the tickets 乙-P2 and 童-P2. With tax an adult's ticket costs 1000 and a
 * child's 500.
 */
const order = (OrderID: string, names: string, rest: object = {}) => ({
  OrderID,
  OrderType: 8,
  BusinessTypeID: 1,
  StatusID: 11,
  TransferOrderFormulaID: `F${OrderID}`,
  Ticket: {
    Segments: [{ Flights: [{ FlightNumber: '1' }] }],
    Expenses: [
      { PassengerTypeCode: 'ADT', TicketPrice: 900, Tax: 100 },
      { PassengerTypeCode: 'CHD', TicketPrice: 450, Tax: 50 },
    ],
  },
  Passengers: names.split('').map((Name) => ({
    Name,
    CertNr: Name,
    TicketNr: `${Name}-${OrderID}`,
    Type: Name === '童' ? 'CHD' : 'ADT',
    StatusID: 22,
  })),
  ...rest,
});
/**
 * Merged, these two become one order with three passengers, in the order 甲, 乙, 童.
 */
const booked = [order('P1', '甲'), order('P2', '乙童')];

/** How the order stands whenever somebody looks. */
const standsAs = (Orders: object[]) =>
  jest.mocked(OrderInfo.getSimTrade).mockResolvedValue({
    Code: 0,
    Result: { Trade: readTrade({ TradeID: 'T1', BookerID: '1', Orders })! },
  } as never);

/** All three tickets of one flight are picked; the airline gives back less for a child. */
function picked(Orders: object[] = booked) {
  const Trade = mergeTrade(readTrade({ TradeID: 'T1', BookerID: '1', Orders })!);
  const chosen = { orderDetail: { Trade }, changeOrReturn: 2 } as const;
  const store = new FlightRefundChangeStore(chosen);
  // The place in the merged order serves as the place in the list too, so each passenger must be
  // added before he is selected by it.
  Trade.Orders[0]!.Passengers.forEach((one, place) => {
    store.addListItem(one);
    store.toSelect(place);
    store.setRefund(one, one.Type === 'CHD' ? 480 : 700);
  });
  return store;
}

// mockReset also drops answers that were queued for one call and not used.
beforeEach(() => {
  standsAs(booked);
  note.mockReset().mockResolvedValue({ Code: 0 });
});

test('each order has a refund note of its own, with what comes back for each of its tickets', async () => {
  const store = picked();
  // The fee is the price less what comes back: 1000 - 700 for each of two adults and 500 - 480 for
  // the child, 620 in all.
  expect([store.isResult, store.poundage]).toEqual([true, 300 + 300 + 20]);
  const ends = await giveBack(store);
  expect(note.mock.calls.map(([request]) => request)).toMatchObject([
    { OrderID: 'P1', TicketNrs: '甲-P1', TransferOrderFormulaID: 'FP1', TradeID: 'T1' },
    {
      OrderID: 'P2',
      TicketNrs: '乙-P2,童-P2',
      TransferOrderFormulaID: 'FP2',
      RefundAmounts: [
        { PassengerTypeCode: 'ADT', TicketTotalAmount: 700, OrderID: 'P2' },
        { PassengerTypeCode: 'CHD', TicketTotalAmount: 480, OrderID: 'P2' },
      ],
    },
  ]);
  expect(refundMessage(ends)).toBe('您的退票申请已提交,请稍后查看申请结果!');
});

test('one message tells whose tickets are not given back', async () => {
  // The first answer goes to the note for P1, the second to the one for P2, so 乙 and 童 share one
  // refusal.
  note.mockResolvedValueOnce({ Code: 0 }).mockResolvedValueOnce({ Code: 1, Msg: '已值机' });
  expect(refundMessage(await giveBack(picked()))).toBe(
    '甲：您的退票申请已提交,请稍后查看申请结果!\n乙、童：已值机',
  );
});

test('what an earlier attempt has given back stays given back once', async () => {
  // P2.1 holds the same two passengers as P2. With it among the orders no note goes out for P2,
  // yet its tickets must not count as failed.
  standsAs([...booked, order('P2.1', '乙童', { BusinessTypeID: 4, StatusID: 19 })]);
  const ends = await giveBack(picked());
  expect(note.mock.calls.map(([{ OrderID }]) => OrderID)).toEqual(['P1']);
  expect(ends.some(hasFailed)).toBe(false);
});

test('tickets that have no number of their own go back with each of their orders', async () => {
  const withoutNumbers = [order('P1', '甲'), order('P2', '乙')].map((one) => ({
    ...one,
    Passengers: one.Passengers.map((person) => ({ ...person, TicketNr: '' })),
  }));
  await giveBack(picked(withoutNumbers));
  expect(note.mock.calls.map(([{ OrderID }]) => OrderID)).toEqual(['P1', 'P2']);
});

test('whoever changes is handed to the search with the order of his own ticket', () => {
  const store = picked();
  // Selecting place 0 again takes 甲 out, which leaves the two tickets of P2.
  store.toSelect(0);
  const { Trade } = changedOrder(store);
  expect(Trade.Orders).toMatchObject([
    { OrderID: 'P2', Passengers: [{ Name: '乙' }, { Name: '童' }] },
  ]);
  // changedOrder builds a new order around the picked passengers; the merged one must keep all
  // three.
  expect(store.orderDetail.Trade.Orders[0]!.Passengers).toHaveLength(3);
});
