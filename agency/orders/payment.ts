import type { Data } from '../data';
import { canPayFor, isExpired, isForHubei, type Coupon } from '../data/coupons';
import { findPerson } from '../data/people';
import { refuse } from '../refusal';
import { priceOf, type BookedOrder, type ProductOrder } from './bookedOrder';
import { failPayment, originalNumber, setState, takePayment } from './progress';
import { OrderState } from './states';
import type { Product } from './submittedOrder';
import { summaryOf } from './summary';

/** After the page of the payment has closed. */
const SECONDS_LATE = 10;

const HOTEL = 2;

const isFromHubei = ({ CertTypeCode, CertNr = '' }: BookedOrder['Passengers'][number]) =>
  CertTypeCode === 'ID' && CertNr.startsWith('42');

/** Why a coupon of the booker's own can't pay for an order. */
function couponProblem(coupon: Coupon, { Passengers, ProductSalesOrders }: BookedOrder) {
  const category = ProductSalesOrders[0]!.ProductCategoryID;
  const price = priceOf(ProductSalesOrders);
  if (!canPayFor(coupon, category === HOTEL ? 'H0' : `A${category}`, price))
    return '订单不符合现金券的使用条件';
  return isForHubei(coupon) && !Passengers.some(isFromHubei) && '该现金券限湖北籍旅客使用';
}

function takeCoupons(order: BookedOrder, { coupons }: Data) {
  for (const { SalesOrderAdvanceCashCoupon: sent } of order.ProductSalesOrders) {
    if (!sent) continue;
    const coupon = coupons.find(({ CcpCode }) => CcpCode === sent.CashCouponNr);
    if (!coupon || coupon.UserCode !== order.BookerID || coupon.UseStatus || isExpired(coupon)) {
      return refuse('所选现金券不可用，请重新选择');
    }
    const problem = couponProblem(coupon, order);
    if (problem) refuse(problem);
    if (sent.CashCouponAmount !== coupon.CcpAmounts) refuse('现金券金额不正确');
    coupon.UseStatus = 2;
  }
}

type Terms = Pick<Product, 'PaymentMethodID' | 'SettlementTypeID'>;

/** The account of the booker's company that pays, if one does: its deposit, or its quota of the month. */
function companyAccount({ BookerID }: BookedOrder, product: Terms, data: Data) {
  const isDeposit = product.SettlementTypeID === 8;
  if (!isDeposit && product.PaymentMethodID !== 5) return undefined;
  const { CompanyCode } = findPerson(data.people, BookerID);
  const ledger = data.ledgers.find((one) => one.CompanyCode === CompanyCode);
  const account = isDeposit ? 'deposit' : 'quota';
  return {
    requires: (amount: number) => {
      if (ledger && ledger[account] >= amount) return;
      refuse('请联系企业管理员充值，或者暂时更换其他方式进行结算', {
        Title: isDeposit ? '现金账户余额不足' : '月结额度不足',
      });
    },
    add: (amount: number) => {
      if (ledger) ledger[account] += amount;
    },
  };
}

/**
 * Gives back what tickets are worth, wherever companies have paid for them: what a change has cost to the
 * account that was chosen for it, and the rest to that of the ticket before it.
 */
export function payBack(order: BookedOrder, product: ProductOrder, tickets: number, data: Data) {
  const number = originalNumber(product);
  const origin = order.ProductSalesOrders.find(({ PSOShortNr }) => PSOShortNr === number);
  const cost = (product.TotalAmount * tickets) / product.PSOPassengers.length;
  return (amount: number) => {
    const own = origin ? Math.min(amount, cost) : amount;
    companyAccount(order, product, data)?.add(own);
    if (origin && own < amount) payBack(order, origin, tickets, data)(amount - own);
  };
}

/** Takes what a change costs from the account that was chosen for it, if a company pays. */
export function chargeChange(order: BookedOrder, change: Product, data: Data) {
  const account = companyAccount(order, change, data);
  account?.requires(change.TotalAmount);
  account?.add(-change.TotalAmount);
}

export function charge(order: BookedOrder, data: Data) {
  const account = companyAccount(order, order.ProductSalesOrders[0]!, data);
  account?.requires(order.TotalAmount);
  takeCoupons(order, data);
  account?.add(-order.TotalAmount);
  order.onNoSeats = () => giveBack(order, data);
}

/** Gives back what was taken when an order was placed, once. */
function giveBack(order: BookedOrder, data: Data) {
  if (order.isGivenBack) return;
  order.isGivenBack = true;
  companyAccount(order, order.ProductSalesOrders[0]!, data)?.add(order.TotalAmount);
  const used = order.ProductSalesOrders.map((one) => one.SalesOrderAdvanceCashCoupon?.CashCouponNr);
  for (const coupon of data.coupons) if (used.includes(coupon.CcpCode)) coupon.UseStatus = 0;
}

/** Takes what an order still owes; its tickets follow by themselves. A second press pays nothing. */
export function pay(order: BookedOrder) {
  const { IsPayable, ReceivedAmount, TotalAmount } = summaryOf(order);
  if (ReceivedAmount === TotalAmount || order.paidAt) return;
  if (!IsPayable) refuse('这个订单现在不需要支付');
  const { payment } = order;
  order.payment = undefined;
  if (payment === 'fails') failPayment(order);
  else takePayment(order, payment === 'late' ? SECONDS_LATE : 0);
}

type Dropped = typeof OrderState.refused | typeof OrderState.cancelled;

/** Ends an order of which nothing will come. */
export function drop(order: BookedOrder, data: Data, state: Dropped) {
  giveBack(order, data);
  for (const product of order.ProductSalesOrders) setState(product, state);
}

export function cancel(order: BookedOrder, data: Data) {
  if (!summaryOf(order).IsAllowClose) refuse('这个订单已不能取消');
  drop(order, data, OrderState.cancelled);
}
