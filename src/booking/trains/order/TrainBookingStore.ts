import { action, computed, makeObservable, observableRef } from 'mobx';
import { PaymentMethod, Product, Settlement } from '@/booking/common/codes';
import type { InsuranceSelection, InsuredTraveller } from '@/booking/common/order/addOns';
import { BookingStore } from '@/booking/common/order/BookingStore';
import { insuranceOrder } from '@/booking/common/order/insuranceOrder';
import type { OrderPassenger } from '@/booking/common/order/orderPassengers';
import { priceLine, sharedLines, sumOf } from '@/booking/common/order/priceLines';
import type { NewProductOrder, OrderTerms } from '@/booking/common/order/salesOrder';
import { bookingSettings } from '@/booking/common/settings';
import type { PriceDetailItem } from '@/booking/common/show/PriceBar';
import { locale } from '@/i18n/locale';
import { answerOf } from '@/net/answers';
import type { BookingUser } from '@/net/bookingUser';
import { OrderInfo } from '@/net/services/OrderInfo';
import type { TrainOrderProps } from '../pages';
import { chosenSeats, type SeatRow } from './seats';
import { changePrice, TrainChange } from './TrainChange';
import { priceOf, SERVICE_FEE, trainOrder } from './trainOrder';

/** By which the back office knows orders of trains. */
const SOURCE = 119;

type Props = Pick<
  TrainOrderProps,
  'param' | 'employee' | 'detail' | 'data' | 'toChange' | 'orderDetail'
>;

/**
 * An order of train tickets from the form to the back office; or the change of tickets, where it has
 * `change`. The step that shows everything once more has the same store.
 */
export class TrainBookingStore extends BookingStore {
  /** For everybody who travels; a selection's own number of travellers doesn't count. */
  productInsure: InsuranceSelection | null = null;
  /** Who was ticked for it. */
  insuranceResult: readonly (readonly InsuredTraveller[])[] | null = null;
  private seats?: { party: string; rows: readonly SeatRow[] } = undefined;
  readonly change?: TrainChange;
  protected override readonly category = Product.train;

  constructor(
    readonly chosen: Props,
    user: BookingUser,
  ) {
    const { param, employee, toChange, orderDetail } = chosen;
    const changed = toChange ? orderDetail : undefined;
    super({ user, param, employees: changed ? [] : employee });
    this.change = changed && new TrainChange(changed);
    makeObservable<this, 'seats'>(this, {
      productInsure: observableRef,
      insuranceResult: observableRef,
      seats: observableRef,
      seatStyle: computed,
      takeSeats: action,
      getDetailData: computed,
      getTotalPrice: computed,
    });
  }

  protected override get people() {
    return this.change?.travellers ?? super.people;
  }

  /** Tickets that change offer nothing to choose. */
  override start() {
    return this.change ? () => undefined : super.start();
  }

  protected override get entries() {
    return [...super.entries, this.productInsure, this.getSelectSeats];
  }

  private get party() {
    return this.travellers.map(({ code }) => code).join();
  }

  /** Where those who travel would like to sit: others choose anew. */
  get seatStyle(): readonly SeatRow[] {
    return this.seats?.party === this.party ? this.seats.rows : [];
  }

  takeSeats(rows: readonly SeatRow[]) {
    this.seats = { party: this.party, rows };
  }

  get getSelectSeats() {
    return chosenSeats(this.seatStyle);
  }

  get getDetailData(): PriceDetailItem[] {
    const { change, chosen, productInsure, travellers } = this;
    const ticket = locale.booking_ticket_price;
    if (change) {
      const prices = change.travellers.map((one) => changePrice(one, chosen));
      return sharedLines(ticket, prices);
    }
    const forAll = (title: string, price: number) => priceLine(title, price, travellers.length);
    return [
      forAll(ticket, priceOf(chosen)),
      forAll(locale.booking_serviceFee, SERVICE_FEE),
      ...(productInsure ? [forAll(locale.booking_insurance, productInsure.AdultPrice)] : []),
    ];
  }

  get getTotalPrice() {
    return sumOf(this.getDetailData);
  }

  protected override productOrders(terms: OrderTerms, passengers: readonly OrderPassenger[]) {
    const { chosen, productInsure, user, getSelectSeats: seats } = this;
    const { ContactEmail } = this.booking;
    const CompanyCode = user.CorpCode;
    const tickets = trainOrder({ terms, chosen, seats, passengers, CompanyCode, ContactEmail });
    if (!productInsure) return [tickets];
    // On trains it costs the same for everybody.
    const insured = passengers.map((one) => ({ ...one, PassengerTypeCode: 'ADT' as const }));
    return [tickets, { ...insuranceOrder(terms, productInsure, insured), CompanyCode }];
  }

  protected override orderFields() {
    return {
      SourceTypeID: SOURCE,
      CompanyCode: bookingSettings.officeCode,
      CustCompanyCode: this.user.CorpCode,
    };
  }

  /** Where a company pays, it may have agreed to do so by authorisation. */
  protected override async settled(products: readonly NewProductOrder[]) {
    const { user, param, business } = this;
    const paysHimself = business.info.PaymentMethodID === PaymentMethod.personal;
    if (param.isPrivate || paysHimself) return products;
    const { CompanyAuthPayment } = await answerOf(() =>
      OrderInfo.getCompanyAuthPaymentByCompCode({ CompanyCode: user.CorpCode }),
    );
    if (!CompanyAuthPayment) return products;
    return products.map((one) => ({ ...one, SettlementTypeID: Settlement.authorised }));
  }

  /** Mixtures with trains have no category of their own. */
  protected override async comboCategory() {
    return undefined;
  }

  /** What the placed order costs, whatever the form says by now. */
  get billed() {
    return this.sent?.record.total ?? 0;
  }

  /** Asks for the new train in place of the old one, for each ticket once. */
  exchange() {
    return this.inTurn(() => this.change!.run(this.chosen));
  }
}
