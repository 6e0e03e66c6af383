/*
 * Runs updatePerson, changeFace and renewAccount against a mocked RestAPI.execute. Its replies
 * come from answer, which reads known, face and fate and collects in sent what it receives, so a
 * test steers the server through these variables and then compares them with session.employee.
 * Every change also leaves a renewal running in the background, so the order of the awaits
 * matters.
 */
import { AccountInfo } from '@/net/AccountInfo';
import type { BizPerson } from '@/net/records';
import { RestAPI } from '@/net/RestAPI';
import type { ClientManRecord } from '@/net/services/EmployeeInfo';
import { session } from '@/net/session';
import { withContact, withInformation } from './changes';
import { accountRecord } from './record';
import { changeFace, renewAccount, updatePerson } from './update';

const person: BizPerson = {
  Account: { AccountNo: 'E', PersonCode: 'P', RoleID: 21 },
  Information: { FullName: '陈立群', Sex: '' },
  Company: { CompanyCode: 'C', CompanyName: '示范' },
  Annts: [{ Name: 'Email', Value: 'old@example.com' }],
};
const permission = { DataAccessPermissions: [] };

/** What the server knows, and what happens to the next changes. */
let known: BizPerson;
let face: string;
/**
 * 'answer lost' makes the change in known but replies null; 'lost' replies null and leaves known
 * alone.
 */
let fate: 'answered' | 'answer lost' | 'lost';
let sent: ClientManRecord[];

function answer(method: string, request: unknown) {
  if (method === 'Biz3.BizPersonGet') return { Code: 0, Result: known };
  if (method === 'Base.AccessPermissionByRoleIDGet') return { Code: 0, Result: permission };
  if (method === 'Base.UserFaceGet') return { Code: 0, Result: { Path: face } };
  // The upload gets no answer, so changeFace has to ask for the face again to learn what became of
  // it.
  if (method === 'Base.UserFaceUpload') return null;
  const form = request as ClientManRecord;
  sent.push(form);
  if (fate !== 'lost') {
    const { Name, Annts } = form.ClientMan;
    known = { ...known, Information: { ...known.Information, FullName: Name }, Annts };
  }
  return fate === 'answered' ? { Code: 0, Result: null } : null;
}

beforeEach(async () => {
  [known, face, fate, sent] = [person, '/old', 'answered', []];
  jest
    .spyOn(RestAPI, 'execute')
    .mockImplementation(async (method, request) => answer(method, request) as never);
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  // The record has no UserImage, so changeFace must first fetch the old face to have something to
  // compare with.
  await AccountInfo.setEmployee(accountRecord({ Result: person }, permission));
});

// Whatever is still under way belongs to the test before.
afterEach(renewAccount);

const rename = withInformation({ FullName: '陈新名' });

it('loses none of two changes that are under way at once', async () => {
  // Both changes start together but run in turn for person code 'P'. The second reads the record
  // anew, so it sends the new name along with the new mail.
  await Promise.all([updatePerson(rename), updatePerson(withContact('EMAIL', 'new@example.com'))]);
  expect(session.employee).toMatchObject({ EmpName: '陈新名', Email: 'new@example.com' });
  // The Name stays 'Email', since contactPosition compares in upper case and withContact keeps the
  // entry's other fields.
  expect(known.Annts).toEqual([{ Name: 'Email', Value: 'new@example.com' }]);
  // Nobody gets a sex by the way.
  expect(sent.map(({ ClientMan }) => ClientMan.Sex)).toEqual([null, null]);
});

it('undoes nothing that was changed elsewhere meanwhile', async () => {
  const Annts = [{ Name: 'Email', Value: 'elsewhere@example.com' }];
  // The mail changes on the server after the sign-in. updatePerson applies the rename to the
  // record it has just fetched, not to the app's copy, so this mail survives.
  known = { ...person, Annts };
  await updatePerson(rename);
  expect(known).toMatchObject({ Information: { FullName: '陈新名' }, Annts });
  expect(session.employee?.Email).toBe('elsewhere@example.com');
});

it('looks after a lost answer whether the change was made', async () => {
  // After a null reply the record is fetched and isMade applies the change to it once more. Here
  // the name would still differ, so the change fails; with 'answer lost' nothing would differ, and
  // it counts as made.
  fate = 'lost';
  await expect(updatePerson(rename)).rejects.toThrow();
  expect(session.employee?.EmpName).toBe('陈立群');
  fate = 'answer lost';
  await updatePerson(rename);
  expect(session.employee?.EmpName).toBe('陈新名');
});

it('takes no old face for a new one, and shows one that he was given elsewhere', async () => {
  const read = async () => ({ base64: '' }) as never;
  // The face is still '/old', so the address found after the upload equals the one before it, and
  // the change fails.
  await expect(changeFace(read, '')).rejects.toThrow();
  // A newer renewal raises latest, so the one left running by the failed change can no longer
  // store its result.
  await renewAccount();
  face = '/new';
  await renewAccount();
  expect(session.employee?.MyInfo.UserImage).toMatch(/\/new$/);
});

it('leaves whoever signs in next alone', async () => {
  // The account 'E' is noted at the call, before the next employee signs in. employeeOf then
  // throws because the session holds 'F', and nothing reaches sent.
  const change = updatePerson(rename).catch(() => undefined);
  const next = { ...person, Account: { ...person.Account, AccountNo: 'F' } };
  await AccountInfo.setEmployee(accountRecord({ Result: next }, permission));
  known = next;
  await change;
  await renewAccount();
  expect(session.employee).toMatchObject({ Account: 'F', EmpName: '陈立群' });
  expect(sent).toEqual([]);
});

it('asks nothing more for somebody who has left, and nobody waits for his answers', async () => {
  const ask = jest.mocked(RestAPI.execute);
  let answerLate!: (reply: object) => void;
  // Holds back the reply to the renewal's first request, the person record, until answerLate is
  // called.
  ask.mockImplementationOnce(() => new Promise((resolve) => (answerLate = resolve as never)));
  const renewal = renewAccount();
  // Lets the waiting promise callbacks run, so that the request is out before the calls are
  // cleared. mockClear forgets calls but keeps the implementation.
  await new Promise(setImmediate);
  ask.mockClear();
  const next = { ...person, Account: { ...person.Account, AccountNo: 'F' } };
  await AccountInfo.setEmployee(accountRecord({ Result: next }, permission));
  known = next;
  // This finishes while the renewal for 'E' is still waiting, although both employees have person
  // code 'P': renewals do not take a turn.
  await updatePerson(rename);

  answerLate({ Code: 0, Result: person });
  await renewal;
  // A request with only Account 'E' would be the one for his face. employeeOf stops the renewal
  // before completeAccount can send it.
  expect(ask.mock.calls.map(([, request]) => request)).not.toContainEqual({ Account: 'E' });
  expect(session.employee).toMatchObject({ Account: 'F', EmpName: '陈新名' });
});
