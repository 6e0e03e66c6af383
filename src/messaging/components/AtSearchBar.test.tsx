/*
 * Follows the action button through focus, typed text, blur and clearing. The value is passed in
 * by rerender, since the bar does not keep the text itself.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AtSearchBar } from './AtSearchBar';

const field = () => screen.getByLabelText('搜索');
const button = () => screen.queryByText('取消');

test('the button is there while the field is in use', () => {
  const bar = (value?: string) => <AtSearchBar value={value} actionName="取消" />;
  render(bar());
  expect(button()).toBeNull();
  fireEvent(field(), 'focus');
  expect(button()).toBeVisible();
  screen.rerender(bar('张'));
  fireEvent(field(), 'blur');
  expect(button()).toBeVisible();
  screen.rerender(bar(''));
  expect(button()).toBeNull();
});
