/*
 * Runs the store against a back end in memory whose operations can be held up, reordered in time
 * against the callers or made to fail. Several stores opened on one back end stand for restarts
 * and for browser tabs, since they share the written texts but not their memory. The cases cover
 * expiry, copies, the order of operations on a key, making room, clearing and reading anew.
 */
import { KeyValueStore, type Backend } from './KeyValueStore';

const DAY = 24 * 60 * 60 * 1000;

/** A back end that can be held up, as a slow phone does. */
class SlowBackend implements Backend {
  readonly texts = new Map<string, string>();
  /**
   * Writes and removals in the order in which they took effect, not in which they were asked for;
   * reads leave no trace here.
   */
  readonly order: string[] = [];
  private waiting: (() => void)[] = [];
  held = false;

  /**
   * While held, the operation itself is put off, not just its answer: a read that waits sees the
   * texts as they are at the release.
   */
  private turn<Result>(operation: () => Result): Promise<Result> {
    if (!this.held) return Promise.resolve().then(operation);
    return new Promise((resolve) => this.waiting.push(() => resolve(operation())));
  }

  release() {
    // Comes first, so that operations queued in the store behind the released ones run without a
    // second release.
    this.held = false;
    this.waiting.splice(0).forEach((go) => go());
  }

  getItem = (key: string) => this.turn(() => this.texts.get(key) ?? null);
  setItem = (key: string, text: string) =>
    this.turn(() => {
      this.order.push(`set ${key}`);
      this.texts.set(key, text);
    });
  removeItem = (key: string) =>
    this.turn(() => {
      this.order.push(`remove ${key}`);
      this.texts.delete(key);
    });
  getAllKeys = () => this.turn(() => [...this.texts.keys()]);
}

/**
 * Each call starts with an empty memory, so a first load has to go to the back end.
 */
const open = (backend: Backend, options = {}) =>
  new KeyValueStore({ backend, name: 'test', capacity: 1000, lifetimeMs: 180 * DAY, ...options });

// Runs after a failed test too, so that faked time can't leak into the next one.
afterEach(() => jest.useRealTimers());

test.each([
  ['FIRSTKEY', 'noFirst'],
  ['OPENPUSH', true],
  ['__proto__', { of: ['any', 1, null] }],
  ['constructor', 0],
  ['{"query":"上海"}', []],
])('%s comes back as it was after a restart', async (key, value) => {
  const backend = new SlowBackend();
  await open(backend).save({ key, data: value });
  await expect(open(backend).load({ key })).resolves.toEqual(value);
});

test('a record ends with its lifetime, which a new save starts anew', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  const store = open(new SlowBackend());
  await store.save({ key: 'setting', rawData: 1 });
  await store.save({ key: 'cache', rawData: 2, expires: DAY });
  await store.save({ key: 'for good', rawData: 3, expires: null });

  jest.setSystemTime(Date.now() + 2 * DAY);
  await expect(store.load({ key: 'cache' })).rejects.toThrow();
  await expect(store.load({ key: 'setting' })).resolves.toBe(1);
  // Saved on day 2, the record now lasts until day 182: it is still there on day 181, when its
  // first lifetime would have been over, and gone on day 183.
  await store.save({ key: 'setting', rawData: 1 });

  jest.setSystemTime(Date.now() + 179 * DAY);
  await expect(store.load({ key: 'setting' })).resolves.toBe(1);
  jest.setSystemTime(Date.now() + 2 * DAY);
  await expect(store.load({ key: 'setting' })).rejects.toThrow();
  await expect(store.load({ key: 'for good' })).resolves.toBe(3);
});

test('callers get copies: what one does to a list, no other sees', async () => {
  const store = open(new SlowBackend());
  const list = ['a'];
  await store.save({ key: 'list', data: list });
  // The store holds JSON text, made while saving and parsed for each load, so neither this push
  // nor the one below reaches it.
  list.push('b');
  const loaded = await store.load<string[]>({ key: 'list' });
  loaded.push('c');
  await expect(store.load({ key: 'list' })).resolves.toEqual(['a']);
});

