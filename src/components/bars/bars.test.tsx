/*
 * Checks these components by what a user gets: the texts and sizes of a price, the selected tab,
 * what a tap on running text does, and how often an action runs. Prices are read from the rendered
 * tree, the rest through queries and presses.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AccessibilityInfo } from 'react-native';
import { Alert } from '@/platform/Alert';
import { ActionTabBar, FormatPirce, MarqueeText, SegmentedTabs } from '.';

interface Drawn {
  props: { style?: { fontSize?: number } };
  children: (Drawn | string)[];
}

/** The texts of a price with their sizes, which the inner ones take from the outer. */
function drawn(price: ReactElement) {
  // Walks the tree depth first and gives one "text size" entry for each string. A node without a
  // font size hands on the one from above, so a sign of 9.6 inside a price of 16 gives '￥ 9.6' and
  // '890 16'. Rounding to one decimal hides the noise of floating point, and Number turns '16.0'
  // back into 16.
  const partsOf = ({ props, children }: Drawn, outer = 0): string[] => {
    const size = props.style?.fontSize ?? outer;
    return children.flatMap((child) =>
      typeof child === 'string' ? `${child} ${Number(size.toFixed(1))}` : partsOf(child, size),
    );
  };
  return partsOf(render(price).toJSON() as unknown as Drawn);
}

// The sign is drawn at 0.6 of the digits' size: 9.6 beside 16, 10.8 beside 18. A price that brings
// its own sign stays one text, 0 is a price like others, and undefined gives '--' without sign or
// suffix.
test.each([
  ['the price alone', FormatPirce(890), ['￥ 9.6', '890 16']],
  ['nothing chosen', FormatPirce(890, '', null, null), ['￥ 10.8', '890 18']],
  [
    'a suffix',
    FormatPirce(288, null, null, null, '/人'),
    ['￥ 10.8', '288 18', '\u2003 2', '/人 10.8'],
  ],
  ['a sign of its own', FormatPirce('¥99', '$'), ['¥99 16']],
  ['nothing to pay', FormatPirce(0), ['￥ 9.6', '0 16']],
  ['no price', FormatPirce(undefined, '￥', 20, null, '起'), ['-- 20']],
])('a price with %s', (_case, price, parts) => {
  expect(drawn(price)).toEqual(parts);
});

// As long as the page repeats the same `activeTab`, the press wins: drawn again with 0, tab 2
// stays selected. A changed value, 0 to 1, takes over. The last press hits the tab already
// selected and is still reported, `onClink` before `goToPage`.
test('tabs follow the user until the page changes its mind', () => {
  const heard: string[] = [];
  const tabs = (activeTab: number) => (
    <SegmentedTabs
      tabNames={['单程', '往返', '多程']}
      activeTab={activeTab}
      onClink={(index) => heard.push(`onClink ${index}`)}
      goToPage={(index) => heard.push(`goToPage ${index}`)}
    />
  );
  const active = () => screen.getByRole('tab', { selected: true });
  render(tabs(0));
  fireEvent.press(screen.getByText('多程'));
  screen.rerender(tabs(0));
  expect(active()).toHaveTextContent('多程');
  screen.rerender(tabs(1));
  expect(active()).toHaveTextContent('往返');
  fireEvent.press(screen.getByText('往返'));
  expect(heard).toEqual(['onClink 2', 'goToPage 2', 'onClink 1', 'goToPage 1']);
});

describe('the running text', () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  beforeEach(() => alert.mockClear());

  test('shows itself whole when tapped, unless the tap has a use of its own', async () => {
    const onPress = jest.fn();
    render(<MarqueeText alert data="台风预警" />);
    // Lets promises started by the first drawing settle, with the state they set, before the text
    // is looked up.
    await act(async () => {});
    fireEvent.press(screen.getAllByText('台风预警')[0]!);
    expect(alert).toHaveBeenCalledWith('', '台风预警');
    screen.rerender(<MarqueeText alert data="台风预警" onPress={onPress} />);
    fireEvent.press(screen.getAllByText('台风预警')[0]!);
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(alert).toHaveBeenCalledTimes(1);
  });

  test('holds still for people who asked their system for it, and can be read whole', async () => {
    // Answers a single call, so it has to be set up before the render that asks.
    jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValueOnce(true);
    render(<MarqueeText data="台风预警" />);
    await act(async () => {});
    expect(screen.getByText('台风预警').props.numberOfLines).toBeUndefined();
  });
});

// No time passes between the presses, so the second has to be dropped; otherwise the order would
// be turned back at once.
test('a double press on what sorts a list turns it round once', () => {
  const sort = jest.fn();
  render(<ActionTabBar actions={[{ icon: '0xe681', title: '从低到高', onPress: sort }]} />);
  fireEvent.press(screen.getByText('从低到高'));
  fireEvent.press(screen.getByText('从低到高'));
  expect(sort).toHaveBeenCalledTimes(1);
});
