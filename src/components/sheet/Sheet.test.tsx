/*
 * Checks the end of a sheet's life: what it shows and whether it takes the back key while it
 * slides away. `Page` stands for an owner, and a list of listeners replaces the real back key. The
 * waits rely on slides of 16 ms: 5 ms end in the middle of one, 50 ms after it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { BackListener } from '@/platform/backKey';
import { OverlayHost } from '@/platform/Overlay';
import { Text } from '@/platform/Text';
import { Sheet } from './Sheet';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockListeners: BackListener[] = [];
jest.mock('@/platform/backKey', () => ({
  onBackKey(listener: BackListener) {
    mockListeners.unshift(listener);
    return () => void mockListeners.splice(mockListeners.indexOf(listener), 1);
  },
}));
/** Whether something took the key. */
const pressBack = () => {
  let taken = false;
  // The newest listener is asked first, and `some` stops at the first one that returns true.
  act(() => void (taken = mockListeners.some((listener) => listener())));
  return taken;
};

function Page() {
  // One state gives both visibility and content, so closing empties the children at once. The text
  // can stay only if the sheet holds on to it.
  const [order, setOrder] = useState<string>();
  return (
    <>
      <Text onPress={() => setOrder('机票 1280')}>明细</Text>
      <Sheet visible={!!order} onClose={() => setOrder(undefined)}>
        {order && <Text>{order}</Text>}
      </Sheet>
      <OverlayHost />
    </>
  );
}

/** Slides take 16 ms here. */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const open = () => fireEvent.press(screen.getByText('明细'));

beforeEach(() => jest.useFakeTimers());

test('the back key closes the sheet, whose content stays until it is out of sight', () => {
  render(<Page />);
  open();
  wait(50);
  expect(pressBack()).toBe(true);
  wait(5);
  expect(screen.getByText('机票 1280')).toBeTruthy();
  // The closing sheet is still drawn but no longer takes the key, which is then free for what lies
  // beneath.
  expect(pressBack()).toBe(false);
  wait(50);
  expect(screen.queryByText('机票 1280')).toBeNull();
});

test('a sheet that is reopened while it closes stays open', () => {
  render(<Page />);
  open();
  wait(50);
  pressBack();
  wait(5);
  // The slide out is unfinished here; its end must not remove the sheet that is wanted again.
  open();
  wait(50);
  expect(screen.getByText('机票 1280')).toBeTruthy();
  expect(pressBack()).toBe(true);
});
