/*
 * Tests `SearchRun` against a server that is played by hand. `openSearch` records each question
 * and leaves it open until the test answers it or lets it fail, while fake timers control the
 * pauses between questions. A run first begins a search and gets a job, then asks for that job, a
 * second after each answer, and gathers rows. Its status is `searching` before the first row and
 * `growing` after it; it finishes as `complete` or `ended` with rows, as `none` or `failed`
 * without.
 */
import { Refused } from '@/net/answers';
import { SearchRun } from './SearchRun';

interface Reply {
  rows: readonly string[];
  isFinish?: boolean;
}

/** A server that answers when a test lets it. */
function openSearch(isToldOnce = false) {
  const asked: { what: string; signal: AbortSignal; answer: (reply: Promise<unknown>) => void }[] =
    [];
  const request = (what: string, signal: AbortSignal) =>
    new Promise<never>((resolve, reject) => {
      asked.push({ what, signal, answer: resolve as never });
      // Aborting settles the question for good: an answer given to it later changes nothing.
      signal.addEventListener('abort', () => reject(new Error('aborted')));
    });
  const run = new SearchRun({
    begin: (signal) => request('begin', signal) as Promise<string>,
    ask: (job, signal) => request(job, signal) as Promise<Reply>,
    isComplete: ({ isFinish }) => !!isFinish,
    // Adds to what came before, which is nothing at the start of a search or after `askAnew`.
    take: ({ rows }, before) => ({ rows: [...(before?.rows ?? []), ...rows] }),
    isToldOnce,
  });
  const settle = async (outcome: Promise<unknown>, place = asked.length - 1) => {
    // A failure handed to a question that is already settled would otherwise count as an unhandled
    // rejection.
    outcome.catch(() => undefined);
    asked[place]!.answer(outcome);
    // Moves no time, but lets the promises of the run get through before the test goes on.
    await jest.advanceTimersByTimeAsync(0);
  };
  return {
    run,
    asked,
    answer: (reply: unknown, place?: number) => settle(Promise.resolve(reply), place),
    fail: (error = new Error('offline')) => settle(Promise.reject(error)),
    /** How often the server has been asked after that time. */
    after: async (ms: number) => {
      await jest.advanceTimersByTimeAsync(ms);
      return asked.length;
    },
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'debug').mockImplementation(() => {});
});
afterEach(() => jest.useRealTimers());

/** A search that the server knows, with its first question under way. */
async function openBegun(isToldOnce?: boolean) {
  const search = openSearch(isToldOnce);
  search.run.start();
  await search.answer('job 1');
  await search.after(1000);
  return search;
}

test('rows show as they come, each once, until the server has all', async () => {
  const { run, asked, answer, after } = openSearch();
  run.start();
  expect(run.status).toBe('searching');
  expect(await after(5000)).toBe(1);
  await answer('job 1');
  expect(await after(999)).toBe(1);
  expect(await after(1)).toBe(2);
  // As long as an answer is on its way, nobody asks again.
  expect(await after(5000)).toBe(2);
  await answer({ rows: [] });
  expect([run.status, await after(1000)]).toEqual(['searching', 3]);
  await answer({ rows: ['a'] });
  expect([run.status, await after(1000)]).toEqual(['growing', 4]);
  await answer({ rows: ['b'], isFinish: true });
  expect([run.status, run.found!.rows]).toEqual(['complete', ['a', 'b']]);
  expect(await after(60_000)).toBe(4);
  expect(asked.map(({ what }) => what)).toEqual(['begin', 'job 1', 'job 1', 'job 1']);
});

test('nothing of an earlier search gets into a newer one', async () => {
  const { run, asked, answer, after } = await openBegun();
  await answer({ rows: ['old'] });
  await after(1000);
  run.start();
  expect([run.status, run.found]).toEqual(['searching', undefined]);
  expect(asked[2]!.signal.aborted).toBe(true);
  // Place 2 is the question of the old search; the newest one by now is the `begin` of the new
  // search.
  await answer({ rows: ['late'], isFinish: true }, 2);
  expect(run.status).toBe('searching');
  await answer('job 2');
  await after(1000);
  await answer({ rows: ['new'], isFinish: true });
  expect(run.found!.rows).toEqual(['new']);
  expect(asked.at(-1)!.what).toBe('job 2');
});

test('who tries again keeps what has come, and new answers add to it', async () => {
  const { run, asked, answer, fail, after } = await openBegun();
  await answer({ rows: ['a'] });
  await after(1000);
  // A refusal ends the run the first time, unlike a lost answer. Rows were there, hence `ended`
  // and not `failed`.
  await fail(new Refused('搜索已过期'));
  expect(run).toMatchObject({ status: 'ended', failure: '搜索已过期' });

  run.retry();
  expect(run).toMatchObject({ status: 'growing', failure: '', found: { rows: ['a'] } });
  await answer('job 2');
  await after(1000);
  await answer({ rows: ['b'], isFinish: true });
  expect(run).toMatchObject({ status: 'complete', found: { rows: ['a', 'b'] } });
  expect(asked.at(-1)!.what).toBe('job 2');
});

