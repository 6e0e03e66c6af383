/** The part of the platform's persistent store that is used here. */
export interface Backend {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  getAllKeys(): Promise<readonly string[]>;
}

interface Options {
  backend: Backend;
  /** Separates the records of several stores on one back end. */
  name: string;
  capacity: number;
  /** For records saved without a lifetime of their own; null: they never expire. */
  lifetimeMs: number | null;
  /** Records that never give way to others. */
  keep?: readonly string[];
}

interface Entry {
  /** The value as JSON text, so that every caller gets a copy of its own. */
  json: string;
  expires: number | null;
  isUnsaved?: boolean;
}

interface SaveArguments {
  key: string;
  rawData?: unknown;
  data?: unknown;
  /** Lifetime in milliseconds from now; null: for good. */
  expires?: number | null;
}

/** Sorts the records that never expire behind all others. */
const FOR_GOOD = Number.MAX_VALUE;

const isOver = ({ expires }: Entry) => expires !== null && expires < Date.now();

/** Records under text keys that survive restarts and expire. */
export class KeyValueStore {
  /** Every store of the app. */
  static readonly all: KeyValueStore[] = [];
  private readonly memory = new Map<string, Entry | 'removed'>();
  /** The last operation under way on each key: the back end gets them in the order of the calls. */
  private readonly pending = new Map<string, Promise<unknown>>();
  /** Expiry by key; undefined until somebody has to know it. */
  private stored?: Promise<Map<string, number | null | undefined>>;

  constructor(private readonly options: Options) {
    KeyValueStore.all.push(this);
  }

  /**
   * Answers a copy of the value; fails when there is none or its time is over. `anew` reads past the memory,
   * what another tab may have written.
   */
  async load<Value = unknown>({ key, anew }: { key: string; anew?: boolean }): Promise<Value> {
    if (anew) await this.forgetCopy(key);
    let entry = this.memory.get(key);
    if (!entry) {
      const read = await this.inTurn(key, () => this.read(key));
      // A save or a removal that came while reading is newer than what was read.
      entry = this.memory.get(key) ?? read;
      if (entry && entry !== 'removed') this.memory.set(key, entry);
    }
    if (!entry || entry === 'removed' || isOver(entry)) throw new Error(`No record ${key}`);
    return JSON.parse(entry.json) as Value;
  }

  /** What could not be written stays: only the memory has it. */
  private async forgetCopy(key: string) {
    await this.pending.get(key)?.catch(() => undefined);
    const entry = this.memory.get(key);
    if (entry !== 'removed' && !entry?.isUnsaved) this.memory.delete(key);
  }

  async save({ key, rawData, data = rawData, expires = this.options.lifetimeMs }: SaveArguments) {
    const entry: Entry = {
      json: JSON.stringify(data ?? null),
      expires: expires === null ? null : Date.now() + expires,
    };
    this.memory.set(key, entry);
    await this.inTurn(key, () =>
      this.options.backend.setItem(this.address(key), JSON.stringify([entry.expires, entry.json])),
    ).catch(() => {
      // What is in memory goes on serving this run.
      entry.isUnsaved = true;
    });
    await this.makeRoom(key, entry.expires);
  }

  async remove({ key }: { key: string }) {
    this.memory.set(key, 'removed');
    await this.inTurn(key, () => this.options.backend.removeItem(this.address(key))).then(
      () => this.memory.get(key) === 'removed' && this.memory.delete(key),
      () => undefined,
    );
    (await this.stored)?.delete(key);
  }

  /** Removes all records but these; fails when others may still be there. */
  async clear(kept: readonly string[]) {
    const others = async () =>
      [...(await this.readKeys()).keys()].filter((key) => !kept.includes(key));
    const unsaved = [...this.memory.keys()].filter((key) => !kept.includes(key));
    const keys = new Set([...(await others()), ...unsaved]);
    await Promise.all([...keys].map((key) => this.remove({ key })));
    if ((await others()).length) throw new Error('Some records could not be removed');
  }

  private address(key: string) {
    return `${this.options.name}:${key}`;
  }

  private inTurn<Result>(key: string, operation: () => Promise<Result>): Promise<Result> {
    const turn = (this.pending.get(key) ?? Promise.resolve()).then(operation, operation);
    this.pending.set(key, turn);
    const done = () => this.pending.get(key) === turn && this.pending.delete(key);
    turn.then(done, done);
    return turn;
  }

  private async read(key: string): Promise<Entry | undefined> {
    const text = await this.options.backend.getItem(this.address(key));
    if (text === null) return undefined;
    const [expires, json] = JSON.parse(text) as [number | null, string];
    return { json, expires };
  }

  /** The stored records with their expiry, as far as it is known without reading them all. */
  private async readKeys() {
    const start = this.address('');
    const keys = await this.options.backend.getAllKeys();
    return new Map<string, number | null | undefined>(
      keys
        .filter((address) => address.startsWith(start))
        .map((address) => [address.slice(start.length), undefined]),
    );
  }

  /** Lets the records go that end first: the expired ones, then the short-lived ones. */
  private async makeRoom(key: string, expires: number | null) {
    this.stored ??= this.readKeys().catch(() => new Map<string, number | null | undefined>());
    const stored = await this.stored;
    if (this.memory.get(key) === 'removed') return;
    stored.set(key, expires);
    const surplus = stored.size - this.options.capacity;
    if (surplus <= 0) return;
    for (const [other, end] of stored)
      if (end === undefined) {
        const entry = await this.read(other).catch(() => undefined);
        stored.set(other, entry ? entry.expires : 0);
      }
    const leaving = [...stored]
      .filter(([other]) => other !== key && !this.options.keep?.includes(other))
      .sort(([, a], [, b]) => (a ?? FOR_GOOD) - (b ?? FOR_GOOD))
      .slice(0, surplus);
    await Promise.all(leaving.map(([other]) => this.remove({ key: other })));
  }
}
