/*
 * Checks that the code tab signs in by itself 300 ms after the fourth digit, with fake timers and
 * a mocked `fastLogin`. A wrong number leads to a toast instead, and unmounting cancels the wait.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Toast } from '@/components/Toast';
import { CodeSignInTab } from './CodeSignInTab';
import { TravellerLoginStore } from './TravellerLoginStore';

const type = (name: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(name), text);
/**
 * Runs the timers inside `act`, so that React has applied their updates before the next assertion.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

// At 299 ms a digit goes, so the timer fires but finds three. Later each complete entry restarts
// the wait, which leaves one call, with `1235`.
test('signs in once the code is complete and the number is right, never after a digit taken back', () => {
  jest.useFakeTimers();
  jest.spyOn(Toast, 'info').mockReturnValue(() => {});
  const store = new TravellerLoginStore();
  const signIn = jest.spyOn(store, 'fastLogin').mockResolvedValue();
  render(<CodeSignInTab store={store} onSignedIn={() => {}} />);

  type('手机号码', '1360');
  type('验证码', '1234');
  wait(300);
  expect(Toast.info).toHaveBeenCalledWith('请输入正确的手机号', 3);
  type('手机号码', '13600000001');
  type('验证码', '123');
  type('验证码', '1234');
  wait(299);
  type('验证码', '123');
  wait(1000);
  expect(signIn).not.toHaveBeenCalled();

  type('验证码', '1234');
  wait(100);
  type('验证码', '12 3a5');
  wait(100);
  type('验证码', '1 2-35');
  wait(300);
  expect(signIn).toHaveBeenCalledTimes(1);
  expect(store.verificationCode).toBe('1235');

  type('验证码', '4321');
  screen.unmount();
  wait(1000);
  expect(signIn).toHaveBeenCalledTimes(1);
});
