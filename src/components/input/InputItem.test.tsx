/*
 * Checks rows as a user meets them, finding the input, the mark and the clear button by their
 * labels, so these names are tested too. `Row` plays a caller that hands each change back as the
 * value; the other tests render a row directly and set its value themselves.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { InputItem, TextAreaItem, type InputItemProps } from '.';

const isLong = (text: string) => text.length > 2;

function Row({ value: first, ...props }: InputItemProps) {
  const [value, setValue] = useState(first);
  return <InputItem {...props} value={value} onChange={setValue} />;
}

const input = () => screen.getByLabelText('姓名');
const mark = () => screen.queryByLabelText('有误');

test('a row judges the value it shows, and keeps its mark when a wrong one is emptied', () => {
  render(
    <Row value="张" validator={isLong} errorInfo="请输入完整姓名">
      姓名
    </Row>,
  );
  // Nothing was typed yet: the mark comes from judging the value itself, one character where
  // `isLong` wants three.
  expect(mark()).toBeVisible();
  expect(screen.getByText('请输入完整姓名')).toBeVisible();
  fireEvent.changeText(input(), '欧阳娜');
  expect(mark()).toBeNull();
  // An empty value is not judged again; the mark stays because the change to '' failed the
  // validator. The message needs some text, so it goes.
  fireEvent.changeText(input(), '');
  expect(mark()).toBeVisible();
  expect(screen.queryByText('请输入完整姓名')).toBeNull();
});

test('the text is cleared by a button that only shows while there is something to clear', () => {
  const onChange = jest.fn();
  render(
    <InputItem defaultValue="张三" onChange={onChange}>
      姓名
    </InputItem>,
  );
  expect(screen.queryByLabelText('清除')).toBeNull();
  // The button needs both text and focus.
  fireEvent(input(), 'focus');
  fireEvent.press(screen.getByLabelText('清除'));
  expect(onChange).toHaveBeenLastCalledWith('');
  expect(screen.queryByLabelText('清除')).toBeNull();
});

test('a read-only row cannot be typed into', () => {
  render(
    <InputItem value="张三" disabled>
      姓名
    </InputItem>,
  );
  expect(input().props).toMatchObject({ editable: false, value: '张三' });
});

test.each([
  ['phone', '+86 138-1234-5678', '13812345678', '138 1234 5678'],
  ['bankCard', '6222-0212 3456', '622202123456', '6222 0212 3456'],
])('a %s number shows groups, and is handed over without blanks', (type, typed, given, shown) => {
  const isValid = jest.fn(() => true);
  const onChange = jest.fn();
  render(
    <InputItem type={type} value="" onChange={onChange} validator={isValid}>
      姓名
    </InputItem>,
  );
  fireEvent.changeText(input(), typed);
  expect(onChange).toHaveBeenCalledWith(given);
  expect(isValid).toHaveBeenCalledWith(given);
  // The mocked `onChange` hands nothing back, so the row gets the bare digits as its new value
  // here, and must group them itself.
  screen.rerender(
    <InputItem type={type} value={given}>
      姓名
    </InputItem>,
  );
  expect(input().props).toMatchObject({ value: shown });
});

test('the counter counts the text that is shown', () => {
  render(<TextAreaItem title="备注" value="靠窗" rows={3} count={100} />);
  screen.getByText('2 / 100');
  screen.rerender(<TextAreaItem title="备注" value="靠窗座位" rows={3} count={100} />);
  // `getByText` throws when it finds nothing, so it is the check: the count follows a value that
  // nobody typed.
  screen.getByText('4 / 100');
});
