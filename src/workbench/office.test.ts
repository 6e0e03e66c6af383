/*
 * Tests the heartbeat and the staff lookup of office with a spy in place of the service call. The
 * clock is faked, so minutes pass at once, while promises still run for real and are given their
 * turn by settle.
 */
import { AccountInfo } from '../net/AccountInfo';
import { ServingClient } from '../net/ServingClient';
import { session } from '../net/session';
import { UtilFunc } from '../net/UtilFunc';
import { loadStaffInfo, startHeartbeat } from './office';

// Jest lifts this above the imports, so the modules already find these settings as they load.
jest.mock('../settings', () => ({ settings: { bodyKey: '0123456789abcdef' } }));
/**
 * Waits until the promise callbacks at hand have run. It needs the real setImmediate: a faked one
 * would never fire here, and the test would hang.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));
const execute = jest.spyOn(ServingClient, 'execute');

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  execute.mockReset().mockResolvedValue(null);
});

it('gives the next sign of life a minute after the last one ended, until it is stopped', async () => {
  const stop = startHeartbeat('1');
  for (const [milliseconds, beats] of [
    [59_999, 1],
    [1, 2],
    [60_000, 3],
  ] as const) {
    // The next timer is set only after the awaited call has ended, so this has to come before the
    // clock moves.
    await settle();
    jest.advanceTimersByTime(milliseconds);
    expect(execute).toHaveBeenCalledTimes(beats);
  }
  // The third call is still being awaited, so there is no timer to clear; the stopped flag alone
  // prevents a fourth.
  stop();
  await settle();
  jest.advanceTimersByTime(600_000);
  expect(execute).toHaveBeenCalledTimes(3);
});

it('asks once for all who need the employee record, and never mixes two advisers', async () => {
  // Holds back the replies, so that the test decides when and in which order they come.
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
  // Two for three callers: both of A's share one request, and B has its own.
  expect(answers).toHaveLength(2);
  // B is answered first, so A's late reply has the chance to overwrite B's record. It must not,
  // and A's callers get {} because their session is over.
  answers.reverse().forEach((answer) => answer());

  expect(await Promise.all([...ofA, ofB])).toEqual([{}, {}, { UserCode: 'B' }]);
  expect(UtilFunc.getStaffInfo()).toEqual({ UserCode: 'B' });
  expect(await AccountInfo.getAsyncStaffInfo()).toEqual({ UserCode: 'B' });
});
