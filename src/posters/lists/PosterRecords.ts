import { makeAutoObservable } from 'mobx';
import { PagedList } from '@/components/load/PagedList';
import { PosterCategory, type UserPoster } from '../records';
import { posterPage } from './posterPage';

const PAGE_SIZE = 5;

/** The posters that an adviser has made. */
export class PosterRecords {
  readonly list = new PagedList<UserPoster>((page, signal) => this.fetchPage(page, signal));
  /** How they were sorted last: newest first, or oldest first. Until then they stand as they came. */
  SortByCreate = false;

  constructor(private readonly userCode = '') {
    makeAutoObservable<this, 'userCode'>(
      this,
      { list: false, userCode: false },
      { autoBind: true },
    );
  }

  /** Sorts what is there the other way round; what comes later follows below. */
  toggleSort() {
    this.SortByCreate = !this.SortByCreate;
    const direction = this.SortByCreate ? -1 : 1;
    const timeOf = ({ CreateDate = '' }: UserPoster) => CreateDate;
    this.list.edit((rows) =>
      [...rows].sort((a, b) => direction * timeOf(a).localeCompare(timeOf(b))),
    );
  }

  private fetchPage(PageCount: number, signal: AbortSignal) {
    const { userCode: UserCode } = this;
    const question = {
      UserCode,
      PosterUserCode: UserCode,
      PosterCategoryID: PosterCategory.own,
      PageSize: PAGE_SIZE,
      PageCount,
    };
    return posterPage(question, signal);
  }
}
