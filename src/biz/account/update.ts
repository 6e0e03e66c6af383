import { sure } from '@/components/load/Change';
import { AccountInfo } from '@/net/AccountInfo';
import { answerOf, changeOrFail } from '@/net/answers';
import type { BizPerson, BizPersonInfo } from '@/net/records';
import { EmployeeInfo, type ClientManRecord } from '@/net/services/EmployeeInfo';
import { userFaceUpload } from '@/net/services/faces';
import { session } from '@/net/session';
import { inTurnFor } from '@/platform/inTurn';
import { log } from '@/platform/log';
import type { ReadPicture } from '@/platform/pictures';
import type { Change } from './changes';
import {
  accountRecord,
  completeAccount,
  fetchPerson,
  fetchPicture,
  pictureAddress,
} from './record';

const sexes = { M: 'Male', F: 'Female' } as const;

/** A person's record as the server takes it back: always as a whole. */
export function clientManRecord(person: BizPerson): ClientManRecord {
  const { Account, Company, Information } = person;
  return {
    RoleID: Account.RoleID,
    Person: Account.PersonCode,
    Account: Account.AccountNo,
    ApproveID: person.ApproveRule?.ID ?? null,
    ClientMan: {
      OperateID: Account.AccountNo,
      CompanyCode: Company.CompanyCode,
      DepartmentCode: Company.DepartmentCode ?? null,
      Name: Information.FullName ?? null,
      Sex: Information.Sex ? sexes[Information.Sex] : null,
      Birthday: Information.Birthday ?? null,
      ThirdPartyID: Information.ThirdPartyID ?? null,
      Annts: person.Annts ?? [],
      Proofs: person.Proofs ?? [],
      CostCenterID: person.CostDetail?.CostID ?? null,
      PolicyID: person.PolicyDetail?.PolicyID ?? null,
      LastNameEn: Information.LastNameEn ?? null,
      FirstNameEn: Information.FirstNameEn ?? null,
      Nationality: Information.CountryCode ?? null,
      Milescards: person.Milescards ?? [],
    },
  };
}

const isMade = (change: Change, person: BizPerson) =>
  JSON.stringify(clientManRecord(change(person))) === JSON.stringify(clientManRecord(person));

/** Fails once the employee has signed out: nothing more is asked or kept for him. */
function employeeOf(account?: string) {
  const { employee } = session;
  if (!employee || employee.Account !== account) throw new Error('The employee has left');
  return employee;
}

/** Takes over what has changed of the employee; every screen follows. */
async function keep(account: string, change: Partial<BizPersonInfo>) {
  const { MyInfo, Permission } = employeeOf(account);
  await AccountInfo.renewEmployee(accountRecord({ ...MyInfo, ...change }, Permission));
}

/** Counts what may make an answer that is still on its way older than what shows. */
let latest = 0;

/** Takes over what others have changed of the employee, such as his policy and his rights. */
export async function renewAccount() {
  const turn = ++latest;
  const account = session.employee?.Account;
  try {
    const person = await fetchPerson(employeeOf(account).EmpCode);
    employeeOf(account);
    const record = await completeAccount(person);
    const { MyInfo } = employeeOf(account);
    if (turn !== latest) return;
    // The host of pictures may be away.
    const UserImage = record.MyInfo.UserImage ?? MyInfo.UserImage;
    await AccountInfo.renewEmployee({ ...record, MyInfo: { ...record.MyInfo, UserImage } });
  } catch (error) {
    log.debug('The record stays as it was', error);
  }
}

/**
 * By the employee's person code, as where he is booked: nobody waits for what somebody else has left
 * behind. Whatever comes of a change, the record is read again: other fields may follow.
 */
function changeInTurn<Result>(change: () => Promise<Result>) {
  return inTurnFor(session.employee?.EmpCode ?? '', async () => {
    latest++;
    try {
      return await change();
    } finally {
      void renewAccount();
    }
  });
}

/**
 * Has the server change the employee's record, and then the app. What others have changed since it
 * was read here stays.
 */
export function updatePerson(change: Change) {
  const account = session.employee?.Account;
  return changeInTurn(async () => {
    const { Account, EmpCode } = employeeOf(account);
    const Result = change(await fetchPerson(EmpCode));
    employeeOf(account);
    const update = () => EmployeeInfo.updateClientManInfo(clientManRecord(Result));
    const find = async () =>
      isMade(change, await fetchPerson(employeeOf(account).EmpCode)) ? {} : undefined;
    await changeOrFail(() => sure<object>(update, find));
    await keep(Account, { Result });
    return {};
  });
}

/** Gives the employee a new face. It shows only once the server has it, but then everywhere. */
export async function changeFace(read: ReadPicture, UserIP: string) {
  const account = session.employee?.Account;
  const { base64: FaceImageBytes } = await read();
  return changeInTurn(async () => {
    const { Account, MyInfo } = employeeOf(account);
    // The host of pictures may have been away when the employee signed in.
    const before = MyInfo.UserImage ?? (await fetchPicture(Account));
    const upload = () => userFaceUpload({ Account, FaceImageBytes, UserIP });
    const find = async () => {
      employeeOf(account);
      const reply = await answerOf(() => AccountInfo.getUserFace({ Account }));
      return pictureAddress(reply.Result.Path) === before ? undefined : reply;
    };
    const { Result } = await changeOrFail(() => sure(upload, find));
    const UserImage = pictureAddress(Result.Path);
    if (!UserImage) throw new Error('The picture has no place');
    await keep(Account, { UserImage });
    return {};
  });
}
