/*
 * Runs `Chat` with the real messaging core on top of a fake hub, a fake phone module and fake
 * timers. Token requests do not answer themselves: each one waits in `tokens` until a test
 * replies, which lets tests choose the order of events. `Chat` and `imClient` outlive a single
 * test, so every test ends with a logout.
 */
import { events } from '@/globals';
import { ServingClient } from '@/net/ServingClient';
import { Alert } from '@/platform/Alert';
import { Chat } from './Chat';
import { imClient } from './core';
import { answer, FakeHub, hold, me, message, prepareWorld, summary } from './core/fakeHub';

const mockNative = {
  setTagsWithAlias: jest.fn(async () => {}),
  deleteAlias: jest.fn(async () => {}),
  cleanTags: jest.fn(async () => {}),
};
/**
 * Calls the listener registered last, which belongs to the newest user's messaging. The mock's
 * unsubscribe does nothing, so `Chat` itself has to ignore a listener whose user is gone.
 */
let comeBack: () => void;
jest.mock('@/platform/native', () => ({
  // `jest.mock` is lifted above the constants, so a getter puts off reading `mockNative` until it
  // is needed.
  get MyNativeModule() {
    return mockNative;
  },
}));
jest.mock('@/platform/onReturn', () => ({
  onReturn: (listener: () => void) => {
    comeBack = listener;
    return () => {};
  },
}));
jest.mock('@/settings', () => ({
  settings: { imUrl: 'http://127.0.0.1', xserverUrl: 'http://127.0.0.1', faceUrl: 'http://faces' },
}));
// Hands over the very module imported above, so the `imClient` checked here is the one `Chat`
// drives.
jest.mock('./loadCore', () => ({ loadCore: async () => jest.requireActual('./core') }));
jest.mock('@/net/signalr/HubClient', () => ({
  get HubClient() {
    return (jest.requireActual('./core/fakeHub') as typeof import('./core/fakeHub')).FakeHub;
  },
}));
jest.spyOn(console, 'debug').mockImplementation(() => {});

/** The token requests, and how to answer them. */
const tokens: { userCode: string; answer: (reply?: unknown) => void }[] = [];
/**
 * The code runs through all values, so `A` gives `tokenA`, `imA` and `pA`, and a check can tell
 * whose they are.
 */
const tokenOf = (code: string) => ({
  Token: `token${code}`,
  User: { IMNr: `im${code}`, PersonCode: `p${code}` },
});

beforeEach(() => {
  jest.useFakeTimers();
  prepareWorld({ GetConversations: () => [summary('10', 1, 3)] });
  jest.clearAllMocks();
  jest.spyOn(ServingClient, 'execute').mockImplementation(
    (method, request) =>
      new Promise((resolve) => {
        expect(method).toBe('IM.GetToken');
        const { UserCode, ...rest } = request as Record<string, string>;
        expect(rest).toEqual({ Platform: 'MobileDevice', Source: 'Velunor' });
        // The default stands in just for `undefined`: `answer()` sends a good token,
        // `answer(null)` really sends null.
        const reply = (given: unknown = tokenOf(UserCode!)) => resolve(given as never);
        tokens.push({ userCode: UserCode!, answer: reply });
      }),
  );
});
afterEach(async () => {
  // Without this the next `Chat.init('A')` would find the earlier user's messaging and join it.
  await Chat.logout();
  tokens.length = 0;
});

/**
 * Also lets promises settle. The default of 100 ms stays well below the 2000 ms before a first
 * retry.
 */
const pass = (ms = 100) => jest.advanceTimersByTimeAsync(ms);
const aliases = () => (mockNative.setTagsWithAlias.mock.calls as unknown[][]).map(([, nr]) => nr);

/**
 * `init` asks for its token before it returns, so the newest entry is the right one, also when the
 * call joins an attempt already under way.
 */
async function signedIn(code = 'A') {
  const done = Chat.init(code);
  tokens.at(-1)!.answer();
  await done;
  return FakeHub.last;
}

