/*
 * Draws `ChatView` with the real `imClient` over a mocked connection, and checks what the user
 * sees and what reaches the hub. A test first lists a conversation with `conversationWith`, then
 * draws it with `open`, and reads the requests from `sent`. The client is one object shared by the
 * tests, so it is set up anew before each of them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { Toast } from '@/components/Toast';
import { storage } from '@/globals';
import { Navigator } from '@/navigation';
import { Page, PageContext } from '@/navigation/Page';
import type { RestReply } from '@/net/RestAPI';
import { Log } from '@/net/services/Log';
import { Alert } from '@/platform/Alert';
import { OverlayHost } from '@/platform/Overlay';
import { settings } from '@/settings';
import { IMChat, imClient, IMConversation } from '@/messaging/core';
import type { Connection } from '@/messaging/core/connection';
import { listed } from '@/messaging/core/conversations';
import {
  ChatSendState,
  ConnectionState,
  ConversationsLoadState,
  HistoryLoadState,
  type IMConversationType,
} from '@/messaging/core/records';
import { ChatView } from './ChatView';

// An open chat prepares the emoji pictures as soon as it is mounted; an empty set keeps the real
// ones out of the tests.
jest.mock('@/im/emoji/loadPictures', () => ({
  loadPictures: async () => ({ default: {} }),
}));

const hub = jest.fn<Promise<unknown>, [method: string, argument?: object]>();
/**
 * The arguments of the `SendChat` calls alone, oldest first; calls of other hub methods don't
 * disturb the counts.
 */
const sent = () =>
  hub.mock.calls.filter(([method]) => method === 'SendChat').map(([, request]) => request);

beforeEach(() => {
  // Nothing is left of what an earlier test has written.
  jest.spyOn(storage, 'load').mockRejectedValue(new Error('No record'));
  // Jest records a call before it runs the implementation, so the first sent chat is answered with
  // `sent1` and the second with `sent2`.
  hub.mockReset().mockImplementation(async () => `sent${sent().length}`);
  imClient.reset();
  imClient._connection = {
    hub: { invoke: hub },
    isOver: false,
    incoming: { knows: () => undefined },
  } as unknown as Connection;
  imClient._prepared = true;
  // With the conversations marked as loaded, `WhenStarted` draws the chat at once instead of a
  // waiting view.
  runInAction(() => {
    imClient.currentUser = { IMNr: '1001' };
    imClient.conversationsLoaded = ConversationsLoadState.loaded;
    imClient.connectionState = ConnectionState.connected;
  });
});

/**
 * Returns what `listed` gives back, which the tests compare by identity with the client's current
 * conversation. The owner is `1001`, the same number as the current user's.
 */
function conversationWith(peer: string, type: IMConversationType = 'C2C', ...chats: IMChat[]) {
  const made = new IMConversation(type, peer, '1001');
  made.historyLoadState = HistoryLoadState.loaded;
  made.displayName = `用户${peer}`;
  made.arrange(chats);
  return runInAction(() => listed(imClient, made));
}

/**
 * A chat with a send state counts as the user's own, one without as the other side's.
 */
const text = (Content: string, sendState?: ChatSendState) =>
  new IMChat({
    chatMessage: { MessageType: 'Text', TextContent: { Content } },
    isSelf: sendState !== undefined,
    sendState,
  });

/** A chat on a page of its own, which other pages can cover. */
async function open(props: Parameters<typeof ChatView>[0]) {
  // The navigator and the page share this route, so pushing another one covers the chat and
  // popping uncovers it.
  const route = { component: () => null };
  const navigator = new Navigator(route);
  const page = new Page(navigator, route);
  const view = render(
    <PageContext.Provider value={page}>
      <ChatView {...props} />
      <OverlayHost />
    </PageContext.Provider>,
  );
  // Lets effects and settled promises finish before the test looks at the screen.
  await act(async () => {});
  return { navigator, view };
}

