/*
 * Presses a row and its switch to see which handler runs, and checks what is shown when a row has
 * both a text and a switch.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ImKitListItem } from './ImKitListItem';

test('a switch asks for the other state and leaves the row alone, until both are disabled', () => {
  const onClick = jest.fn();
  const onSwitchChange = jest.fn();
  const row = (disabled: boolean) => (
    <ImKitListItem
      title="置顶聊天"
      isSwitch
      switchIsCheck
      disabled={disabled}
      onClick={onClick}
      onSwitchChange={onSwitchChange}
    />
  );
  // Called once enabled and once disabled, so a single call per handler proves that the second
  // round did nothing.
  const pressBoth = () => {
    fireEvent.press(screen.getByRole('switch', { checked: true }));
    fireEvent.press(screen.getByText('置顶聊天'));
  };
  render(row(false));
  pressBoth();
  screen.rerender(row(true));
  pressBoth();
  expect(onSwitchChange.mock.calls).toEqual([[{ detail: { value: false } }]]);
  expect(onClick).toHaveBeenCalledTimes(1);
});

test('a text takes the place of a switch', () => {
  // Even a blank is a text; only an empty one would let the switch appear.
  render(<ImKitListItem title="群介绍" extraText=" " isSwitch />);
  expect(screen.queryByRole('switch')).toBeNull();
});
