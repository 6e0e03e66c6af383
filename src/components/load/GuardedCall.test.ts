/*
 * Follows calls through `GuardedCall` from request to answer, with toasts replaced by a list of
 * their texts. The first tests cover calls that only ask, which end with their page; the group at
 * the end covers calls that change something, which go on without it. The list keeps the texts in
 * order and is emptied before each test, so both order and absence can be checked.
 */
import { Navigator, Page } from '@/navigation';
import { Unwanted } from '@/net/answers';
import { session } from '@/net/session';
import { GuardedCall } from './GuardedCall';

const shown: string[] = [];
jest.mock('../Toast', () => ({
  Toast: {
    // `info` and `aside` record alike; a test tells them apart by the name of the change in front
    // of the text.
    info: (text: string) => shown.push(text),
    aside: (text: string) => shown.push(text),
    loading: (text: string) => {
      shown.push(text);
      // Recorded too, so that a test sees when the loading text goes, and that this comes before
      // the failure is told.
      return () => shown.push(`without ${text}`);
    },
  },
}));
// Takes the classes from their own modules, so that real pages open, close and cover each other
// here.
jest.mock('@/navigation', () => ({
  ...jest.requireActual<object>('@/navigation/Navigator'),
  ...jest.requireActual<object>('@/navigation/Page'),
}));

const options = { loading: '加载中...', failure: '加载失败', expired: '查询超时' };

beforeEach(() => {
  // Emptied in place, as the toast functions above write to this same array.
  shown.length = 0;
});
afterEach(() => jest.useRealTimers());

test.each([
  ['a service answer', { Employees: [] }, true, []],
  ['a REST answer', { Code: 0, Msg: '成功', Result: 1 }, true, []],
  ['a refusal with its reason', { Msg: '账号不存在' }, false, ['账号不存在']],
  ['a refusal by its code', { Code: -1 }, false, ['加载失败']],
  ['no answer', null, false, ['加载失败']],
])('%s ends the loading text', async (_, reply, given, told) => {
  const answer = await new GuardedCall().run(() => Promise.resolve(reply), options);
  expect(answer).toEqual(given ? reply : undefined);
  expect(shown).toEqual(['加载中...', 'without 加载中...', ...told]);
});

test('a request that breaks counts as failed', async () => {
  await new GuardedCall().run(() => Promise.reject(new Error('broken')), options);
  expect(shown.at(-1)).toBe('加载失败');
});

test('an answer after the limit, or to an older question, is dropped', async () => {
  jest.useFakeTimers();
  const answers: ((reply: object) => void)[] = [];
  const signals: AbortSignal[] = [];
  const ask = (signal: AbortSignal) => {
    signals.push(signal);
    return new Promise<object>((resolve) => answers.push(resolve));
  };
  const call = new GuardedCall();
  const older = call.run(ask, options);
  const newer = call.run(ask, options);
  // The second `run` cancels the first before it sends its own request.
  expect(signals.map(({ aborted }) => aborted)).toEqual([true, false]);
  answers[0]!({ old: true });
  await expect(older).resolves.toBeUndefined();

  // A minute is past the limit that holds where the options give none.
  jest.advanceTimersByTime(60_000);
  answers[1]!({ late: true });
  await expect(newer).resolves.toBeUndefined();
  expect(shown.at(-1)).toBe('查询超时');
  expect(signals[1]!.aborted).toBe(true);
});

const openPage = () => {
  const route = { component: () => null };
  return new Page(new Navigator(route), route);
};

test('closing the page ends a question and its text at once', async () => {
  const page = openPage();
  // This request never answers, so it is the closing page that ends the call.
  const answer = new GuardedCall(page).run(() => new Promise<object>(() => undefined), options);
  page.close();
  await expect(answer).resolves.toBeUndefined();
  expect(shown).toEqual(['加载中...', 'without 加载中...']);
});

