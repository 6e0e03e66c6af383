/*
 * Drives `CodeRequest` with fake timers and answers held back by the test, to check what the
 * button says and whether a further request goes out while sending, while counting down and after
 * a failure.
 */
import { toasts } from '../toasts';
import { CodeRequest } from './CodeRequest';

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

/** A request whose answer the test gives. */
function ask(code: CodeRequest) {
  // Set only when `request` is called, so `reply` is of use only where `send` did not turn the
  // request away.
  let answer!: (reply: object | null) => void;
  const request = jest.fn(() => new Promise<object | null>((resolve) => (answer = resolve)));
  const sent = code.send(request);
  return { request, reply: (given: object | null) => (answer(given), sent) };
}
const button = (code: CodeRequest) => code.waiting((seconds) => `${seconds}`);

it('counts from the moment when a code is on its way', async () => {
  const code = new CodeRequest();
  const { reply } = ask(code);
  jest.advanceTimersByTime(5000);
  expect(button(code)).toBe('发送中...');
  expect(ask(code).request).not.toHaveBeenCalled();

  await reply({ Code: 0 });
  // The countdown starts at 60 - 1, as 60 itself is the resting value; the five seconds of sending
  // took nothing from it.
  expect(button(code)).toBe('59');
  jest.advanceTimersByTime(58_000);
  expect(button(code)).toBe('1');
  expect(ask(code).request).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  expect(button(code)).toBe('');
  expect(ask(code).request).toHaveBeenCalled();
});

it('lets the next code follow at once when the one that came was no good', async () => {
  const code = new CodeRequest();
  await ask(code).reply({ Code: 0 });
  code.end();
  // Time goes on to show that the stopped countdown does not write its seconds back.
  jest.advanceTimersByTime(3000);
  expect(button(code)).toBe('');
  expect(ask(code).request).toHaveBeenCalled();
});

it.each([
  ['there was no answer', null, '验证码发送失败，请检查网络后重试'],
  ['the server refused', { Msg: '该手机号码没有登记' }, '该手机号码没有登记'],
])('when %s says so, and the next one need not wait', async (_, answer, text) => {
  const code = new CodeRequest();
  await ask(code).reply(answer);
  expect(toasts()).toEqual([text]);
  expect(button(code)).toBe('');
  expect(ask(code).request).toHaveBeenCalled();
});
