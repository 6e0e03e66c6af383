/*
 * Runs a real `IMClient` against a fake hub and prepared server answers, and checks its lists, its
 * unread counts and the calls it makes. `answer` sets what a server method gives and returns the
 * earlier answer, `hold` keeps replies back until the function it returns is called, and `asked`
 * and `hub.called` tell what was requested. The clock is faked, so delayed work happens when
 * `pass` moves it on. The tests share the variable `client`; those that play a new start of the
 * app stop the old client and put another in its place.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { storage } from '@/globals';
import { largeTexts } from '@/platform/largeTexts';
import {
  answer,
  asked,
  at,
  FakeHub,
  hold,
  me,
  message,
  prepareWorld,
  refuse,
  shown,
  summary,
} from './fakeHub';
import { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import {
  ChatSendState,
  ConnectionState,
  HistoryLoadState,
  type ChatMessage,
  type IMMessage,
  type UploadedImage,
} from './records';

// babel-jest lifts these mocks above the imports, so `IMClient` already gets them when it is
// loaded.
jest.mock('@/settings', () => ({ settings: { domain: 'http://127.0.0.1/' } }));
// The getter puts off loading `fakeHub` until `HubClient` is first read, instead of doing it while
// the mock is set up.
jest.mock('@/net/signalr/HubClient', () => ({
  get HubClient() {
    return (jest.requireActual('./fakeHub') as typeof import('./fakeHub')).FakeHub;
  },
}));
jest.spyOn(console, 'debug').mockImplementation(() => {});

let client: IMClient;

beforeEach(async () => {
  // Drafts, failed chats and switches outlive a client in storage, so without this they would turn
  // up in the next test.
  await Promise.all((await largeTexts.names()).map(largeTexts.remove));
  // `remove` wants the key without what stands before the first colon. An address without a colon
  // stays whole, since -1 + 1 cuts at 0.
  for (const address of await AsyncStorage.getAllKeys())
    await storage.remove({ key: address.slice(address.indexOf(':') + 1) });
  // `at` counts seconds, so each test begins one minute after `at(0)`.
  jest.useFakeTimers({ now: new Date(at(60)) });
  prepareWorld();
  client = newClient();
});
afterEach(() => client.stop());

function newClient() {
  const fresh = new IMClient();
  const host = 'http://127.0.0.1';
  fresh.config = { imUrl: host, xserverUrl: host, imResUrl: `${host}/res`, faceUrl: host };
  return fresh;
}

/**
 * The async variant also lets promise callbacks run between the timers, which the chains of
 * requests in the client need.
 */
const pass = (ms = 200) => jest.advanceTimersByTimeAsync(ms);

/**
 * Ends 200 ms after the start, at second 60.2, which is the time an own chat gets when it is
 * written right away. The same summaries are given at each later request until a test sets another
 * answer, so their unread counts go stale on purpose.
 */
async function started(...conversations: ReturnType<typeof summary>[]) {
  answer('GetConversations', () => conversations);
  await client.start('token', 'test');
  await pass();
  return FakeHub.last;
}

/**
 * The `!` only quiets the compiler: an opening that was closed too early gives undefined, and one
 * test below looks for just that.
 */
async function open(peer: string, closing?: AbortSignal) {
  const conversation = await client.selectConversation('C2C', peer, closing);
  return conversation!;
}

/** Each conversation with its unread chats, and the total. */
const counts = () => [
  ...client.conversationList.map(
    ({ displayName, unreadMessageCount }) => `${displayName} ${unreadMessageCount}`,
  ),
  client.unreadMessageCount,
];

