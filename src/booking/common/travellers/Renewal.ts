import { makeAutoObservable, observable, runInAction } from 'mobx';
import { answerOf } from '@/net/answers';
import { bookingUser } from '@/net/bookingUser';
import { EmployeeInfo, type EmployeeRecord } from '@/net/services/EmployeeInfo';
import type { PassengerRecord } from '@/net/services/PassengerInfo';
import { inTurnFor } from '@/platform/inTurn';
import { log } from '@/platform/log';
import { readPassenger } from './findPassenger';

type Person = EmployeeRecord | PassengerRecord;

/** An employee as his company has him now. */
export async function readEmployee(PersonCode: string) {
  const request = { PersonCode, PageSize: 1, PageCount: 1 };
  const { Result } = await answerOf((signal) => EmployeeInfo.getList(request, signal));
  return Result.EmployeeInfos[0];
}

const readAnew = (one: Person): Promise<Person | undefined> =>
  'PersonName' in one
    ? readEmployee(one.PersonCode)
    : readPassenger(bookingUser()?.Account ?? '', one.PersonCode);

/**
 * Whoever leaves the editor of a traveller while it saves hears nothing more of it: what the server has
 * of him then is read here. An order waits for that, else it would go out with his old number.
 */
export class Renewal {
  /** By person code: what becomes of the one who was read. */
  private readonly awaited = observable.map<string, { one: Person; take: (now: Person) => void }>(
    [],
    { deep: false },
  );

  constructor() {
    makeAutoObservable(this);
  }

  get isUnderWay() {
    return this.awaited.size > 0;
  }

  /** For `renew` of an editor. Where he can't be read now, the next `run` tries again. */
  add<One extends Person>(one: One, take: (now: One) => void) {
    // Whoever is new has no code yet: he is found in the list of travellers.
    if (!one.PersonCode) return;
    this.awaited.set(one.PersonCode, { one, take: take as (now: Person) => void });
    this.run().catch((error: unknown) => log.debug('He is read once more before the order', error));
  }

  /** Fails unless all of them are known. */
  async run() {
    await Promise.all([...this.awaited].map(([code, entry]) => this.read(code, entry)));
  }

  private async read(code: string, entry: { one: Person; take: (now: Person) => void }) {
    // What is still being saved comes first.
    const now = await inTurnFor(code, () => readAnew(entry.one));
    runInAction(() => {
      if (this.awaited.get(code) !== entry) return;
      this.awaited.delete(code);
      if (now) entry.take(now);
    });
  }
}
