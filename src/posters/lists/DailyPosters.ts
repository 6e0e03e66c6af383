/*
 * Loads the published posters of the selected tab page by page and has the valid, unmade ones made
 * before the page is shown. `choose` reloads the `PagedList`, which calls `fetchPage`; that passes
 * the rows through `makeAll`. `make` orders a single poster through the same `ask`. Validity is
 * judged by `canBeMade`, for the making and for the state shown alike.
 */
import { makeAutoObservable } from 'mobx';
import { GuardedCall, type CallOptions } from '@/components/load/GuardedCall';
import { PagedList } from '@/components/load/PagedList';
import type { Page } from '@/navigation';
import type { StaffAccount } from '@/net/records';
import { UtilFunc } from '@/net/UtilFunc';
import { PosterCategory, type UserPoster } from '../records';
import { userPosterAdd, userPosterBatchCreate } from '../requests';
import { posterPage } from './posterPage';

/**
 * `selectIndex` is a position in this array, so the order here is the order of the tabs.
 */
export const tabs = [
  { title: '航旅早报', category: PosterCategory.morning },
  { title: '航旅晚报', category: PosterCategory.evening },
  { title: '宣传海报', category: PosterCategory.promotion },
  { title: 'Lumbra', category: PosterCategory.Lumbra },
  { title: '同行天地', category: PosterCategory.colleagues },
  { title: '航旅午报', category: PosterCategory.noon },
];

const PAGE_SIZE = 4;

/** Posters can be looked at without being made: nobody waits long for that. */
const making = { failure: '', limitSeconds: 10 };

/**
 * False counts as made too; only null and undefined mean that there is no poster yet.
 */
export const isMade = ({ IsShare }: UserPoster) => IsShare !== null && IsShare !== undefined;

/** Those of earlier days can only be looked at. */
const canBeMade = (poster: UserPoster, now = UtilFunc._getCurrentTime()) =>
  !isMade(poster) && !!poster.EndDate && poster.EndDate > now;

export function stateOf(poster: UserPoster) {
  // Asked first, so a made poster keeps this state after its end date.
  if (isMade(poster)) return '海报已生成';
  return canBeMade(poster) ? '海报可生成' : '海报已过期，无法生成';
}

/** The posters that the back office publishes. Those of today are made for the adviser as they load. */
export class DailyPosters {
  selectIndex = 0;
  loadingText = '正在加载数据...';
  readonly list = new PagedList<UserPoster>((page, signal) => this.fetchPage(page, signal));

  constructor(
    private readonly adviser: StaffAccount,
    private readonly page: Page | null,
  ) {
    makeAutoObservable<this, 'adviser' | 'page'>(
      this,
      { list: false, adviser: false, page: false },
      { autoBind: true },
    );
  }

  choose(index: number) {
    // Must precede the reload, which reads the tab to know the category.
    this.selectIndex = index;
    void this.list.reload();
  }

  /** Answers when the server has made the poster for the adviser, or will not. */
  async make({ ID }: UserPoster) {
    // The reply is not used, and the row in the list is left as it is.
    const wanted = this.order(ID);
    await this.ask(() => userPosterAdd(wanted), {
      ...making,
      change: '生成海报',
      loading: '请稍候...',
    });
  }

  private ask(request: () => Promise<object | null>, options: CallOptions) {
    // A new `GuardedCall` for each request, so a batch under way is not tied to that of another
    // tab.
    return new GuardedCall(this.page).run(request, options);
  }

  private order(PosterID: number) {
    const { UserCode, PersonCode } = this.adviser;
    return { UserCode, StaffCode: PersonCode, PosterID };
  }

  private async fetchPage(PageCount: number, signal: AbortSignal) {
    const { UserCode } = this.adviser;
    const PosterCategoryID = tabs[this.selectIndex]!.category;
    const question = { UserCode, PosterCategoryID, PageSize: PAGE_SIZE, PageCount };
    const { rows, complete } = await posterPage(question, signal);
    return { rows: await this.makeAll(rows), complete };
  }

  /** Answers the posters as they are then. */
  private async makeAll(posters: readonly UserPoster[]) {
    // One moment for the whole page: it decides what is still valid and becomes the creation time
    // of what is made.
    const now = UtilFunc._getCurrentTime();
    const wanted = posters.filter((poster) => canBeMade(poster, now));
    if (!wanted.length) return posters;
    this.tellMaking();
    const UserPosters = wanted.map(({ ID }) => this.order(ID));
    const reply = await this.ask(() => userPosterBatchCreate({ UserPosters }), making);
    // Nothing was made, so the rows are shown as they came.
    if (!reply) return posters;
    // False is enough for `isMade`.
    const made = { IsShare: false, UserPosterCreateDate: now };
    // `includes` compares the objects themselves, which `filter` passed on uncopied. Of posters 1
    // to 4 with 1 and 4 wanted, those two are replaced by copies and the order stays.
    return posters.map((poster) => (wanted.includes(poster) ? { ...poster, ...made } : poster));
  }

  private tellMaking() {
    this.loadingText = '最新海报正在生成中';
  }
}