describe('chats that arrive', () => {
  test('during the start are counted once, in their order', async () => {
    answer('GetConversations', () => [summary('10', 5, 2)]);
    const release = hold('GetLoginUser');
    const start = client.start('token', 'test');
    await pass();
    // The summary brings two unread chats, the newest from second 5. A chat from that second is
    // taken as one of them, the one from second 6 makes three, and the own one adds a conversation
    // without counting.
    const own = { Sender: me.IMNr };
    FakeHub.last.send('OnChat', message('counted', '10', 5));
    FakeHub.last.send('OnChat', message('new', '10', 6));
    FakeHub.last.send('OnChat', message('own', '11', 7, own));
    expect(client.conversationList).toEqual([]);
    release();
    await start;
    await pass();
    expect(counts()).toEqual(['用户10 3', '用户11 0', 3]);
    expect(client.conversationList[0]!.lastTime).toBe(at(6));
  });

  test('show the new face of who writes, however soon after his chat was opened', async () => {
    const hub = await started();
    const conversation = await open('12');
    await pass();
    const seen = () => conversation.chatList.map(({ faceUrlPath }) => faceUrlPath);
    answer('GetUserOrGroups', () => ({ Users: [{ IMNr: '12', FaceUrlPath: '/new.jpg' }] }));
    // Forgets the lookups made so far, so that the count at the end covers those for the arriving
    // chats.
    asked.length = 0;
    for (const id of ['a', 'b', 'c']) hub.send('OnChat', message(id, '12', 1));
    await pass();
    // The fresh lookup is put off for a while: no face after 200 ms, all three within the next
    // five seconds, and one request for the three chats together.
    expect(seen()).toEqual(['', '', '']);
    await pass(5000);
    expect(seen()).toEqual(['/new.jpg', '/new.jpg', '/new.jpg']);
    expect(asked.filter(([method]) => method === 'GetUserOrGroups')).toHaveLength(1);
  });

  test('from somebody new make one conversation, also while it is being opened', async () => {
    const hub = await started();
    const release = hold('GetUserOrGroups');
    const opening = open('12');
    hub.send('OnChat', message('a', '12', 1));
    hub.send('OnChat', message('b', '12', 2));
    hub.send('OnChat', message('c', '13', 3));
    await pass();
    // As long as the lookup is held, neither 12 nor 13 is listed.
    expect(client.conversationList).toEqual([]);
    release();
    const conversation = await opening;
    await pass();
    expect(client.conversationList).toHaveLength(2);
    expect(client.findConversation('C2C', '12')).toBe(conversation);
    // Both chats of 12 count as read because its conversation is open by then; the one unread chat
    // is that of 13.
    expect(counts()).toEqual(['用户12 0', '用户13 1', 1]);
  });

  // Four arrivals, two distinct chats: `b` from second 9 comes three times and counts once, `a`
  // from second 4 counts, too, but is older and so changes neither the time nor the text in the
  // list.
  test('twice count once; only the newest decides what the list shows', async () => {
    const hub = await started(summary('10', 1));
    for (const [id, time] of [
      ['b', 9],
      ['b', 9],
      ['a', 4],
      ['b', 9],
    ] as const)
      hub.send('OnChat', message(id, '10', time));
    await pass();
    expect(counts()).toEqual(['用户10 2', 2]);
    expect(client.conversationList[0]).toMatchObject({
      lastTime: at(9),
      chatMessage: { TextContent: { Content: 'b' } },
    });
    // Sent although nobody opened the conversation, so it is no sign of reading; that is what
    // `SetUserReadMessage` and `SetUserReadBatchMessage` stand for in the tests below.
    expect(hub.called('SetReadMessage')).toContainEqual({ ConversationType: 'C2C', Peer: '10' });
  });

  test('show under a number while the name cannot be looked up', async () => {
    const hub = await started();
    const names = answer('GetUserOrGroups', refuse);
    hub.send('OnChat', message('a', '12', 1));
    hub.send('OnChat', message('b', '501', 2, { ConversationType: 'Group', Sender: '12' }));
    await pass();
    expect(counts()).toEqual(['12 1', '501 1', 2]);
    // Puts the working answer back. The client asks again by itself within the ten seconds, and
    // the names replace the numbers without changing the counts.
    answer('GetUserOrGroups', names!);
    await pass(10_000);
    expect(counts()).toEqual(['用户12 1', '群501 1', 2]);
  });

  test('do not wait for a server that never answers', async () => {
    const hub = await started(summary('10', 1));
    // The reply is never released here, so the chat from 12 has to appear under its number after a
    // time limit, and the one for 10 must not queue behind it for good.
    hold('GetUserOrGroups');
    hub.send('OnChat', message('a', '12', 2));
    hub.send('OnChat', message('b', '10', 3));
    await pass(5000);
    expect(counts()).toEqual(['用户10 1', '12 1', 2]);
  });

  test('from nobody whom the server knows are dropped', async () => {
    const hub = await started(summary('10', 1));
    // The lookup succeeds but finds nobody, which is not the same as a lookup that fails: there
    // the chat shows under a number, here it is left out of the list and the total.
    hub.send('OnChat', message('a', '4040', 2));
    hub.send('OnChat', message('b', '10', 3));
    await pass();
    expect(counts()).toEqual(['用户10 1', 1]);
  });

  /** What no field can be turned into. */
  const odd = { toString: 1 } as never;

  // Turning `odd` into a string throws, since its `toString` is no function, so each field that
  // holds it tests whether the damage stays in that field. The four arguments of the loop leave no
  // row at all.
  test('malformed are shown as far as they can be, and stop no others', async () => {
    const hub = await started(summary('10', 1));
    const conversation = await open('10');
    for (const argument of [null, 5, odd, { Peer: odd }]) {
      hub.send('OnChat', argument);
      hub.send('OnGroupNotify', argument);
    }
    const ShareContent = { Title: odd, Url: 'http://127.0.0.1/' };
    hub.send('OnChat', message('a', '10', 2, { ConversationType: odd }));
    hub.send(
      'OnChat',
      message('b', '10', 3, { ChatMessage: { MessageType: 'Share', ShareContent } }),
    );
    hub.send('OnChat', message('c', '10', 4, { ChatMessage: undefined, Sender: odd }));
    // No time can be read from 5, so the chat is given the newest known time, second 4, plus one
    // millisecond. That keeps it last in the order.
    hub.send('OnChat', message('d', '10', 5, { CreateTime: 5 as never }));
    await pass();
    // `shown` writes `|` for the time row and also for a chat without text: the first is the time,
    // the next two are the share and the chat that has no body.
    expect(shown(conversation)).toBe('| a | | d');
    const [, share, , last] = conversation.chatList;
    expect(share!.chatMessage.ShareContent).toEqual({ Url: 'http://127.0.0.1/' });
    // It came behind the one before.
    expect([last!.chatTime, conversation.lastTime]).toEqual(
      Array(2).fill('2026-05-01T00:00:04.001Z'),
    );
  });
});

