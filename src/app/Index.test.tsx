/*
 * Renders Index with three counting screens registered under the names of its tabs, and drives it
 * through presses and events. The number in a tab's text tells whether its state survived: it goes
 * back to 0 when the tab is mounted afresh. Because the registry and globals are shared by the
 * tests, the screens are registered once, before the first render.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { useState } from 'react';
import { events, globals } from '@/globals';
import { Chat } from '@/messaging/Chat';
import { Navigator, registerScreens } from '@/navigation';
import { Text } from '@/platform/Text';
import { Index } from './Index';

jest.spyOn(console, 'debug').mockImplementation(() => {});

const BREAKING = 3;

/** A tab that counts the presses on it, forgets them when it is built afresh, and breaks at last. */
const counter = (name: string) =>
  function Counter() {
    const [count, setCount] = useState(0);
    if (count === BREAKING) throw new Error('too many');
    return <Text onPress={() => setCount(count + 1)}>{`${name} ${count}`}</Text>;
  };
const load = (name: string) => () => Promise.resolve(counter(name));

const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * Matches a counter's text, such as "work 0", but not the labels in the bar.
 */
const TAB = /^(news|work|mine) \d/;
const text = ({ props }: { props: { children?: unknown } }) => props.children as string;
/** Fails when more than one tab is to be seen. */
const shown = () => text(screen.getByText(TAB));
/**
 * Includes the hidden tabs, so it tells which ones are mounted, in the order in which Index draws
 * them.
 */
const alive = () => screen.queryAllByText(TAB, { includeHiddenElements: true }).map(text);

const nothing = () => null;
registerScreens(
  {
    MessagesTab: { load: load('news') },
    WorkbenchTab: { load: load('work') },
    MinePage: { load: load('mine') },
  },
  { Loading: nothing, Failed: () => <Text>页面出错了</Text>, Missing: nothing },
);

/**
 * Screens load through a promise, so the first tab has to be awaited before anything is pressed.
 */
const open = async () => {
  render(<Index navigator={new Navigator({ name: 'Index', component: Index })} />);
  await screen.findByText('work 0');
};

test('tabs keep their state until the display changes, and only two are built afresh', async () => {
  await open();
  expect(alive()).toEqual(['work 0']);
  // The tab shown at the start was not chosen in the bar, and only that choice writes the name.
  expect(globals.componentName).toBeUndefined();

  press('work 0');
  press('我的');
  await screen.findByText('mine 0');
  press('mine 0');
  press('消息');
  await screen.findByText('news 0');
  press('news 0');
  expect(globals.componentName).toBe('news');
  expect(shown()).toBe('news 1');
  expect(alive()).toEqual(['news 1', 'work 1', 'mine 1']);

  act(() => void events.emit('ReRender', undefined));
  expect(shown()).toBe('news 0');
  expect(alive()).toEqual(['news 0', 'work 0', 'mine 1']);

  // The event switches the tab but leaves componentName alone, so it still names the last tab
  // pressed.
  act(() => void events.emit('changeTab', 'mine'));
  expect(shown()).toBe('mine 1');
  expect(globals.componentName).toBe('news');

  const unread = (total: number) =>
    act(() => {
      runInAction(() => (Chat.obj.totalUnReadMessage = total));
    });
  unread(7);
  screen.getByText('7');
  unread(0);
  expect(screen.queryByText('0')).toBeNull();
});

test('a tab that breaks leaves the others, and the bar that leads to them', async () => {
  const silence = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  await open();
  // The third press raises the count to 3, at which the counter throws while rendering.
  for (const count of [0, 1, 2]) press(`work ${count}`);
  expect(screen.getByText('页面出错了')).toBeTruthy();
  press('我的');
  await screen.findByText('mine 0');
  silence.mockRestore();
});
