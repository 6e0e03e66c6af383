import {
  action,
  actionBound,
  computed,
  makeObservable,
  observable,
  observableRef,
  runInAction,
} from 'mobx';
import { Loading } from '@/components/load/Loading';
import { answerOf } from '@/net/answers';
import type { BookingUser } from '@/net/bookingUser';
import { CertificateInfo, type ProofType } from '@/net/services/CertificateInfo';
import { DeliveryInfo, type DeliveryAddress } from '@/net/services/DeliveryInfo';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import { PassengerInfo } from '@/net/services/PassengerInfo';
import type { CashCoupon } from '@/net/services/PaymentInfo';
import type { TradePassenger } from '@/net/services/Trade';
import type { Product } from '../codes';
import type { BookingRequest, BusinessPreset } from '../search/request';
import type { AgeRule } from '../travellers/ages';
import {
  certificateCategory,
  certificateToEdit,
  getDefaultCertificate,
  newestOf,
  withTypeNames,
  type CertificateRecord,
} from '../travellers/certificates';
import { Renewal } from '../travellers/Renewal';
import {
  travellerOf,
  type Employee,
  type Passenger,
  type Traveller,
} from '../travellers/travellers';
import { BusinessTerms } from './BusinessTerms';
import type { BookingNote } from './salesOrder';

/** How papers reach the customer: 1 by express, 2 he fetches them, 3 there are none. */
export type DeliveryType = 1 | 2 | 3;

export interface Booked {
  user: BookingUser;
  param: BookingRequest;
  employees?: readonly EmployeeRecord[];
  /** What goes against the travel policy. */
  breach?: string;
  preset?: BusinessPreset;
  deliveryType?: DeliveryType;
}

/**
 * What is filled in before something is booked, whatever it is: who travels, at whose expense, and whom
 * the agency asks. `BookingStore` places the order.
 */
export abstract class BookingForm {
  readonly user: BookingUser;
  readonly param: BookingRequest;
  readonly business: BusinessTerms;
  /** At first whoever books. */
  booking: BookingNote;
  employeeList: readonly Employee[] = [];
  /** Whoever travels without being an employee. */
  passengers: readonly Passenger[] = [];
  /** The certificates that the product allows; absent until they are known. */
  proofTypes?: readonly ProofType[] = undefined;
  /** Null where nobody is asked, as with trains. */
  deliveryType: DeliveryType | null;
  defaultDeliveryAddress?: DeliveryAddress = undefined;
  couponInfo?: CashCoupon = undefined;
  /** Without it nobody can go on: `reload` asks for it, and once more for whatever else has failed. */
  readonly lists = new Loading((signal) => this.load(signal));
  readonly address = new Loading((signal) => this.getDefaultDeliveryAddress(signal));
  /** Of travellers whose editor was left too early. */
  readonly renewal = new Renewal();

  constructor({ user, param, employees = [], breach, preset, deliveryType }: Booked) {
    this.user = user;
    this.param = param;
    this.deliveryType = deliveryType ?? null;
    this.business = new BusinessTerms(user, param.isPrivate, breach, preset);
    const { EmpName: ContactPerson, Phone: ContactMobile, Email: ContactEmail } = user;
    this.booking = { ContactPerson, ContactMobile, ContactEmail, Remark: '' };
    makeObservable(this, {
      booking: observableRef,
      employeeList: observableRef,
      passengers: observableRef,
      proofTypes: observableRef,
      deliveryType: observable,
      defaultDeliveryAddress: observableRef,
      couponInfo: observableRef,
      travellers: computed,
      edit: action,
      editBooking: actionBound,
      setEmployeeList: action,
      updateTraveller: actionBound,
    });
    this.setEmployeeList(employees);
  }

  /** What is ordered. */
  protected abstract readonly category: Product;
  /** Hotels ask for none. */
  protected readonly needsCertificates: boolean = true;
  /** As what people pay; flights have `flightAges`. */
  protected get ageRule(): AgeRule {
    return PassengerInfo.getPassengerAgeSection;
  }

  /** What the servers call it where certificates are concerned: editors of travellers are told. */
  get ProductCategoryID() {
    return certificateCategory(this.category);
  }

  get travellers(): Traveller[] {
    return this.people.map((one) => travellerOf(one, this.ageRule));
  }