describe('a cut', () => {
  test('brings back what was missed, once and before what is newer', async () => {
    const hub = await started(summary('10', 1));
    answer('GetHistoryMessages', () => [message('a', '10', 1)]);
    const conversation = await open('10');
    hub.send('OnChat', message('b', '10', 2));
    await pass();
    hub.change(2);
    answer('GetUnreadMessages', () => [message('b', '10', 2), message('c', '10', 3)]);
    // With the history refused, `c` can reach the open chat only through the unread messages or
    // the hub.
    answer('GetHistoryMessages', refuse);
    const release = hold('GetUnreadMessages');
    hub.reconnect();
    // Newer than what is still being fetched, so `d` must not end up before `c`. The `c` sent next
    // is also in the held answer and may show once only.
    hub.send('OnChat', message('d', '10', 4));
    hub.send('OnChat', message('c', '10', 3));
    await pass();
    release();
    await pass();
    expect(shown(conversation)).toBe('| a b c d');
    // The request starts at the newest chat known when the connection was lost, `b` from second 2,
    // so the answer repeats `b`.
    expect(asked).toContainEqual(['GetUnreadMessages', { StartTime: at(2) }]);
    expect(hub.called('SetUserReadMessage')).toEqual(
      ['b', 'c', 'd'].map((MessageId) => ({ MessageId })),
    );
    expect(client.unreadMessageCount).toBe(0);
  });

  test('is made good when the first attempt fails, too', async () => {
    const hub = await started();
    answer('GetUnreadMessages', refuse);
    hub.change(2);
    hub.reconnect();
    hub.send('OnChat', message('b', '10', 9));
    await pass();
    // No chat was known before the cut, so there is no time to start from. The `b` that arrived
    // since does not count as one: starting at its second 9 would skip `a` from second 3, which
    // the next attempt brings.
    expect(asked).toContainEqual(['GetUnreadMessages', { StartTime: null }]);
    answer('GetUnreadMessages', () => [message('a', '10', 3), message('b', '10', 9)]);
    await pass(10_000);
    expect(counts()).toEqual(['用户10 2', 2]);
    expect(client.conversationList[0]!.lastTime).toBe(at(9));
  });

  test.each(['GetHistoryMessages', 'GetUnreadMessages'])(
    'of more than fifty chats, brings all in order, also when %s answers last',
    async (later) => {
      const all = [message('a', '10', 1)];
      // Of the 61 chats the history gives the last fifty, `m11` to `m60`, so it leaves a gap
      // behind `a`. The unread messages give `m1` to `m60` and have to fill it, whichever answer
      // comes last.
      answer('GetHistoryMessages', () => all.slice(-50));
      answer('GetUnreadMessages', () => all.slice(1));
      const hub = await started(summary('10', 1));
      const conversation = await open('10');
      hub.change(2);
      for (let i = 1; i <= 60; i++) all.push(message(`m${i}`, '10', 10 + i));
      const release = hold(later);
      hub.reconnect();
      await pass(1000);
      release();
      await pass(1000);
      // `a` is not among the rows that show in the end; they begin with the first missed chat.
      const missed = all.slice(1).map(({ MessageId }) => MessageId);
      expect(shown(conversation)).toBe(`| ${missed.join(' ')}`);
    },
  );

  test('takes no read mark with it while the chat shows', async () => {
    const hub = await started(summary('10', 1, 2));
    hub.change(2);
    await open('10');
    // The chat was opened during the cut, so what counts is the mark sent after the return, and
    // that there is just one.
    hub.calls.length = 0;
    hub.reconnect();
    await pass();
    expect(hub.called('SetUserReadBatchMessage')).toHaveLength(1);
  });

  test('also brings what was read or sent elsewhere, to open chats at once', async () => {
    const hub = await started(summary('10', 1), summary('11', 1));
    // Gives each conversation its own ids, such as `10a` and `11a`, so that a chat in the wrong
    // place would be seen.
    answer('GetHistoryMessages', ({ Peer }: { Peer: string }) => [message(`${Peer}a`, Peer, 1)]);
    const covered = await open('11');
    const top = await open('10');
    const [row] = top.chatList;
    answer('SendChat', refuse);
    await client.sendTextChat(top, 'refused');
    hub.change(2);
    answer('GetHistoryMessages', ({ Peer }: { Peer: string }) => [
      message(`${Peer}a`, Peer, 1),
      message(`${Peer}b`, Peer, 3, { Sender: me.IMNr }),
    ]);
    hub.reconnect();
    await pass();
    // The refused chat keeps its place behind `10a`, after which it was written, although its
    // clock time is later than second 3 of `10b`.
    expect(shown(top)).toBe('| 10a refused 10b');
    // The row is the same object as before, so reloading adds to the list and does not build known
    // rows anew.
    expect(top.chatList[0]).toBe(row);
    // A covered chat is not reloaded at the return; `11b` comes when it is opened again.
    expect(shown(covered)).toBe('| 11a');
    await open('11');
    await pass();
    expect(shown(covered)).toBe('| 11a 11b');
  });
});

describe('what was read', () => {
  // Four chats from seconds 1 to 4, of which a test lets the server have the first `count`.
  const all = ['a', 'b', 'c', 'd'].map((id, place) => message(id, '10', place + 1));
  /** How many of them the server has by now, and which it counts as unread. */
  let count: number;
  let unread: IMMessage[];
  // Takes the new total, not a number to add: `write(4)` after `write(2)` makes `c` and `d`
  // unread.
  const write = (total: number) => {
    unread.push(...all.slice(count, total));
    count = total;
  };
  /** Opens the chat, and goes back. */
  async function look() {
    const closing = new AbortController();
    await open('10', closing.signal);
    await pass();
    closing.abort();
  }
  // A function, so that a request made later sees the count and the unread chats of that moment.
  const conversations = () => [summary('10', count, unread.length)];
  beforeEach(() => {
    count = 1;
    unread = [];
    // These answers change `unread` as a server would, so the tests can check which marks arrived
    // and not merely that some were sent.
    answer('SetUserReadMessage', ({ MessageId }: { MessageId: string }) => {
      unread = unread.filter((one) => one.MessageId !== MessageId);
    });
    answer('SetUserReadBatchMessage', () => {
      unread = [];
    });
    answer('GetUnreadMessages', () => unread);
    answer('GetHistoryMessages', () => all.slice(0, count));
  });

  const returns = {
    'the same connection': async () => FakeHub.last.reconnect(),
    'a new one': () => client.start('token', 'test', { resume: true }),
    'that of the next start': async () => {
      // The new client shares no memory with the stopped one, so the read mark has to come out of
      // storage.
      await client.stop();
      client = newClient();
      await client.start('token', 'test');
    },
  };
  test.each(Object.entries(returns))(
    'during a cut stays read, and the server hears of it over %s',
    async (_, comeBack) => {
      const hub = await started(summary('10', 1));
      answer('GetConversations', conversations);
      write(2);
      hub.send('OnChat', all[1]);
      await pass();
      hub.change(2);
      write(3);
      // This is the first opening, so the history is loaded, and it brings `c`, which the hub did
      // not. The reader has thus seen `a` to `c`, and the server must hear of `b` and `c` but not
      // of `d`.
      await look();
      expect(counts()).toEqual(['用户10 0', 0]);
      // One more, which nobody has seen.
      write(4);
      await comeBack();
      await pass(1000);
      expect(counts()).toEqual(['用户10 1', 1]);
      expect(unread).toEqual([all[3]]);
    },
  );

  test('is not undone by a count from before', async () => {
    write(4);
    const hub = await started(...conversations());
    hub.change(4);
    // Holds up the second start half way. The summary it gets still says three unread, as it was
    // made before the reader looked, and must not bring them back once the start goes on.
    const release = hold('GetContacts');
    void client.start('token', 'test', { resume: true });
    await pass();
    await look();
    release();
    await pass(1000);
    expect([counts(), unread]).toEqual([['用户10 0', 0], []]);
  });

  test('is only what showed, not what was still missing when the reader left', async () => {
    const hub = await started(summary('10', 1));
    // Loads the history while only `a` exists. The second look can therefore open at once,
    // although the history is held by then.
    await look();
    write(2);
    hub.send('OnChat', all[1]);
    await pass();
    hub.change(4);
    write(4);
    answer('GetConversations', conversations);
    const releases = ['GetContacts', 'GetHistoryMessages'].map(hold);
    void client.start('token', 'test', { resume: true });
    await pass();
    // Shows `a` and `b`; `c` and `d` are on the server, but the reader leaves before any answer
    // brings them.
    await look();
    for (const release of releases) release();
    await pass(1000);
    // `b` is marked as read, while `c` and `d` stay unread. A mark for the whole conversation
    // would have cleared them as well.
    expect(unread).toEqual(all.slice(2));
    expect(client.unreadMessageCount).toBeGreaterThan(0);
  });
});

