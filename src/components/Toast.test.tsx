/*
 * Mounts the overlay host alone and steps fake timers through queued and ordinary toasts,
 * comparing the texts on screen.
 */
import { act, render, screen } from '@testing-library/react-native';
import { OverlayHost } from '@/platform/Overlay';
import { Toast } from './Toast';

const shown = () =>
  screen.queryAllByText(/./).map(({ props }) => (props as { children: string }).children);

test('what failed on a page that was left can be read beside what the next one tells, one after the other', async () => {
  jest.useFakeTimers();
  render(<OverlayHost />);
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  Toast.aside('取消订单：已出票');
  Toast.aside('修改信息：请稍后再试');
  Toast.loading('加载中...');
  await pass(500);
  Toast.success('保存成功', 6);
  await pass(2000);
  expect(shown()).toEqual(['取消订单：已出票', '保存成功']);
  // At 4.5 s the first has gone (0.2 + 3 + 0.2 = 3.4 s) and the second stands after the success.
  await pass(2000);
  expect(shown()).toEqual(['保存成功', '修改信息：请稍后再试']);
  await pass(9000);
  expect(shown()).toEqual([]);
});
