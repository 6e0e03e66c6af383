/*
 * Checks how many stars are drawn for ratings within and beyond the range, as glyphs or as
 * pictures.
 */
import { render } from '@testing-library/react-native';
import { StarRating } from './StarRating';

test.each([
  ['', 3.5, '★★★★'],
  ['', 3, '★★★'],
  ['', -1, ''],
  ['', 7, '★★★★★'],
  ['grade', 3.5, 'red red red half gray'],
  ['grade', 4, 'red red red red gray'],
  ['grade', -1, 'gray gray gray gray gray'],
])('stars of type "%s" for %d: %s', (type, starNumber, expected) => {
  const drawn = JSON.stringify(render(<StarRating type={type} starNumber={starNumber} />).toJSON());
  // Pictures are told apart by file name. Without any, the glyphs count: splitting at three of
  // them gives four parts, hence the minus one.
  const pictures = Array.from(drawn.matchAll(/star_([a-z]+)/g), ([, colour]) => colour);
  const glyphs = '★'.repeat(drawn.split('\ue601').length - 1);
  expect(pictures.join(' ') || glyphs).toBe(expected);
});