// The second call shares the first one's attempt; the third finds a live connection and asks for
// nothing.
test('two calls for one user start messaging once', async () => {
  void Chat.init('A');
  await signedIn();
  await Chat.init('A');
  expect(tokens).toHaveLength(1);
  expect(FakeHub.all).toHaveLength(1);
  expect(mockNative.setTagsWithAlias.mock.calls).toEqual([[['A', 'pA'], 'imA']]);
  expect(Chat.obj.totalUnReadMessage).toBe(3);
});

test('only the last user gets messages on this phone, whoever is answered first', async () => {
  const first = Chat.init('A');
  events.emit('Logout', '');
  const second = Chat.init('B');
  const third = Chat.init('C');
  // C is answered first; the replies for B and A then arrive after their messaging has ended and
  // must be dropped. The copy keeps `reverse` from reordering `tokens`.
  for (const token of [...tokens].reverse()) token.answer();
  await Promise.all([first, second, third]);
  expect(aliases()).toEqual(['imC']);
  expect(FakeHub.all.map(({ query }) => query.token)).toEqual(['tokenC']);
});

const steps = ['start', 'GetLoginUser', 'GetConversations', 'GetContacts', 'GetUserOrGroups'];
test.each(steps)('signing out during %s leaves nothing behind', async (step) => {
  const release = hold(step);
  const start = Chat.init('A');
  tokens[0]!.answer();
  await pass();
  FakeHub.last.send('OnChat', message('a', '11', 9));
  void Chat.logout();
  const other = Chat.init('B');
  // B has no conversations, so whatever appears in the list could only be left over from A.
  answer('GetConversations', () => []);
  release();
  // Ten seconds are longer than A's retry delay, but shorter than the 15 after which B's
  // unanswered token request would count as failed.
  await Promise.all([start, pass(10_000)]);
  FakeHub.last.send('OnChat', message('b', '11', 10));
  FakeHub.last.send('OnKickOff');
  await pass();
  expect(Alert.alert).not.toHaveBeenCalled();
  expect(FakeHub.all.map(({ state }) => state)).toEqual([4]);
  expect(imClient).toMatchObject({ currentUser: {}, conversationList: [], contantUsers: [] });
  expect([Chat.obj.totalUnReadMessage, aliases()]).toEqual([0, []]);

  tokens[1]!.answer();
  await other;
  expect(imClient).toMatchObject({ currentUser: me, conversationList: [] });
  expect([Chat.obj.totalUnReadMessage, aliases()]).toEqual([0, ['imB']]);
});

test('what comes late for one user does not show while the next one starts', async () => {
  const release = hold('GetConversations');
  void Chat.init('A');
  tokens[0]!.answer();
  await pass();
  // B is held at an earlier step, so A's conversations, released below, arrive before B has any.
  hold('GetLoginUser');
  void Chat.init('B');
  tokens[1]!.answer();
  await pass();
  release();
  await pass();
  expect([imClient.conversationList, Chat.obj.totalUnReadMessage]).toEqual([[], 0]);
});

// No reply, a reply without a token, and a token marked as unsuccessful must all count as
// failures.
test.each([null, { Msg: 'no' }, { ...tokenOf('A'), IsSuccess: false }])(
  'after the answer %j the next attempt asks again',
  async (reply) => {
    const first = Chat.init('A');
    tokens[0]!.answer(reply);
    await first;
    expect(mockNative.setTagsWithAlias).not.toHaveBeenCalled();
    expect(imClient.startError).toBeDefined();

    // The first retry comes after 2000 ms. The next would take 4000, so the third request can only
    // come from `comeBack`, and the fourth from `retry`.
    await pass(3000);
    expect(tokens).toHaveLength(2);
    tokens[1]!.answer(reply);
    await pass();
    comeBack();
    expect(tokens).toHaveLength(3);
    tokens[2]!.answer(reply);
    await pass();
    void Chat.retry();
    expect(imClient.startError).toBeUndefined();
    tokens[3]!.answer();
    await pass();
    expect(Chat.obj.totalUnReadMessage).toBe(3);
  },
);

