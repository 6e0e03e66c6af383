/*
 * Checks the order of the layers, lowest first, as sheets, alerts and toasts come and go.
 */
import { layers } from './Overlay';

it('lays a passing word over what is there, but not over what opens after it', () => {
  const sheet = layers.show({ level: 'sheet', content: null });
  const word = layers.show({ level: 'toast', content: null, isClear: true });
  const inOrder = () => layers.inOrder.map(({ id }) => id);
  expect(inOrder()).toEqual([sheet, word]);
  const alert = layers.show({ level: 'alert', content: null });
  // The clear toast has sunk beneath the sheet and stays there once the alert is gone; the toast
  // without `isClear` keeps its place.
  expect(inOrder()).toEqual([word, sheet, alert]);
  const loading = layers.show({ level: 'toast', content: null });
  layers.remove(alert);
  expect(inOrder()).toEqual([word, sheet, loading]);
  const question = layers.show({ level: 'alert', content: null });
  expect(inOrder()).toEqual([word, sheet, loading, question]);
});
