/*
 * Checks forms from outside: rows are drawn, a form made by `new` validates them, and the tests
 * look at the message, the error marks and the focus that follow. Alert and Toast are replaced by
 * spies, and time is faked so that the delayed focus comes when a test asks for it.
 */
import { act, render, screen } from '@testing-library/react-native';
import dayjs, { type Dayjs } from 'dayjs';
import { createRef, type ReactNode } from 'react';
import { Alert } from '@/platform/Alert';
import { TextInput, type InputElement } from '@/platform/TextInput';
import { InputItem, TextAreaItem } from '../input';
import { ListItem } from '../list';
import { DatePicker, Picker } from '../picker';
import { Toast } from '../Toast';
import { Form } from '.';
import { inScreenOrder } from './Fields';
import type { Field } from './useField';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables whose names
 * begin with `mock`. The factory may run before this one is set, hence the arrow that reads it at
 * the time of the call.
 */
const mockFocused = jest.fn();
jest.mock('@/platform/TextInput', () => ({
  ...jest.requireActual<object>('@/platform/TextInput'),
  focusedElement: () => mockFocused() as unknown,
}));

const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
const toast = jest.spyOn(Toast, 'info').mockReturnValue(() => {});
beforeAll(() => jest.useFakeTimers());
// Clears the recorded calls but keeps the return values set above, so the spies go on holding back
// real messages.
beforeEach(() => jest.clearAllMocks());

/**
 * Shared and never drawn: it hands out properties and checks the forms that are drawn. Its running
 * number grows from test to test.
 */
const form = new Form();
const { getField } = form;

/** Draws the rows in a form, checks them, and answers whether the check failed. */
function check(rows: ReactNode) {
  const drawn = createRef<Form>();
  render(<Form ref={drawn}>{rows}</Form>);
  // Stays undefined if the callback is never called, which fails both `toBe(true)` and
  // `toBe(false)`.
  let failed: boolean | undefined;
  act(() => {
    form.validateFields(drawn.current, (answer) => {
      failed = answer;
    });
  });
  return failed;
}

const row = <ListItem>行</ListItem>;

/**
 * Each key is the whole message expected from its row. The nested form shows that rows report to
 * the outer form too, and the phone number has ten digits where the accepted one further down has
 * eleven.
 */
const wrongFields: Record<string, ReactNode> = {
  请输入姓名: <InputItem placeholder="必填">姓名</InputItem>,
  请输入昵称: <InputItem defaultValue="  ">昵称</InputItem>,
  请输入必填: <InputItem placeholder="必填" />,
  请输入单位: (
    <Form>
      <InputItem>单位</InputItem>
    </Form>
  ),
  姓名不能为空: <InputItem hint="姓名不能为空">姓名</InputItem>,
  请输入新增原因: <TextAreaItem title="原因" placeholder="新增原因" />,
  邮箱格式不正确: <InputItem {...getField('a@b.c', 'Email')} />,
  号码格式不正确: <InputItem {...getField('138 0013800', 'phone')} />,
  请选择儿童年龄: (
    <Picker {...getField([])} title="儿童年龄">
      {row}
    </Picker>
  ),
  请选择出生日期: (
    <DatePicker {...getField(null)} title="出生日期">
      {row}
    </DatePicker>
  ),
  请选择成本中心: <ListItem optional={false} extra="请选择成本中心" />,
  城市不能相同: <ListItem value="BJS" validator={() => false} errorInfo="城市不能相同" />,
};

test.each(Object.entries(wrongFields))('a form says "%s"', (message, field) => {
  expect(check(field)).toBe(true);
  expect(alert.mock.calls).toEqual([[message]]);
});

test('a form without a problem says nothing', () => {
  expect(check(null)).toBe(false);
  // The rows pass for different reasons: some are filled correctly, some are optional, and a list
  // row that doesn't mention `optional` needs no value.
  const filled = (
    <>
      <InputItem {...getField('', 'email')} optional />
      <InputItem {...getField('138 0013 8000', 'phone')} type="phone" />
      <InputItem defaultValue="张三" />
      <DatePicker value={dayjs()}>{row}</DatePicker>
      <ListItem extra="请选择">从不必填</ListItem>
      <TextInput placeholder="昵称" optional />
    </>
  );
  expect(check(filled)).toBe(false);
  expect(alert).not.toHaveBeenCalled();
  expect(toast).not.toHaveBeenCalled();
});

