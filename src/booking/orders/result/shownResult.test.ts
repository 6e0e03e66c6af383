/*
 * Checks shownResult as a plain table: a state and a situation go in, the texts and flags of the
 * page come out.
 */
import { shownResult, type Situation } from './shownResult';

const booked = { BookState: '订单', OrderNum: 'T1', TotalAmount: 3760, PaymentMethodID: 1 };
/**
 * The quiet case. A row names only what differs from it.
 */
const waiting = { seconds: 0, isSilent: false, isPayable: false, isPaying: false };

// All these orders are paid personally, so states without a branch of their own, such as 999, go
// through the payment branch and get isUnfinished: false.
test.each<[BookStateID: number, more: Partial<Situation>, shown: object]>([
  [1, { seconds: 7 }, { remark: '正在努力为你订座中，请稍等...', secondsLeft: 7 }],
  [1, {}, { remark: '正在努力为你订座中，请稍等...' }],
  [1, { isSilent: true }, { remark: '请在订单详情中查看' }],
  [2, { telling: 'telling' }, { remark: '该订单需要审批，正在通知审批人...' }],
  [2, { telling: 'told' }, { remark: '该订单需要审批，已经发送给对应的审批人审批' }],
  [
    2,
    { telling: 'failed', problem: '没有网络' },
    {
      remark: '该订单需要审批，但还没能通知审批人：没有网络',
      isUnfinished: true,
      action: '重新通知',
    },
  ],
  [
    3,
    { isPayable: true },
    { remark: '您所选的结算方式为：现付，请及时完成付款', action: '马上支付', isUnfinished: false },
  ],
  [3, { isPayable: true, isPaying: true }, { remark: '正在确认付款结果...' }],
  [8, { isPayable: true }, { action: '马上支付', isUnfinished: true }],
  [
    15,
    {},
    {
      remark: '有可能因为位置不够而导致订座失败，稍后我们的差旅顾问将会联系您确定订单!',
      isFailed: true,
    },
  ],
  [999, {}, { isUnfinished: false }],
])('state %i with %j', (BookStateID, more, shown) => {
  const { BookState: state, OrderNum, TotalAmount } = booked;
  const bookStateInfo = { ...booked, BookStateID };
  // toEqual ignores keys that are undefined, so the row for state 8 need not mention its empty
  // remark.
  expect(shownResult({ bookStateInfo, ...waiting, ...more })).toEqual({
    state,
    OrderNum,
    TotalAmount,
    ...shown,
  });
});

test.each([
  [3, {}],
  [26, { remark: '您所选的结算方式为：月付，正在为您出票' }],
])('a company that pays by the month, state %i', (BookStateID, shown) => {
  // Method 5 skips the payment branch: state 3 shows neither remark nor button, and 26 has its own
  // text.
  const bookStateInfo = { ...booked, BookStateID, PaymentMethodID: 5 };
  const result = shownResult({ bookStateInfo, ...waiting });
  expect([result.remark, result.action]).toEqual([
    (shown as { remark?: string }).remark,
    undefined,
  ]);
});