test('a token that never comes is told as a failure, and asked for again', async () => {
  void Chat.init('A');
  // The request is given up after 15 seconds, and the retry follows 2 seconds later: at 16 there
  // is an error, at 18 a second request.
  await pass(16_000);
  expect(imClient.startError).toBeDefined();
  await pass(2000);
  expect(tokens).toHaveLength(2);
});

test('a connection lost for good is replaced, and what shows stays', async () => {
  // The phone's service for push messages may be silent.
  mockNative.setTagsWithAlias.mockReturnValueOnce(new Promise(() => {}));
  const hub = await signedIn();
  const [conversation] = imClient.conversationList;
  answer('GetConversations', () => [summary('10', 9, 4), summary('12', 9, 1)]);
  hub.change(2);
  hub.change(4);
  expect(imClient.conversationList).toEqual([conversation]);
  // The second request is there without any time passing, because the loss itself triggers it. Its
  // failure must not put an error over chats that still show.
  tokens[1]!.answer(null);
  await pass();
  expect(imClient.startError).toBeUndefined();
  comeBack();
  tokens[2]!.answer();
  await pass();
  // The conversation is updated in place, so a view that holds the object sees its count go to 4;
  // the new one adds 1, which makes 5.
  expect(imClient.conversationList[0]).toBe(conversation);
  expect([conversation!.unreadMessageCount, Chat.obj.totalUnReadMessage]).toEqual([4, 5]);
});

test('whoever signs in elsewhere keeps the account until the user wants it back', async () => {
  const hub = await signedIn();
  const reason = { reason: '您的账号在另一处登录' };
  hold('CreateGroup');
  // The expectation is attached before the kick-off, so the rejection finds a handler when it
  // comes.
  const underWay = expect(imClient.createGroup(['10'])).rejects.toMatchObject(reason);
  await pass();
  hub.send('OnKickOff');
  await underWay;
  // Whatever a page asks for meanwhile, that is why it gets nothing.
  await expect(imClient.createGroup(['10'])).rejects.toMatchObject(reason);
  await expect(imClient.prepareGuestGroup()).rejects.toMatchObject(reason);
  expect(Alert.alert).toHaveBeenCalledWith('', '您的账号在另一处登录，您被迫下线');
  comeBack();
  await pass(60_000);
  // Neither the return to the app nor a minute of waiting asks for a token; just `retry` lifts the
  // block.
  expect([tokens.length, Chat.obj.totalUnReadMessage]).toEqual([1, 0]);
  const back = Chat.retry();
  tokens[1]!.answer();
  await back;
  expect(Chat.obj.totalUnReadMessage).toBe(3);
});

test('signing out clears the badge and ends push messages, even when the phone refuses', async () => {
  await signedIn();
  // The refusal must neither make `logout` fail nor keep the tags from being cleared.
  mockNative.deleteAlias.mockRejectedValueOnce(new Error('refused'));
  await Chat.logout();
  expect(Chat.obj.totalUnReadMessage).toBe(0);
  expect(mockNative.cleanTags).toHaveBeenCalled();
});

test('tells about the adviser, as far as it is known', () => {
  const told = () => [Chat.getAdviserName(), Chat.getAdviserFaceUrl(), Chat.getAdviserWorkPhone()];
  expect(told()).toEqual(['', 'http://faces/face.png!60', '']);
  // Goes into the session, which `Chat.logout` does not empty, so a test that needs an unknown
  // adviser has to run before this.
  Chat.loginUserResult = {
    DetailInfo: { Names: '苏晓雯', UserLogo: 'a/b.jpg', StaffWorkPhone: '1', PassWord: '' },
  };
  expect(told()).toEqual(['苏晓雯', 'http://faces/a/b.jpg!80', '1']);
});
