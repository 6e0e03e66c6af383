/*
 * Plays a server in memory whose flags can be switched between tries, and checks that `Creation`
 * makes one thing even when answers get lost. `made` shows what really arrived, and `from` which
 * request the answer belongs to.
 */
import { Refused } from '@/net/answers';
import { Creation } from './Creation';

/** A server that may lose its answers, or not be there at all. */
function server() {
  const made: string[] = [];
  const state = { answers: true, refuses: false, hears: true };
  const creation = new Creation(
    async (name: string) => {
      if (state.refuses) throw new Refused('不行');
      if (state.hears) made.push(name);
      // Comes after the push: with `answers` off the thing exists though its maker hears of a
      // failure, while with `hears` off nothing was recorded.
      if (!state.answers || !state.hears) throw new Error('No answer');
      return { name };
    },
    async (name) => {
      if (!state.hears) throw new Error('No network');
      return made.includes(name) ? { name } : undefined;
    },
  );
  return { made, state, creation };
}

test('two taps, and one on a page that was opened again, create one thing', async () => {
  const { made, creation } = server();
  await Promise.all([creation.run('a'), creation.run('a')]);
  // The first outcome is kept, so a later request with other data still gets 'a'.
  expect(await creation.run('b')).toEqual({ made: { name: 'a' }, from: 'a' });
  expect(made).toEqual(['a']);
});

test('what was done without an answer is found', async () => {
  const { made, state, creation } = server();
  state.answers = false;
  expect(await creation.run('a')).toEqual({ made: { name: 'a' }, from: 'a' });
  expect(made).toEqual(['a']);
});

test('whoever had no network looks before he tries again', async () => {
  const { made, state, creation } = server();
  state.hears = false;
  await expect(creation.run('a')).rejects.toThrow();
  made.push('a'); // it had arrived after all
  // This message comes from `find`: the earlier try is looked for first, and while that fails 'b'
  // is not sent.
  await expect(creation.run('b')).rejects.toThrow('No network');
  state.hears = true;
  expect(await creation.run('b')).toMatchObject({ from: 'a' });
  expect(made).toEqual(['a']);
});

test('after a refusal the next try is a new one', async () => {
  const { made, state, creation } = server();
  state.refuses = true;
  await expect(creation.run('a')).rejects.toThrow('不行');
  state.refuses = false;
  // A refusal settles that 'a' was not made, so 'b' goes out without a look for it.
  expect(await creation.run('b')).toMatchObject({ from: 'b' });
  expect(made).toEqual(['b']);
});
