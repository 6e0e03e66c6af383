/*
 * Presses the stars and both buttons of the form, then checks the number of filled stars, the
 * words below them and what the callback hears.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { RatingPopup } from './RatingPopup';

test('the stars up to the chosen one are filled, and both buttons close the form', () => {
  const onPopupVisible = jest.fn();
  render(<RatingPopup onPopupVisible={onPopupVisible} />);
  // A filled star is drawn as this character, so counting it counts the filled stars. Hidden
  // elements are included, or the query could pass over icons.
  const filled = () => screen.queryAllByText('\ue601', { includeHiddenElements: true }).length;
  expect(filled()).toBe(0);
  const stars = screen.getAllByRole('radio');
  // Index 2 is the third star, so indexes 0, 1 and 2 are filled.
  fireEvent.press(stars[2]!);
  expect([filled(), !!screen.getByText('一般般，有待改进')]).toEqual([3, true]);
  fireEvent.press(stars[0]!);
  expect([filled(), !!screen.getByText('很差')]).toEqual([1, true]);
  fireEvent.press(screen.getByText('直接结束'));
  fireEvent.press(screen.getByText('提交评价'));
  expect(onPopupVisible.mock.calls).toEqual([[false], [false]]);
});
