import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { locale } from '@/i18n/locale';
import { reasonOf } from '@/net/answers';
import { ProductInfo } from '@/net/services/ProductInfo';
import { turns } from '@/platform/inTurn';
import { log } from '@/platform/log';
import { findApproval, noApproval } from './approvals';
import { BookingForm, type Booked } from './BookingForm';
import { orderPassengers, type OrderPassenger } from './orderPassengers';
import {
  expressFee,
  orderTime,
  saleOrder,
  usedCoupon,
  withApproval,
  type NewProductOrder,
  type OrderTerms,
} from './salesOrder';
import { signOf } from './sent/orderSign';
import { isUnderWay, placeOrder, type NewOrder } from './sent/sentOrders';
import type { Prepared, SentOrder } from './sent/SentOrder';
import {
  notSubmitted,
  OrderRefused,
  printOf,
  submissionOf,
  type Submission,
  type Wish,
} from './submission';

/**
 * What bookings of flights, trains and hotels share after their form: whose approval they need, and an
 * order that is placed once. Each kind of booking says what it orders.
 */
export abstract class BookingStore extends BookingForm {
  /** Presses of its button that still wait for their answer. */
  private waiting = 0;
  /** The order that came of this form: it outlives it, and another form may have sent it. */
  sent?: SentOrder = undefined;
  private readonly OrderDate = orderTime();

  constructor(booked: Booked) {
    super(booked);
    makeObservable<this, 'waiting' | 'wait' | 'setSent'>(this, {
      waiting: observable,
      submitting: computed,
      sent: observableRef,
      isPlaced: computed,
      wait: action,
      setSent: action,
    });
  }

  /** What an order costs: all that the customer pays in the end. Its product orders add up to it. */
  abstract get getTotalPrice(): number;
  /** The main product orders first, then insurance and the like. Fails with a reason to show. */
  protected abstract productOrders(
    terms: OrderTerms,
    passengers: readonly OrderPassenger[],
  ): NewProductOrder[];
  /** Papers go out by express; that is paid once for a booking. */
  protected get isByExpress() {
    return false;
  }
  /** The codes of orders with insurance (4) or a visa (5) beside what they are about. */
  protected readonly comboCodes: Record<number, string> = {};
  /** What the order itself has more or otherwise. */
  protected orderFields(): object {
    return {};
  }
  protected orderPassengers(): OrderPassenger[] {
    return orderPassengers([...this.employeeList, ...this.passengers], this.ageRule);
  }
  /** As which kind of goods the statistics count it, if they do. */
  protected readonly countedAs?: NewOrder['countedAs'] = undefined;
  /** Its coupon is marked as used by the app. */
  protected readonly marksCoupon: boolean = false;

  get isPlaced() {
    return !!this.sent?.order;
  }

  /** Known once the order was composed. */
  get approval() {
    return this.sent?.record.approval ?? noApproval;
  }

  /** Of an order that has to be approved, once it is placed: for the page that shows what became of it. */
  get notice() {
    return this.sent?.notice;
  }

  /** Its order stands, or may stand: it needs this form no more. */
  get isOnItsWay() {
    return !!this.sent && (this.isPlaced || !this.sent.fate);
  }

  /** Whether the very same may be ordered already, although nobody has heard of it. */
  get mayBePlaced() {
    if (this.isOnItsWay) return true;
    try {
      return isUnderWay(this.user.Account, signOf(this.category, this.compose().order));
    } catch {
      return false; // What can't be ordered isn't.
    }
  }

  /** Places the order once: pressed again it answers the same one. */
  async submit(): Promise<Submission> {
    this.wait(1);
    return this.place().finally(() => this.wait(-1));
  }

  get submitting() {
    return this.waiting > 0;
  }

  /** Whatever else the form sends: one after the other. */
  protected readonly inTurn = turns();

  private wait(more: 1 | -1) {
    this.waiting += more;
  }

  private setSent(sent: SentOrder) {
    this.sent = sent;
  }

  private async place(): Promise<Submission> {
    try {
      const wish = this.compose();
      if (!this.isOnItsWay)
        this.setSent(await placeOrder(this.newOrder(wish), () => this.prepare(wish)));
      return await this.outcome(this.sent!, wish);
    } catch (error) {
      log.debug('No order placed', error);
      return { status: 'refused', title: '', message: reasonOf(error) || notSubmitted() };
    }
  }

