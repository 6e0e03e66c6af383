/*
 * Tests that the heartbeat in requests counts its minute from the end of a call and ends when
 * stopped, with a spy on ServingClient.execute and a faked clock.
 */
import { ServingClient } from '@/net/ServingClient';
import { startHeartbeat } from './requests';

const settle = () => new Promise((resolve) => setImmediate(resolve));
/**
 * Not reset between tests, so the counts below hold only while one test uses it.
 */
const execute = jest.spyOn(ServingClient, 'execute').mockResolvedValue(null);

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
});

it('gives the next sign of life a minute after the last one ended, until it is stopped', async () => {
  const stop = startHeartbeat('1');
  for (const [milliseconds, beats] of [
    [59_999, 1],
    [1, 2],
    [60_000, 3],
  ] as const) {
    await settle();
    jest.advanceTimersByTime(milliseconds);
    expect(execute).toHaveBeenCalledTimes(beats);
  }
  stop();
  await settle();
  jest.advanceTimersByTime(600_000);
  expect(execute).toHaveBeenCalledTimes(3);
});
