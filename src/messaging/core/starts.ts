import { runInAction } from 'mobx';
import type { IMClient } from './IMClient';
import type { IMServingClient } from './IMServingClient';

/** Whoever asks before the client has started gets a failure, never an empty answer. */
export function servingOf(client: IMClient): IMServingClient {
  if (!client._servingClient) throw new Error('Messaging has not started');
  return client._servingClient;
}

/**
 * For answers that come later: the returned function changes the client only while it still runs
 * the start of now, so that nothing of one user reaches the next. Each start has caches of its own.
 */
export function withinStart(client: IMClient) {
  const caches = client._usersMap;
  return (change: () => void) =>
    runInAction(() => {
      if (client._usersMap === caches) change();
    });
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