test('tells nobody else of a failure when its user has signed out', async () => {
  session.start('one');
  let fail!: () => void;
  const request = () => new Promise<null>((resolve) => (fail = () => resolve(null)));
  const answer = new GuardedCall().run(request, options);
  session.start('two');
  fail();
  // The failure arrives when another user has signed in: the loading text still goes, but nothing
  // is told.
  await expect(answer).resolves.toBeUndefined();
  expect(shown).toEqual(['加载中...', 'without 加载中...']);
});

describe('a change', () => {
  const cancelling = { ...options, change: '取消订单' };

  /** Sends one; answers how the server ends it, and what has come of it. */
  function send(page: Page) {
    let reply!: (given: object | Error | null) => void;
    const asked = jest.fn();
    const request = (signal: AbortSignal) => {
      asked(signal);
      return new Promise<object | null>((resolve, reject) => {
        reply = (given) => (given instanceof Error ? reject(given) : resolve(given));
      });
    };
    const answer = new GuardedCall(page).run(request, cancelling);
    // The signal is aborted once the call is finished, so this tells whether it still runs without
    // its page.
    const isEnded = () => (asked.mock.lastCall as [AbortSignal])[0].aborted;
    return { answer, reply, isEnded };
  }

  test.each([
    ['refused', { Msg: '已出票' }, ['取消订单：已出票']],
    ['without an answer', null, ['取消订单：加载失败']],
    ['done', { Code: 0 }, []],
    ['given up by its owner', new Unwanted(), []],
  ])('%s tells whoever has left the page only what failed', async (_, given, told) => {
    const page = openPage();
    const { answer, reply, isEnded } = send(page);
    page.close();
    // `splice` takes the texts out while reading them, so that the later check sees only what came
    // after closing. The loading text is gone, yet the request goes on.
    expect([shown.splice(0), isEnded()]).toEqual([['加载中...', 'without 加载中...'], false]);
    reply(given);
    expect(await answer).toEqual(told.length || given instanceof Error ? undefined : given);
    // The loading text is hidden a second time when the call finishes, which says nothing here and
    // is filtered out.
    expect(shown.filter((text) => !text.startsWith('without'))).toEqual(told);
  });

  test('is named also where another page lies over its own, and not on that itself', async () => {
    const page = openPage();
    const onPage = send(page);
    onPage.reply({ Msg: '已出票' });
    await onPage.answer;
    // On its own page the reason stands alone; once another page lies on top, the name of the
    // change goes before it.
    expect(shown.at(-1)).toBe('已出票');
    const covered = send(page);
    page.navigator.push({ component: () => null });
    covered.reply({ Msg: '已出票' });
    await covered.answer;
    expect(shown.at(-1)).toBe('取消订单：已出票');
  });

  test('is named also where it has no page, as downloads that go on by themselves', async () => {
    // Without a page nothing can be on top, so the call counts as made elsewhere.
    await new GuardedCall().run(() => Promise.resolve({ Msg: '已出票' }), cancelling);
    expect(shown.at(-1)).toBe('取消订单：已出票');
  });

  test('has its limit without its page, too', async () => {
    jest.useFakeTimers();
    const page = openPage();
    const { answer, isEnded } = send(page);
    page.close();
    jest.advanceTimersByTime(60_000);
    await answer;
    expect([shown.at(-1), isEnded()]).toEqual(['取消订单：查询超时', true]);
  });

  test.each([
    ['adviser', () => session.start('two')],
    ['employee', () => session.keep('employee', { Account: 'two' })],
  ])('is nothing to the next %s', async (_, signInAnother) => {
    session.start('one');
    session.keep('employee', { Account: 'one' });
    const page = openPage();
    const refused = send(page);
    // `send` makes a new `GuardedCall` each time; one shared object would drop the first call at
    // the second.
    const done = send(page);
    page.close();
    signInAnother();
    refused.reply({ Msg: '已出票' });
    done.reply({ Code: 0 });
    expect(await Promise.all([refused.answer, done.answer])).toEqual([undefined, undefined]);
    expect(shown.join()).not.toContain('已出票');
  });
});
