/*
 * Tests a filter popup from inside a small list that holds the confirmed groups, the way a page
 * would. Each test opens the popup through the list, ticks entries, and then reads either the
 * checkbox or the labels that were handed over. The list stores whatever is confirmed and gives it
 * back as `groups`, so a second opening shows what really lasted.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { tickedEntries, type FilterMenuNode } from '@/components/filter/filterTree';
import { OverlayHost } from '@/platform/Overlay';
import { Text } from '@/platform/Text';
import { FilterPopup } from './FilterPopup';

/**
 * The first entry stands for no limit and starts ticked; the second is the one that a test can
 * tick.
 */
const part = (label: string): FilterMenuNode[] => [
  { id: 1, label: '不限', all: true, checked: true },
  { parentid: 1, label },
];

const given: FilterMenuNode[] = [
  { value: '1', label: '时间', children: part('上午') },
  { value: 2, label: '舱位', children: part('经济舱') },
];
// Whoever ticks these entries themselves fails at once.
given.flatMap(({ children = [] }) => children).forEach(Object.freeze);

/**
 * One inner array for each confirm, so a second call would show as a second entry. It outlives a
 * test, hence the reset in `beforeEach`.
 */
const handedOver: string[][] = [];
const names = (groups: FilterMenuNode[]) => tickedEntries(groups).map(({ entry }) => entry.label);

/** A list with its filters, as flights have it. */
function List() {
  const [groups, setGroups] = useState(given);
  const [isOpen, setIsOpen] = useState(false);
  const confirm = (chosen: FilterMenuNode[]) => {
    handedOver.push(names(chosen));
    setGroups(chosen);
  };
  return (
    <>
      <Text onPress={() => setIsOpen(true)}>筛选航班</Text>
      <FilterPopup
        visible={isOpen}
        groups={groups}
        onConfirm={confirm}
        onClose={() => setIsOpen(false)}
      />
      <OverlayHost />
    </>
  );
}

/** Slides take 16 ms here, and a tick waits for the end of the touch. */
const wait = (ms = 50) => act(() => jest.advanceTimersByTime(ms));
const press = (text: string) => fireEvent.press(screen.getAllByText(text).at(-1)!);
const tick = (entry: string) => {
  fireEvent.press(screen.getByRole('checkbox', { name: entry }));
  wait();
};
const open = () => {
  press('筛选航班');
  wait();
};
const morning = () => screen.getByRole('checkbox', { name: '上午' });

beforeEach(() => {
  jest.useFakeTimers();
  handedOver.length = 0;
  render(<List />);
});

test('what was ticked counts only after 确定, also for whoever looks again at once', () => {
  open();
  tick('上午');
  expect(morning()).toBeChecked();
  press('取消');
  // 5 ms is less than the 16 ms of a slide, so the popup opens again before it has finished
  // closing.
  wait(5);
  open();
  expect(morning()).not.toBeChecked();
  expect(handedOver).toEqual([]);
});

test('确定 hands the ticks over once, and they stay until the next one', () => {
  open();
  tick('上午');
  // Inside one `act` nothing is drawn between the two presses, so the second meets the same popup
  // as the first.
  act(() => {
    press('确定');
    press('确定');
  });
  expect(handedOver).toEqual([['上午']]);
  wait();
  open();
  press('清空已选');
  expect(morning()).not.toBeChecked();
  press('取消');
  wait();
  open();
  expect(morning()).toBeChecked();
});
