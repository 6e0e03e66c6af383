/*
 * Checks the order of the searches, the index that a press reports, and that clearing waits for a
 * yes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert } from '@/platform/Alert';
import { OverlayHost } from '@/platform/Overlay';
import { HistorySheet } from './HistorySheet';

// The mocked alert only records its call, so the test has to press a button itself.
jest.mock('@/platform/Alert');

test('shows the newest search first, hands over the one that is pressed, and asks before all go', () => {
  const does = { onChoose: jest.fn(), onClear: jest.fn(), onClose: jest.fn() };
  render(
    <>
      <HistorySheet visible texts={['单程 广州-上海', '往返 广州-北京']} {...does} />
      <OverlayHost />
    </>,
  );
  const [first] = screen.getAllByText(/广州/);
  expect(first).toHaveTextContent('往返 广州-北京');
  fireEvent.press(first!);
  // Drawn first, but 1 is its place in `texts`.
  expect(does.onChoose).toHaveBeenCalledWith(1);

  fireEvent.press(screen.getByText('清空'));
  expect(does.onClear).not.toHaveBeenCalled();
  // The last button of the recorded alert confirms.
  act(() => jest.mocked(Alert.alert).mock.calls[0]![2]!.at(-1)!.onPress!());
  expect(does.onClear).toHaveBeenCalled();
});
