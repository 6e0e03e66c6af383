/*
 * Checks `mergeHistory` with short strings in which every character is one chat, so that the
 * expected order can be read as a word.
 */
import { mergeHistory } from './history';
import { IMChat } from './IMChat';

/** Digits are chats that the server knows, letters are those that only show here. */
const chatsOf = (text: string) =>
  text.split('').map((name) => new IMChat({ name, messageId: /\d/.test(name) ? name : undefined }));

// The columns are what showed before the request, what arrived since, the server's history and the
// result. In "a1b2c" a leads, b stays behind 1 and c behind 2; then come 3 and the newer d.
test.each([
  ['the first history', '', '', '123', '123'],
  ['chats that arrived while it loaded', '', '34', '123', '1234'],
  ['chats older than the history', '12345', '', '3456', '123456'],
  ['what was missed, before what came since', '12', '5', '1234', '12345'],
  ['unsent chats, behind the one that they followed', 'a1b2c', 'd', '123', 'a1b2c3d'],
  ['a conversation that is empty on the server', 'ab', 'c', '', 'abc'],
])('brings into one order: %s', (_, before, since, history, expected) => {
  const earlier = chatsOf(before);
  const shown = [...earlier, ...chatsOf(since)];
  const merged = mergeHistory(shown, chatsOf(history), new Set(earlier));
  expect(merged.map(({ name }) => name).join('')).toBe(expected);
  // Rows that showed stay the same rows.
  expect(shown.every((chat) => merged.includes(chat))).toBe(true);
});

test('shows no chats from before a gap, except those that only this device has', () => {
  const shown = chatsOf('1a2');
  // 1 and 2 have ids that the history lacks, so the gap drops them. The a has none and stays, in
  // front because no earlier chat was found in the history.
  const merged = mergeHistory(shown, chatsOf('789'), new Set(shown), true);
  expect(merged.map(({ name }) => name).join('')).toBe('a789');
});
