/*
 * Serves the reading matter of the app: notices about approvals, articles and travel plans. The
 * list methods share one pattern: filter everything first, count it for RowCount, then cut out one
 * page. The notices are worked out from the data by noticesFor, while the times of reading are
 * kept in data.readNotices, which MsgListSetRead fills.
 */
import { articles } from '../data/articles';
import { finder } from '../data/search';
import { isEffective, travelPlans } from '../data/travelPlans';
import { isoTime } from '../dates';
import { flag, list, oneOf, optional, text, whole } from '../fields';
import { rest, type Methods } from '../method';
import { noticesFor } from '../orders/notices';
import { page } from '../paging';

/** The only notices that the app shows: those about orders in approval. */
const approvals = { RecipientUserCode: text, BusinessTypeID: oneOf(109), MsgTypeID: oneOf(13) };

export const Knowledge: Methods = {
  MsgCountGet: rest(approvals, ({ RecipientUserCode }, { data }) => {
    // A notice without ReadDate is unread. Only the first unread one gives its content; when all
    // are read, the count is 0 and the list is empty.
    const unread = noticesFor(RecipientUserCode, data).filter(({ ReadDate }) => !ReadDate);
    return {
      MsgTotalCount: unread.length,
      MsgCountInfos: unread.slice(0, 1).map(({ Content }) => ({ LastestContent: Content })),
    };
  }),

  MsgListGet: rest(
    {
      ...approvals,
      CompanyCode: optional(text),
      StatusID: optional(whole),
      Effectiveness: optional(flag),
      PageIndex: whole,
      PageSize: whole,
    },
    ({ RecipientUserCode, PageIndex, PageSize }, { data }) => {
      // RowCount is taken before paging, so the app can tell how many pages there are.
      const notices = noticesFor(RecipientUserCode, data);
      return { MessageList: page(notices, PageSize, PageIndex), RowCount: notices.length };
    },
  ),

  MsgListSetRead: rest({ IDs: list(whole) }, ({ IDs }, { data }) => {
    // An id that is already there keeps the time of its first reading, so sending the same list
    // again changes nothing.
    for (const id of IDs) if (!data.readNotices.has(id)) data.readNotices.set(id, isoTime());
  }),

  /** Articles that everybody may read. */
  ArticleListGetForMobile: rest(
    {
      Title: optional(text),
      ArticleAccessAuthorityIDs: oneOf('1'),
      PageCount: whole,
      PageSize: whole,
    },
    ({ Title, PageCount, PageSize }) => {
      const isMeant = finder(Title);
      const found = articles().filter((article) => isMeant(article.Title));
      // The rest pattern drops author and text, so lists carry neither.
      return {
        RowCount: found.length,
        ArticleList: page(found, PageSize, PageCount).map(
          ({ author: _author, text: _text, ...article }) => article,
        ),
      };
    },
  ),

  TravelFormulaByCondition: rest(
    {
      Title: optional(text),
      UserCode: optional(text),
      PageSize: whole,
      PageCount: optional(whole),
      IsOwnTravelFormula: optional(flag),
      IsPublish: optional(flag),
      Effectiveness: optional(flag),
    },
    ({ Title, UserCode, PageSize, PageCount, IsPublish, Effectiveness }) => {
      const isMeant = finder(Title);
      // Filters are compared with undefined rather than tested for truth, because false is a
      // condition too: IsPublish false finds the unpublished plans, while leaving it out finds
      // both kinds.
      const found = travelPlans().filter(
        (plan) =>
          isMeant(plan.Title) &&
          (UserCode === undefined || plan.UserCode === UserCode) &&
          (IsPublish === undefined || plan.IsPublish === IsPublish) &&
          (Effectiveness === undefined || isEffective(plan) === Effectiveness),
      );
      return { TravelFormulaInfos: page(found, PageSize, PageCount), RowCount: found.length };
    },
  ),
};