describe('opening a chat', () => {
  // The silences last 399 and 300 seconds. The first is long enough for a time row, the second is
  // not, which gives `| a | b c`.
  const history = () => [message('a', '10', 1), message('b', '10', 400), message('c', '10', 700)];

  test('loads its history once, shows the time after a long silence, and marks it read', async () => {
    const hub = await started(summary('10', 700, 2), summary('11', 1, 1));
    answer('GetHistoryMessages', history);
    // Opened twice at the same moment, as by a double tap: both share one request for the history
    // and one read mark.
    const [conversation] = await Promise.all([open('10'), open('10')]);
    expect(shown(conversation)).toBe('| a | b c');
    expect(counts()).toEqual(['用户10 0', '用户11 1', 1]);
    expect(asked.filter(([method]) => method === 'GetHistoryMessages')).toEqual([
      ['GetHistoryMessages', { Owner: '1001', ConversationType: 'C2C', Peer: '10', LastN: 50 }],
    ]);
    expect(hub.called('SetUserReadBatchMessage')).toEqual([
      { ConversationType: 'C2C', Peer: '10' },
    ]);
  });

  test('puts what arrives meanwhile behind the history, once', async () => {
    const hub = await started(summary('10', 1));
    answer('GetHistoryMessages', history);
    const release = hold('GetHistoryMessages');
    const opening = open('10');
    // Also part of the held history, whereas `d` is not, so the list has to drop one and append
    // the other.
    hub.send('OnChat', message('c', '10', 700));
    hub.send('OnChat', message('d', '10', 701));
    await pass();
    release();
    expect(shown(await opening)).toBe('| a | b c d');
    hub.send('OnChat', message('b', '10', 400));
    await pass();
    expect(shown(await opening)).toBe('| a | b c d');
  });

  test.each(['GetUserOrGroups', 'GetHistoryMessages'])(
    'that closes during %s leaves nothing open, unread or listed',
    async (step) => {
      const hub = await started(summary('10', 1, 1));
      const release = hold(step);
      const closing = new AbortController();
      // 10 is in the list already, 12 has to be looked up, and one signal closes both.
      const openings = [open('10', closing.signal), open('12', closing.signal)];
      await pass();
      closing.abort();
      release();
      // One that was known needs no lookup, and is open before it is closed.
      const isOpened = step === 'GetUserOrGroups';
      expect((await Promise.all(openings)).map(Boolean)).toEqual([isOpened, false]);
      expect(client.currentConversation).toBeUndefined();
      // In the first case 10 was open for a moment and its unread chat counts as read. In the
      // second it never opened, so the chat stays unread. 12 is not listed in either.
      expect(counts()).toEqual(isOpened ? ['用户10 0', 0] : ['用户10 1', 1]);
      hub.send('OnChat', message('a', '10', 2));
      await pass();
      // One more than before in both cases, 0 + 1 or 1 + 1: had 10 still been open, the new chat
      // would have counted as read.
      expect(client.unreadMessageCount).toBe(isOpened ? 1 : 2);
    },
  );

  test('fails without a history, and works at the next attempt', async () => {
    await started(summary('10', 1, 1));
    answer('GetHistoryMessages', refuse);
    await expect(open('10')).rejects.toThrow('refused');
    await expect(open('4040')).rejects.toThrow();
    // Back at `ready` after the failure, so that the next opening asks for the history again.
    expect(client.conversationList[0]!.historyLoadState).toBe(HistoryLoadState.ready);
    expect(client.currentConversation).toBeUndefined();
    answer('GetHistoryMessages', history);
    expect(shown(await open('10'))).toBe('| a | b c');
  });

  test('above another: closing the lower one leaves the upper one open', async () => {
    await started(summary('10', 1), summary('11', 1));
    const [lower, upper] = [new AbortController(), new AbortController()];
    const below = await open('10', lower.signal);
    // The same peer opened twice, so closing has to go by the opening and not by the conversation.
    const above = await open('10', upper.signal);
    lower.abort();
    expect(client.currentConversation).toBe(above);
    const other = await open('11');
    // `below` is not the current one any more, so this must leave 11 open. Without an argument, as
    // further down, whatever is open gets closed.
    client.unselectConversation(below);
    expect(client.currentConversation).toBe(other);
    client.unselectConversation();
    expect(client.currentConversation).toBeUndefined();
  });

  test('without writing leaves no conversation behind, but a new group stays', async () => {
    await started();
    answer('CreateGroup', () => ({ IMNr: '501', Name: '群', Members: [me] }));
    await client.createGroup(['10']);
    for (const [type, peer] of [
      ['Group', '501'],
      ['C2C', '10'],
      ['C2C', '11'],
    ] as const) {
      // Three cases in turn: the created group stays without a chat, 10 disappears because nothing
      // was written, and 11 stays because something was, although the sending is not awaited.
      const conversation = await client.selectConversation(type, peer);
      if (peer === '11') void client.sendTextChat(conversation!, 'hi');
      client.unselectConversation(conversation);
    }
    expect(counts()).toEqual(['群 0', '用户11 0', 0]);
  });
});

