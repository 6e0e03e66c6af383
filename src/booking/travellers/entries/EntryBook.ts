import { CHANGE_SECONDS, shared, sure } from '@/components/load/Change';
import { Creation } from '@/components/load/Creation';
import { changeOrFail } from '@/net/answers';

/** What an account keeps at the server for its orders: delivery addresses, invoice titles. */
export interface EntryBook<Entry extends object> {
  /** What it keeps, and for whom. */
  name: string;
  load: (signal?: AbortSignal) => Promise<Entry[]>;
  /** Empty for a new one. */
  keyOf: (entry: Entry) => string | number;
  /** What a form says of it: entries with the same texts are one to people. */
  textsOf: (entry: Entry) => readonly (string | null | undefined)[];
  /** Both answer null when no answer came. */
  add: (entry: Entry, signal: AbortSignal) => Promise<object | null>;
  change: (entry: Entry, signal: AbortSignal) => Promise<object | null>;
}

/** Stores what one form holds, in as many attempts as it takes: a new entry is added only once. */
export class EntrySaving<Entry extends object> {
  private readonly addition: Creation<Entry, Entry>;

  constructor(
    private readonly book: EntryBook<Entry>,
    /** What was there before: a new entry is none of them, however much it is like one. */
    known: readonly Entry[] = [],
  ) {
    const knownKeys = new Set(known.map(book.keyOf));
    this.addition = new Creation(
      async (entry) => {
        // The user may have left the same form, tired of waiting, while it is still on its way.
        await shared(`${book.name} ${book.textsOf(entry).join('\n')}`, () =>
          changeOrFail((signal) => book.add(entry, signal), CHANGE_SECONDS),
        );
        return entry;
      },
      (entry) => this.find(entry, (key) => !knownKeys.has(key)),
    );
  }

  /** Fails unless all of it is stored. Answers the entry as it is from now on. */
  async run(entry: Entry): Promise<Entry> {
    if (this.book.keyOf(entry)) return this.change(entry);
    const { made, from } = await this.addition.run(entry);
    return this.isSame(from, entry) ? made : this.change({ ...made, ...entry });
  }

  private async change(entry: Entry) {
    const { keyOf, change } = this.book;
    await changeOrFail(() =>
      sure(
        (signal) => change(entry, signal),
        () => this.find(entry, (key) => key === keyOf(entry)),
      ),
    );
    return entry;
  }

  private async find(entry: Entry, isMeant: (key: string | number) => boolean) {
    const { load, keyOf } = this.book;
    return (await load()).find((one) => isMeant(keyOf(one)) && this.isSame(one, entry));
  }

  private isSame(one: Entry, other: Entry) {
    // Servers may cut the blanks at the ends.
    const said = (entry: Entry) => this.book.textsOf(entry).map((text) => text?.trim() ?? '');
    return said(one).join('\n') === said(other).join('\n');
  }
}
