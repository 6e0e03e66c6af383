/*
 * Checks the lines that reach the console: a lone error gives its message, a parser's error loses
 * its quoted text.
 */
import { log } from './log';

test('notes an error also when it comes alone, and quotes no text that could not be read', async () => {
  const debug = jest.spyOn(console, 'debug').mockImplementation();
  await Promise.reject(new Error('no network')).catch(log.debug);
  log.debug('A list', new SyntaxError('Unexpected token in "13800000001"'));
  expect(debug.mock.calls).toEqual([['no network'], ['A list: unreadable text']]);
});
