import { makeAutoObservable } from 'mobx';
import { Loading } from '../load/Loading';

type Key = string | number;

interface Source<Row> {
  load: (signal: AbortSignal) => Promise<Row[]>;
  keyOf: (row: Row) => Key;
  /** What a search looks through. */
  nameOf: (row: Row) => string;
}

/** A list of which one row can be ticked, or none; a search hides rows but leaves the tick. */
export class SingleChoice<Row extends object> {
  keyWords = '';
  readonly list: Loading<Row[]>;
  /** Shows until the next search, whatever is searched for now. */
  private added: Row | null = null;
  private ticked: Key | null | undefined;

  constructor(
    readonly source: Source<Row>,
    /** The key of what was chosen before; without any the first row is ticked. */
    chosenKey?: Key | null,
  ) {
    this.ticked = chosenKey ?? undefined;
    this.list = new Loading(source.load);
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  get all(): readonly Row[] {
    return this.list.result ?? [];
  }

  get chosen(): Row | null {
    const { all, ticked, source } = this;
    const found = ticked === undefined ? all[0] : all.find((row) => source.keyOf(row) === ticked);
    return found ?? null;
  }

  get shown(): readonly Row[] {
    const { all, added, keyWords, source } = this;
    if (!keyWords.trim()) return all;
    const word = keyWords.toLowerCase();
    return all.filter((row) => row === added || source.nameOf(row).toLowerCase().includes(word));
  }

  /** Changes whenever the list is to be read from its beginning. */
  get view() {
    return `${this.added ? this.source.keyOf(this.added) : ''} ${this.keyWords}`;
  }

  search(keyWords: string) {
    this.keyWords = keyWords;
    this.added = null;
  }

  tick(row: Row) {
    this.ticked = row === this.chosen ? null : this.source.keyOf(row);
  }

  /** Puts a row first and ticks it; where the others did not come it stands alone. */
  add(row: Row) {
    const key = this.source.keyOf(row);
    this.list.result ??= [];
    this.list.edit((rows) => [row, ...rows.filter((one) => this.source.keyOf(one) !== key)]);
    this.added = row;
    this.ticked = key;
  }
}
