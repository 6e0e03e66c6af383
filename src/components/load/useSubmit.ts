import { useState } from 'react';
import { componentTexts } from '@/i18n/componentTexts';
import { usePage } from '@/navigation';
import { answerOf, LIMIT_SECONDS } from '@/net/answers';
import { GuardedCall, type CallOptions } from './GuardedCall';

type Options = Partial<Omit<CallOptions, 'change'>>;

function useCall(options: Partial<CallOptions>) {
  const page = usePage();
  const [call] = useState(() => new GuardedCall(page));

  return async <Result>(
    work: (signal: AbortSignal) => Promise<Result | null>,
    next?: (result: Result) => void,
    elsewhere?: (result: Result) => void,
  ): Promise<void> => {
    if (call.isRunning) return;
    const given = { loading: componentTexts.state_waiting, ...options };
    const request = async (signal: AbortSignal) => ({
      result: await answerOf(() => work(signal), given.limitSeconds ?? LIMIT_SECONDS.change),
    });
    const reply = await call.run(request, given);
    if (!reply) return;
    if (!page || page.onTop) next?.(reply.result);
    else elsewhere?.(reply.result);
  };
}

/**
 * For a button that has the server change something: one change at a time, a loading text until it
 * is done, and a word about what failed. Only after a success, and while the user is still on the
 * page, does `next` run.
 *
 * Whoever leaves the page does not stop the change. Should it fail he reads so, under the name that it
 * has here, such as "取消订单"; after a success `elsewhere` runs in place of `next`.
 */
export const useSubmit = (change: string, options?: Options) => useCall({ ...options, change });

/**
 * The same for a button that only asks, for what the next page needs. The question ends with the page,
 * and nobody hears of it any more: hand its signal on to the request. With `endsAtBack` going back ends
 * the question alone.
 */
export const useAsk = (options: Options = {}) => useCall(options);
