import { action, makeObservable, observable } from 'mobx';
import { Creation } from '@/components/load/Creation';
import { locale } from '@/i18n/locale';
import { done, LIMIT_SECONDS, reasonOf, Refused, within } from '@/net/answers';
import { OrderInfo, type PlacedOrder } from '@/net/services/OrderInfo';
import { ProductInfo } from '@/net/services/ProductInfo';
import { session } from '@/net/session';
import { Alert } from '@/platform/Alert';
import { log } from '@/platform/log';
import { ApplicationState, changeState } from './applicationState';
import { findApproval, noApproval, type Approval } from './approvals';
import { BookingForm, type Booked } from './BookingForm';
import { OrderSearch } from './OrderSearch';
import {
  expressFee,
  orderPassengers,
  orderTime,
  saleOrder,
  usedCoupon,
  type NewProductOrder,
  type OrderPassenger,
  type OrderTerms,
} from './salesOrder';

/** How a submission ended. Whoever was refused may try again: nothing is ordered twice. */
export type Submission =
  { status: 'placed'; order: PlacedOrder } | { status: 'refused'; title: string; message: string };

/**
 * What bookings of flights, trains and hotels share after their form: whose approval they need, and an
 * order that is placed once. Each kind of booking says what it orders.
 */
export abstract class BookingStore extends BookingForm {
  submitting = false;
  /** Known once the order was composed: the page that follows asks the approvers. */
  approval: Approval = noApproval;
  private isPlaced = false;
  private readonly placing = new Creation(
    () => this.send(),
    () => this.search.find(),
  );
  private readonly search = new OrderSearch(this.user.Account);
  private readonly OrderDate = orderTime();

  constructor(booked: Booked) {
    super(booked);
    makeObservable<this, 'setSubmitting'>(this, { submitting: observable, setSubmitting: action });
  }

  /** What an order costs: all that the customer pays in the end. Its product orders add up to it. */
  abstract get getTotalPrice(): number;
  /** The main product orders first, then insurance and the like. Fails with a reason to show. */
  protected abstract productOrders(
    terms: OrderTerms,
    passengers: readonly OrderPassenger[],
  ): NewProductOrder[] | Promise<NewProductOrder[]>;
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

  /** Places the order once: pressed meanwhile it does nothing, afterwards it answers the same one. */
  async submit(): Promise<Submission | undefined> {
    if (this.submitting) return undefined;
    this.setSubmitting(true);
    const submission = await this.place();
    this.setSubmitting(false);
    return submission;
  }

  private setSubmitting(submitting: boolean) {
    this.submitting = submitting;
  }

  private async place(): Promise<Submission> {
    try {
      const { made: order } = await this.placing.run({});
      if (!this.isPlaced) void this.closeApplication();
      this.isPlaced = true;
      return { status: 'placed', order };
    } catch (error) {
      log.debug('No order placed', error);
      return {
        status: 'refused',
        title: error instanceof OrderRefused ? error.title : '',
        message:
          reasonOf(error) ||
          locale.booking_failed_to_submit_the_order_please_check_the_network_and_try_again,
      };
    }
  }

  private async send(): Promise<PlacedOrder> {
    if (!(await this.business.coversDeposit(this.getTotalPrice)))
      throw new OrderRefused(
        '请联系企业管理员充值，或者暂时更换其他方式进行结算',
        '现金账户余额不足',
      );
    const passengers = this.orderPassengers();
    const names = passengers.map(({ PassengerName }) => PassengerName);
    const [SaleOrder] = await Promise.all([
      this.compose(passengers),
      this.search.remember(this.category, names),
    ]);
    const request = OrderInfo.salesOrderAddServer({ SaleOrder });
    const reply = await within(LIMIT_SECONDS.change * 1000, request);
    if (reply?.Code) throw new OrderRefused(reply.Msg ?? '', reply.Title);
    if (!reply?.Result?.SOShortNr) throw new Error('No answer');
    return reply.Result;
  }

  private async compose(passengers: readonly OrderPassenger[]) {
    const { user, param, business, booking } = this;
    this.approval = await this.findApproval(passengers);
    const terms: OrderTerms = {
      info: business.info,
      approval: this.approval.CustomerApproveStatusID,
      travelPolicyID: param.isPrivate ? null : (this.employeeList[0]?.PolicyID ?? null),
      deliveryType: this.deliveryType,
      address: this.isByExpress ? this.defaultDeliveryAddress : undefined,
    };
    const [first, ...more] = await this.productOrders(terms, passengers);
    const products = [{ ...first!, ...this.paidOnce() }, ...more];
    return {
      ...saleOrder({ user, param, booking, terms, passengers, products }),
      OrderDate: this.OrderDate,
      ComboProductCategoryID: await this.comboCategory(products),
      ...this.orderFields(),
    };
  }

  private findApproval(passengers: readonly OrderPassenger[]) {
    const { user, param, business, category } = this;
    if (param.isPrivate || param.BTANr) return noApproval;
    return findApproval(user, {
      category,
      travellers: passengers.map(({ PassengerCode }) => PassengerCode),
      hasPassengers: this.passengers.length > 0,
      info: business.info,
    });
  }

  /** What counts once for a whole booking goes with its first product. */
  private paidOnce() {
    return {
      ...(this.couponInfo && { SalesOrderAdvanceCashCoupon: usedCoupon(this.couponInfo) }),
      ...(this.isByExpress && { PSOExtraFeeItems: [expressFee] }),
    };
  }

  /** Orders of one kind of product have its category; some mixtures have a category of their own. */
  private async comboCategory(products: readonly NewProductOrder[]) {
    const [first, second] = new Set(products.map((one) => one.ProductCategoryID));
    if (!second) return first;
    const code = this.comboCodes[second];
    if (!code) return undefined;
    const reply = await ProductInfo.getComboProductCategory({});
    return reply?.ComboProductCategoryList?.find(({ Code }) => Code === code)?.ID;
  }

  /** Nobody waits for this: the order is there. */
  private async closeApplication() {
    const application = this.param.BTANr;
    if (!application) return;
    const isStillHere = session.presence();
    const mark = () => changeState(application.ID, ApplicationState.used);
    // Once more where it was not done, lest the journey be booked twice.
    await done(async () => (await mark()) ?? mark()).catch((error: unknown) => {
      if (isStillHere())
        Alert.alert('', reasonOf(error) || '出差申请未能标记为已使用，请勿再次预订');
    });
  }
}

class OrderRefused extends Refused {
  constructor(
    reason: string,
    /** Above the reason; not every refusal has one. */
    readonly title = '',
  ) {
    super(reason);
  }
}
