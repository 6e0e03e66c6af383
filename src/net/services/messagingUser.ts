import { answerOf } from '../answers';
import { IM, type IMTokenResult } from './IM';

/** What the messaging service knows of somebody; no `User` where he has no account there. */
export async function messagingUser(UserCode: string): Promise<Pick<IMTokenResult, 'User'>> {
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
  // The rest of the answer is his own key to his chats, and nobody else's business.
  return { User };
}
