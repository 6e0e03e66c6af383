/** `CustomerDocStatusID`: the states that product orders take here. */
export const OrderState = {
  submitted: 1,
  awaitingApproval: 2,
  awaitingPayment: 3,
  refused: 7,
  paymentFailed: 8,
  issued: 11,
  cancelled: 14,
  reservationFailed: 15,
  changing: 17,
  changed: 18,
  refunding: 19,
  refunded: 20,
  issuing: 26,
  finished: 29,
  changeFailed: 48,
  refundFailed: 49,
} as const;
export type OrderState = (typeof OrderState)[keyof typeof OrderState];

const names: Record<OrderState, string> = {
  [OrderState.submitted]: '订单提交成功',
  [OrderState.awaitingApproval]: '待审批',
  [OrderState.awaitingPayment]: '待付款',
  [OrderState.refused]: '审批拒绝',
  [OrderState.paymentFailed]: '支付失败',
  [OrderState.issued]: '已出票',
  [OrderState.cancelled]: '已取消',
  [OrderState.reservationFailed]: '订座失败',
  [OrderState.changing]: '改签中',
  [OrderState.changed]: '改签完成',
  [OrderState.refunding]: '退款中',
  [OrderState.refunded]: '退款完成',
  [OrderState.issuing]: '出票中',
  [OrderState.finished]: '已完成',
  [OrderState.changeFailed]: '改签失败',
  [OrderState.refundFailed]: '退票失败',
};

export const stateName = (state: OrderState) => names[state];

/** Those of an order that still waits for its money: a payment that has failed can be tried again. */
export const PAYABLE: readonly OrderState[] = [
  OrderState.awaitingPayment,
  OrderState.paymentFailed,
];
