import { travelPlans } from '../data/travelPlans';
import { anything, flag, list, oneOf, optional, text, whole } from '../fields';
import { rest, type Methods } from '../method';
import { noticesFor } from '../orders/notices';
import { isoTime } from '../orders/bookedOrder';
import { page } from '../paging';

/** The only notices that the app shows: those about orders in approval. */
const approvals = { RecipientUserCode: text, BusinessTypeID: oneOf(109), MsgTypeID: oneOf(13) };

export const Knowledge: Methods = {
  MsgCountGet: rest(approvals, ({ RecipientUserCode }, { data }) => {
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
      const notices = noticesFor(RecipientUserCode, data);
      return { MessageList: page(notices, PageSize, PageIndex), RowCount: notices.length };
    },
  ),

  MsgListSetRead: rest({ IDs: list(whole) }, ({ IDs }, { data }) => {
    for (const id of IDs) if (!data.readNotices.has(id)) data.readNotices.set(id, isoTime());
  }),

  TravelFormulaByCondition: rest(
    {
      Title: optional(text),
      UserCode: optional(text),
      PageSize: whole,
      PageCount: optional(whole),
      IsOwnTravelFormula: optional(anything),
    },
    ({ Title, UserCode, PageSize, PageCount }) => {
      const found = travelPlans().filter(
        (plan) =>
          (!UserCode || plan.UserCode === UserCode) && (!Title || plan.Title.includes(Title)),
      );
      return { TravelFormulaInfos: page(found, PageSize, PageCount), RowCount: found.length };
    },
  ),
};
