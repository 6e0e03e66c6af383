import { Navigator, Page } from '@/navigation';
import { session } from '@/net/session';
import { GuardedCall } from './GuardedCall';

const shown: string[] = [];
jest.mock('../Toast', () => ({
  Toast: {
    info: (text: string) => shown.push(text),
    loading: (text: string) => {
      shown.push(text);
      return () => shown.push(`without ${text}`);
    },
  },
}));
jest.mock('@/navigation', () => ({
  ...jest.requireActual<object>('@/navigation/Navigator'),
  ...jest.requireActual<object>('@/navigation/Page'),
}));

const options = { loading: '加载中...', failure: '加载失败', expired: '查询超时' };

beforeEach(() => {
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
  expect(signals.map(({ aborted }) => aborted)).toEqual([true, false]);
  answers[0]!({ old: true });
  await expect(older).resolves.toBeUndefined();

  jest.advanceTimersByTime(60_000);
  answers[1]!({ late: true });
  await expect(newer).resolves.toBeUndefined();
  expect(shown.at(-1)).toBe('查询超时');
  expect(signals[1]!.aborted).toBe(true);
});

test('closing the page ends the call and its text at once', async () => {
  const route = { component: () => null };
  const page = new Page(new Navigator(route), route);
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
  await expect(answer).resolves.toBeUndefined();
  expect(shown).toEqual(['加载中...', 'without 加载中...']);
});