test('two empty rows give two marks and one message, and no more by the inputs inside them', () => {
  const rows = (
    <>
      <InputItem>姓名</InputItem>
      <InputItem>电话</InputItem>
    </>
  );
  expect(check(rows)).toBe(true);
  // An empty row is marked even after the first problem was reported, whereas a message appears
  // for the first problem alone.
  expect(screen.getAllByLabelText('有误')).toHaveLength(2);
  expect(alert.mock.calls).toEqual([['请输入姓名']]);
  expect(toast).not.toHaveBeenCalled();
});

test('empty rows to choose from are marked too, until something is chosen', () => {
  const marks = () => screen.queryAllByLabelText('有误').length;
  const rows = (seat: number[], date?: Dayjs, centre = '') => (
    <>
      <Picker value={seat} data={[{ value: 1, label: '靠窗' }]}>
        {row}
      </Picker>
      <DatePicker value={date}>{row}</DatePicker>
      <ListItem value={centre} optional={false} extra="请选择成本中心" />
      <Picker value={[]} optional>
        {row}
      </Picker>
    </>
  );
  const drawn = createRef<Form>();
  const draw = (content: ReactNode) => <Form ref={drawn}>{content}</Form>;
  render(draw(rows([])));
  expect(marks()).toBe(0);
  act(() => void form.validateFields(drawn.current));
  // The seat, the date and the cost centre; the last picker is optional and gets no mark.
  expect(marks()).toBe(3);
  screen.rerender(draw(rows([1])));
  expect(marks()).toBe(2);
  screen.rerender(draw(rows([1], dayjs(), '市场部')));
  expect(marks()).toBe(0);
});

test('a mark goes when nothing has to be typed there any more', () => {
  const drawn = createRef<Form>();
  const email = (optional: boolean) => (
    <Form ref={drawn}>
      <InputItem value="" optional={optional} />
    </Form>
  );
  render(email(false));
  act(() => void form.validateFields(drawn.current));
  expect(screen.queryAllByLabelText('有误')).toHaveLength(1);
  screen.rerender(email(true));
  expect(screen.queryAllByLabelText('有误')).toHaveLength(0);
});

test('a field that knows by itself that it is wrong says so', () => {
  // `isValidator` makes the field's own validator count although it is empty and optional, which
  // would otherwise let it pass.
  const code = { isValidator: () => true, validator: () => false, errorInfo: '请输入验证码' };
  expect(check(<TextInput {...code} optional />)).toBe(true);
  expect(toast.mock.calls).toEqual([['请输入验证码', 3]]);
});

test.each([
  ['then it takes the focus', 'button', 1],
  ['and whoever types elsewhere by then goes on there', 'another input', 0],
])('a plain input is asked for by a toast, %s', (_, focusedThen, times) => {
  mockFocused.mockReturnValue('button');
  const input = createRef<InputElement>();
  expect(check(<TextInput ref={input} placeholder="账号" />)).toBe(true);
  expect(toast.mock.calls).toEqual([['请输入账号', 1]]);
  // The check has already run, but its timer is still waiting, so the spy is in place before the
  // focus could be given.
  const focus = jest.spyOn(input.current!, 'focus');
  // The form compares what has the focus now with what had it when the toast appeared: still
  // "button" means one call, "another input" means none.
  mockFocused.mockReturnValue(focusedThen);
  jest.runAllTimers();
  expect(focus).toHaveBeenCalledTimes(times);
});

test('a read-only form hands out fields that cannot be changed', () => {
  // The third argument serves as `ref` in place of a running number.
  expect(new Form(true).getField('x', undefined, 'name')).toEqual({
    ref: 'name',
    value: 'x',
    disabled: true,
    editable: false,
    arrow: '',
  });
  // Both calls on the left run before `form.id` is read: starting from 7 they give 7 and 8, the
  // number is then 9, and 9 - 2 and 9 - 1 match.
  expect([getField().ref, getField().ref]).toEqual([form.id - 2, form.id - 1]);
});

test('fields that appeared later are checked where they stand', () => {
  // Elements as the browser and the phone have them, by their place on the screen.
  const at = (place: number) => {
    const element = {
      place,
      // As in the DOM, 4 says that the other element follows and 2 that it precedes.
      compareDocumentPosition: (other: { place: number }) => (other.place > place ? 4 : 2),
    };
    return { getType: () => '', props: { value: place }, view: { current: element } } as Field;
  };
  // Places 2 and 3 come last, like rows that appeared after the others.
  const fields = [at(1), at(4), at(5), at(2), at(3)];
  expect(inScreenOrder(fields).map(({ props }) => props.value)).toEqual([1, 2, 3, 4, 5]);
});
