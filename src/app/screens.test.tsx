import { fireEvent, render, screen as drawn } from '@testing-library/react-native';
import { Navigator } from '@/navigation';
import { Scene } from '@/navigation/Scene';
import { Text } from '@/platform/Text';
import './screens';

test('a page that breaks says so, can be tried again and leaves the others alone', () => {
  // React reports caught render errors through `console.error`, which would clutter the test
  // output.
  const silence = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  let broken = true;
  const Shaky = () => {
    if (broken) throw new Error('no such field');
    return <Text>订单</Text>;
  };
  const route = { component: Shaky };
  render(
    <>
      <Text>其他页面</Text>
      <Scene route={route} navigator={new Navigator(route)} />
    </>,
  );
  expect(drawn.getByText('页面出错了，请重试')).toBeTruthy();
  expect(drawn.getByText('其他页面')).toBeTruthy();
  // Must change before the press, since retrying draws `Shaky` again and it reads this variable.
  broken = false;
  fireEvent.press(drawn.getByText('重试'));
  expect(drawn.getByText('订单')).toBeTruthy();
  silence.mockRestore();
});
