import { action, makeObservable, observable } from 'mobx';
import { Creation } from '@/components/load/Creation';
import { locale } from '@/i18n/locale';
import { done, LIMIT_SECONDS, reasonOf, Refused, within } from '@/net/answers';
import { OrderInfo, type PlacedOrder } from '@/net/services/OrderInfo';
import { ProductInfo } from '@/net/services/ProductInfo';
import { session } from '@/net/session';
import { Alert } from '@/platform/Alert';
import { log } from '@/platform/log';
import { ApprovalStatus } from '../codes';
import { ApplicationState, changeState } from './applicationState';
import { findApproval, noApproval, type Approval } from './approvals';
import { ApproverNotice } from './ApproverNotice';
import { BookingForm, type Booked } from './BookingForm';
import { OrderSearch } from './OrderSearch';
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
import {
  isSameWish,
  notSubmitted,
  OrderRefused,
  type Paid,
  type Submission,
  type Wish,
} from './submission';

/**
 * What bookings of flights, trains and hotels share after their form: whose approval they need, and an
 * order that is placed once. Each kind of booking says what it orders.
 */
export abstract class BookingStore extends BookingForm {
  submitting = false;
  /** Known once the order was composed. */
  approval: Approval = noApproval;
  /** Of an order that has to be approved, once it is placed: for the page that shows what became of it. */
  notice?: ApproverNotice;
  isPlaced = false;
  private readonly placing = new Creation(
    (wish: Wish) => this.send(wish),
    () => this.search.find(),
  );
  private readonly search = new OrderSearch(this.user.Account);
  private readonly OrderDate = orderTime();

  constructor(booked: Booked) {
    super(booked);
    makeObservable<this, 'setSubmitting' | 'goOn'>(this, {
      submitting: observable,
      isPlaced: observable,
      setSubmitting: action,
      goOn: action,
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
  /** What else there is to do, once, for an order that is placed. Nobody waits for it. */
  protected follow(_order: PlacedOrder, _paid: Paid) {}

  /** Whether an order may be there already, although nobody has heard of it. */
  get mayBePlaced() {
    return this.isPlaced || this.placing.isUncertain;
  }

  /** Places the order once: pressed meanwhile it does nothing, afterwards it answers the same one. */
  submit() {
    return this.once(() => this.place());
  }

  /** Whatever the form sends: one thing at a time. */
  protected async once(send: () => Promise<Submission>): Promise<Submission | undefined> {
    if (this.submitting) return undefined;
    this.setSubmitting(true);
    return send().finally(() => this.setSubmitting(false));
  }

  private setSubmitting(submitting: boolean) {
    this.submitting = submitting;
  }

  private async place(): Promise<Submission> {
    try {
      const wish = this.compose();
      const { made: order, from } = await this.placing.run(wish);
      if (!this.isPlaced) this.goOn(order, from);
      else if (this.notice?.telling === 'failed') void this.notice.tell();
      const note = isSameWish(from, wish) ? undefined : locale.booking_orderedBefore;
      return { status: 'placed', order, note };
    } catch (error) {
      log.debug('No order placed', error);
      return {
        status: 'refused',
        title: error instanceof OrderRefused ? error.title : '',
        message: reasonOf(error) || notSubmitted(),
      };
    }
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

  private async send(wish: Wish): Promise<PlacedOrder> {
    const SaleOrder = await this.prepare(wish).catch((error: unknown) => {
      // Nothing has gone out yet: there is no order to look for.
      throw error instanceof Refused ? error : new OrderRefused(notSubmitted());
    });
    const request = OrderInfo.salesOrderAddServer({ SaleOrder });
    const reply = await within(LIMIT_SECONDS.change * 1000, request);
    if (reply?.Code) throw new OrderRefused(reply.Msg ?? '', reply.Title);
    if (!reply?.Result?.SOShortNr) throw new Error('No answer');
    return reply.Result;
  }

  /** All that has to be known before an order goes out. */
  private async prepare(wish: Wish) {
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
      this.search.remember(
        this.category,
        order.Passengers.map(({ PassengerName }) => PassengerName),
      ),
    ]);
    this.approval = approval;
    return {
      ...withApproval({ ...order, ProductSalesOrders }, approval.CustomerApproveStatusID),
      ComboProductCategoryID,
    };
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

  /** Nobody waits for this: the order is there. */
  private goOn(order: PlacedOrder, wish: Wish) {
    this.isPlaced = true;
    void this.closeApplication();
    if (this.approval.CustomerApproveStatusID === ApprovalStatus.needed) {
      this.notice = new ApproverNotice(this.user, order, this.approval);
      void this.notice.tell();
    }
    this.follow(order, wish);
  }

  private async closeApplication() {
    const application = this.param.BTANr;
    if (!application) return;
    const isStillHere = session.presence();
    const mark = () => changeState(application.ID, ApplicationState.used);
    // Once more where it was not done, lest the trip be booked twice.
    await done(async () => (await mark()) ?? mark()).catch((error: unknown) => {
      if (isStillHere())
        Alert.alert('', reasonOf(error) || '出差申请未能标记为已使用，请勿再次预订');
    });
  }
}
