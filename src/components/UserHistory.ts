import { compareStructural, makeObservable, observableRef, runInAction } from 'mobx';
import { storage } from '@/globals';
import { bookingUser } from '@/net/bookingUser';
import type { KeyValueStore } from '@/platform/KeyValueStore';

interface HistoryOptions<Entry> {
  /** Each user has a record of his own under it. */
  key: string;
  length: number;
  /** On which side a new one joins the others; else it comes first. */
  newest?: 'first' | 'last';
  /** What is there already stays where it is; else all that holds the same is the same. */
  isSame?: (one: Entry, other: Entry) => boolean;
  store?: Pick<KeyValueStore, 'load' | 'save' | 'remove'>;
}

const plainCopy = <Entry>(entry: Entry) => JSON.parse(JSON.stringify(entry)) as Entry;

/**
 * What whoever acts has chosen or looked for last. When somebody else signs in, that is gone at once, and
 * `load` brings his own.
 */
export class UserHistory<Entry> {
  /** With the key that tells whose these are: none as long as nothing was loaded. */
  private loaded: { key: string; entries: readonly Entry[] } = { key: '', entries: [] };
  private loading?: Promise<void>;

  constructor(private readonly options: HistoryOptions<Entry>) {
    makeObservable<this, 'loaded'>(this, { loaded: observableRef });
  }

  get records() {
    const { key, entries } = this.loaded;
    return key === this.key ? entries : [];
  }

  load() {
    const { key } = this;
    if (key !== this.loaded.key) {
      this.show(key, []);
      this.loading = this.read(key);
    }
    return this.loading;
  }

  /** Nobody has to wait for these: whatever is stored comes first. */
  async add(entry: Entry) {
    const { isSame = compareStructural, length, newest } = this.options;
    // A form goes on changing its own.
    const added = plainCopy(entry);
    await this.load();
    const { entries } = this.loaded;
    if (entries.some((one) => isSame(one, added))) return;
    this.keep(
      newest === 'last' ? [...entries, added].slice(-length) : [added, ...entries].slice(0, length),
    );
  }

  async remove(entry: Entry) {
    await this.load();
    this.keep(this.loaded.entries.filter((one) => one !== entry));
  }

  async clear() {
    await this.load();
    const { key } = this.loaded;
    this.show(key, []);
    void this.store.remove({ key });
  }

  /** Where the record of whoever acts now is kept. */
  private get key() {
    return this.options.key + (bookingUser()?.Account ?? '');
  }

  private get store() {
    return this.options.store ?? storage;
  }

  private async read(key: string) {
    const stored = await this.store.load<Entry[]>({ key }).catch(() => []);
    if (key === this.loaded.key) this.show(key, stored);
  }

  private keep(entries: readonly Entry[]) {
    const { key } = this.loaded;
    this.show(key, entries);
    void this.store.save({ key, data: entries });
  }

  private show(key: string, entries: readonly Entry[]) {
    runInAction(() => (this.loaded = { key, entries }));
  }
}
