/*
 * Renders the page on a navigator above an opener and checks what it hands back for different
 * props, typing and colours. Each case submits twice, yet `getDetail` may be called once and the
 * opener must end on top.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Navigator, Page } from '@/navigation';
import { PageContext } from '@/navigation/Page';
import { TextEditPage } from './TextEditPage';

/**
 * `hint` finds the box by its placeholder, `colors` are the labels to press, and `handedBack`
 * lists the exact arguments of `getDetail`.
 */
interface Case {
  given: ComponentProps<typeof TextEditPage>;
  hint?: string;
  typed?: string;
  colors?: string[];
  handedBack: string[];
}

test.each<Case>([
  { given: { defaultValue: null }, handedBack: [''] },
  { given: { defaultValue: '三亚\n 五日 ' }, handedBack: ['三亚\n 五日 '] },
  { given: { defaultValue: '三亚\n 五日', isNeedDeleteLine: true }, handedBack: ['三亚五日'] },
  {
    given: { placeholder: '旧 文字', posterPlaceholder: '最多 5 个\n汉字' },
    hint: '最多5个汉字',
    typed: ' 好\n',
    handedBack: [' 好\n'],
  },
  { given: { defaultValue: '早', isShowColorBoard: true }, handedBack: ['早', 'Normal'] },
  {
    given: { defaultValue: '早', isShowColorBoard: true },
    colors: ['白色', '黑色'],
    handedBack: ['早', '#000000'],
  },
])('hands back $handedBack once', ({ given, hint = '', typed, colors, handedBack }) => {
  const getDetail = jest.fn();
  const opener = { component: () => null };
  const navigator = new Navigator(opener);
  const route = { component: () => null };
  navigator.push(route);
  render(
    <PageContext value={new Page(navigator, route)}>
      <TextEditPage {...given} getDetail={getDetail} />
    </PageContext>,
  );
  const box = screen.getByPlaceholderText(hint);
  if (typed) fireEvent.changeText(box, typed);
  // Pressed in turn, so the last one counts: white, then black gives '#000000', not 'Normal',
  // although the text was black from the start.
  colors?.forEach((color) => fireEvent.press(screen.getByLabelText(color)));
  const submit = screen.getByText('提交');
  fireEvent.press(submit);
  fireEvent.press(submit);
  // A second answer would show as a second entry in `calls`.
  expect(getDetail.mock.calls).toEqual([handedBack]);
  expect(navigator.top).toBe(opener);
});
