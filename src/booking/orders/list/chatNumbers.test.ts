/*
 * Checks which answers `chatNumberOf` remembers and which make it ask again.
 */
import { IM } from '@/net/services/IM';
import { chatNumberOf, forgetChatNumber } from './chatNumbers';

jest.mock('@/net/services/IM', () => ({ IM: { getToken: jest.fn() } }));
const getToken = jest.mocked(IM.getToken);
const account = (IMNr: string) => ({
  IsSuccess: true,
  Token: 'secret',
  User: { IMNr } as NonNullable<Awaited<ReturnType<typeof IM.getToken>>>['User'],
});

// This clears the mock's answers and counts, but not the remembered numbers, so each test uses a
// booker of its own.
beforeEach(() => getToken.mockReset());

it('asks once for each booker, and again after a failure', async () => {
  getToken.mockResolvedValueOnce(null).mockResolvedValue(account('10101'));
  // The second call comes before the first has settled and shares its promise: one request, two
  // rejections.
  const [first, second] = [chatNumberOf('1'), chatNumberOf('1')];
  await expect(first).rejects.toThrow();
  await expect(second).rejects.toThrow();
  expect(getToken).toHaveBeenCalledTimes(1);
  await expect(chatNumberOf('1')).resolves.toBe('10101');
  await expect(chatNumberOf('1')).resolves.toBe('10101');
  expect(getToken).toHaveBeenCalledTimes(2);
});

it('tells who has no account from a refusal', async () => {
  getToken.mockResolvedValueOnce({ IsSuccess: false, Msg: '没有账号' });
  await expect(chatNumberOf('2')).resolves.toBe('');
  // An empty number is remembered like any other; without forgetting it, the refusal below would
  // never be asked for.
  forgetChatNumber('2');
  getToken.mockResolvedValueOnce({ Msg: '系统繁忙' });
  await expect(chatNumberOf('2')).rejects.toThrow('系统繁忙');
});
