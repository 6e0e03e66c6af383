/*
 * Loads articles or travel plans page by page and remembers the search words. The table of kinds
 * pairs each type with its texts, its addresses and a function that fetches. Both of these
 * functions take the same question and return rows and a total in one shape, so the store treats
 * them alike. The list calls back into the store for its pages.
 */
import { makeAutoObservable, runInAction } from 'mobx';
import { countedPage, PagedList } from '@/components/load/PagedList';
import { answerOf } from '@/net/answers';
import { Knowledge } from '@/net/services/Knowledge';
import { session } from '@/net/session';
import { articleCover, articlePage, planCover, planPage } from './addresses';
import type { ArticleTripItem } from './records';
import { articleListGetForMobile } from './requests';

const PAGE_SIZE = 10;

interface Question {
  /** null until something was searched for. */
  Title: string | null;
  /**
   * The number of the page that is asked for, not how many there are: it takes the list's `page`
   * argument.
   */
  PageCount: number;
  PageSize: number;
}

async function fetchArticles(question: Question, signal: AbortSignal) {
  const { Result } = await answerOf(() =>
    articleListGetForMobile({ ...question, ArticleAccessAuthorityIDs: '1' }, signal),
  );
  return { rows: Result.ArticleList, total: Result.RowCount };
}

async function fetchPlans(question: Question, signal: AbortSignal) {
  const request = {
    ...question,
    IsOwnTravelFormula: null,
    UserCode: session.userCode,
    IsPublish: true,
    Effectiveness: true,
  };
  const { Result } = await answerOf(() => Knowledge.getTravelFormulaByCondition(request, signal));
  return { rows: Result.TravelFormulaInfos, total: Result.RowCount };
}

/** What a poster's QR code can lead to, beside the adviser's own page. */
export const kinds = {
  Article: {
    title: '文章列表',
    placeholder: '请输入关键词搜文章',
    none: '你还没在Brisel写文章',
    fetch: fetchArticles,
    page: articlePage,
    cover: articleCover,
  },
  Trip: {
    title: '旅行方案',
    placeholder: '请输入关键词搜方案',
    none: '你还没写旅行方案',
    fetch: fetchPlans,
    page: planPage,
    cover: planCover,
  },
};

/** The agency's articles, or the adviser's own travel plans. */
export class ArticleTripStore {
  readonly Articles = new PagedList<ArticleTripItem>((page, signal) =>
    this.fetchPage(page, signal),
  );
  private Title: string | null = null;
  /** Whether there has ever been a row. */
  private hasAny = false;

  constructor(private readonly type: keyof typeof kinds) {
    // `autoBind` lets a screen hand on `search` by itself as a callback.
    makeAutoObservable<this, 'type'>(this, { type: false, Articles: false }, { autoBind: true });
  }

  /** Nothing was found, and nothing ever before. */
  get hasNone() {
    // After a search without hits `empty` is true, but if rows came earlier `hasAny` is true as
    // well, and the result is false: the user does have something.
    return this.Articles.empty && !this.hasAny;
  }

  search(keywords: string) {
    // Must come before the reload, since `fetchPage` reads the words from here.
    this.Title = keywords;
    void this.Articles.reload();
  }

  private async fetchPage(PageCount: number, signal: AbortSignal) {
    const question = { Title: this.Title, PageCount, PageSize: PAGE_SIZE };
    const { rows, total } = await kinds[this.type].fetch(question, signal);
    // Past an `await` the code is no longer inside an action, so this write needs one of its own.
    // Nothing sets it back to false.
    if (rows?.length) runInAction(() => (this.hasAny = true));
    return countedPage(rows, total, PageCount, PAGE_SIZE);
  }
}