// Covers 10010 with another page, selects 10011 there and comes back: 10010 has to be current
// again, and the shared page must not go out a second time.
test('a chat that comes back on top is the one that is read; a shared page is sent once', async () => {
  const conversation = conversationWith('10010');
  const titles = jest.fn();
  const { navigator, view } = await open({
    conversationType: 'C2C',
    peer: '10010',
    ShareData: { title: '行程单', url: 'https://example.com/1' },
    onGetConversation: ({ displayName }) => titles(displayName),
  });
  expect(imClient.currentConversation).toBe(conversation);

  const other = conversationWith('10011');
  await act(async () => {
    navigator.push({ component: () => null });
    await imClient.selectConversation('C2C', '10011');
  });
  // The name changes while the chat is covered. Its listener has to hear of it, but the covered
  // chat must not become the current one through that.
  act(() => {
    conversation.displayName = '新名字';
  });
  expect(imClient.currentConversation).toBe(other);
  await act(async () => navigator.pop());
  expect(imClient.currentConversation).toBe(conversation);
  // Compares the whole list, so a second sending would fail here too.
  expect(sent()).toEqual([
    {
      ConversationType: 'C2C',
      Peer: '10010',
      ChatMessage: {
        MessageType: 'Share',
        ShareContent: {
          Desc: '票单详情页面分享',
          Title: '行程单',
          PicUrl: settings.sharePictureUrl,
          Url: 'https://example.com/1',
        },
      },
    },
  ]);
  expect(titles).toHaveBeenCalledWith('新名字');
  view.unmount();
  expect(imClient.currentConversation).toBeUndefined();
});

// The middle chat can't be drawn. Its row shows the replacement text, while the texts before and
// after it stay.
test('a chat that breaks leaves the others', async () => {
  // React reports an error that a boundary catches to the console as well, which would fill the
  // test's output.
  const silence = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  // An object without entries, typed as a list to get past the compiler.
  const Parameters = {} as [];
  const chatMessage = { MessageType: 'Template', TemplateContent: { Template: 'a', Parameters } };
  conversationWith('10010', 'C2C', text('您好'), new IMChat({ chatMessage }), text('再见'));
  await open({ conversationType: 'C2C', peer: '10010' });
  for (const shown of ['您好', '此内容无法显示', '再见'])
    expect(screen.getByText(shown)).toBeTruthy();
  silence.mockRestore();
});

// Both views show the same conversation. Closing the second must not clear the current one while
// the first is still open.
test('a conversation can be open twice', async () => {
  const conversation = conversationWith('10010', 'C2C', text('您好'));
  await open({ conversationType: 'C2C', peer: '10010' });
  const { view } = await open({ conversationType: 'C2C', peer: '10010' });
  expect(view.getByText('您好')).toBeTruthy();
  await act(async () => view.unmount());
  expect(imClient.currentConversation).toBe(conversation);
});

// The number 100 is built in, so as a single contact it gets no input bar. A group with the same
// number does, because the check for built-in numbers doesn't apply to groups.
test.each<[string, IMConversationType, boolean]>([
  ['100', 'C2C', false],
  ['100', 'Group', true],
  ['1002', 'C2C', true],
])('whether one can write to %s (%s): %s', async (peer, conversationType, canWrite) => {
  conversationWith(peer, conversationType, text('您好'));
  await open({ conversationType, peer });
  expect(screen.getByText('您好')).toBeTruthy();
  expect(!!screen.queryByLabelText('消息')).toBe(canWrite);
});

// Both chats carry a mark that can be pressed. Only the press on the failed one may reach the hub,
// and its mark then goes.
test('only what has failed is sent again', async () => {
  conversationWith(
    '10010',
    'C2C',
    text('甲', ChatSendState.error),
    text('乙', ChatSendState.sending),
  );
  await open({ conversationType: 'C2C', peer: '10010' });
  await act(async () => fireEvent.press(screen.getByLabelText('正在发送')));
  expect(sent()).toEqual([]);
  await act(async () => fireEvent.press(screen.getByLabelText(/重新发送/)));
  expect(sent()).toHaveLength(1);
  expect(screen.queryByLabelText(/重新发送/)).toBeNull();
});

test('a report is confirmed only when the server has taken it', async () => {
  const report = jest.spyOn(Log, 'VelunorComLogs');
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const toast = jest.spyOn(Toast, 'info');
  conversationWith('10010');
  await open({ conversationType: 'C2C', peer: '10010' });
  // Goes the user's way through the menu to a reason. The last press is awaited, so the reply has
  // been dealt with when this returns.
  const complain = async (reply?: RestReply) => {
    report.mockResolvedValueOnce(reply);
    fireEvent.press(screen.getByLabelText('更多'));
    fireEvent.press(screen.getByText('举报'));
    await act(async () => fireEvent.press(screen.getByText('政治敏感')));
  };
  // No reply stands for a failure: there is a toast and no confirmation.
  await complain();
  expect(toast).toHaveBeenCalledWith('数据上传失败，请稍后再试!');
  expect(alert).not.toHaveBeenCalled();
  await complain({ Code: 0, Result: null });
  expect(report).toHaveBeenLastCalledWith(
    '政治敏感',
    '举报会话',
    { ConversationType: 'C2C', Peer: '10010' },
    2,
  );
  // One call in all, from the second attempt.
  expect(alert).toHaveBeenCalledTimes(1);
});
