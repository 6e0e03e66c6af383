import { makeAutoObservable } from 'mobx';
import { onlyOnce } from '@/components/load/onlyOnce';
import { PagedList, type RowPage } from '@/components/load/PagedList';
import { downloadsOf, type MusicDownloads } from './MusicDownloads';
import { fetchSongs, type Song } from './songs';

/** The genres by which music is found. */
export const musicType = [
  { ID: 195, Name: '流行' },
  { ID: 196, Name: '古典' },
  { ID: 197, Name: '摇滚' },
  { ID: 198, Name: '激昂' },
];

/** The library, as far as it has what the adviser is looking for. */
export class MusicListStore {
  content = '';
  /** The genres that are wanted; none for all. */
  labelID?: number[] = undefined;
  readonly downloads: MusicDownloads;
  readonly list = new PagedList<Song>((page, signal) => this.fetchPage(page, signal));
  /** The reading of earlier downloads, once it has begun. */
  records?: Promise<void> = undefined;

  constructor(UserCode?: string) {
    this.downloads = downloadsOf(UserCode);
    makeAutoObservable(this, { downloads: false, list: false, records: false }, { autoBind: true });
  }

  search(content: string) {
    this.content = content;
    void this.list.reload();
  }

  /** All of them without a genre. */
  showGenre(ID?: number) {
    this.labelID = ID === undefined ? undefined : [ID];
    void this.list.reload();
  }

  private async fetchPage(page: number, signal: AbortSignal): Promise<RowPage<Song>> {
    // Read once; what has failed is tried again with the next page.
    this.records ??= this.downloads.read().catch(() => (this.records = undefined));
    const { rows, complete } = await fetchSongs(page, signal, this.content, this.labelID);
    const held = page === 1 ? [] : this.list.rows;
    // The list of songs has to allow for doubles, the library has none.
    const all = onlyOnce([...held, ...rows], ({ ID }) => String(ID));
    return { rows: all.slice(held.length), complete };
  }
}
