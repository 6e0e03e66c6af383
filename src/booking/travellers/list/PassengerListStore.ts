import { makeAutoObservable, observable, observableRef, runInAction } from 'mobx';
import { Product } from '@/booking/common/codes';
import type { BookingRequest } from '@/booking/common/search/request';
import {
  certificateToEdit,
  getDefaultCertificate,
  newestOf,
} from '@/booking/common/travellers/certificates';
import { hasRoomOnTrain } from '@/booking/common/travellers/trainLimit';
import { shownTraveller, type Passenger } from '@/booking/common/travellers/travellers';
import { PagedList } from '@/components/load/PagedList';
import { Toast } from '@/components/Toast';
import type { ProofType } from '@/net/services/CertificateInfo';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import type { PassengerCredential, PassengerRecord } from '@/net/services/PassengerInfo';
import { fetchTravellers } from './requests';

/** For what travellers are chosen. */
export interface PassengerChoice {
  /** The earlier choice. */
  passengers: readonly Passenger[];
  /** Says which certificates are good for it; without one all are. */
  ProductCategoryID?: number;
  /** The search. */
  param?: Pick<BookingRequest, 'ticketType'> & { departureDates?: readonly string[] };
  /** So many can be ticked; 0 or nothing for any number. */
  maxQty?: number;
  /** An order of train tickets has room for a few, and its employees are among them. */
  productType?: number;
  employeeList?: readonly EmployeeRecord[];
}

/** The booker's own travellers: who comes along, and on which certificate. */
export class PassengerListStore {
  readonly list = new PagedList((_page, signal) => this.load(signal));
  /** The certificates that the product allows; absent until the travellers are there. */
  private allowed?: readonly ProofType[] = undefined;
  /**
   * By person code, as are the certificates: both outlast every newer list. In a set a tick would draw
   * all rows anew, not only its own.
   */
  private readonly ticked = observable.map<string, true>();
  private readonly certificates = observable.map<string, PassengerCredential>([], { deep: false });
  private isRenewing = false;

  constructor(private readonly choice: PassengerChoice) {
    for (const { PersonCode, defaultCertificate } of choice.passengers) {
      this.ticked.set(PersonCode, true);
      if (defaultCertificate) this.certificates.set(PersonCode, defaultCertificate);
    }
    makeAutoObservable<this, 'allowed' | 'choice' | 'isRenewing'>(
      this,
      { list: false, allowed: observableRef, choice: false, isRenewing: false },
      { autoBind: true },
    );
  }

  private async load(signal: AbortSignal) {
    const { passengers, allowed } = await fetchTravellers(signal, this.choice.ProductCategoryID);
    runInAction(() => {
      this.allowed = allowed;
    });
    return { rows: passengers, complete: true };
  }

  /** Some may have been changed on another page. Asks once, however many say so at a time. */
  async renew() {
    if (this.isRenewing) return;
    this.isRenewing = true;
    await Promise.resolve();
    this.isRenewing = false;
    void this.list.start();
    const problem = await this.list.renew();
    if (problem) Toast.info(problem);
  }

  /**
   * Somebody was saved, and shall travel on this certificate. He shows before the server has told it
   * again: people add whom they miss.
   */
  update(saved: PassengerRecord, certificate: PassengerCredential) {
    const isSaved = ({ PersonCode }: PassengerRecord) => PersonCode === saved.PersonCode;
    this.certificates.set(saved.PersonCode, certificate);
    this.list.edit((rows) =>
      rows.some(isSaved) ? rows.map((one) => (isSaved(one) ? saved : one)) : [saved, ...rows],
    );
    return this.renew();
  }

  isTicked({ PersonCode }: PassengerRecord) {
    return this.ticked.has(PersonCode);
  }

  certificateOf({ PersonCode, Credentials }: PassengerRecord) {
    const chosen = this.certificates.get(PersonCode);
    if (!chosen)
      return getDefaultCertificate(Credentials, this.choice.param?.ticketType, this.allowed);
    // It may have been corrected since.
    return newestOf(chosen, Credentials);
  }

  /** His certificate, unless the product needs another one: then the form begins with that. */
  certificateToEdit(one: PassengerRecord) {
    return certificateToEdit(this.certificateOf(one), this.allowed);
  }

  /** Of the trip: by then a certificate may have run out. */
  get lastDay() {
    return this.choice.param?.departureDates?.at(-1);
  }

  /** What the row says of him. */
  shown(one: PassengerRecord) {
    const traveller = { ...one, defaultCertificate: this.certificateOf(one) };
    return shownTraveller(traveller, this.allowed, this.lastDay);
  }

  /** Has somebody come along or stay at home. */
  toggle(one: PassengerRecord) {
    if (this.ticked.delete(one.PersonCode)) return;
    const { maxQty, productType, employeeList = [] } = this.choice;
    const count = this.travelling.length;
    if (maxQty && count >= maxQty) return;
    if (productType !== Product.train || hasRoomOnTrain(count + employeeList.length))
      this.ticked.set(one.PersonCode, true);
  }

  private get travelling() {
    return this.list.rows.filter(({ PersonCode }) => this.ticked.has(PersonCode));
  }

  /** Who travels; while nobody knows the travellers, those of the earlier choice. */
  get passengers(): readonly Passenger[] {
    if (!this.allowed) return this.choice.passengers;
    return this.travelling.map((one) => {
      const defaultCertificate = this.certificateOf(one);
      return { ...one, checked: true, defaultCertificate };
    });
  }
}
