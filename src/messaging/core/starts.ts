import { runInAction } from 'mobx';
import { Refused } from '@/net/answers';
import type { IMClient } from './IMClient';
import type { IMServingClient } from './IMServingClient';

/** The user's place was given to another device. Only he himself takes it back. */
export class SignedInElsewhere extends Refused {
  constructor() {
    super('您的账号在另一处登录');
  }
}

/** What whoever asks meanwhile is told. */
export const whyStopped = ({ startError }: IMClient) =>
  startError ?? new Error('Messaging does not run');

/** Whoever asks before the client has started gets a failure, never an empty answer. */
export function servingOf(client: IMClient): IMServingClient {
  if (!client._servingClient) throw whyStopped(client);
  return client._servingClient;
}

/** Does nothing once the client runs another start, or none. */
export type Change = <Result>(change: () => Result) => Result | undefined;

/**
 * For what comes later: the client takes a change only while it still runs the start of now, so
 * that nothing of one user reaches the next. Each start has caches of its own.
 */
export function withinStart(client: IMClient): Change {
  const caches = client._usersMap;
  return (change) => (client._usersMap === caches ? runInAction(change) : undefined);
}

const loads = new WeakMap<object, Map<string, Promise<void>>>();

/** Callers who ask while a load is under way wait for that one. `owner` is what it fills. */
export function loadOnce(owner: object, what: string, load: () => Promise<void>): Promise<void> {
  const running = loads.get(owner) ?? new Map<string, Promise<void>>();
  loads.set(owner, running);
  const loading = running.get(what) ?? load().finally(() => running.delete(what));
  running.set(what, loading);
  return loading;
}

/** What `loadOnce` has under way. */
export const loadUnderWay = (owner: object, what: string) => loads.get(owner)?.get(what);

/** Loads a list whose views watch how far it is. After a failure the next call tries again. */
export function loadWithState<Reply>(
  client: IMClient,
  state: 'userTagsLoadState' | 'guestGroupLoadState',
  ask: (serving: IMServingClient) => Promise<Reply>,
  keep: (reply: Reply) => void,
) {
  return loadOnce(client._usersMap, state, async () => {
    const change = withinStart(client);
    change(() => {
      client[state] = 'loading';
    });
    try {
      const reply = await ask(servingOf(client));
      change(() => {
        keep(reply);
        client[state] = 'loaded';
      });
    } catch (error) {
      change(() => {
        client[state] = 'ready';
      });
      throw error;
    }
  });
}
