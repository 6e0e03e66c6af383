/*
 * Drives a Loading with load functions that the tests control: one collects the abort signals of
 * requests that never settle, the other settles requests one by one and looks at `result`.
 */
import { Loading } from './Loading';

test('a request that nobody waits for any more ends', () => {
  const signals: AbortSignal[] = [];
  const loading = new Loading((signal) => {
    signals.push(signal);
    return new Promise(() => {});
  });
  void loading.reload();
  void loading.reload();
  expect(signals.map(({ aborted }) => aborted)).toEqual([true, false]);
  loading.clear();
  expect(signals[1]!.aborted).toBe(true);
});

test('an answer that left before the user changed something does not undo it', async () => {
  const answers: ((result: string) => void)[] = [];
  const answer = async (turn: number, result: string) => {
    answers[turn]!(result);
    await new Promise(setImmediate);
  };
  const loading = new Loading<string>(() => new Promise((resolve) => answers.push(resolve)));
  void loading.reload();
  await answer(0, 'not liked');
  void loading.reload();
  loading.edit(() => 'liked');
  // The edit came during turn 2 and started turn 3, so this answer of turn 2 is dropped.
  await answer(1, 'not liked');
  expect(loading.result).toBe('liked');
  await answer(2, 'liked by two');
  expect(loading.result).toBe('liked by two');
});
