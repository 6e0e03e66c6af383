import { useRef, useState } from 'react';
import { GuardedCall } from '../../../components/GuardedCall';
import { usePage } from '../../../navigation';
import { OFFLINE } from './failures';

/**
 * For a button that has the server change something: one change at a time, a loading text until it
 * is done, and a word about what failed. Only after a success, and while the user is still on the
 * page, does `next` run.
 */
export function useSubmit(reasonOf: (error: unknown) => string) {
  const page = usePage();
  const [call] = useState(() => new GuardedCall(page));
  const isRunning = useRef(false);

  return async <Result>(work: () => Promise<Result>, next: (result: Result) => void) => {
    if (isRunning.current) return;
    isRunning.current = true;
    const request = () =>
      work().then(
        (result) => ({ Code: 0, result }),
        (error: unknown) => ({ Code: -1, Msg: reasonOf(error), result: undefined as Result }),
      );
    const reply = await call.run(request, { loading: '请稍候...', failure: OFFLINE });
    isRunning.current = false;
    if (reply && (!page || page.onTop)) next(reply.result);
  };
}