  protected get people(): readonly (Employee | Passenger | TradePassenger)[] {
    return [...this.employeeList, ...this.passengers];
  }

  /** All that somebody has filled in himself, to tell whether he has: whoever leaves it is asked first. */
  get entered() {
    return JSON.stringify(this.entries);
  }

  protected get entries(): unknown[] {
    const { booking, passengers, couponInfo, deliveryType } = this;
    return [
      booking,
      passengers.map((one) => [one.PersonCode, one.defaultCertificate]),
      couponInfo?.CcpCode,
      deliveryType,
    ];
  }

  edit(values: Partial<this>) {
    Object.assign(this, values);
  }

  /** As `ContactCard` and `RemarkCard` tell it. */
  editBooking(change: Partial<BookingNote>) {
    this.booking = { ...this.booking, ...change };
  }

  /** Another choice of employees. */
  setEmployeeList(employees: readonly EmployeeRecord[]) {
    this.employeeList = employees.map((one) =>
      this.withDefault({ ...one, defaultCertificate: undefined }),
    );
    if (employees[0]) this.business.proposeCostCenter(employees[0]);
  }

  /** Goes to the editors of travellers as `refresh`: the one who was saved travels on this certificate. */
  updateTraveller(saved: Employee | Passenger, defaultCertificate?: CertificateRecord) {
    const replace = <Record extends Employee | Passenger>(list: readonly Record[]) =>
      list.map((one) =>
        one.PersonCode === saved.PersonCode ? ({ ...saved, defaultCertificate } as Record) : one,
      );
    if ('PersonName' in saved) this.employeeList = replace(this.employeeList);
    else this.passengers = replace(this.passengers);
  }

  /** The same as `renew`: he goes on travelling on the type that was chosen here. */
  renewTraveller(one: Employee | Passenger) {
    const { proofTypes, param } = this;
    this.renewal.add(one, (now) => {
      const held: CertificateRecord[] = 'PersonName' in now ? now.Proofs : now.Credentials;
      const papers = withTypeNames(held, proofTypes ?? []);
      const known = [...this.employeeList, ...this.passengers];
      const former = known.find(({ PersonCode }) => PersonCode === now.PersonCode);
      const chosen = certificateToEdit(former?.defaultCertificate, proofTypes);
      const usual = getDefaultCertificate(papers, param.ticketType, proofTypes);
      this.updateTraveller(now, chosen ? newestOf(chosen, papers) : usual);
    });
  }

  private withDefault(employee: Employee): Employee {
    const { proofTypes } = this;
    if (!proofTypes || employee.defaultCertificate) return employee;
    const Proofs = withTypeNames(employee.Proofs ?? [], proofTypes);
    const chosen = getDefaultCertificate(Proofs, this.param.ticketType, proofTypes);
    return { ...employee, Proofs, defaultCertificate: chosen };
  }

  /** For the page of the form, while it is open: loads what it offers. Answers how to stop. */
  start(): () => void {
    void this.lists.reload();
    void this.business.load();
    if (this.deliveryType) void this.address.reload();
    return () => {
      for (const list of [this.lists, this.business, this.address]) list.clear();
    };
  }

  private async load(signal: AbortSignal) {
    this.business.retry();
    if (this.address.failure) void this.address.reload();
    if (this.needsCertificates) await this.setCertificateName(signal);
    return {};
  }

  private async setCertificateName(signal: AbortSignal) {
    const { ProductCategoryID } = this;
    const { Result } = await answerOf(() => CertificateInfo.getList({ ProductCategoryID }, signal));
    runInAction(() => {
      this.proofTypes = Result.ProofTypes;
      this.employeeList = this.employeeList.map((one) => this.withDefault(one));
    });
  }

  /** Without it people choose an address themselves. */
  private async getDefaultDeliveryAddress(signal: AbortSignal) {
    const request = { AccountCode: this.user.Account };
    const { Result } = await answerOf(() => DeliveryInfo.getList(request, signal));
    const addresses = Result.DeliveryAddressDetails;
    const usual = addresses.find(({ IsDefault }) => IsDefault) ?? addresses[0];
    runInAction(() => {
      this.defaultDeliveryAddress ??= usual;
    });
    return Result;
  }
}
