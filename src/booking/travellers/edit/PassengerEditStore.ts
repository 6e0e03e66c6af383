import { findPassenger, readPassenger } from '@/booking/common/travellers/findPassenger';
import { newPassenger } from '@/booking/common/travellers/newPassenger';
import type { Passenger } from '@/booking/common/travellers/travellers';
import { joined, sure } from '@/components/load/Change';
import { Creation } from '@/components/load/Creation';
import { changeOrFail } from '@/net/answers';
import { bookingUser } from '@/net/bookingUser';
import { PassengerInfo, type PassengerCredential } from '@/net/services/PassengerInfo';
import { inTurnFor } from '@/platform/inTurn';
import { passengerShape, toSave } from './passengerShape';
import type { PassengerEditProps } from './props';
import { TravellerEditStore } from './TravellerEditStore';

type Given = Pick<PassengerEditProps, 'passenger' | 'selectedCertificate' | 'ProductCategoryID'>;

/** One of the booker's own passengers, or a new one. */
export class PassengerEditStore extends TravellerEditStore<Passenger, PassengerCredential> {
  private readonly account = bookingUser()?.Account ?? '';
  private readonly creation = new Creation(
    // The user may have left the same form before, tired of waiting, and it may still be on its way.
    (passenger: Passenger) =>
      joined(`passenger ${this.account} ${passenger.FullName} ${numberOn(passenger)}`, async () => {
        const former = await this.find(passenger).catch(() => undefined);
        return former ?? this.add(passenger);
      }),
    (passenger) => this.find(passenger),
  );

  constructor({ passenger, ...given }: Given) {
    super(passengerShape, passenger ?? newPassenger(), given);
  }

  override async save() {
    const { person } = this;
    if (person.PersonCode) return this.update(person);
    const { made } = await this.creation.run(this.takeChanges().addTo(person));
    // After a lost answer the passenger may be stored as an earlier form said.
    const { savedAs, areIn } = this.takeChanges();
    return areIn(made) ? savedAs(made) : this.update(made);
  }

  private async add(passenger: Passenger) {
    const request = toSave(passenger, this.account);
    const { Result } = await changeOrFail((signal) => PassengerInfo.addPassenger(request, signal));
    return { ...passenger, PersonCode: Result.PassengerCode };
  }

  private async find(passenger: Passenger) {
    const asked = { Name: passenger.FullName, No: numberOn(passenger) };
    return (await findPassenger(this.account, asked))?.passenger;
  }

  /** The list from which the form was opened may be older than what another form has changed. */
  private update(before: Passenger) {
    const { savedAs, areIn, addTo } = this.takeChanges(before);
    const fetch = () => readPassenger(this.account, before.PersonCode);

    return inTurnFor(before.PersonCode, async () => {
      // Should the passenger be gone, the server says so.
      const person = addTo((await fetch()) ?? before);
      const request = toSave(person, this.account);
      const change = (signal: AbortSignal) => PassengerInfo.updatePassenger(request, signal);
      const find = async () => {
        const now = await fetch();
        return now && areIn(now) ? {} : undefined;
      };
      await changeOrFail(() => sure<unknown>(change, find));
      return savedAs({ ...before, ...person });
    });
  }
}

/** Of the one certificate that somebody new has. */
const numberOn = ({ Credentials }: Passenger) => Credentials[0]?.Number;
