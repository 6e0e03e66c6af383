/*
 * Drives BookingResultStore by fake time against a mocked getSimTrade. One number in the store
 * counts down from 70: the first ten seconds are for the booking, the other sixty for asking. The
 * tests move the clock to either side of these limits and check the state shown and whether the
 * server was asked.
 */
import { ApprovalStatus, PaymentMethod } from '@/booking/common/codes';
import { toasts } from '@/components/toasts';
import { Navigator, Page, type NavRoute } from '@/navigation';
import { OrderInfo } from '@/net/services/OrderInfo';
import { BookingResultStore } from './BookingResultStore';

jest.useFakeTimers();

const getSimTrade = jest.spyOn(OrderInfo, 'getSimTrade');
/**
 * Without a state the server answers null, which stands for silence. Of the states, 3 alone is
 * payable.
 */
const stands = (StatusID?: number) =>
  getSimTrade.mockImplementation(async () => {
    const Trade = { IsPayable: StatusID === 3, Orders: [{ StatusID }] } as never;
    return StatusID ? { Code: 0, Result: { Trade } } : null;
  });

/**
 * Personal payment is the default, so that isPayable depends on the order and on ToChange.
 */
function placed(CustomerApproveStatusID: ApprovalStatus, more: object = {}, isShownAgain = false) {
  const route: NavRoute = { component: () => null };
  const bookStateInfo = {
    PaymentMethodID: PaymentMethod.personal,
    BookStateID: 1,
    BookState: '订单提交成功',
    OrderNum: 'T1',
    TotalAmount: 300,
    CustomerApproveStatusID,
    ...more,
  };
  const store = new BookingResultStore(
    { bookStateInfo, isShownAgain },
    new Page(new Navigator(route), route),
  );
  // begin starts the timers, so a test has to call stop at its end or they run on into the next.
  return { store, stop: store.begin() };
}
/**
 * The async variant lets promises settle between timers; otherwise the answers would not be in the
 * store yet.
 */
const after = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
const stateOf = ({ obj }: BookingResultStore) => obj.bookStateInfo.BookStateID;

beforeEach(() => {
  getSimTrade.mockReset();
  stands(1);
});

test('after ten seconds the order tells how it stands, as soon as it knows', async () => {
  const { store, stop } = placed(ApprovalStatus.none);
  await after(9);
  expect([store.seconds, getSimTrade.mock.calls.length]).toEqual([1, 0]);
  // By now the order was asked for, but state 1 is merely 'submitted', so the asking goes on.
  await after(4);
  expect([stateOf(store), store.isPayable]).toEqual([1, false]);
  stands(3);
  await after(3);
  expect(store.obj.bookStateInfo).toMatchObject({ BookStateID: 3, BookState: '订单待付款' });
  expect(store.isPayable).toBe(true);
  // Once a state is reached nobody needs to ask again; clearing the calls makes that visible.
  getSimTrade.mockClear();
  await after(10);
  expect(getSimTrade).not.toHaveBeenCalled();
  stop?.();
});

test('a server that says nothing is asked for a minute', async () => {
  stands();
  const { store, stop } = placed(ApprovalStatus.none);
  // One second short of 10 + 60, so the store still waits.
  await after(69);
  expect(store.isSilent).toBe(false);
  await after(1);
  expect([store.isSilent, stateOf(store)]).toEqual([true, 1]);
  getSimTrade.mockClear();
  await after(10);
  expect([getSimTrade.mock.calls.length, toasts()]).toEqual([0, []]);
  stop?.();
});

test('after a change the order tells what it comes to; it is paid elsewhere', async () => {
  const Trade = { IsPayable: true, TotalAmount: 1329, Orders: [{ StatusID: 11 }] } as never;
  getSimTrade.mockResolvedValue({ Code: 0, Result: { Trade } });
  // A change has no countdown: begin asks once and leaves. Its state stays 999 whatever the order
  // says, and the amount is open until the answer brings 1329.
  const { store, stop } = placed(ApprovalStatus.needed, { ToChange: true, BookStateID: 999 });
  expect(store.TotalAmount).toBeUndefined();
  await after(80);
  expect([stateOf(store), store.isPayable, store.TotalAmount]).toEqual([999, false, 1329]);
  expect(getSimTrade).toHaveBeenCalledTimes(1);
  stop?.();
});

test('what needs approval is with its approvers after ten seconds, and nobody asks how it stands', async () => {
  const { store, stop } = placed(ApprovalStatus.needed);
  await after(9);
  expect(stateOf(store)).toBe(1);
  await after(1);
  const { BookStateID, BookState } = store.obj.bookStateInfo;
  // Only the state number moves on; the text stays as it was booked.
  expect([BookStateID, BookState]).toEqual([2, '订单提交成功']);
  await after(10);
  expect(getSimTrade).not.toHaveBeenCalled();
  stop?.();
});

test.each([
  [ApprovalStatus.none, 3],
  [ApprovalStatus.needed, 27],
])(
  'an order that is shown again tells at once how it stands: approval %i',
  async (approval, state) => {
    stands(state);
    const { store, stop } = placed(approval, {}, true);
    // No time has to pass, because an order shown again starts with 60 left, which is 0 for the
    // booking. This merely lets the answer arrive.
    await after(0);
    expect([store.seconds, stateOf(store)]).toEqual([0, state]);
    stop?.();
  },
);
