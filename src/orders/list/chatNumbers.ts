import { answerOf } from '../../net/answers';
import { IM } from '../../net/services/IM';

/** Where bookers can be written to; empty for one without a chat account. */
const numbers = new Map<string, Promise<string>>();

/** Asks once for each booker, however many orders are his, and again after a failure. */
export function chatNumberOf(userCode: string): Promise<string> {
  const known = numbers.get(userCode);
  if (known) return known;
  const asked = findNumber(userCode);
  numbers.set(userCode, asked);
  asked.catch(() => numbers.delete(userCode));
  return asked;
}

/** He may get an account yet: the next one who wants to write to him asks again. */
export const forgetChatNumber = (userCode: string) => numbers.delete(userCode);

async function findNumber(UserCode: string) {
  const request = {
    UserCode,
    UserName: null,
    Password: null,
    Platform: 'MobileDevice',
    Source: 'Tovanta',
  };
  const { User } = await answerOf(async (signal) => {
    const reply = await IM.getToken(request, signal);
    // That he has no account is an answer, too.
    return reply?.IsSuccess === false ? { User: undefined } : reply;
  });
  // The rest of the answer is the booker's own key to his chats, and nobody else's business.
  return User?.IMNr ?? '';
}
