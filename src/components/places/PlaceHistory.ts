import { makeAutoObservable, observableRef } from 'mobx';
import { session } from '@/net/session';
import type { KeyValueStore } from '@/platform/KeyValueStore';

interface Options<Place> {
  store: Pick<KeyValueStore, 'load' | 'save' | 'remove'>;
  /** Each user has a record of his own under it. */
  key: string;
  length: number;
  /** A place that is there already stays where it is. */
  isSame: (one: Place, other: Place) => boolean;
}

/** The places that were picked last, the newest first. */
export class PlaceHistory<Place> {
  places: readonly Place[] = [];
  private readonly key: string;
  private loaded?: Promise<void>;

  constructor(private readonly options: Options<Place>) {
    this.key = options.key + (session.userCode ?? '');
    makeAutoObservable<this, 'options' | 'key' | 'loaded'>(
      this,
      { places: observableRef, options: false, key: false, loaded: false },
      { autoBind: true },
    );
  }

  load() {
    return (this.loaded ??= this.read());
  }

  /** Nobody has to wait for these: whatever is stored comes first. */
  async add(place: Place) {
    await this.load();
    const { isSame, length } = this.options;
    if (this.places.some((one) => isSame(one, place))) return;
    this.keep([place, ...this.places].slice(0, length));
  }

  async remove(place: Place) {
    await this.load();
    this.keep(this.places.filter((one) => one !== place));
  }

  async clear() {
    await this.load();
    this.show([]);
    void this.options.store.remove({ key: this.key });
  }

  private async read() {
    const stored = await this.options.store.load<Place[]>({ key: this.key }).catch(() => []);
    this.show(stored);
  }

  private keep(places: readonly Place[]) {
    this.show(places);
    void this.options.store.save({ key: this.key, data: places });
  }

  private show(places: readonly Place[]) {
    this.places = places;
  }
}
