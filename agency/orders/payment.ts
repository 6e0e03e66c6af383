import type { Data } from '../data';
import { isExpired } from '../data/coupons';
import { findPerson } from '../data/people';
import { refuse } from '../refusal';
import type { BookedOrder } from './bookedOrder';
import { setState } from './states';
import { summaryOf } from './summary';

function takeCoupons({ BookerID, ProductSalesOrders }: BookedOrder, { coupons }: Data) {
  for (const { SalesOrderAdvanceCashCoupon: sent } of ProductSalesOrders) {
    if (!sent) continue;
    const coupon = coupons.find(({ CcpCode }) => CcpCode === sent.CashCouponNr);
    if (!coupon || coupon.UserCode !== BookerID || coupon.UseStatus || isExpired(coupon)) {
      return refuse('所选现金券不可用，请重新选择');
    }
    if (sent.CashCouponAmount !== coupon.CcpAmounts) refuse('现金券金额不正确');
    coupon.UseStatus = 2;
  }
}

/** Which account of the booker's company pays, if one does: its deposit, or its quota of the month. */
function companyAccount({ BookerID, ProductSalesOrders: [first] }: BookedOrder, data: Data) {
  const { CompanyCode } = findPerson(data.people, BookerID);
  const ledger = data.ledgers.find((one) => one.CompanyCode === CompanyCode);
  if (first?.SettlementTypeID === 8) return { ledger, account: 'deposit' as const };
  return first?.PaymentMethodID === 5 ? { ledger, account: 'quota' as const } : undefined;
}

export function charge(order: BookedOrder, data: Data) {
  const { ledger, account } = companyAccount(order, data) ?? {};
  if (account && (!ledger || ledger[account] < order.TotalAmount)) {
    refuse('请联系企业管理员充值，或者暂时更换其他方式进行结算', {
      Title: account === 'deposit' ? '现金账户余额不足' : '月结额度不足',
    });
  }
  takeCoupons(order, data);
  if (account) ledger![account] -= order.TotalAmount;
}

/** Takes what an order still owes; its tickets follow by themselves. Who presses twice has paid once. */
export function pay(order: BookedOrder) {
  const { IsPayable, ReceivedAmount, TotalAmount } = summaryOf(order);
  if (ReceivedAmount === TotalAmount) return;
  if (!IsPayable) refuse('这个订单现在不需要支付');
  order.PaidAmount = order.TotalAmount;
  for (const product of order.ProductSalesOrders) {
    if (product.CustomerDocStatusID === 3) setState(product, 26);
  }
}

/** Ends an order of which nothing will come, and gives back what was taken when it was placed. */
export function drop(order: BookedOrder, data: Data, state: 7 | 14) {
  const { ledger, account } = companyAccount(order, data) ?? {};
  if (ledger && account) ledger[account] += order.TotalAmount;
  for (const product of order.ProductSalesOrders) {
    const used = product.SalesOrderAdvanceCashCoupon?.CashCouponNr;
    const coupon = data.coupons.find(({ CcpCode }) => CcpCode === used);
    if (coupon) coupon.UseStatus = 0;
    setState(product, state);
  }
}

export function cancel(order: BookedOrder, data: Data) {
  if (!summaryOf(order).IsAllowClose) refuse('这个订单已不能取消');
  drop(order, data, 14);
}
