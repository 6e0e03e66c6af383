/*
 * Checks that titles with separators, leading dots, control signs or nothing at all become one
 * plain file name.
 */
import { fileName } from './fileName';

test.each([
  ['春日京都', '春日京都.mp4'],
  ['中国/日本: 7天?', '中国_日本_ 7天_.mp4'],
  ['../../设置', '_.._设置.mp4'],
  ['..', '未命名.mp4'],
  ['第一行\n第二行\0', '第一行_第二行_.mp4'],
  ['', '未命名.mp4'],
])('a film called %j becomes the file %j', (title, name) => {
  expect(fileName(title, 'mp4')).toBe(name);
});

test('a long title stays within what systems allow, and no letter is cut in two', () => {
  // Cut to 60 letters of four bytes, this makes 244 with the ending.
  const name = fileName('🏝'.repeat(100), 'mp4');
  expect(Buffer.byteLength(name)).toBeLessThanOrEqual(255);
  expect(name).toMatch(/^(🏝)+\.mp4$/u);
});
