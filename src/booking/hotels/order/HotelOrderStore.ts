/*
 * Keeps one order of rooms while it is filled in, works out its price and turns it into what is
 * sent. The constructor derives nights, rooms and the first contact from the chosen rate and the
 * user; later changes go through actions, so that observers and computed prices follow. The
 * overrides supply BookingStore with the passengers, the product order and the fields particular
 * to hotels. Rooms and the invoice title are observed by reference, so they have to be replaced,
 * not changed in place.
 */
import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { ApprovalStatus, Product } from '@/booking/common/codes';
import { totalYuan } from '@/booking/common/money';
import { BookingStore } from '@/booking/common/order/BookingStore';
import { priceLine } from '@/booking/common/order/priceLines';
import { EXPRESS_FEE, type OrderTerms } from '@/booking/common/order/salesOrder';
import { bookingSettings } from '@/booking/common/settings';
import type { PriceDetailItem } from '@/booking/common/show/PriceBar';
import { locale } from '@/i18n/locale';
import type { BookingUser } from '@/net/bookingUser';
import type { UserInvoice } from '@/net/services/InvoiceInfo';
import type { HotelOrderProps } from '../pages';
import { nightsOf } from '../search/searchRequest';
import type { BookedStay } from './bookedStay';
import { getOccupantsQty, roomsFor, type HotelGuest, type OccupantsQty, type Room } from './guests';
import { hotelOrder, hotelPassengers } from './hotelOrder';
import { otherDemand } from './wishes';

/** On which an invoice comes. */
export const InvoiceMedium = { paper: 1, electronic: 2 } as const;
/**
 * Shares its name with the constant and stands for its values, 1 | 2.
 */
type InvoiceMedium = (typeof InvoiceMedium)[keyof typeof InvoiceMedium];

/**
 * Only what a title made from the user's own name can fill, too.
 */
type Title = Pick<UserInvoice, 'InvoiceTypeID' | 'InvoiceTitle'>;
const PERSON = 1;

type Props = Omit<HotelOrderProps, 'navigator'>;

/**
 * An order of rooms from the form to the back office. The step that shows everything once more has the
 * same store.
 */
export class HotelOrderStore extends BookingStore {
  /** All guests, room by room. */
  occupants: readonly Room[];
  /**
   * Depends on the supplier as well as on the adults and children of the search.
   */
  readonly occupantsQty: OccupantsQty;
  /**
   * The price of a night is divided by this, so it has to be above 0.
   */
  readonly dayQty: number;
  /** The two parts of the contact's name, as in his passport. */
  contactPersonFirstName: string;
  contactPersonLastName: string;
  needInvoice = false;
  /**
   * Has an effect only while needInvoice is set.
   */
  invoiceDocNatureID: InvoiceMedium = InvoiceMedium.electronic;
  invoice: Title;
  /** Of a company. */
  InvoiceTaxpayerIDNr = '';
  /** What the hotel is asked for. */
  readonly wishes = observable.set<number>();
  otherRequirements = '';
  protected override readonly category = Product.hotel;
  protected override readonly needsCertificates = false;
  protected override readonly countedAs = 'H';

  constructor(
    readonly chosen: Props,
    user: BookingUser,
  ) {
    const { param, isPrivate, employee, detail, data } = chosen;
    // Without any words of the server the breach has to be approved, too.
    const breach = chosen.policyViolations || locale.hotels_againstTravelPolicy;
    // On a private trip the policy does not count, even if the detail reports a breach. The
    // deliveryType of 1 is the one that isByExpress looks for.
    super({
      user,
      param: { isPrivate, BTANr: param.BTANr },
      employees: employee,
      breach: !isPrivate && detail.IsPolicyViolated ? breach : undefined,
      deliveryType: 1,
    });
    this.dayQty = nightsOf(param);
    this.occupantsQty = getOccupantsQty(data.Vendor, param.Adult, param.Children);
    this.occupants = roomsFor(param.RoomCount, this.occupantsQty, employee);
    this.invoice = { InvoiceTypeID: PERSON, InvoiceTitle: user.EmpName };
    this.contactPersonFirstName = user.FirstNameEn;
    this.contactPersonLastName = user.LastNameEn;
    // The change is empty: the names were just set directly, and this call joins them into the
    // ContactPerson of the booking, which they would not reach otherwise.
    this.nameContact({});
    // The wishes are missing here because they are an observable set already.
    makeObservable(this, {
      occupants: observableRef,
      contactPersonFirstName: observable,
      contactPersonLastName: observable,
      needInvoice: observable,
      invoiceDocNatureID: observable,
      invoice: observableRef,
      InvoiceTaxpayerIDNr: observable,
      otherRequirements: observable,
      getDetailData: computed,
      getTotalPrice: computed,
      nameContact: action,
      editRoom: action,
      toggleWish: action,
      takeTitle: action,
    });
  }

  /**
   * Adds to the entries of the base class what only a hotel order has. The wishes are spread, so
   * their content is read here; the set itself stays the same object whatever is ticked.
   */
  protected override get entries() {
    const { occupants, needInvoice, invoice, wishes, otherRequirements } = this;
    return [...super.entries, occupants, needInvoice, invoice, [...wishes], otherRequirements];
  }

