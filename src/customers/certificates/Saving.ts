import { findPassenger } from '@/booking/common/travellers/findPassenger';
import { Creation } from '@/components/load/Creation';
import { done, Refused } from '@/net/answers';
import { PassengerInfo } from '@/net/services/PassengerInfo';
import { loadUserCode } from '@/net/staffInfo';
import { additionOf, changeOf, passportInfoOf, type PassportInfo } from './records';

/** The traveller who was stored with this form, if he was. */
async function findStored(info: PassportInfo) {
  const stored = await findPassenger(await loadUserCode(), info);
  return stored && passportInfoOf(stored.passenger, stored.certificate);
}

async function add(info: PassportInfo): Promise<PassportInfo> {
  const request = additionOf(info, await loadUserCode());
  const { Result } = await done(() => PassengerInfo.addPassenger(request));
  if (!Result?.PassengerCode) throw new Refused('');
  return info;
}

const change = (info: PassportInfo) => done(() => PassengerInfo.updatePassenger(changeOf(info)));

/** Stores what one form holds, in as many attempts as it takes: a new traveller is added only once. */
export class Saving {
  private readonly traveller = new Creation(add, findStored);

  /** Fails unless all of it was stored. */
  async run(info: PassportInfo): Promise<object> {
    if (info.PersonCode) return change(info);
    const { made, from } = await this.traveller.run(info);
    if (from === info) return made;
    const stored = made.PersonCode ? made : await findStored(from);
    if (!stored) throw new Refused('');
    return change({ ...stored, ...info });
  }
}