  private async outcome(sent: SentOrder, wish: Wish): Promise<Submission> {
    const fate = sent.order ? sent.fate : await sent.answer();
    if (fate === null) return { status: 'asked again' };
    if (!fate) return { status: 'unknown' };
    if (fate.status !== 'placed') return submissionOf(fate);
    if (sent.notice?.telling === 'failed') void sent.notice.tell();
    const isSame = sent.record.print === printOf(wish);
    return { ...fate, note: isSame ? undefined : locale.booking_orderedBefore };
  }

  /** All that is still to be known when the form is gone. */
  private newOrder(wish: Wish): NewOrder {
    const { user, countedAs } = this;
    const coupon = this.marksCoupon ? wish.coupon : undefined;
    const application = this.param.BTANr;
    return {
      BookerID: user.Account,
      DeptCode: user.DeptCode,
      sign: signOf(this.category, wish.order),
      print: printOf(wish),
      total: wish.total,
      coupon: coupon && { CcpCode: coupon.CcpCode },
      application: application && { ID: application.ID, BTANr: application.BTANr },
      countedAs,
      steps: [
        ...(countedAs ? (['count'] as const) : []),
        ...(coupon ? (['coupon'] as const) : []),
        ...(application ? (['application'] as const) : []),
      ],
    };
  }

  private compose(): Wish {
    const { user, param, booking, terms } = this;
    const passengers = this.orderPassengers();
    const [first, ...more] = this.productOrders(terms, passengers);
    const products = [{ ...first!, ...this.paidOnce() }, ...more];
    return {
      order: {
        ...saleOrder({ user, param, booking, passengers, products }),
        OrderDate: this.OrderDate,
        ...this.orderFields(),
      },
      total: this.getTotalPrice,
      coupon: this.couponInfo,
      info: terms.info,
      hasPassengers: this.passengers.length > 0,
    };
  }

  /** What holds for all products of the order. */
  protected get terms(): OrderTerms {
    return {
      info: this.business.info,
      travelPolicyID: this.param.isPrivate ? null : (this.employeeList[0]?.PolicyID ?? null),
      deliveryType: this.deliveryType,
      address: this.isByExpress ? this.defaultDeliveryAddress : undefined,
    };
  }

  /** What counts once for a whole booking goes with its first product. */
  protected paidOnce() {
    return {
      ...(this.couponInfo && { SalesOrderAdvanceCashCoupon: usedCoupon(this.couponInfo) }),
      ...(this.isByExpress && { PSOExtraFeeItems: [expressFee] }),
    };
  }

  /** All that has to be known before an order goes out. */
  private async prepare(wish: Wish): Promise<Prepared> {
    const { order, total } = wish;
    if (!(await this.business.coversDeposit(total)))
      throw new OrderRefused(
        '请联系企业管理员充值，或者暂时更换其他方式进行结算',
        '现金账户余额不足',
      );
    const [approval, ComboProductCategoryID, ProductSalesOrders] = await Promise.all([
      this.findApproval(wish),
      this.comboCategory(order.ProductSalesOrders),
      this.settled(order.ProductSalesOrders),
    ]);
    const SaleOrder = {
      ...withApproval({ ...order, ProductSalesOrders }, approval.CustomerApproveStatusID),
      ComboProductCategoryID,
    };
    return { SaleOrder, approval };
  }

  private findApproval({ order, info, hasPassengers }: Wish) {
    const { user, param, category } = this;
    if (param.isPrivate || param.BTANr) return noApproval;
    const travellers = order.Passengers.map(({ PassengerCode }) => PassengerCode);
    return findApproval(user, { category, travellers, hasPassengers, info });
  }

  /** The products with what has to be asked for before anybody knows how they are settled. */
  protected async settled(products: readonly NewProductOrder[]) {
    return products;
  }

  /** Orders of one kind of product have its category; some mixtures have a category of their own. */
  protected async comboCategory(products: readonly NewProductOrder[]): Promise<number | undefined> {
    const [first, second] = new Set(products.map((one) => one.ProductCategoryID));
    if (!second) return first;
    const code = this.comboCodes[second];
    if (!code) return undefined;
    const reply = await ProductInfo.getComboProductCategory({});
    return reply?.ComboProductCategoryList?.find(({ Code }) => Code === code)?.ID;
  }
}
