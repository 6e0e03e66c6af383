/*
 * Runs `Change` and `joined` against hand-made promises instead of a server. One half checks when
 * a refusal is believed and when `find` decides, the other how presses under one name share a
 * request and which of them ask again.
 */
import { Refused } from '@/net/answers';
import { Change, joined } from './Change';

interface Reply {
  UserCode?: string;
  Msg?: string;
}
const done: Reply = { UserCode: '7' };
const refused: Reply = { Msg: '请先获取验证码' };
const offline = () => Promise.reject(new Error('Nobody can tell'));

// Both tries must go through one `Change`, since it remembers that the first answer was lost; a
// new object would believe the refusal.
test('what an earlier try has done counts, once its answer was lost', async () => {
  const change = new Change();
  const lost = change.run(() => Promise.resolve(null), offline);
  await expect(lost).rejects.toThrow('Nobody can tell');
  const again = change.run(
    () => Promise.resolve(refused),
    () => Promise.resolve(done),
  );
  expect(await again).toBe(done);
});

test('a refusal is believed when nothing was lost before', async () => {
  const find = jest.fn(() => Promise.resolve(done));
  const change = new Change().run(() => Promise.resolve(refused), find);
  await expect(change).rejects.toThrow(refused.Msg);
  expect(find).not.toHaveBeenCalled();
});

test('whoever asks for the same while it is under way gets its answer; afterwards it is asked anew', async () => {
  const change = jest.fn(async () => done);
  const both = [joined('cancel 7', change), joined('cancel 7', change), joined('cancel 8', change)];
  expect(await Promise.all(both)).toEqual([done, done, done]);
  // Two calls, not three: the presses for 7 share one, and 8 has its own.
  expect(change).toHaveBeenCalledTimes(2);
  await joined('cancel 7', change);
  expect(change).toHaveBeenCalledTimes(3);
});

test('whoever has joined what ends without an answer tries once more; a refusal counts for both', async () => {
  const ends = [
    [() => Promise.reject(new Refused('已出票')), '已出票', 1],
    [offline, done, 2],
    [() => Promise.resolve(null), done, 2],
  ] as const;
  for (const [left, expected, count] of ends) {
    // Only the first request ends badly, so whoever tries again gets `done`.
    const change = jest
      .fn<Promise<Reply | null>, []>(async () => done)
      .mockImplementationOnce(left);
    const [first, ...others] = [1, 2, 3].map(() =>
      joined('cancel 7', change).catch((error: Error) => error.message),
    );
    expect(await Promise.all(others)).toEqual([expected, expected]);
    expect(await first).not.toBe(done);
    // After a lost answer both late presses try again, but the second of them joins the new
    // request of the first: 1 + 1 = 2.
    expect(change).toHaveBeenCalledTimes(count);
  }
});