  /**
   * Either part can be given alone, as the join takes both from the store. 'LEI' and 'LI ' become
   * 'LEI/LI', while the fields keep the blank as it was typed.
   */
  nameContact(names: Partial<Pick<this, 'contactPersonFirstName' | 'contactPersonLastName'>>) {
    Object.assign(this, names);
    const parts = [this.contactPersonFirstName, this.contactPersonLastName];
    this.editBooking({ ContactPerson: parts.map((part) => part.trim()).join('/') });
  }

  /**
   * Makes a new list, which is what observers notice, and keeps the other rooms as they are. An
   * index without a room changes none of them.
   */
  editRoom(index: number, change: (room: Room) => Room) {
    this.occupants = this.occupants.map((room, place) => (place === index ? change(room) : room));
  }

  /**
   * Builds the room anew as well and leaves the assignment to editRoom, which is the action.
   */
  editGuest(room: number, place: number, change: (guest: HotelGuest) => HotelGuest) {
    this.editRoom(room, (guests) =>
      guests.map((guest, index) => (index === place ? change(guest) : guest)),
    );
  }

  /**
   * A set's delete answers false if the value was not in it, so one call both asks and removes.
   */
  toggleWish(value: number) {
    if (!this.wishes.delete(value)) this.wishes.add(value);
  }

  /** Only a company has a tax number. */
  takeTitle(title: UserInvoice) {
    // Has to come first, because isForCompany reads the new title in the next line.
    this.invoice = title;
    this.InvoiceTaxpayerIDNr = this.isForCompany ? (title.TaxpayerIDNr ?? '') : '';
  }

  /**
   * The type comes as a number or as text; Number makes '1' and 1 the same.
   */
  get isForCompany() {
    return Number(this.invoice.InvoiceTypeID) !== PERSON;
  }

  get isOnPaper() {
    return this.needInvoice && this.invoiceDocNatureID === InvoiceMedium.paper;
  }

  /**
   * The fee arises only if an invoice is wanted, on paper, and with this way of delivery.
   */
  override get isByExpress() {
    return this.isOnPaper && this.deliveryType === 1;
  }

  /** The taxes are a part of what the rooms cost: the first two lines add up to the third. */
  get getDetailData(): PriceDetailItem[] {
    const { data: rate } = this.chosen;
    const { couponInfo, dayQty, isByExpress } = this;
    // For 560 with 56 of taxes, 504 are left for the rooms, which over two nights gives a line of
    // 252 × 2.
    const rooms = rate.TotalAmount - rate.VendorTaxExchange;
    return [
      priceLine(rate.RoomName, rooms / dayQty, dayQty),
      priceLine(locale.hotels_taxAndserviceCharge, rate.VendorTaxExchange),
      priceLine(locale.hotels_allRooms, rate.TotalAmount),
      ...(couponInfo ? [priceLine(locale.booking_Coupon, -couponInfo.CcpAmounts)] : []),
      ...(isByExpress ? [priceLine(locale.booking_expressFee, EXPRESS_FEE)] : []),
    ];
  }

  get getTotalPrice() {
    const coupon = this.couponInfo?.CcpAmounts ?? 0;
    const express = this.isByExpress ? EXPRESS_FEE : 0;
    // The limit comes after the fee, so a coupon can pay for the express, too: 20 - 30 + 20 gives
    // 10, while 20 - 50 without express gives 0 rather than -30.
    return Math.max(0, totalYuan([this.chosen.data.TotalAmount, -coupon, express]));
  }

  /**
   * Passengers and product order are both built from this, so they agree on rooms, guests and
   * nights. A missing or empty nationality becomes 'CN'.
   */
  private get stay(): BookedStay {
    const { chosen, occupants, occupantsQty, dayQty } = this;
    return {
      ...chosen,
      rooms: occupants,
      qty: occupantsQty,
      nights: dayQty,
      Nationality: chosen.param.Nationality || 'CN',
    };
  }

  protected override orderPassengers() {
    return hotelPassengers(this.stay);
  }

  /**
   * One product order holds all rooms, however many there are.
   */
  protected override productOrders(terms: OrderTerms) {
    return [hotelOrder(terms, this.stay, { contact: this.booking, CorpCode: this.user.CorpCode })];
  }

  /**
   * Without an invoice, false is spread, which adds nothing: the invoice fields are then absent,
   * not empty.
   */
  protected override orderFields() {
    return {
      CompanyCode: bookingSettings.officeCode,
      CustomerApproveStatusID: ApprovalStatus.notNeeded,
      Remark: this.remark,
      ...(this.needInvoice && {
        InvoiceHeadline: `${this.isForCompany ? '公司' : '个人'} ${this.invoice.InvoiceTitle}`,
        InvoiceDocNatureID: this.invoiceDocNatureID,
        InvoiceTaxpayerIDNr: this.InvoiceTaxpayerIDNr,
      }),
    };
  }

  /** All that the hotel is asked for, beside the remark. */
  private get remark() {
    // Goes through the list of wishes rather than the set, so the order of ticking does not show.
    const wishes = otherDemand().filter(({ value }) => this.wishes.has(value));
    // Texts of blanks alone are dropped before the join, so no stray commas remain. The trim only
    // tests; what is kept goes out as it was typed.
    return [this.booking.Remark, ...wishes.map(({ label }) => label), this.otherRequirements]
      .filter((text) => text.trim())
      .join();
  }
}
