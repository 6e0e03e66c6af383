/*
 * Runs the alert queue against a small imitation of the system: `shown` is the alert on the
 * screen, and the mocked SystemAlert.alert replaces or loses it. The tests press, close or switch
 * apps through the helpers and read what was answered from `answers`. Timers are fake, so the
 * queue moves on only when a test lets time pass.
 */
import { AppState, Alert as SystemAlert } from 'react-native';
import { Alert, type AlertButton, type AlertOptions } from './Alert';
import { DOUBLE_PRESS_MS } from './lastPress';

// The queue itself is under test here, so no mock may stand in for it.
jest.unmock('./Alert');
jest.mock('react-native', () => ({
  Alert: { alert: jest.fn() },
  AppState: { addEventListener: jest.fn(), currentState: 'active' },
}));

interface Shown {
  title: string;
  buttons: AlertButton[];
  options: AlertOptions;
}
/** As Android does: one alert at a time, and none while another app is in front. */
let shown: Shown | undefined;
/**
 * Kept apart from AppState.currentState, because the system can know of a switch before the app
 * hears of it.
 */
let isInFront = true;
jest.mocked(SystemAlert.alert).mockImplementation((title, _message, buttons = [], options = {}) => {
  close();
  if (isInFront) shown = { title, buttons, options };
});
/**
 * Alert.tsx subscribes while it is imported, so its listener is found in the recorded call.
 */
const [, hear] = jest.mocked(AppState.addEventListener).mock.lastCall!;

function close() {
  const closed = shown;
  shown = undefined;
  closed?.options.onDismiss?.();
}
const pause = () => jest.advanceTimersByTime(DOUBLE_PRESS_MS);
function press(text: string) {
  const button = shown?.buttons.find((one) => one.text === text);
  // A press takes the alert away without onDismiss, unlike close.
  shown = undefined;
  button!.onPress!();
}
function turn(state: 'active' | 'background') {
  isInFront = state === 'active';
  tell(state);
}
function tell(state: 'active' | 'background') {
  AppState.currentState = state;
  hear(state);
}

const answers: string[] = [];
const ask = (title: string, options?: AlertOptions) => {
  const buttons = ['否', '是'].map((text) => ({
    text,
    onPress: () => void answers.push(title + text),
  }));
  // An answer records title and button, such as 支付是; a dismissal records the title alone.
  Alert.alert(title, '', buttons, { onDismiss: () => answers.push(title), ...options });
};
beforeEach(() => {
  jest.useFakeTimers();
  answers.length = 0;
});
afterEach(() => {
  // Lets the timer of the last answer run out: the queue belongs to the module and would otherwise
  // hold up the next test.
  pause();
  expect(shown).toBeUndefined();
});

test('an alert waits until the one before is answered, or closed without an answer', () => {
  ask('取消');
  ask('支付', { cancelable: true });
  Alert.alert('已退票');
  expect(shown?.title).toBe('取消');
  press('否');
  pause();
  expect(shown?.title).toBe('支付');
  // This one is cancelable, so closing it counts as an answer and the third may follow.
  close();
  pause();
  press('确定');
  expect(answers).toEqual(['取消否', '支付']);
});

test('what a button asks next is not answered by the second half of a double press', () => {
  Alert.alert('有更便宜的航班', '', [{ text: '继续', onPress: () => ask('支付') }]);
  press('继续');
  // The question is already queued, but waits until DOUBLE_PRESS_MS is over.
  expect(shown).toBeUndefined();
  pause();
  press('是');
  expect(answers).toEqual(['支付是']);
});

test('what is asked while another app is in front shows at the return', () => {
  turn('background');
  ask('改签');
  expect(shown).toBeUndefined();
  turn('active');
  press('是');
  expect(answers).toEqual(['改签是']);
});

test('an alert that the system has lost or closed shows again, and one that still shows stays', () => {
  // The app hears too late that it has left.
  isInFront = false;
  ask('退票');
  tell('background');
  turn('active');
  expect(shown?.title).toBe('退票');
  // After a minute the alert no longer counts as new, so leaving the app does not make it show
  // twice.
  jest.advanceTimersByTime(60_000);

  turn('background');
  // Not cancelable, so this is no answer: the question stays first and returns after the pause.
  close();
  turn('active');
  jest.advanceTimersByTime(60_000);
  const before = shown;
  turn('background');
  turn('active');
  // The same record, not just an equal one: a second call to the system would have made another.
  expect(shown).toBe(before);
  press('是');
  expect(answers).toEqual(['退票是']);
});
