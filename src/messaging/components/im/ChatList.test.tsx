/*
 * Renders the list on the shared imClient, filled by hand instead of over a network, and checks
 * order, redraws, marks, previews, failures and taps. show() sets up a loaded, connected client;
 * change() alters state under a mounted list and lets it redraw before the next expectation.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { imClient, IMConversation, IMUtils } from '../../core';
import { ConnectionState, ConversationsLoadState } from '../../core/records';
import { SignedInElsewhere } from '../../core/starts';
import { pageFramework } from '../../pageFramework';
import { ChatList } from './ChatList';
import { previewOf } from './MessagePreview';

const text = (Content: string) => ({ MessageType: 'Text', TextContent: { Content } });
/**
 * The day goes into the date as it is, so it needs two digits.
 */
const on = (day: number) => ({ lastTime: `2026-01-${day}T10:00:00Z` });
const onTop = (stickyTime: number) => ({ isSticky: true, stickyTime });

/**
 * The fields are assigned last, so they win over the default name and the 10th as day.
 */
function conversation(peer: string, fields: object = {}, type: 'C2C' | 'Group' = 'C2C') {
  const made = new IMConversation(type, peer);
  return Object.assign(made, { displayName: `会话${peer}`, ...on(10) }, fields);
}

/**
 * Does not wrap itself in act, so a call after render has to, as the test of the empty list does.
 */
const show = (...conversationList: IMConversation[]) =>
  runInAction(() =>
    Object.assign(imClient, {
      conversationList,
      conversationsLoaded: ConversationsLoadState.loaded,
      connectionState: ConnectionState.connected,
    }),
  );

const change = (target: object, fields: object) =>
  act(() => runInAction(() => void Object.assign(target, fields)));

/**
 * Each test name begins with 会话, so this finds the rows and gives them in the order drawn.
 */
const shownNames = () => screen.getAllByText(/^会话/).map(({ props }) => props.children as string);

beforeEach(() => {
  jest.useFakeTimers();
  // All tests share the one client; what one leaves there would show up in the next.
  imClient.reset();
});
afterEach(() => jest.useRealTimers());

test('what was put on top last comes first, then the newest; a new chat moves only its own row', () => {
  const old = conversation('1', on(11));
  // Put on top at 6 comes before 5, and both before the others, of which the 12th comes before the
  // 11th.
  show(old, conversation('2', on(12)), conversation('3', onTop(5)), conversation('4', onTop(6)));
  render(<ChatList />);
  expect(shownNames()).toEqual(['会话4', '会话3', '会话2', '会话1']);

  // Set after the first draw, so it counts only what the change causes. A single call, with the
  // 13th, shows that the other three rows were not drawn again.
  const drawn = jest.spyOn(IMUtils, 'formatChatTimeSimple');
  change(old, { ...on(13), chatMessage: text('在吗') });
  expect(shownNames()).toEqual(['会话4', '会话3', '会话1', '会话2']);
  expect(screen.getByText('在吗')).toBeVisible();
  expect(drawn.mock.calls).toEqual([['2026-01-13T10:00:00Z']]);
});

test('a row that breaks leaves the others, and comes back with its next chat', () => {
  // React logs an error that a boundary catches; this keeps the expected one out of the output.
  const silence = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  // The null makes the row throw while it draws.
  const shaky = conversation('1', { chatMessage: null });
  show(shaky, conversation('2'));
  render(<ChatList />);
  expect(shownNames()).toEqual(['会话2']);
  expect(screen.getByText('此内容无法显示')).toBeVisible();
  change(shaky, { chatMessage: text('在吗') });
  expect(shownNames()).toEqual(['会话1', '会话2']);
  silence.mockRestore();
});

// The columns are peer, type, unread count, tag and badge. Peers 1000 to 9999 are consultants,
// tried at both ends and just outside; a group numbered 1000 is still a group. A count of 99 shows
// as it is, 100 as "99+", and 0 not at all.
test.each([
  ['999', 'C2C', 0, null, null],
  ['1000', 'C2C', 99, '全球旅行顾问', '99'],
  ['9999', 'C2C', 100, '全球旅行顾问', '99+'],
  ['10000', 'C2C', 1, null, '1'],
  ['1000', 'Group', 1, '群聊', '1'],
] as const)('%s, %s, %i unread: marked as %s, with %s', (peer, type, unread, tag, badge) => {
  show(conversation(peer, { unreadMessageCount: unread, chatMessage: text('好') }, type));
  render(<ChatList />);
  for (const mark of ['全球旅行顾问', '群聊'])
    expect(!!screen.queryByText(mark)).toBe(mark === tag);
  // The child of a badge is a number or a string, hence toString; no badge gives null.
  expect(screen.queryByText(/^\d+\+?$/)?.props.children?.toString() ?? null).toBe(badge);
});

// In the Html case tags go and entities are decoded once: "&amp;lt;" ends as "&lt;", not as "<".
test.each([
  [{}, ''],
  [text('[微笑]'), '[微笑]'],
  [{ MessageType: 'Text' }, ''],
  [{ MessageType: 'Html', HtmlContent: { Content: '<b>&lt;好&gt;</b>&amp;lt;<br>' } }, '<好>&lt;'],
  [{ MessageType: 'Share', ShareContent: { Title: '云南' } }, '[链接]云南'],
  [{ MessageType: 'Share' }, '[链接]'],
  [{ MessageType: 'Hologram' }, '[不支持的消息]'],
])('%j reads "%s" in the list', (message, preview) => {
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  expect(previewOf(message)).toBe(preview);
});

test('loading, failed and empty look different; only a longer cut is told', () => {
  render(<ChatList />);
  expect(screen.getByText('加载中...')).toBeVisible();
  change(imClient, { startError: new Error('No network') });
  expect(screen.getByText('无法连接到网络')).toBeVisible();
  expect(screen.getByText('重试')).toBeVisible();
  change(imClient, { startError: new SignedInElsewhere() });
  expect(screen.getByText('您的账号在另一处登录')).toBeVisible();
  expect(screen.getByText('重新登录')).toBeVisible();
  change(imClient, { startError: undefined });
  act(() => void show());
  expect(screen.getByText('暂无数据')).toBeVisible();

  const wait = (connectionState: ConnectionState, ms: number) => {
    change(imClient, { connectionState });
    act(() => jest.advanceTimersByTime(ms));
  };
  // The cut of 900 ms ends before the notice is due, and the time connected does not count towards
  // it. The next cut lasts the full 1000 and shows.
  wait(ConnectionState.reconnecting, 900);
  wait(ConnectionState.connected, 900);
  expect(screen.queryByText('网络连接不可用')).toBeNull();
  wait(ConnectionState.reconnecting, 1000);
  expect(screen.getByText('网络连接不可用')).toBeVisible();
});

test('a tap goes where the host says, else to the page of the same conversation', () => {
  const open = jest.fn();
  const routesChat = jest.fn();
  // Only open is looked at; the rest fills the shape of a router.
  pageFramework.router = { stack: [], open, replace: jest.fn(), back: jest.fn() };
  show(conversation('10001'));
  render(<ChatList routesChat={routesChat} />);
  fireEvent.press(screen.getByText('会话10001'));
  expect(routesChat).toHaveBeenCalledWith('C2C', '10001');
  screen.rerender(<ChatList />);
  fireEvent.press(screen.getByText('会话10001'));
  expect(open.mock.calls).toEqual([['/pages/demo/chat?conversationType=C2C&peer=10001']]);
});
