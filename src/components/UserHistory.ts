import { compareStructural, makeObservable, observableRef, runInAction } from 'mobx';
import { storage } from '@/globals';
import { bookingUser } from '@/net/bookingUser';
import type { KeyValueStore } from '@/platform/KeyValueStore';

export interface HistoryOptions<Entry> {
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
  private loaded: readonly Entry[] = [];
  /** Whose these are. */
  private key?: string;
  private loading?: Promise<void>;

  constructor(private readonly options: HistoryOptions<Entry>) {
    makeObservable<this, 'loaded'>(this, { loaded: observableRef });
  }

  get records() {
    return this.key === this.ownKey ? this.loaded : [];
  }

  load() {
    const key = this.ownKey;
    if (key !== this.key) {
      this.key = key;
      this.show([]);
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
    if (this.records.some((one) => isSame(one, added))) return;
    this.keep(
      newest === 'last'
        ? [...this.records, added].slice(-length)
        : [added, ...this.records].slice(0, length),
    );
  }

  async remove(entry: Entry) {
    await this.load();
    this.keep(this.records.filter((one) => one !== entry));
  }

  async clear() {
    await this.load();
    this.show([]);
    void this.store.remove({ key: this.key! });
  }

  private get ownKey() {
    return this.options.key + (bookingUser()?.Account ?? '');
  }

  private get store() {
    return this.options.store ?? storage;
  }

  private async read(key: string) {
    const stored = await this.store.load<Entry[]>({ key }).catch(() => []);
    if (key === this.key) this.show(stored);
  }

  private keep(records: readonly Entry[]) {
    this.show(records);
    void this.store.save({ key: this.key!, data: records });
  }

  private show(records: readonly Entry[]) {
    runInAction(() => (this.loaded = records));
  }
}
