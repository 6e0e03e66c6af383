/*
 * Eight Chinese characters just fit into 104 points; at 103 the ending goes.
 */
import { placeThatFits } from './placeThatFits';

test.each([
  ['北京首都国际机场', 104, '北京首都国际机场'],
  ['北京首都国际机场', 103, '北京首都'],
  ['伦敦盖特威克机场', 60, '伦敦盖特威克'],
  ['广州南', 10, '广州南'],
  ['PEK', 24, 'PEK'],
])('%s in %d points: %s', (place, room, shown) => expect(placeThatFits(place, room)).toBe(shown));
