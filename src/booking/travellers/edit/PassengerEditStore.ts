import { findPassenger, readPassenger } from '@/booking/common/travellers/findPassenger';
import type { Passenger } from '@/booking/common/travellers/travellers';
import { sure } from '@/components/load/Change';
import { Creation } from '@/components/load/Creation';
import { done } from '@/net/answers';
import { bookingUser } from '@/net/bookingUser';
import { PassengerInfo, type PassengerCredential } from '@/net/services/PassengerInfo';
import { newPassenger, passengerShape, toSave } from './passengerShape';
import type { PassengerEditProps } from './props';
import { TravellerEditStore } from './TravellerEditStore';

type Given = Pick<PassengerEditProps, 'passenger' | 'selectedCertificate' | 'ProductCategoryID'>;

/** One of the booker's own passengers, or a new one. */
export class PassengerEditStore extends TravellerEditStore<Passenger, PassengerCredential> {
  private readonly account = bookingUser()?.Account ?? '';
  private readonly creation = new Creation(
    // Whoever was tired of waiting may have left the same form before.
    async (passenger: Passenger) =>
      (await this.find(passenger).catch(() => undefined)) ?? this.add(passenger),
    (passenger) => this.find(passenger),
  );

  constructor({ passenger, ...given }: Given) {
    super(passengerShape, passenger ?? newPassenger(), given);
  }

  override async save() {
    const { person } = this;
    if (person.PersonCode) return this.update(person);
    const { made } = await this.creation.run(this.takeChanges().addTo(person));
    // After a lost answer he may be stored as an earlier form said.
    const { certificate, areIn } = this.takeChanges();
    if (areIn(made)) return { certificate, person: made };
    return this.update(await this.fetch(made.PersonCode));
  }

  private async add(passenger: Passenger) {
    const request = toSave(passenger, this.account);
    const { Result } = await done((signal) => PassengerInfo.addPassenger(request, signal));
    return { ...passenger, PersonCode: Result.PassengerCode };
  }

  private async find({ FullName: Name, Credentials }: Passenger) {
    return (await findPassenger(this.account, { Name, No: Credentials[0]?.Number }))?.passenger;
  }

  private async update(before: Passenger) {
    const { certificate, areIn, addTo } = this.takeChanges(before);
    const person = addTo(before);
    const request = toSave(person, this.account);
    const find = async () => (areIn(await this.fetch(person.PersonCode)) ? {} : undefined);
    const change = (signal: AbortSignal) => PassengerInfo.updatePassenger(request, signal);
    await done(() => sure<unknown>(change, find));
    return { certificate, person };
  }

  private async fetch(code: string) {
    const passenger = await readPassenger(this.account, code);
    if (!passenger) throw new Error('The passenger is gone');
    return passenger;
  }
}