describe('an own chat', () => {
  let conversation: IMConversation;
  beforeEach(async () => {
    await started(summary('10', 1), summary('11', 1));
    conversation = await open('10');
  });

  test('shows at once, is sent, and can be sent again after a failure', async () => {
    const sending = client.sendTextChat(conversation, 'hi');
    const [chat] = conversation.chatList;
    // Checked before `sending` is awaited: the row and the entry in the list must not depend on
    // the server.
    expect(chat).toMatchObject({ isSelf: true, name: me.Name, sendState: ChatSendState.sending });
    expect(conversation).toMatchObject({ lastTime: at(60.2), chatMessage: chat!.chatMessage });
    await sending;
    expect(chat).toMatchObject({
      sendState: ChatSendState.complete,
      messageId: expect.any(String),
    });

    const works = answer('SendChat', refuse);
    await client.sendEmojiChat(conversation, 'http://127.0.0.1/1.gif');
    const failed = conversation.chatList[1]!;
    expect(failed).toMatchObject({ sendState: ChatSendState.error, sendError: '发送失败' });
    answer('SendChat', works!);
    // Two taps on the same failed chat lead to one request, so `SendChat` is called three times in
    // all: once for the text, twice for the emoji.
    await Promise.all([
      client.resendChat(conversation, failed),
      client.resendChat(conversation, failed),
    ]);
    expect(conversation.chatList.map(({ sendState }) => sendState)).toEqual([0, 0]);
    expect(FakeHub.last.called('SendChat')).toEqual([
      { Peer: '10', ConversationType: 'C2C', ChatMessage: chat!.chatMessage },
      { Peer: '10', ConversationType: 'C2C', ChatMessage: failed.chatMessage },
      { Peer: '10', ConversationType: 'C2C', ChatMessage: failed.chatMessage },
    ]);
  });

  test.each(['before', 'after'])('that the hub brings %s its answer shows once', async (when) => {
    const release = hold('SendChat');
    answer('SendChat', () => 'own');
    const sending = client.sendTextChat(conversation, 'hi');
    // The text that `message` makes equals its id, so a row added for the echo would read `own`
    // and show up beside `hi`.
    const echo = () => FakeHub.last.send('OnChat', message('own', '10', 61, { Sender: me.IMNr }));
    if (when === 'before') echo();
    await pass();
    release();
    await sending;
    if (when === 'after') echo();
    await pass();
    expect(shown(conversation)).toBe('| hi');
  });

  test('shows once, also where the server writes numbers as such or gives no id', async () => {
    answer('SendChat', () => 7);
    await client.sendTextChat(conversation, 'a');
    // Id, peer and sender are numbers here, while the client knows the latter two as strings;
    // without turning them into one form the echo would show as a second row.
    const echo = { ...message('', '10', 61), MessageId: 7, Peer: 10, Sender: Number(me.IMNr) };
    FakeHub.last.send('OnChat', echo);
    await pass();
    // Neither `b` nor `c` gets an id, and a missing id must not make the two count as the same
    // chat.
    answer('SendChat', () => undefined);
    for (const text of ['b', 'c']) await client.sendTextChat(conversation, text);
    expect(shown(conversation)).toBe('| a b c');
  });

  describe('that meets a cut', () => {
    /** What the server has. */
    let taken: IMMessage[] = [];
    // Keeps the chat and names it by its place: `id0`, `id1` and so on, from second 70 onwards.
    // The history answers with the same list, so whatever was taken can be found there even if the
    // answer is lost.
    const take = ({ ChatMessage }: { ChatMessage: ChatMessage }) => {
      const id = `id${taken.length}`;
      taken.push(message(id, '10', 70 + taken.length, { Sender: me.IMNr, ChatMessage }));
      return id;
    };
    const states = () => conversation.chatList.map(({ sendState }) => sendState);
    beforeEach(() => {
      taken = [];
      answer('SendChat', take);
      answer('GetHistoryMessages', () => taken);
    });

    const returns = {
      'the same connection': async () => FakeHub.last.reconnect(),
      'a new one': () => client.start('token', 'test', { resume: true }),
    };
    test.each([
      ['the same connection', 'was taken'],
      ['the same connection', 'was not taken'],
      ['a new one', 'was taken'],
      ['a new one', 'was not taken'],
    ] as const)('goes out by itself over %s, once and in order: the first %s', async (way, how) => {
      // The connection breaks while the first chat is being sent, so its answer is lost either
      // way. Whether the server has it can be learned from the history alone.
      answer('SendChat', (request) => {
        if (how === 'was taken') take(request);
        FakeHub.last.change(2);
      });
      for (const text of ['a', 'b', 'b']) void client.sendTextChat(conversation, text);
      await pass(5000);
      expect(states()).toEqual(Array(3).fill(ChatSendState.sending));
      await pass(10_000);
      // It says so by now, but nobody has to tap.
      expect(states()).toEqual(Array(3).fill(ChatSendState.error));

      answer('SendChat', take);
      // While the history is held, nothing may go out yet, and `c` is written at just that time:
      // it has to line up behind the three that wait.
      const release = hold('GetHistoryMessages');
      void returns[way]();
      await pass();
      void client.sendTextChat(conversation, 'c');
      await pass();
      release();
      await pass();
      // Each chat arrived once, also the second `b`, which has the same text as the first and
      // still is a chat of its own.
      expect(taken.map(({ ChatMessage }) => ChatMessage.TextContent?.Content)).toEqual([
        'a',
        'b',
        'b',
        'c',
      ]);
      expect(shown(conversation)).toBe('| a b b c');
      expect(states()).toEqual(Array(4).fill(ChatSendState.complete));
    });

    test('is not sent again when the history had it before its answer was lost', async () => {
      FakeHub.last.change(2);
      void client.sendTextChat(conversation, 'hi');
      // The server keeps the chat, but its answer never comes; the next cut ends the waiting.
      answer('SendChat', (request) => {
        take(request);
        return new Promise(() => {});
      });
      FakeHub.last.reconnect();
      await pass();
      expect(shown(conversation)).toBe('| hi');
      // The hub may bring it, too.
      FakeHub.last.send('OnChat', taken[0]);
      FakeHub.last.change(2);
      // A second sending would succeed from here on and show as a second entry in `taken`.
      answer('SendChat', take);
      FakeHub.last.reconnect();
      await pass(10_000);
      expect(taken).toHaveLength(1);
      expect([shown(conversation), states()]).toEqual(['| hi', [ChatSendState.complete]]);
    });

    test('is not taken for an earlier one with the same text', async () => {
      // Takes the chat in the first round, when `taken` is empty, and loses it in the second; both
      // times the connection breaks. After the second cut the history thus holds one `hi` that is
      // not the new one, and the new one must still be sent.
      const lose = (request: never) => {
        if (!taken.length) take(request);
        FakeHub.last.change(2);
      };
      for (const count of [1, 2]) {
        answer('SendChat', lose);
        void client.sendTextChat(conversation, 'hi');
        await pass();
        answer('SendChat', take);
        FakeHub.last.reconnect();
        // The hub repeats the first chat in both rounds, which must not pass for the arrival of
        // the second.
        FakeHub.last.send('OnChat', taken[0]);
        await pass();
        expect(taken).toHaveLength(count);
      }
      expect(shown(conversation)).toBe('| hi hi');
    });

    test('does not look as if it had failed when only its answer was lost', async () => {
      answer('SendChat', (request) => {
        take(request);
        return new Promise(() => {});
      });
      void client.sendTextChat(conversation, 'hi');
      // No cut and no echo here. Within the 40 seconds the client has to look into the history by
      // itself, where it finds the chat.
      await pass(40_000);
      expect([shown(conversation), states()]).toEqual(['| hi', [ChatSendState.complete]]);
    });

    describe('behind a picture', () => {
      let finish: (picture: object) => void;
      // `finish` is set when the upload begins, so a test can call it only after the picture was
      // sent on its way.
      const upload = () => new Promise((resolve) => (finish = resolve));
      beforeEach(async () => {
        jest.spyOn(client._uploader!, 'uploadImage').mockImplementation(upload as never);
        // The picture is chosen during the cut and the text written behind it; then the connection
        // returns while the upload is still running.
        FakeHub.last.change(2);
        void client.sendImageChat(conversation, 'AAAA');
        await pass();
        void client.sendTextChat(conversation, 'this one?');
        FakeHub.last.reconnect();
        await pass(5000);
      });
      const kinds = () => taken.map(({ ChatMessage }) => ChatMessage.MessageType);

      test('waits until that has arrived, also over another cut', async () => {
        void client.sendTextChat(conversation, 'or that?');
        await pass(5000);
        // Ten seconds after the return nothing has gone out, as the texts would otherwise arrive
        // before the picture they speak of.
        expect(kinds()).toEqual([]);
        FakeHub.last.change(2);
        await pass();
        FakeHub.last.reconnect();
        await pass();
        finish({ url: '/a.png', imageWidth: 4, imageHeight: 3 });
        await pass();
        expect(kinds()).toEqual(['Image', 'Text', 'Text']);
        expect(states()).toEqual(Array(3).fill(ChatSendState.complete));
      });

      test('goes to nobody when somebody else signs in meanwhile', async () => {
        // The upload ends after another user has signed in. Picture and text belong to the user
        // before, so neither may go out under the new name.
        answer('GetLoginUser', () => ({ IMNr: '1002' }));
        await client.start('other', 'test');
        finish({ url: '/a.png', imageWidth: 4, imageHeight: 3 });
        await pass(20_000);
        expect(kinds()).toEqual([]);
      });
    });

    test('and a hub that never answers, is not sent twice at a tap', async () => {
      const release = hold('SendChat');
      void client.sendTextChat(conversation, 'hi');
      await pass(60_000);
      // After a minute without an answer, the row shows as failed, although the request may still
      // reach the server.
      expect(states()).toEqual([ChatSendState.error]);
      release();
      await pass();
      // The first request has come through by now. The tap has to find that out before it sends,
      // or `taken` would hold the text twice.
      await client.resendChat(conversation, conversation.chatList[0]!);
      expect(taken).toHaveLength(1);
      expect([shown(conversation), states()]).toEqual(['| hi', [ChatSendState.complete]]);
    });
  });

  test('that never arrived stands there as failed after a new start of the app', async () => {
    const works = answer('SendChat', refuse);
    await client.sendTextChat(conversation, 'refused');
    client.keepDraft(conversation, 'half a');
    answer('SendChat', works!);
    // Once it has arrived, it is no longer kept on the device, and the history here does not
    // contain it. So the one row after the new start is the refused chat.
    await client.sendTextChat(conversation, 'arrived');
    await client.stop();
    await started(summary('10', 1));
    const later = await open('10');
    expect(later.draft).toBe('half a');
    expect(later.chatList).toMatchObject([
      { sendState: ChatSendState.error, chatMessage: { TextContent: { Content: 'refused' } } },
    ]);
  });

  test('a picture goes to the chat in which it was chosen, and nothing to the next user', async () => {
    let finish: (picture: object) => void = () => {};
    const upload = () => new Promise((resolve) => (finish = resolve));
    jest.spyOn(client._uploader!, 'uploadImage').mockImplementation(upload as never);
    const sending = client.sendImageChat(conversation, 'base64');
    // The reader leaves while the upload runs; the picture must follow the conversation it was
    // chosen in, not the one that is open when it ends.
    client.unselectConversation(conversation);
    const other = await open('11');
    expect(conversation.chatList).toEqual([]);
    finish({ url: '/a.png', imageWidth: 4, imageHeight: 3 });
    await sending;
    expect(other.chatList).toEqual([]);
    // The uploader gives a path, which is put behind `imResUrl` from the configuration.
    expect(conversation.chatList[0]!.chatMessage).toEqual({
      MessageType: 'Image',
      ImageContent: { Url: 'http://127.0.0.1/res/a.png', Width: 4, Height: 3 },
    });

    // This upload ends after another user has signed in, and the text is written after that. Both
    // rows stay with their old conversation and reach neither the new hub nor the new list.
    const late = client.sendImageChat(other, 'base64');
    answer('GetLoginUser', () => ({ IMNr: '1002' }));
    answer('GetConversations', () => []);
    await client.start('other', 'test');
    finish({ url: '/a.png' });
    await Promise.all([late, client.sendTextChat(other, 'hi')]);
    expect(FakeHub.last.called('SendChat')).toEqual([]);
    expect(client.conversationList).toEqual([]);
    expect(other.chatList.map(({ sendState }) => sendState)).toEqual([2, 2]);
  });
});

