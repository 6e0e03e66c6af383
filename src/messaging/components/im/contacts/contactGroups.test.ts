/*
 * Checks how contacts are grouped by letter, ordered within a group and matched by a search.
 * `shown` runs ordering and grouping together, as text with the letters in brackets.
 */
import { inNameOrder, matchUser, nameOf, withLetters } from './contactGroups';

const user = (Name: string, Pinyin?: string, IMNr = '1') => ({ IMNr, Name, Pinyin });

const shown = (users: ReturnType<typeof user>[]) =>
  withLetters(inNameOrder(users)).map((entry) =>
    typeof entry === 'string' ? `[${entry}]` : nameOf(entry),
  );

test('letters are taken as they are written, and who has none comes last', () => {
  const users = [
    user('', undefined, '10003'),
    user('张三', 'zhang'),
    user('赵四', 'Zhao'),
    user('没有拼音', ''),
    user('3号司机', '3hao'),
    user('Дмитрий', 'Дмитрий'),
    user('阿明', 'aming'),
    user('𠮷田', '𠮷tian'),
  ];
  const lines = shown(users).filter((entry) => entry.startsWith('['));
  expect(lines.slice(0, 4)).toEqual(['[3]', '[a]', '[z]', '[Z]']);
  // The order of these two is left open, so they are sorted before comparing. '𠮷' takes two UTF-16
  // units and must come out whole.
  expect(lines.slice(4, -1).sort()).toEqual(['[Д]', '[𠮷]']);
  expect(shown(users).slice(-3)).toEqual(['[#]', '10003', '没有拼音']);
});

test('within a letter Latin names stand before Chinese ones, which go by sound', () => {
  // All share the letter 'z', so the names alone decide the order.
  const users = [user('张三', 'z'), user('曾四', 'z'), user('Zoe', 'z'), user('张', 'z')];
  expect(shown(users)).toEqual(['[z]', 'Zoe', '曾四', '张', '张三']);
});

// Case is ignored, but spaces count, and a number is not searched even where it stands in for a
// missing name.
test.each([
  ['ZH', user('张三', 'zhangsan'), true],
  ['三', user('张三'), true],
  ['zoe', user('ZOE'), true],
  [' 三', user('张三', 'zhangsan'), false],
  ['张', { IMNr: '1', Pinyin: 'zhang' }, false],
  ['1', { IMNr: '1' }, false],
])('a search for "%s" among %j', (filter, somebody, isFound) => {
  expect(matchUser(somebody, filter)).toBe(isFound);
});