test('another order is asked for at once, and begins no other search', async () => {
  const { run, asked, answer } = await openBegun();
  await answer({ rows: ['dear', 'cheap'], isFinish: true });
  // No time passes before the next answer, so the question has to be out already. Its rows replace
  // the old ones instead of adding to them, and the job stays the same.
  run.askAnew();
  await answer({ rows: ['cheap', 'dear'], isFinish: true });
  expect(run.found!.rows).toEqual(['cheap', 'dear']);
  expect(asked.map(({ what }) => what)).toEqual(['begin', 'job 1', 'job 1']);
});

test('a closed screen asks nothing more, and leaves no timer', async () => {
  const asking = await openBegun();
  asking.run.stop();
  expect(asking.asked[1]!.signal.aborted).toBe(true);
  // This one stops in the pause between two questions, where a timer waits instead of a request.
  const pausing = await openBegun();
  await pausing.answer({ rows: ['a'] });
  pausing.run.stop();
  await jest.advanceTimersByTimeAsync(0);
  expect(jest.getTimerCount()).toBe(0);
});

test('a lost answer ends nothing, but a server that is gone does', async () => {
  const { run, answer, fail, after } = await openBegun();
  await fail();
  await after(1000);
  await fail();
  await after(1000);
  await answer({ rows: ['a'] });
  // The answer has set the count back: the two losses before it don't add to these, and only the
  // third in a row ends the run.
  for (const _ of [1, 2, 3]) {
    expect(run.status).toBe('growing');
    await after(1000);
    await fail();
  }
  expect(run).toMatchObject({ status: 'ended', failure: '无法连接到网络', found: { rows: ['a'] } });
  const asked = await after(0);
  expect(await after(60_000)).toBe(asked);
});

test('where nothing is told twice, a lost answer lets the server begin anew', async () => {
  const { run, asked, answer, fail, after } = await openBegun(true);
  await answer({ rows: ['a'] });
  await after(1000);
  await fail();
  await after(1000);
  await fail();
  await after(1000);
  // The last two questions were both `begin`: the first lost answer made the run ask for a new
  // job, and losing that one was borne as well.
  await answer('job 2');
  expect(run.status).toBe('growing');
  await after(1000);
  await answer({ rows: ['b'], isFinish: true });
  expect(run).toMatchObject({ status: 'complete', found: { rows: ['a', 'b'] } });
  const questions = asked.map(({ what }) => what);
  expect(questions).toEqual(['begin', 'job 1', 'job 1', 'begin', 'begin', 'job 2']);
});

test.each([
  ['a refusal', new Refused('请重新搜索'), '请重新搜索'],
  ['no network', new Error('offline'), '无法连接到网络'],
])('%s at the beginning is told, and the search can be tried again', async (_, error, failure) => {
  const { run, answer, fail, after } = openSearch();
  run.start();
  await fail(error);
  expect(run).toMatchObject({ status: 'failed', failure });
  // With no job to ask for, `askAnew` has to begin the search, as `start` does.
  run.askAnew();
  expect(run).toMatchObject({ status: 'searching', failure: '' });
  await answer('job 2');
  await after(1000);
  await answer({ rows: [], isFinish: true });
  expect(run.status).toBe('none');
});

test("the server's no ends a search at once", async () => {
  const { run, answer } = await openBegun();
  // This no arrives as a fulfilled answer with a code, not as a rejection.
  await answer({ Code: 1, Msg: '搜索已过期' });
  expect(run).toMatchObject({ status: 'failed', failure: '搜索已过期' });
});

test('who is never told that it is complete hears after half a minute that it took too long', async () => {
  const { run, answer, after } = await openBegun();
  // One second went by in `openBegun` and 29 go by here, which makes 30,000 ms with a question
  // still open. At that point the run goes on; a millisecond later the answer is still taken in,
  // but it is the last.
  for (let second = 1; second < 30; second++) {
    await answer({ rows: [] });
    await after(1000);
  }
  expect(run.status).toBe('searching');
  await after(1);
  await answer({ rows: ['last'] });
  expect(run).toMatchObject({ status: 'ended', failure: '查询超时', found: { rows: ['last'] } });
});

test('a server that never answers ends the search too', async () => {
  const { run, after } = await openBegun();
  // Nothing was found by then, so this is `failed` where the test before has `ended`.
  await after(30_000);
  expect(run.status).toBe('failed');
});
