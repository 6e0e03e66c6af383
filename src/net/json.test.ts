/*
 * Checks how JSON that nests too deep is cut, and that a parser's RangeError leads to one retry on
 * the cut text.
 */
import { parseJson, shallow } from './json';

test('what lies too deep for a phone is cut off, and all around it stays', () => {
  const deep = '{"a":['.repeat(40_000) + ']}'.repeat(40_000);
  const [before, cut, after] = JSON.parse(shallow(`["\\"[",${deep},{"b":["]"]}]`)) as unknown[];
  expect([before, after]).toEqual(['"[', { b: [']'] }]);
  // The outer list takes level 1, so the 50th brace opens level 100 and becomes null.
  expect(JSON.stringify(cut)).toMatch(/^(\{"a":\[){49}null(\]\}){49}$/);

  const parse = jest.spyOn(JSON, 'parse').mockImplementationOnce(() => {
    throw new RangeError('Maximum nesting level in JSON parser exceeded');
  });
  expect(parseJson('[1]')).toEqual([1]);
  expect(parse).toHaveBeenCalledTimes(2);
  expect(parseJson('<html>')).toBeUndefined();
});