describe('what is on its way when the app ends,', () => {
  /** The app, started anew; the last run of it finishes nothing. */
  async function restart(user = me) {
    await client.stop();
    client = newClient();
    answer('GetLoginUser', () => user);
    await started(summary('10', 1));
    // Set for each run, because the spy of the last one stays with the uploader of the old client.
    jest.spyOn(client._uploader!, 'uploadImage').mockImplementation(uploadImage);
    return open('10');
  }
  const uploadImage = jest.fn<Promise<UploadedImage>, [string]>();
  const states = (conversation: IMConversation) =>
    conversation.chatList.map(({ sendState }) => sendState);
  beforeEach(() => answer('GetHistoryMessages', () => [message('a', '10', 1)]));

  test('stands there as failed, for its user, until it is sent again', async () => {
    const conversation = await restart();
    uploadImage.mockReturnValue(new Promise(() => {}));
    void client.sendImageChat(conversation, 'AAAA');
    await pass();
    expect(conversation.chatList).toHaveLength(1);

    // Chats from the history have no send state, hence undefined for `a`. The second user does not
    // see the unfinished picture; the first finds it again at the next start.
    expect(states(await restart({ IMNr: '1002' }))).toEqual([undefined]);
    const later = await restart();
    expect(states(later)).toEqual([undefined, ChatSendState.error]);
    const [, picture] = later.chatList;
    // Until the upload succeeds, the row shows the picture from its own data, which is also what a
    // new start needs to send it again.
    expect(picture!.chatMessage.ImageContent!.Url).toBe('data:image/jpeg;base64,AAAA');

    uploadImage.mockRejectedValueOnce(new Error('no network'));
    await client.resendChat(later, picture!);
    expect(states(later)).toEqual([undefined, ChatSendState.error]);
    uploadImage.mockResolvedValue({ url: '/a.png', imageWidth: 4, imageHeight: 3 } as never);
    await client.resendChat(later, later.chatList[1]!);
    // The bare data without the `data:` prefix, as at the first attempt.
    expect(uploadImage).toHaveBeenLastCalledWith('AAAA');
    expect(FakeHub.last.called('SendChat')).toMatchObject([
      { ChatMessage: { ImageContent: { Url: 'http://127.0.0.1/res/a.png' } } },
    ]);
    // After its arrival the picture is no longer kept; the history answer was not changed and has
    // `a` alone.
    expect(states(await restart())).toEqual([undefined]);
  });

  const url = 'http://127.0.0.1/1.gif';
  test.each([
    { MessageType: 'Emoji', EmojiContent: { Url: url } },
    { MessageType: 'Text', TextContent: { Content: 'hi' } },
  ])('is not sent again when the server has it: $MessageType', async (ChatMessage) => {
    const conversation = await restart();
    // The chat is handed to the hub, but the app ends before the answer, so the next start cannot
    // know whether it was taken.
    hold('SendChat');
    if (ChatMessage.TextContent) void client.sendTextChat(conversation, 'hi');
    else void client.sendEmojiChat(conversation, url);
    await pass();
    const own = { Sender: me.IMNr, ChatMessage };
    // Same sender and content, but from second 0, before `a`, which was already there when the
    // chat was written. It cannot be the chat in question.
    const before = message('before', '10', 0, own);
    answer('GetHistoryMessages', () => [before, message('a', '10', 1)]);
    expect(states(await restart())).toEqual([undefined, undefined, ChatSendState.error]);
    // `b` has the same content and comes after `a`, so it is the chat itself: still three rows,
    // the last one now complete.
    answer('GetHistoryMessages', () => [before, message('a', '10', 1), message('b', '10', 2, own)]);
    expect(states(await restart())).toEqual([undefined, undefined, ChatSendState.complete]);
  });
});

