import { answerOf, done, Refused } from '@/net/answers';
import { PassengerInfo } from '@/net/services/PassengerInfo';
import { loadUserCode } from '@/net/staffInfo';
import { additionOf, changeOf, passportInfoOf, type PassportInfo } from './records';
import { travellerAdd, travellerUpdate } from './requests';

/** The traveller who was stored with this form, if he was. */
async function findStored(AccountCode: string, { Name, No }: PassportInfo) {
  const { Result } = await answerOf(() => PassengerInfo.getList({ AccountCode }));
  for (const traveller of Result.Passengers) {
    const certificate = traveller.Credentials.find(({ Number }) => (Number ?? '') === (No ?? ''));
    if (certificate && traveller.FullName === Name) return passportInfoOf(traveller, certificate);
  }
  return undefined;
}

const change = (info: PassportInfo) => done(() => travellerUpdate(changeOf(info)));

/** Stores what one form holds, in as many attempts as it takes: a new traveller is added only once. */
export class Saving {
  /** Sent without an answer: the server may have it. */
  private unanswered?: PassportInfo;
  private stored?: PassportInfo;

  /** Fails unless all of it was stored. */
  async run(info: PassportInfo): Promise<object> {
    if (info.PersonCode) return change(info);
    const UserCode = await loadUserCode();
    if (this.unanswered) this.stored = await findStored(UserCode, this.unanswered);
    this.unanswered = undefined;
    return this.stored ? change({ ...this.stored, ...info }) : this.add(info, UserCode);
  }

  private async add(info: PassportInfo, AccountCode: string) {
    this.unanswered = info;
    try {
      const request = additionOf(info, AccountCode);
      const reply = await done(() => travellerAdd(request));
      if (!reply.PassengerCode) throw new Refused('');
      return reply;
    } catch (error) {
      if (error instanceof Refused) this.unanswered = undefined;
      throw error;
    }
  }
}
