/*
 * Checks how class names turn into styles and what shape the random names have.
 */
import { resolveClassStyles } from './kitStyles';
import { kitUtils } from './kitUtils';

const sheet = { box: { padding: 1 }, open: { padding: 2 }, last: { padding: 3 } };

// Styles come in the order the names are written; a name the sheet lacks keeps its place as
// undefined.
test.each([
  ['box', [1]],
  [' box  open ', [1, 2]],
  [
    ['box', { open: false, last: 1 }, null, ['open']],
    [1, 3, 2],
  ],
  [
    ['box', 'missing'],
    [1, undefined],
  ],
  [undefined, []],
])('the classes %j', (classes, paddings) => {
  const styles = resolveClassStyles(classes as never, sheet);
  expect(styles.map((style) => style?.padding)).toEqual(paddings);
});

// A radix of 0 stands for all 52 letters, a length of 0 for the long form.
test('random names are of letters', () => {
  expect(kitUtils.uuid()).toMatch(/^[A-P]{8}$/);
  expect(kitUtils.uuid(5, 0)).toMatch(/^[A-Za-z]{5}$/);
  expect(kitUtils.uuid(0)).toMatch(/^[A-P]{8}-[A-P]{4}-4[A-P]{3}-[I-L][A-P]{3}-[A-P]{12}$/);
});
