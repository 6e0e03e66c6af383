/*
 * Checks how `loadStaffInfo` shares one request within a session and drops what arrives after the
 * session has changed. `ServingClient.execute` is replaced, so each test decides when a request is
 * answered, if at all.
 */
import { AccountInfo } from './AccountInfo';
import { ServingClient } from './ServingClient';
import { session } from './session';
import { loadStaffInfo } from './staffInfo';
import { UtilFunc } from './UtilFunc';

jest.mock('@/settings', () => ({ settings: { bodyKey: '0123456789abcdef' } }));
/**
 * `setImmediate` fires after the pending promise steps, so by then the look into storage is over
 * and the request is out.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));
const execute = jest.spyOn(ServingClient, 'execute');

beforeEach(() => execute.mockReset());

it('asks once for all who need the employee record, and never mixes two advisers', async () => {
  const answers: (() => void)[] = [];
  execute.mockImplementation(
    (_, request) =>
      new Promise<never>((resolve) => {
        const [UserCode] = (request as { UserCodes: string[] }).UserCodes;
        answers.push(() => resolve({ Employees: [{ UserCode }] } as never));
      }),
  );
  session.start('A');
  const ofA = [loadStaffInfo(), loadStaffInfo()];
  await settle();
  AccountInfo.removeUserInfo();
  session.start('B');
  const ofB = loadStaffInfo();
  await settle();
  // Three callers, two requests: both calls for A share one promise, while B has another session
  // number.
  expect(answers).toHaveLength(2);
  // B is answered first and A last: `findStaffInfo` sees that the session has moved on and gives
  // A's callers `{}`, leaving B's record in place.
  answers.reverse().forEach((answer) => answer());

  expect(await Promise.all([...ofA, ofB])).toEqual([{}, {}, { UserCode: 'B' }]);
  expect(UtilFunc.getStaffInfo()).toEqual({ UserCode: 'B' });
  expect(await AccountInfo.getAsyncStaffInfo()).toEqual({ UserCode: 'B' });
});

it('does not wait for a request that was given up', async () => {
  // `settle` needs the real `setImmediate`; with a fake one it would hang.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  execute.mockReturnValue(new Promise(() => {}));
  session.start('C');
  const staff = loadStaffInfo();
  await settle();
  await jest.advanceTimersByTimeAsync(30_000);
  // Once this promise settles, `asked` is cleared, so the next call in the same session sends a
  // new request.
  expect(await staff).toEqual({});

  execute.mockResolvedValue({ Employees: [{ UserCode: 'C' }] });
  expect(await loadStaffInfo()).toEqual({ UserCode: 'C' });
  jest.useRealTimers();
});