test('a load sees the save and the removal before it, however slow the back end is', async () => {
  const backend = new SlowBackend();
  await open(backend).save({ key: 'account', data: 'old' });
  const store = open(backend);

  backend.held = true;
  // Nothing is in memory yet, so this load waits for the back end, while the later ones are
  // answered from what the save and the removal leave in memory at once.
  const early = store.load({ key: 'account' });
  void store.save({ key: 'account', data: 'new' });
  await expect(store.load({ key: 'account' })).resolves.toBe('new');
  void store.remove({ key: 'account' });
  await expect(store.load({ key: 'account' })).rejects.toThrow();
  void store.save({ key: 'account', data: 'newest' });
  backend.release();

  // The held read finds "old", but the store prefers what came into memory meanwhile.
  await expect(early).resolves.toBe('newest');
  // The early load settles before the writes queued behind it; this lets them finish before
  // another store reads the back end.
  await new Promise(setImmediate);
  await expect(open(backend).load({ key: 'account' })).resolves.toBe('newest');
  // Leaves out the first write, which prepared the record.
  expect(backend.order.slice(1)).toEqual([
    'set test:account',
    'remove test:account',
    'set test:account',
  ]);
});

test('when full, the expired and short-lived go first and the session never', async () => {
  const backend = new SlowBackend();
  // The session ends after a second, sooner than all but the expired record, so only `keep` saves
  // it from going.
  const options = { capacity: 4, keep: ['session'] };
  const store = open(backend, options);
  await store.save({ key: 'session', data: 1, expires: 1000 });
  await store.save({ key: 'gone', data: 1, expires: -1 });
  await store.save({ key: 'history', data: 1 });
  await store.save({ key: 'cache', data: 1, expires: DAY });

  // The store counts what is there after a restart, too.
  const restarted = open(backend, options);
  // Makes five records for four places: "gone" leaves, having expired already. The next save
  // pushes out "cache", whose day ends before the 180 of "history".
  await restarted.save({ key: 'one', data: 1 });
  await restarted.save({ key: 'two', data: 1 });
  expect([...backend.texts.keys()]).toEqual(
    ['session', 'history', 'one', 'two'].map((key) => `test:${key}`),
  );
  await expect(restarted.load({ key: 'cache' })).rejects.toThrow();
});

test('clearing leaves only what is named, and tells when something else stays', async () => {
  const backend = new SlowBackend();
  const store = open(backend);
  await open(backend).save({ key: 'of the last run', data: 1 });
  await store.save({ key: 'language', data: 'en_US' });
  backend.held = true;
  // The back end lists its keys before this write takes effect, so clearing knows the record only
  // from memory; its removal then waits for the write.
  void store.save({ key: 'under way', data: 1 });
  const cleared = store.clear(['language']);
  backend.release();
  await cleared;
  expect([...backend.texts.keys()]).toEqual(['test:language']);

  await store.save({ key: 'stuck', data: 1 });
  // A single removal swallows this failure; clearing notices it by listing the keys once more.
  backend.removeItem = () => Promise.reject(new Error('The disk is full'));
  await expect(store.clear(['language'])).rejects.toThrow();
});

test('tabs that read anew see what the others have written, and never lose what they wrote themselves', async () => {
  const backend = new SlowBackend();
  const [one, other] = [open(backend), open(backend)];
  await one.save({ key: 'orders', data: ['A'] });
  await expect(other.load({ key: 'orders' })).resolves.toEqual(['A']);
  await one.save({ key: 'orders', data: ['A', 'B'] });
  await expect(other.load({ key: 'orders' })).resolves.toEqual(['A']);
  await expect(other.load({ key: 'orders', anew: true })).resolves.toEqual(['A', 'B']);
  await one.remove({ key: 'orders' });
  await expect(other.load({ key: 'orders', anew: true })).rejects.toThrow();

  // Still under way, and then on a full disk: only the memory has it.
  backend.held = true;
  const saved = other.save({ key: 'orders', data: ['C'] });
  // Waits for the write under way on this key before it drops the copy in memory and reads.
  const read = other.load({ key: 'orders', anew: true });
  backend.release();
  await expect(read).resolves.toEqual(['C']);
  await saved;
  backend.setItem = () => Promise.reject(new Error('The disk is full'));
  // Doesn't fail, but marks the entry as unsaved, so that reading anew keeps it; the back end
  // still has only C.
  await other.save({ key: 'orders', data: ['C', 'D'] });
  await expect(other.load({ key: 'orders', anew: true })).resolves.toEqual(['C', 'D']);
});
