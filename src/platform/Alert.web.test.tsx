/*
 * Presses through two alerts drawn in a real OverlayHost, where the second must stay hidden until
 * the first is answered.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert } from './Alert.web';
import { OverlayHost } from './Overlay';

// Nobody is writing, so the dialog takes its usual focus without asking the browser.
jest.mock('./focus.web', () => ({ isTyping: () => false }));

test('an alert waits until the one before is answered', () => {
  render(<OverlayHost />);
  const answers: string[] = [];
  const ask = (title: string) =>
    act(() => Alert.alert(title, '', [{ text: '确定', onPress: () => void answers.push(title) }]));
  ask('暂时无法确认');
  ask('提交成功');
  expect(screen.queryByText('提交成功')).toBeNull();
  fireEvent.press(screen.getByText('确定'));
  expect(screen.queryByText('暂时无法确认')).toBeNull();
  fireEvent.press(screen.getByText('确定'));
  expect(answers).toEqual(['暂时无法确认', '提交成功']);
  // The queue is empty again and the last layer is gone.
  expect(screen.queryByText('确定')).toBeNull();
});
