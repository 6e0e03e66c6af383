import { AsyncLocalStorage, AsyncResource } from 'node:async_hooks';
import * as mobx from 'mobx';
import * as crypto from '@/net/crypto';

/**
 * For tests: a device on which the app is closed, started anew and opened in further tabs while it waits for
 * the agency. Time passes only when a test lets it.
 */

/** Which run of the app something belongs to, through all that it waits for. */
const runs = new AsyncLocalStorage<AppRun>();
const never = () => new Promise<never>(() => undefined);

/** Requests that the agency is about to answer. */
let underWay = 0;

/** Until all that was asked is answered, and what follows from it is done. */
async function quiet() {
  for (let rounds = 0; rounds < 4; rounds++) {
    await new Promise(setImmediate);
    if (underWay) rounds = 0;
  }
}

/** In seconds. Whatever is to happen within one step begins without the answers of what came before it. */
export async function pass(seconds: number, step = 1) {
  await quiet();
  for (let left = seconds; left > 0; left -= step) {
    jest.advanceTimersByTime(Math.min(step, left) * 1000);
    await quiet();
  }
}

/** For an agency that is told to take its time: nobody waits for that in earnest. */
export async function takeTime(milliseconds: number) {
  underWay -= 1;
  await new Promise((resolve) => setTimeout(resolve, milliseconds));
  underWay += 1;
}

/** Lets all further runs have their own timers, locks and line. */
export function fakeWorld() {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'performance'] });
  const { setTimeout: start, fetch: send } = globalThis;
  const later = (work: () => void, milliseconds: number) => {
    const run = runs.getStore();
    return start(
      AsyncResource.bind(() => !run?.isClosed && work()),
      milliseconds,
    );
  };
  globalThis.setTimeout = later as typeof setTimeout;
  globalThis.fetch = async (address, init) =>
    runs.getStore()?.fetch(send, address as string, init) ?? send(address, init);
  const request = (name: string, work: () => Promise<unknown>) => {
    const run = runs.getStore()!;
    return run.device.lock(name, run, work);
  };
  const value = { locks: { request } };
  Object.defineProperty(globalThis, 'navigator', { value, configurable: true });
}

interface Turn {
  run: AppRun;
  start: () => void;
}

export class Device {
  /** What the app has stored. */
  readonly texts = new Map<string, string>();
  readonly runs: AppRun[] = [];
  isOffline = false;
  /** Hears of everything that is asked for. */
  onRequest?: (request: string) => void;
  private readonly turns = new Map<string, Turn[]>();

  /** As browsers have it: a tab that closes gives back what it holds. */
  lock(name: string, run: AppRun, work: () => Promise<unknown>) {
    return new Promise((resolve, reject) => {
      const end = () => !run.isClosed && this.endTurn(name, turn);
      const start = () => void work().then(resolve, reject).finally(end);
      const turn = { run, start: AsyncResource.bind(start) };
      const waiting = this.turns.get(name) ?? [];
      this.turns.set(name, [...waiting, turn]);
      if (!waiting.length) start();
    });
  }

  private endTurn(name: string, ended: Turn) {
    const turns = this.turns.get(name)!;
    const left = turns.filter((one) => one !== ended);
    this.turns.set(name, left);
    if (turns[0] === ended) left[0]?.start();
  }

  /** The tabs that are left take the turns of one that has closed. */
  giveUp(run: AppRun) {
    for (const [name, turns] of this.turns)
      for (const turn of turns) if (turn.run === run) this.endTurn(name, turn);
  }
}

/** One run of the app, in a tab of its own: it has its own memory, and the store that all tabs share. */
export class AppRun<Modules = unknown> {
  isClosed = false;
  readonly modules: Modules;

  constructor(
    readonly device: Device,
    /** Loads what a test needs of the app. */
    load: () => Modules,
  ) {
    const { texts } = device;
    jest.resetModules();
    // These remember nothing, and take long to load.
    jest.doMock('mobx', () => mobx);
    jest.doMock('@/net/crypto', () => crypto);
    jest.doMock('@react-native-async-storage/async-storage', () => ({
      getItem: async (key: string) => texts.get(key) ?? null,
      setItem: async (key: string, text: string) => void texts.set(key, text),
      removeItem: async (key: string) => void texts.delete(key),
      getAllKeys: async () => [...texts.keys()],
    }));
    jest.doMock('@/platform/tabs', () => jest.requireActual('@/platform/tabs.web'));
    this.modules = this.do(load);
    device.runs.push(this);
  }

  do<Result>(work: () => Result) {
    return runs.run(this, work);
  }

  /** From now on no answer reaches it, and no time passes for it. What it was writing down is written. */
  close() {
    this.isClosed = true;
    setImmediate(() => this.device.giveUp(this));
  }

  /** The agency goes on with a request of which nobody waits for the answer. */
  async fetch(send: typeof fetch, address: string, { signal, ...init }: RequestInit = {}) {
    if (this.device.isOffline) throw new TypeError('Failed to fetch');
    underWay += 1;
    const answer = send(address, init)
      .then(async (reply) => new Response(await reply.arrayBuffer(), reply))
      .finally(() => (underWay -= 1));
    this.device.onRequest?.(address + JSON.stringify(init.body));
    const ended = new Promise<never>((_, reject) =>
      signal?.addEventListener('abort', () => reject(new Error('Ended'))),
    );
    return Promise.race([answer, ended]).finally(() => (this.isClosed ? never() : undefined));
  }
}

export const currentRun = () => runs.getStore();
