/*
 * Drives one mounted tab through sign-ins and sign-outs on fake timers and reads which child it
 * draws. The mocked children return plain strings, so toJSON() gives that string itself. The steps
 * build on each other, because the session and the pending timers carry over from one to the next.
 */
import { act, render, screen } from '@testing-library/react-native';
import { events } from '@/globals';
import { EmptyScreen, Navigator } from '@/navigation';
import { session } from '@/net/session';
import { MessagesTab } from './MessagesTab';

jest.mock('./ImAppRoot', () => ({ ImAppRoot: () => '会话' }));
jest.mock('./NotLoggedInCard', () => ({ NotLoggedInCard: () => '尚未登录' }));

const navigator = new Navigator({ component: EmptyScreen });

test('shows messaging only while somebody is signed in', () => {
  jest.useFakeTimers();
  session.start('A');
  render(<MessagesTab navigator={navigator} />);
  expect(screen.toJSON()).toBe('会话');

  // Somebody leaves who had signed in beside him.
  act(() => void events.emit('Logout', ''));
  expect(screen.toJSON()).toBe('会话');

  session.end();
  act(() => void events.emit('Logout', ''));
  expect(screen.toJSON()).toBe('尚未登录');
  // The sign-out at 900 ms cancels the switch due at 1000, so the further second changes nothing.
  act(() => {
    events.emit('Login', '');
    jest.advanceTimersByTime(900);
    events.emit('Logout', '');
    jest.advanceTimersByTime(1000);
  });
  expect(screen.toJSON()).toBe('尚未登录');
  act(() => {
    events.emit('Login', '');
    jest.advanceTimersByTime(1000);
  });
  expect(screen.toJSON()).toBe('会话');

  screen.unmount();
  render(<MessagesTab navigator={navigator} />);
  expect(screen.toJSON()).toBe('尚未登录');
});
