import {
  action,
  computed,
  makeObservable,
  observable,
  observableRef,
  reaction,
  runInAction,
} from 'mobx';
import { Product } from '@/booking/common/codes';
import type { AirSummary } from '@/booking/common/flights';
import type {
  InsuranceSelection,
  InsuredTraveller,
  VisaSelection,
} from '@/booking/common/order/addOns';
import { BookingStore } from '@/booking/common/order/BookingStore';
import type { Submission } from '@/booking/common/order/submission';
import { insuranceOrder } from '@/booking/common/order/insuranceOrder';
import type { OrderPassenger } from '@/booking/common/order/orderPassengers';
import { sumOf } from '@/booking/common/order/priceLines';
import type { OrderTerms } from '@/booking/common/order/salesOrder';
import { travelProductOrder } from '@/booking/common/order/travelProductOrder';
import { visaOrder } from '@/booking/common/order/visaOrder';
import {
  productsMultiSearch,
  type BundleOffer,
  type ChosenOffer,
  type SelectedPackage,
} from '@/booking/common/products/bundleOffers';
import type { ChangedOrder, FlightOrderProps } from '@/booking/common/screenProps';
import { flightAges } from '@/booking/common/travellers/ages';
import { locale } from '@/i18n/locale';
import { Refused } from '@/net/answers';
import type { BookingUser } from '@/net/bookingUser';
import { log } from '@/platform/log';
import { byTelephone } from '../byTelephone';
import { breachOf } from './breachOf';
import { askChildFares } from './childFares';
import { CouponWatch } from './CouponWatch';
import { earlierOrders } from './earlierOrders';
import { priceDetails } from './priceDetails';
import { seatPreferenceInfo } from './seatPreferenceInfo';
import { TicketChange } from './TicketChange';
import { ticketOrders, type Journey } from './ticketOrders';
import { pricedLegs, ticketPrice } from './ticketPrices';

/** A chosen flight with what is recommended beside it. */
type OrderedFlight = AirSummary & { Products: readonly BundleOffer[] };

/** Papers that nobody wants go nowhere. */
const NO_DELIVERY = 3;

/**
 * An order of flights from the form to the back office; or the change of tickets, where it has `change`.
 * The step that shows everything once more has the same store.
 */
export class FlightOrderStore extends BookingStore {
  selectedFlights: readonly OrderedFlight[];
  /** For everybody who travels, as the visa is; a selection's own number of travellers doesn't count. */
  productInsure: InsuranceSelection | null = null;
  /** Who was ticked for insurance on each leg. */
  insuranceResult: readonly (readonly InsuredTraveller[])[] | null = null;
  productVisa: VisaSelection | null = null;
  /** On paper. */
  needItinerary = false;
  seatPreference: number | null = null;
  readonly change?: TicketChange;
  protected override readonly category;
  protected override readonly countedAs = 'A';
  protected override readonly marksCoupon = true;
  protected override readonly comboCodes = { 4: 'AIR+INS', 5: 'AIR+VSA' };
  private readonly coupons = new CouponWatch(this);
  /** What the last price check was asked and has answered, and whether a child was among the travellers. */
  private checked: Pick<FlightOrderProps, 'RawData' | 'ReturnRawData'> & { withChild: boolean };

  constructor(
    private readonly props: Pick<
      FlightOrderProps,
      | 'param'
      | 'employee'
      | 'selectedFlights'
      | 'info'
      | 'toChange'
      | 'orderDetail'
      | 'RawData'
      | 'ReturnRawData'
    >,
    user: BookingUser,
  ) {
    const { param, employee, selectedFlights, info, toChange, orderDetail } = props;
    const changed = toChange ? orderDetail : undefined;
    super({
      user,
      param,
      employees: changed ? [] : employee,
      breach: changed || param.isPrivate ? undefined : breachOf(selectedFlights, param.ticketType),
      preset: changed ? termsOf(changed) : info,
      deliveryType: NO_DELIVERY,
    });
    this.change = changed && new TicketChange(changed);
    this.category = param.ticketType === 1 ? Product.internationalFlight : Product.domesticFlight;
    this.selectedFlights = selectedFlights.map((one) => ({ Products: [], ...one }));
    const { RawData, ReturnRawData } = props;
    this.checked = { RawData, ReturnRawData, withChild: param.isPrivate || !!changed };
    makeObservable<this, 'checked'>(this, {
      checked: observableRef,
      lacksChildFares: computed,
      selectedFlights: observableRef,
      productInsure: observableRef,
      insuranceResult: observableRef,
      productVisa: observableRef,
      needItinerary: observable,
      seatPreference: observable,
      pricePerAge: computed,
      packages: computed,
      getDetailData: computed,
      getTotalPrice: computed,
      choosePackage: action,
    });
  }

  /** Looks for the coupon of people from Hubei, too. */
  override start() {
    const ending = new AbortController();
    const clearLists = super.start();
    if (!this.change && this.param.ticketType === 1)
      this.selectedFlights.forEach((_, leg) => void this.productsMultiSearch(leg, ending.signal));
    const stopCoupons = this.change ? undefined : this.coupons.start();
    const stopFares = reaction(
      () => this.lacksChildFares,
      (isLacking) => isLacking && void this.checkChildFares(ending.signal).catch(log.debug),
      { fireImmediately: true },
    );
    return () => {
      ending.abort();
      stopFares();
      stopCoupons?.();
      clearLists();
    };
  }

