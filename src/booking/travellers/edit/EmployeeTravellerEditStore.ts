/*
 * Holds an employee's edits and writes them into his company record. Saving takes the changes,
 * reads the record afresh, merges the edits and cards into it, sends it and returns the saved
 * person with his certificate. The base class keeps the certificate form; the frequent-flyer cards
 * are added here.
 */
import { actionBound, makeObservable, observableRef } from 'mobx';
import { readEmployee } from '@/booking/common/travellers/Renewal';
import type { Employee } from '@/booking/common/travellers/travellers';
import { sure } from '@/components/load/Change';
import { changeOrFail } from '@/net/answers';
import { bookingUser } from '@/net/bookingUser';
import {
  EmployeeInfo,
  type EmployeeMilescard,
  type EmployeeProof,
} from '@/net/services/EmployeeInfo';
import { inTurnFor } from '@/platform/inTurn';
import { log } from '@/platform/log';
import { blankCard, clientManOf, employeeShape, withCards } from './employeeShape';
import type { EmployeeTravellerEditProps } from './props';
import { TravellerEditStore } from './TravellerEditStore';

type Given = Pick<
  EmployeeTravellerEditProps,
  'passenger' | 'selectedCertificate' | 'ProductCategoryID'
>;

/**
 * Turns a missing record into an error, so that a save fails instead of going on without one.
 */
async function fetchEmployee(PersonCode: string) {
  const employee = await readEmployee(PersonCode);
  if (!employee) throw new Error('The employee is gone');
  return employee;
}

/** An employee who changes his own record here finds it changed on his own pages, too. */
const renewBooker = () =>
  import('@/biz')
    .then(({ renewAccount }) => renewAccount())
    .catch((error: unknown) => log.debug('His pages stay as they were', error));

/** An employee of a client company, whose records follow. */
export class EmployeeTravellerEditStore extends TravellerEditStore<Employee, EmployeeProof> {
  /** His frequent-flyer cards; there is always one to fill in. */
  cards: readonly EmployeeMilescard[];
  /**
   * Read once, when the store is made; it gives the account for the request and tells whether
   * somebody edits himself.
   */
  private readonly user = bookingUser();

  constructor({ passenger, ...given }: Given) {
    super(employeeShape, passenger, given);
    const { Milescards } = passenger;
    // Null and an empty list both become one blank card.
    this.cards = Milescards?.length ? Milescards : [blankCard];
    makeObservable(this, { cards: observableRef, editCard: actionBound });
  }

  /**
   * Only the reference to the list is observed, so a card changed in place would not redraw; a new
   * list is built instead. A place outside the list changes nothing.
   */
  editCard(place: number, change: Partial<EmployeeMilescard>) {
    this.cards = this.cards.map((card, at) => (at === place ? { ...card, ...change } : card));
  }

  override async save() {
    // Changes and cards are taken before the first wait, so later typing does not slip into this
    // save.
    const { savedAs, areIn, addTo } = this.takeChanges();
    const { PersonCode, Milescards: before } = this.person;
    const { cards } = this;
    const cardsOf = ({ Milescards }: Employee) => withCards(Milescards ?? [], before ?? [], cards);

    // Reading, merging and sending form one task under this person's code. The merge starts from
    // the record as just read, not from the one the page was opened with.
    return inTurnFor(PersonCode, async () => {
      const record = await fetchEmployee(PersonCode);
      const changed = { ...addTo(record), Milescards: [...cardsOf(record)] };
      const request = clientManOf(changed, this.user?.Account ?? '');
      const find = async () => {
        const now = await fetchEmployee(PersonCode);
        // Reads the record again and answers with an object only if the edits and cards are
        // already in it. The cards are compared by identity, so withCards must return the very
        // list it was given when nothing needs changing; an equal copy would count as not saved.
        return areIn(now) && cardsOf(now) === now.Milescards ? {} : undefined;
      };
      const change = (signal: AbortSignal) => EmployeeInfo.updateClientManInfo(request, signal);
      await changeOrFail(() => sure<unknown>(change, find));
      // Reached only after the change went through. It is not awaited, and a failure is only
      // logged, so it cannot undo or delay the save.
      if (PersonCode === this.user?.EmpCode) void renewBooker();
      return savedAs({ ...this.person, ...changed });
    });
  }
}
