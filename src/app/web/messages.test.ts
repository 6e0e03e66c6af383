/*
 * Feeds values to readMessage as JSON text and checks that a complete message comes back with all
 * its fields, while anything else gives undefined.
 */
import { readMessage } from './messages';

/**
 * The two fields a share can't do without; the rows spread them and vary the rest.
 */
const link = { title: '方案', url: 'https://m.agency.example/' };

// Platform 0 and a null text count as given up, so they pass. The name "constructor" is refused
// although every plain object inherits it, because only own keys of the event table count.
test.each<[object | null | string, boolean]>([
  [{ event: 'goHome' }, true],
  [{ event: 'login', userCode: '700001' }, true],
  [{ event: 'login', userCode: 700001 }, true],
  [{ event: 'login' }, false],
  [{ event: 'share', ...link }, true],
  [{ event: 'share', ...link, platform: 0, text: null }, true],
  [{ event: 'share', ...link, platform: 3, text: '看看' }, true],
  [{ event: 'share', ...link, platform: 9 }, false],
  [{ event: 'share', title: '方案' }, false],
  [{ event: 'saveImage', data: { imageURL: 'https://m.agency.example/a.png' } }, true],
  [{ event: 'saveImage', data: null }, false],
  [{ event: 'saveImage' }, false],
  [{ event: 'language', code: 5 }, false],
  [{ event: 'constructor' }, false],
  [{ event: 'unknown' }, false],
  [{}, false],
  [['goHome'], false],
  [null, false],
  ['goHome', false],
])('%j is a message: %s', (message, expected) => {
  expect(readMessage(JSON.stringify(message))).toEqual(expected ? message : undefined);
});

test('a text that is no JSON is no message', () => {
  expect(readMessage('goHome')).toBeUndefined();
});
