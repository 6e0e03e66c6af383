/*
 * Checks what the dialog and the popup report to their owner, and whether they are still on screen
 * afterwards. The tests render through `show`, which mounts an `OverlayHost` behind the content,
 * then press something and compare the calls they heard.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps, ReactNode } from 'react';
import type { PressableProps } from 'react-native';
import { OverlayHost } from '@/platform/Overlay';
import { Text } from '@/platform/Text';
import { AtModal, Popup } from '.';

const show = (content: ReactNode) =>
  render(
    <>
      {content}
      <OverlayHost />
    </>,
  );
/** What dims the app is no part of the dialog and out of reach of screen readers. */
const pressBeside = () => {
  // The handler is called directly and inside `act`, so that what it changes is rendered before
  // the next expectation. A mask without `onPress` makes this do nothing.
  const [mask] = screen.UNSAFE_getAllByProps({ accessible: false, tabIndex: -1 });
  act(() => (mask!.props as PressableProps).onPress?.(null as never));
};

// By default the dialog goes away by itself, although `isOpened` is still passed. The length of
// `expected` serves twice: one call means that the text is gone, none that it still shows.
test.each([
  [{}, ['close']],
  [{ closeOnClickOverlay: false }, []],
])('a press beside a dialog with %j', (props, expected) => {
  const heard: string[] = [];
  show(<AtModal isOpened content="要退出吗" onClose={() => heard.push('close')} {...props} />);
  pressBeside();
  expect(heard).toEqual(expected);
  expect(!screen.queryByText('要退出吗')).toBe(expected.length > 0);
});

test('the text that was typed is confirmed, and the dialog stays until its owner closes it', () => {
  const texts: string[] = [];
  const props: ComponentProps<typeof AtModal> = {
    title: '备注',
    inputValue: '靠窗',
    confirmText: '保存',
    onConfirm: (text) => texts.push(text),
  };
  show(<AtModal isOpened {...props} />);
  // Nothing was typed yet, so this confirms the `inputValue` that was handed in.
  fireEvent.press(screen.getByText('保存'));
  fireEvent.changeText(screen.getByPlaceholderText('请输入'), '过道');
  fireEvent.press(screen.getByText('保存'));
  expect(texts).toEqual(['靠窗', '过道']);
});

test('a popup tells of every press and stays', () => {
  const heard: string[] = [];
  const hear = (name: string) => () => heard.push(name);
  show(
    <Popup visible navbarTitleText="评价" onClose={hear('close')} onNavbarRight={hear('right')}>
      <Text>内容</Text>
    </Popup>,
  );
  pressBeside();
  fireEvent.press(screen.getByText('取消'));
  fireEvent.press(screen.getByText('确定'));
  // The first close comes from the press beside, the second from 取消.
  expect(heard).toEqual(['close', 'close', 'right']);
  expect(screen.getByText('内容')).toBeTruthy();
});
