/*
 * Checks the bar under an order: its amount, the details that open above it, and the button that
 * goes on. Fake timers carry the details in and out.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { OverlayHost } from '@/platform/Overlay';
import { PriceBar } from './PriceBar';

describe('the price bar', () => {
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  beforeEach(() => jest.useFakeTimers());

  test('shows the details, and puts them away when the order goes on', () => {
    const onClick = jest.fn();
    render(
      <>
        <PriceBar
          totalPrice={1780}
          onClick={onClick}
          detailData={[{ title: '票价', price: 890, number: 2 }]}
        />
        <OverlayHost />
      </>,
    );
    fireEvent.press(screen.getByText(/明细/));
    wait(300);
    screen.getByText('票价');
    // With the details open, 下一步 is on the screen twice; the second one is pressed, and must
    // report just one click.
    fireEvent.press(screen.getAllByText('下一步')[1]!);
    wait(300);
    expect(onClick).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('票价')).toBeNull();
  });

  // A missing amount is drawn as "--", while 0 is a real one. `hide` takes away amount and label
  // but leaves the button.
  test('draws no made-up amount, and leaves out what it is told to', () => {
    render(<PriceBar />);
    screen.getByText('--');
    screen.rerender(<PriceBar disabled totalPrice={0} />);
    screen.getByText('¥0');
    expect(screen.queryByText(/明细/)).toBeNull();
    screen.rerender(<PriceBar hide totalPrice={890} />);
    expect(screen.queryByText(/890|应付金额/)).toBeNull();
    screen.getByText('下一步');
  });
});
