import { useState } from 'react';
import { componentTexts } from '@/i18n/componentTexts';
import { usePage } from '@/navigation';
import { answerOf, LIMIT_SECONDS } from '@/net/answers';
import { GuardedCall, type CallOptions } from './GuardedCall';

const usual = (): CallOptions => ({
  loading: componentTexts.state_waiting,
  failure: componentTexts.state_offline,
});

/**
 * For a button that has the server change something: one change at a time, a loading text until it
 * is done, and a word about what failed. Only after a success, and while the user is still on the
 * page, does `next` run.
 */
export function useSubmit(options?: Partial<CallOptions>) {
  const page = usePage();
  const [call] = useState(() => new GuardedCall(page));

  return async <Result>(
    work: (signal: AbortSignal) => Promise<Result | null>,
    next?: (result: Result) => void,
  ): Promise<void> => {
    if (call.isRunning) return;
    const given = { ...usual(), ...options };
    const request = async (signal: AbortSignal) => ({
      result: await answerOf(() => work(signal), given.limitSeconds ?? LIMIT_SECONDS.change),
    });
    const reply = await call.run(request, given);
    if (reply && (!page || page.onTop)) next?.(reply.result);
  };
}
