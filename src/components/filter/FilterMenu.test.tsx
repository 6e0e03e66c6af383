/*
 * Tests the filter menu through an owner that records its reports and ticks the entries, as the
 * menu itself leaves ticking to others. Timers are faked because a tapped entry is reported only
 * after a timeout, so a test must run the timers before it looks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { FilterMenu, type FilterMenuProps, type FilterReport } from './FilterMenu';
import type { FilterMenuNode } from './filterTree';

/**
 * Filled by the owner and emptied in place before each test.
 */
const reports: FilterReport[] = [];
const heights: number[] = [];
/**
 * Built anew for each test, since ticking changes the entries themselves.
 */
let groups: FilterMenuNode[];

/** Ticks its records in place, as the popups do. */
function Owner(props: Partial<FilterMenuProps>) {
  // The entries are changed in place, which React cannot notice, so a counter forces the redraw.
  const [, setTaps] = useState(0);
  const onChange = (report: FilterReport) => {
    reports.push(report);
    // A report of a lone value has no entry, and then nothing is ticked.
    const [, entry] = report;
    if (entry) entry.checked = !entry.checked;
    setTaps((taps) => taps + 1);
  };
  return (
    <FilterMenu data={groups} onChange={onChange} height={(h) => heights.push(h)} {...props} />
  );
}

const tap = (role: 'tab' | 'checkbox' | 'button', name: string) =>
  fireEvent.press(screen.getByRole(role, { name }));
/**
 * Runs the pending timeout inside act, so the state it sets is drawn before the next check.
 */
const afterTheTouch = () => act(() => jest.runOnlyPendingTimers());

beforeEach(() => {
  jest.useFakeTimers();
  reports.length = heights.length = 0;
  groups = [
    { value: 1, label: '时间', children: [{ value: 'am', label: '上午' }] },
    {
      value: 2,
      label: '舱位',
      children: [
        { value: 'y', label: '经济舱' },
        { value: 'f', label: '头等舱', disabled: true },
      ],
    },
    { value: 3, label: '全部', isLeaf: true, children: [] },
  ];
});

test('a ticked entry shows its tick and a chip, which names its group whatever is selected', () => {
  render(<Owner />);
  tap('tab', '舱位');
  tap('checkbox', '经济舱');
  // Nothing has been reported yet: the timeout is still waiting.
  expect(reports).toEqual([]);
  afterTheTouch();
  const economy = groups[1]!.children![0]!;
  expect(reports).toEqual([[2, economy]]);
  expect(screen.getByRole('checkbox', { name: '经济舱' })).toBeChecked();

  tap('tab', '时间');
  expect(screen.queryByRole('checkbox', { name: '经济舱' })).toBeNull();
  // The chip reports without a timeout, so no timers are run here. It names group 2 although 时间 is
  // selected, and the second report unticks the entry.
  tap('button', '经济舱');
  expect(reports).toEqual([
    [2, economy],
    [2, economy],
  ]);
  expect(screen.queryByRole('button', { name: '经济舱' })).toBeNull();
  // One call per change of height: the columns' 500, 565 while the bar of chips is there, then 500
  // again.
  expect(heights).toEqual([500, 565, 500]);
});

test('a disabled entry keeps silent, a group without entries reports itself', () => {
  // Opens with group 2 selected, so its entries are there without a tap on the tab.
  render(<Owner value={[2]} />);
  tap('checkbox', '头等舱');
  afterTheTouch();
  expect(reports).toEqual([]);
  tap('tab', '全部');
  expect(reports).toEqual([[3]]);
  expect(screen.queryAllByRole('checkbox')).toEqual([]);
});

test('a plain list reports values', () => {
  // With level 1 the tabs are gone and the report is the entry's value alone, which leaves the
  // owner nothing to tick.
  render(<Owner level={1} data={groups[1]!.children!} />);
  tap('checkbox', '经济舱');
  afterTheTouch();
  expect(reports).toEqual([['y']]);
  expect(screen.queryAllByRole('tab')).toEqual([]);
});