test('what never left when the app ended is not taken for the same text from elsewhere', async () => {
  answer('GetHistoryMessages', () => [message('a', '10', 1)]);
  const hub = await started(summary('10', 1));
  const conversation = await open('10');
  // Cut before the text is written, so the hub was never asked to take it. The same text in the
  // history must then come from another device, and both stand there: the one from elsewhere and
  // the failed one.
  hub.change(2);
  void client.sendTextChat(conversation, 'hi');
  await pass();
  await client.stop();
  client = newClient();
  const same = { MessageType: 'Text', TextContent: { Content: 'hi' } };
  const elsewhere = message('b', '10', 2, { Sender: me.IMNr, ChatMessage: same });
  answer('GetHistoryMessages', () => [message('a', '10', 1), elsewhere]);
  await started(summary('10', 2));
  const { chatList } = await open('10');
  expect(chatList.map(({ sendState }) => sendState)).toEqual([
    undefined,
    undefined,
    ChatSendState.error,
  ]);
});

test('a customer greets an adviser once, and reads how to reach him', async () => {
  const adviser = {
    IMNr: '1002',
    Name: '<b>顾问</b>',
    UserCode: 'a/"b',
    RoleType: 'INCU',
    CustomerService: { WorkTel: '021-1' },
  };
  answer('GetLoginUser', () => ({ IMNr: '10001' }));
  answer('GetContacts', () => ({
    Users: [{ User: adviser }, { User: { ...adviser, IMNr: '900' } }],
  }));
  const hub = await started();
  // Three openings of two chats, and one greeting in all: 900 differs from the adviser 1002 in his
  // number alone, and 1002 is opened twice.
  await open('900');
  const conversation = await open('1002');
  await open('1002');
  await pass();
  expect(hub.called('SendChat')).toHaveLength(1);
  // The day may be the last of April, and the hour is left open, because the text gives local
  // time. The `|` at the end is the note, which has no text of its own.
  expect(shown(conversation)).toMatch(
    /^\| 由Velfan发起对话信息（建立时间 {2}2026-0[45]-\d\d \d\d:01:00） \|$/,
  );
  const note = conversation.chatList[1]!.chatMessage.HtmlContent!.Content!;
  // The code goes through URL encoding, so its slash and quote stay inside one part of the path,
  // and the name is escaped, so `<b>` shows as written.
  expect(note).toContain(
    '<a href="http://127.0.0.1/homepage/adviserHome/a%2F%22b">&lt;b&gt;顾问&lt;/b&gt;</a>',
  );
  expect(note).toContain('<a href="tel:021-1">021-1</a>');
});

