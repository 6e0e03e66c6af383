/*
 * Puts the five checkbox and radio components through the same tests, as all of them rest on
 * `useChoice`: alone, led by an owner, and disabled. A last test covers a link inside a consent.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from '@/platform/Text';
import { Checkbox, Radio } from '.';
import type { ChoiceProps } from './useChoice';

type Mark = ComponentType<ChoiceProps & { children: string }>;

/**
 * `unticks` tells whether a second press takes the tick away; a radio reports true again instead.
 */
const marks: [string, Mark, { unticks: boolean }][] = [
  ['Checkbox', Checkbox, { unticks: true }],
  ['AgreeItem', Checkbox.AgreeItem, { unticks: true }],
  ['CheckboxItem', Checkbox.CheckboxItem, { unticks: true }],
  ['Radio', Radio, { unticks: false }],
  ['RadioItem', Radio.RadioItem, { unticks: false }],
];

describe.each(marks)('%s', (_name, Mark, { unticks }) => {
  const onChange = jest.fn();
  const press = () => fireEvent.press(screen.getByText('同意'));
  const reported = () => onChange.mock.calls.map(([change]) => change.target.checked);
  // Asks for the state given to screen readers and not for the icon, so it also fails if the role
  // or `aria-checked` is lost.
  const shown = () => screen.queryByRole(/checkbox|radio/, { checked: true }) !== null;
  beforeEach(() => onChange.mockClear());

  test('by itself follows each press', () => {
    render(<Mark onChange={onChange}>同意</Mark>);
    press();
    expect(shown()).toBe(true);
    press();
    expect(shown()).toBe(!unticks);
    expect(reported()).toEqual([true, !unticks]);
  });

  test('waits for its owner, also while the owner has no value yet', () => {
    // The prop is present though undefined, so the mark may not tick by itself. Both presses ask
    // for true because nothing was ticked in between.
    render(
      <Mark checked={undefined} onChange={onChange}>
        同意
      </Mark>,
    );
    press();
    press();
    expect(reported()).toEqual([true, true]);
    expect(shown()).toBe(false);
    screen.rerender(
      <Mark checked onChange={onChange}>
        同意
      </Mark>,
    );
    expect(shown()).toBe(true);
  });

  test('ignores presses while disabled', () => {
    render(
      <Mark disabled onChange={onChange}>
        同意
      </Mark>,
    );
    press();
    expect(reported()).toEqual([]);
    expect(shown()).toBe(false);
  });
});

test('a link in a consent opens without ticking it', () => {
  const open = jest.fn();
  const onChange = jest.fn();
  render(
    <Checkbox.AgreeItem onChange={onChange}>
      已阅读<Text onPress={open}>协议</Text>
    </Checkbox.AgreeItem>,
  );
  // The press goes to the nearest handler up from the text, which is the link's own; the handler
  // of the line around it is not run.
  fireEvent.press(screen.getByText('协议'));
  expect(open).toHaveBeenCalledTimes(1);
  expect(onChange).not.toHaveBeenCalled();
});