  protected override get ageRule() {
    return flightAges(this.props.selectedFlights[0]?.DepartureDate);
  }

  protected override get people() {
    return this.change?.travellers ?? super.people;
  }

  protected override get entries() {
    const { productInsure, productVisa, needItinerary, seatPreference, packages } = this;
    return [
      ...super.entries,
      productInsure,
      productVisa,
      needItinerary,
      seatPreference,
      packages.length,
    ];
  }

  /** What a traveller pays for his tickets. */
  get pricePerAge() {
    const legs = pricedLegs(this.selectedFlights, this.param.ticketType);
    return { ADT: ticketPrice(legs, 'ADT'), CHD: ticketPrice(legs, 'CHD') };
  }

  /** On business nobody has asked yet what children pay: until then they seem to pay as adults do. */
  get lacksChildFares() {
    return !this.checked.withChild && this.travellers.some(({ ageGroup }) => ageGroup === 'CHD');
  }

  /** Fails when nobody can tell, and when the flights can't be had any more. */
  async checkChildFares(signal: AbortSignal) {
    const isAbroad = this.param.ticketType === 1;
    const { flights, ...texts } = await askChildFares(this.selectedFlights, isAbroad, signal);
    runInAction(() => {
      if (!this.lacksChildFares) return;
      this.checked = { ...texts, withChild: true };
      this.selectedFlights = this.selectedFlights.map((one, leg) => ({ ...one, ...flights[leg] }));
    });
    return texts;
  }

  /** The travel products that go into the order. */
  get packages(): ChosenOffer[] {
    return this.selectedFlights
      .flatMap(({ Products }) => Products)
      .filter((one): one is ChosenOffer => !!one.RecommendSelected?.Qty);
  }

  get getDetailData() {
    return priceDetails(this);
  }

  get getTotalPrice() {
    return Math.max(0, sumOf(this.getDetailData));
  }

  /** By what a coupon is measured: the order without it; the fare, as long as nobody travels. */
  get couponPrice() {
    const price = sumOf(this.getDetailData.filter((one) => one.price > 0));
    return price || this.pricePerAge.ADT.ticket;
  }

  /** Nothing: the order shall not have it. */
  choosePackage(leg: number, ID: number, RecommendSelected: SelectedPackage | null) {
    this.setProducts(leg, (products) =>
      products.map((one) => (one.ID === ID ? { ...one, RecommendSelected } : one)),
    );
  }

  private setProducts(
    leg: number,
    change: (products: readonly BundleOffer[]) => readonly BundleOffer[],
  ) {
    this.selectedFlights = this.selectedFlights.map((one, place) =>
      place === leg ? { ...one, Products: change(one.Products) } : one,
    );
  }

  /** Nobody misses what could not be loaded. */
  private async productsMultiSearch(leg: number, signal: AbortSignal) {
    try {
      const products = await productsMultiSearch(this.selectedFlights[leg]!, signal);
      runInAction(() => this.setProducts(leg, (earlier) => (earlier.length ? earlier : products)));
    } catch (error) {
      log.debug('No products', error);
    }
  }

  override get isByExpress() {
    return this.needItinerary && this.deliveryType === 1;
  }

  protected override get terms(): OrderTerms {
    const deliveryType = this.needItinerary ? this.deliveryType : NO_DELIVERY;
    return { ...super.terms, deliveryType };
  }

  private get journey(): Journey {
    const { selectedFlights: legs, props, checked } = this;
    const { ticketType, tripType } = props.param;
    const { RawData, ReturnRawData } = checked;
    return { legs, ticketType, tripType, RawData, ReturnRawData };
  }

  protected override productOrders(terms: OrderTerms, passengers: readonly OrderPassenger[]) {
    const { productInsure, productVisa, packages } = this;
    const travellers = passengers.map(({ PassengerTypeCode: age }, index) => ({ index, age }));
    if (travellers.some(({ age }) => age === 'INF')) throw new Refused(byTelephone());
    return [
      ...ticketOrders(terms, this.journey, travellers),
      ...(productInsure ? [insuranceOrder(terms, productInsure, passengers)] : []),
      ...(productVisa ? [visaOrder(terms, productVisa, passengers)] : []),
      ...packages.map((one) => travelProductOrder(terms, one)),
    ];
  }

  protected override orderFields() {
    const seat = seatPreferenceInfo().find(({ value }) => value === this.seatPreference);
    const wishes = [
      seat && ` ${locale.booking_seat_preference}:${seat.label}`,
      this.needItinerary && ' 需要行程单',
    ];
    return { Remark: [this.booking.Remark, ...wishes].filter(Boolean).join('') };
  }

  /** Fails when nobody can tell. One that may have come of this very form is found by `submit`. */
  checkPassengerJournal(signal?: AbortSignal) {
    if (this.mayBePlaced) return Promise.resolve([]);
    return earlierOrders(this.selectedFlights, this.orderPassengers(), signal);
  }

  /**
   * Changes the tickets of all who were picked, each once, however often it is asked for: what is changed
   * already stays so when the rest is tried again.
   */
  updateSalesOrder(): Promise<Submission> {
    const { terms, journey } = this;
    return this.inTurn(() => this.change!.run({ terms, journey, paidOnce: this.paidOnce() }));
  }
}

/** Why somebody travels is known from his order. */
const termsOf = ({ Trade }: ChangedOrder) => ({ reason: Trade.Orders[0]?.TravelPurpose });
