import { events } from '../globals';
import { ServingClient } from '../net/ServingClient';
import { Chat } from './Chat';

const mockNative = {
  setTagsWithAlias: jest.fn(async () => {}),
  deleteAlias: jest.fn(async () => {}),
  cleanTags: jest.fn(async () => {}),
};
jest.mock('../platform/native', () => ({
  get MyNativeModule() {
    return mockNative;
  },
}));
jest.mock('../settings', () => ({ settings: {} }));
jest.mock('@react-native-async-storage/async-storage', () => ({}));

/** The token requests, and how to answer them. */
const asked: { userCode: string; answer: (reply: unknown) => void }[] = [];
jest.spyOn(ServingClient, 'execute').mockImplementation(
  (method, request) =>
    new Promise((answer) => {
      expect(method).toBe('IM.GetToken');
      const { UserCode, ...rest } = request as Record<string, string>;
      expect(rest).toEqual({ Platform: 'MobileDevice', Source: 'Velunor' });
      asked.push({ userCode: UserCode!, answer: answer as (reply: unknown) => void });
    }),
);
const token = (code: string) => ({
  Token: 't',
  User: { IMNr: `im${code}`, PersonCode: `p${code}` },
});

beforeEach(async () => {
  await Chat.logout();
  asked.length = 0;
  jest.clearAllMocks();
});

test('two calls for one user start messaging once', async () => {
  const first = Chat.init('A');
  const second = Chat.init('A');
  asked[0]!.answer(token('A'));
  await Promise.all([first, second]);
  await Chat.init('A');
  expect(asked).toHaveLength(1);
  expect(mockNative.setTagsWithAlias.mock.calls).toEqual([[['A', 'pA'], 'imA']]);
});

test('only the last user gets messages on this phone, whoever is answered first', async () => {
  const first = Chat.init('A');
  events.emit('Logout', '');
  const second = Chat.init('B');
  const third = Chat.init('C');
  asked[2]!.answer(token('C'));
  asked[1]!.answer(token('B'));
  asked[0]!.answer(token('A'));
  await Promise.all([first, second, third]);
  expect(mockNative.setTagsWithAlias.mock.calls).toEqual([[['C', 'pC'], 'imC']]);
});

test.each([null, { Msg: 'no' }, { ...token('A'), IsSuccess: false }])(
  'after the answer %j the next call asks again',
  async (reply) => {
    const first = Chat.init('A');
    asked[0]!.answer(reply);
    await first;
    expect(mockNative.setTagsWithAlias).not.toHaveBeenCalled();
    void Chat.init('A');
    expect(asked).toHaveLength(2);
  },
);

test('signing out clears the badge and ends push messages, even when the phone refuses', async () => {
  Chat.obj.totalUnReadMessage = 5;
  mockNative.deleteAlias.mockRejectedValueOnce(new Error('refused'));
  jest.spyOn(console, 'debug').mockImplementationOnce(() => {});
  await Chat.logout();
  expect(Chat.obj.totalUnReadMessage).toBe(0);
  expect(mockNative.cleanTags).toHaveBeenCalled();
});
