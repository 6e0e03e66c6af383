import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { readTime } from '@/i18n/times';
import { answerOf } from '@/net/answers';
import type { StaffAccount } from '@/net/records';
import { adviserCodes } from '../adviserCodes';
import { filmList, type FilmQuestion } from '../filmList';
import { fetchHotLabels } from '../hotLabels';
import type { FilmFolder, VideoListItem } from '../records';
import { folderByLoginUserCode } from '../requests';
import { FilmFilter } from './FilmFilter';

/** So many have a place in the banner. */
const FOLDERS = 3;

/** What the films can be sorted by. */
const sortKeys = {
  SortByCreate: ({ UploadDate }: VideoListItem) => readTime(UploadDate)?.valueOf() ?? 0,
  SortByPlayCount: ({ PlayCount = 0 }: VideoListItem) => PlayCount,
};
export type Sort = keyof typeof sortKeys;

/** The films of the training academy that an adviser may watch. */
export class VideoListStore {
  readonly list = filmList(() => {
    this.loadHeader();
    return this.question;
  });
  readonly filter = new FilmFilter();
  folderList: readonly FilmFolder[] = [];
  /** What was searched for last; null until something was. */
  private Title: string | null = null;
  /** Whether the filter counts. */
  screen = false;
  /** Whether its drawer is open. */
  isFiltering = false;
  /** Whether they were sorted from the newest or most played on. */
  SortByCreate = false;
  SortByPlayCount = false;

  constructor(private readonly adviser: StaffAccount) {
    makeAutoObservable<this, 'adviser'>(
      this,
      { list: false, filter: false, folderList: observableRef, adviser: false },
      { autoBind: true },
    );
  }

  load() {
    void this.list.reload();
  }

  /** What did not come with earlier films may come with these. */
  private loadHeader() {
    if (!this.filter.hotLabel.length) void this.getHotLabel();
    if (!this.folderList.length) void this.getFolderID();
  }

  /** The place of the label that is shown as chosen: 0 for all films, -1 for none. */
  get shownLabel() {
    if (!this.screen) return 0;
    const label = this.filter.chosenOf('hotLabel');
    return label === undefined ? -1 : label + 1;
  }

  search(keywords: string) {
    this.Title = keywords;
    void this.list.reload();
  }

  /** Chooses a label; 0 stands for all films, whatever else is chosen. */
  showLabel(place: number) {
    if (place) this.filter.toggle('hotLabel', place - 1);
    else this.filter.giveUp('hotLabel');
    this.filterBy(place > 0);
  }

  showFilter(isFiltering = true) {
    this.isFiltering = isFiltering;
  }

  applyFilter() {
    this.filterBy(true);
  }

  setAlldata() {
    this.filter.clear();
    this.filterBy(false);
  }

  /** Sorts what is there the other way round; what comes later follows below. */
  toggleSort(sort: Sort) {
    this[sort] = !this[sort];
    const direction = this[sort] ? -1 : 1;
    const keyOf = sortKeys[sort];
    this.list.edit((films) => [...films].sort((a, b) => direction * (keyOf(a) - keyOf(b))));
  }

  /** After it was deleted: the others may stand on other pages now, but keep the order that the adviser sees. */
  async remove({ ID: gone }: VideoListItem) {
    this.list.edit((films) => films.filter(({ ID }) => ID !== gone));
    const places = new Map(this.list.rows.map(({ ID }, place) => [ID, place]));
    const placeOf = ({ ID }: VideoListItem) => places.get(ID) ?? places.size;
    await this.list.renew();
    this.list.edit((films) => [...films].sort((a, b) => placeOf(a) - placeOf(b)));
  }

  private filterBy(counts: boolean) {
    this.screen = counts;
    this.isFiltering = false;
    void this.list.reload();
  }

  private get question(): FilmQuestion {
    return {
      ...adviserCodes(this.adviser),
      Title: this.Title,
      IsPublish: null,
      IsLoginUserFavorite: false,
      IsOwnVideo: null,
      ...(this.screen && this.filter.conditions),
    };
  }

  /** The library does without these, and without its folders. */
  private async getHotLabel() {
    const labels = await fetchHotLabels().catch(() => []);
    runInAction(() => {
      this.filter.hotLabel = labels;
    });
  }

  private async getFolderID() {
    const { LoginUserCode } = adviserCodes(this.adviser);
    const reply = await answerOf(() =>
      folderByLoginUserCode({ LoginUserCode, PageSize: FOLDERS, PageCount: 1 }),
    ).catch(() => undefined);
    runInAction(() => {
      this.folderList = reply?.FolderList?.slice(0, FOLDERS) ?? [];
    });
  }
}
