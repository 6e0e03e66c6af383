/*
 * Runs a PagedList against fetch functions that answer on command, so that a test decides in which
 * order pages, refusals and overlapping requests come in. `setup` records the requests in `asked`
 * in the order of the calls: an index there is the place of the request, not its page number. The
 * last test builds its own fetch function to see the abort signals too.
 */
import { reaction } from 'mobx';
import { Refused } from '@/net/answers';
import { toasts } from '../toasts';
import { PagedList, type RowPage } from './PagedList';

/** Answers each page when the test says so. */
function setup() {
  const asked: { page: number; answer: (reply: RowPage<string> | Error) => Promise<void> }[] = [];
  const list = new PagedList<string>(
    (page) =>
      new Promise((resolve, reject) =>
        asked.push({
          page,
          answer: async (reply) => {
            if (reply instanceof Error) reject(reply);
            else resolve(reply);
            // Lets the list's own promise callbacks run first, so that its fields have changed
            // before the test reads them.
            await new Promise(setImmediate);
          },
        }),
      ),
  );
  return { list, asked };
}

test('pages follow each other, one at a time, until all rows are there', async () => {
  const { list, asked } = setup();
  void list.reload();
  void list.more();
  expect([asked.length, list.status]).toEqual([1, 'loading']);
  await asked[0]!.answer({ rows: ['a'], complete: false });
  void list.more();
  // `load` sets the status before it first waits, so this second call already finds 'more' and
  // asks for nothing.
  void list.more();
  expect([asked.length, asked[1]!.page, list.status]).toEqual([2, 2, 'more']);
  await asked[1]!.answer({ rows: ['b'], complete: true });
  void list.more();
  expect([asked.length, list.rows, list.status]).toEqual([2, ['a', 'b'], 'complete']);
});

test('a failed page is asked for again, not the one after it', async () => {
  const { list, asked } = setup();
  void list.reload();
  await asked[0]!.answer({ rows: ['a'], complete: false });
  void list.more();
  await asked[1]!.answer(new Refused('网络不给力'));
  expect([list.rows, list.status, list.message]).toEqual([['a'], 'failed', '网络不给力']);
  void list.more();
  // Only a page that came moves `nextPage` on: after page 1 it is 2, and the failure leaves it
  // there.
  expect(asked[2]!.page).toBe(2);
});

test('another choice voids what is on its way', async () => {
  const { list, asked } = setup();
  void list.reload();
  void list.reload();
  await asked[1]!.answer({ rows: ['new'], complete: true });
  await asked[0]!.answer({ rows: ['old'], complete: false });
  expect([list.rows, list.status]).toEqual([['new'], 'complete']);
});

test('pulling down keeps the rows until the new ones are there', async () => {
  const { list, asked } = setup();
  void list.reload();
  await asked[0]!.answer({ rows: ['a'], complete: false });
  void list.refresh();
  expect([list.rows, list.refreshing]).toEqual([['a'], true]);
  await asked[1]!.answer({ rows: [], complete: true });
  expect([list.refreshing, list.empty]).toEqual([false, true]);
});

test('who pulls down in vain is told so, and keeps what was there', async () => {
  const { list, asked } = setup();
  void list.reload();
  await asked[0]!.answer({ rows: ['a'], complete: true });
  void list.refresh();
  await asked[1]!.answer(new Refused('网络不给力'));
  // The refresh hands the present status to the load, so 'complete' outlasts the failure, which
  // becomes a toast since there are rows.
  expect([list.rows, list.status, list.refreshing]).toEqual([['a'], 'complete', false]);
  expect(toasts()).toEqual(['网络不给力']);
});

test('rows that may have changed elsewhere are replaced in one go, and the next page waits for that', async () => {
  const { list, asked } = setup();
  void list.reload();
  await asked[0]!.answer({ rows: ['a', 'b'], complete: false });
  void list.more();
  await asked[1]!.answer({ rows: ['c'], complete: false });
  // Pages 1 and 2 have come, so this asks for both again, as `asked[2]` and `asked[3]`; the `more`
  // below waits for them before it goes on to page 3.
  void list.renew();
  void list.more();
  // As a view that shows the end of the new rows.
  reaction(
    () => list.rows,
    () => void list.more(),
  );
  await asked[3]!.answer({ rows: ['d'], complete: false });
  expect([list.rows, asked.length, list.status]).toEqual([['a', 'b', 'c'], 4, 'more']);
  // The new rows wake the reaction, whose `more` asks for page 3; the call that waited then finds
  // the status 'more' and does nothing.
  await asked[2]!.answer({ rows: ['a', 'c'], complete: false });
  expect([list.rows, asked[4]!.page, list.status]).toEqual([['a', 'c', 'd'], 3, 'more']);
});

test('an answer from before a change does not undo it', async () => {
  const { list, asked } = setup();
  void list.reload();
  await asked[0]!.answer({ rows: ['open'], complete: true });
  void list.renew();
  list.edit(() => ['cancelled']);
  await asked[1]!.answer({ rows: ['open'], complete: true });
  expect(list.rows).toEqual(['cancelled']);
  await asked[2]!.answer({ rows: ['cancelled', 'new'], complete: true });
  expect(list.rows).toEqual(['cancelled', 'new']);
});

test('the next page comes also when the ones before it could not be asked for again', async () => {
  const { list, asked } = setup();
  void list.reload();
  await asked[0]!.answer({ rows: ['a'], complete: false });
  void list.renew();
  void list.more();
  // A failed renewal resolves with its reason instead of rejecting, and sets 'more' back to
  // 'ready'; so the waiting `more` goes on to page 2.
  await asked[1]!.answer(new Refused('网络不给力'));
  await asked[2]!.answer({ rows: ['b'], complete: true });
  expect([list.rows, list.status]).toEqual([['a', 'b'], 'complete']);
});

test('a list whose view has gone ends its request, and loads anew when it is back', async () => {
  const signals: AbortSignal[] = [];
  const answers: ((page: RowPage<string>) => void)[] = [];
  const list = new PagedList<string>((_, signal) => {
    signals.push(signal);
    return new Promise((resolve) => answers.push(resolve));
  });
  const hide = list.show();
  void list.start();
  // As when the rows of another tab show from their beginning.
  hide();
  const hideNext = list.show();
  // Whether a view is left is checked in a microtask; by then the next one is counted, and the
  // request lives on.
  await Promise.resolve();
  expect(signals[0]!.aborted).toBe(false);
  hideNext();
  await Promise.resolve();
  expect(signals[0]!.aborted).toBe(true);
  // The list was stopped while still loading, so `start` reloads; the first answer then belongs to
  // an older turn.
  const back = list.start();
  answers[0]!({ rows: ['old'], complete: true });
  answers[1]!({ rows: ['new'], complete: true });
  await back;
  expect([list.rows, signals.length]).toEqual([['new'], 2]);
  await list.start();
  expect(signals).toHaveLength(2);
});
