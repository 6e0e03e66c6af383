import { findPassenger, readPassenger } from '@/booking/common/travellers/findPassenger';
import { Creation } from '@/components/load/Creation';
import { changeOrFail, Refused } from '@/net/answers';
import { PassengerInfo } from '@/net/services/PassengerInfo';
import { loadUserCode } from '@/net/staffInfo';
import { inTurnFor } from '@/platform/inTurn';
import { additionOf, changeOf, passportInfoOf, type PassportInfo } from './records';

/** The traveller who was stored with this form, if he was. */
async function findStored(info: PassportInfo) {
  const stored = await findPassenger(await loadUserCode(), info);
  return stored && passportInfoOf(stored.passenger, stored.certificate);
}

async function add(info: PassportInfo): Promise<PassportInfo> {
  const request = additionOf(info, await loadUserCode());
  const { Result } = await changeOrFail(() => PassengerInfo.addPassenger(request));
  if (!Result?.PassengerCode) throw new Refused('');
  return info;
}

const update = (info: PassportInfo) =>
  changeOrFail(() => PassengerInfo.updatePassenger(changeOf(info)));

/** As the server has them now; undefined when it has not got them any more. */
async function readAnew({ PersonCode = '', ProofID }: PassportInfo) {
  const passenger = await readPassenger(await loadUserCode(), PersonCode);
  const certificate = passenger?.Credentials.find((one) => one.ProofID === ProofID);
  return certificate && passportInfoOf(passenger!, certificate);
}

/** What a form says otherwise than the list from which it was opened. */
const changesOf = (listed: PassportInfo, info: PassportInfo): PassportInfo =>
  Object.fromEntries(
    Object.entries(info).filter(([name, value]) => value !== listed[name as keyof PassportInfo]),
  );

/** Stores what one form holds, in as many attempts as it takes: a new traveller is added only once. */
export class Saving {
  private readonly traveller = new Creation(add, findStored);

  constructor(private readonly given: PassportInfo) {}

  /** Fails unless all of it was stored. */
  async run(info: PassportInfo): Promise<object> {
    if (info.PersonCode) return this.change(info.PersonCode, info);
    const { made, from } = await this.traveller.run(info);
    if (from === info) return made;
    const stored = made.PersonCode ? made : await findStored(from);
    if (!stored) throw new Refused('');
    return update({ ...stored, ...info });
  }

  /** What others have changed since the list came stays. Should the traveller be gone, the server says so. */
  private change(personCode: string, info: PassportInfo) {
    return inTurnFor(personCode, async () => {
      const newest = await readAnew(info);
      return update(newest ? { ...newest, ...changesOf(this.given, info) } : info);
    });
  }
}