test('two switches changed at once are both kept, and found at the next start', async () => {
  await started(summary('10', 1), summary('11', 1));
  const [first, second] = client.conversationList;
  await client.updateConversationIsBlock(second!, true);
  // Three changes at once to one stored record: if each read it and wrote it back on its own, the
  // last would undo the others.
  await Promise.all([
    client.updateConversationIsSticky(first!, true),
    client.updateConversationIsBlock(first!, true),
    client.updateConversationIsBlock(second!, false),
  ]);
  client = newClient();
  await started(summary('10', 1), summary('11', 1));
  expect(client.conversationList).toMatchObject([
    { isSticky: true, stickyTime: Date.now() - 200, isBlock: true },
    { isSticky: false, stickyTime: 0, isBlock: false },
  ]);
});

// No record, something that is no record, and a record whose entry is empty: each counts as no
// switches set, and the next change stores a proper entry.
test.each([null, 'text', { C2C_10: null }])('starts with the stored switches %j', async (data) => {
  await storage.save({ key: 'ConversationsConfig', data });
  await started(summary('10', 1));
  expect(client.conversationList).toMatchObject([{ isSticky: false }]);
  await client.updateConversationIsSticky(client.conversationList[0]!, true);
  expect(await storage.load({ key: 'ConversationsConfig' })).toMatchObject({
    C2C_10: { isSticky: true },
  });
});

test('whoever waits for the data hears how the start went, and later ones go on', async () => {
  const waiting = client.prepare();
  answer('GetContacts', refuse);
  // Attached before the start, so that the rejection finds a handler and does not end the test as
  // an unhandled one.
  const failed = expect(waiting).rejects.toThrow('refused');
  await client.start('token', 'test');
  await failed;
  // `start` itself does not throw. The failure goes to those who waited during it; whoever comes
  // later gets through and finds it in `startError`.
  await client.prepare();
  expect(client.startError).toMatchObject({ message: 'refused' });
  expect(client.connectionState).toBe(ConnectionState.disconnected);
  answer('GetContacts', () => ({}));
  const start = client.start('token', 'test');
  // Read before the start is awaited: the old error goes away as soon as a new attempt begins.
  expect(client.startError).toBeUndefined();
  await Promise.all([start, client.prepare()]);
});

test('a hub that never answers fails the start', async () => {
  hold('GetLoginUser');
  void client.start('token', 'test');
  // The start is not awaited, since its answer never comes; the client has to give up within the
  // minute.
  await pass(60_000);
  expect(client.startError).toBeDefined();
});

test('two thousand chats are all counted, and few draw', async () => {
  const hub = await started(...Array.from({ length: 20 }, (_, i) => summary(String(i + 10), 1)));
  const totals: number[] = [];
  client.events = { onUnreadMessageCountChanged: (total) => totals.push(total) };
  // 2000 chats over 20 conversations make 100 each. Every other one moves the clock by 1 ms, so
  // they spread over one second; fewer than thirty events for them mean that changes are gathered
  // before listeners hear of them.
  for (let i = 0; i < 2000; i++) {
    hub.send('OnChat', message(`m${i}`, String((i % 20) + 10), 2 + i));
    if (i % 2 === 0) await pass(1);
  }
  await pass();
  expect(totals.at(-1)).toBe(2000);
  expect(totals.length).toBeLessThan(30);
  expect(
    client.conversationList.every(({ unreadMessageCount }) => unreadMessageCount === 100),
  ).toBe(true);
});
