/*
 * Presses one button twice, first disabled and then enabled, and compares what its handlers were
 * told.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from './Button';

test('tells its owner of a press, and of nothing while disabled', () => {
  // Shared by both rounds, so the last check also needs the disabled one to have left nothing.
  const heard: unknown[] = [];
  const hear = (name: string) => () => heard.push(name);
  const button = (disabled: boolean) => (
    <Button
      disabled={disabled}
      onClick={hear('click')}
      onPressIn={(args) => heard.push(args)}
      onPressOut={hear('out')}
      onShowUnderlay={hear('show')}
      onHideUnderlay={hear('hide')}
    >
      提交
    </Button>
  );
  const press = () => {
    fireEvent(screen.getByText('提交'), 'pressIn', 'touch');
    fireEvent(screen.getByText('提交'), 'pressOut');
    fireEvent.press(screen.getByText('提交'));
  };
  render(button(true));
  press();
  expect(heard).toEqual([]);
  screen.rerender(button(false));
  press();
  // 'touch' is in a list because the button wraps the event; the order shows each press handler
  // running before its underlay handler.
  expect(heard).toEqual([['touch'], 'show', 'out', 'hide', 'click']);
});
