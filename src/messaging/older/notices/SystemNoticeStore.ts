import { countedPage, PagedList } from '@/components/load/PagedList';
import { timeInChina } from '@/i18n/times';
import { answerOf } from '@/net/answers';
import { bookingUser } from '@/net/bookingUser';
import { Knowledge, type SystemNotice as Sent } from '@/net/services/Knowledge';
import { log } from '@/platform/log';

const PAGE_SIZE = 15;

/** A notice about an order that needs approval, and whose order that is. */
export interface SystemNotice extends Sent {
  OrderID?: string;
  /** The user code. */
  BookerID?: string;
}

/** Servers write what belongs to a notice between tags, each on one line. */
const tagged = (text: string, tag: string) => new RegExp(`<${tag}>(.+)</${tag}>`).exec(text)?.[1];

export function readNotice(notice: Sent): SystemNotice {
  const data = notice.ContentRawData ?? '';
  return {
    ...notice,
    ReadDate: notice.ReadDate || null,
    Title: tagged(data, 'Title') ?? notice.Title,
    OrderID: tagged(data, 'OrderID'),
    BookerID: tagged(data, 'BookerID'),
  };
}

/** What the agency tells somebody about the orders that he has booked or approves. */
export class SystemNoticeStore {
  readonly user = bookingUser();
  readonly list = new PagedList<SystemNotice>((page, signal) => this.getMsgList(page, signal));

  private async getMsgList(PageIndex: number, signal: AbortSignal) {
    if (!this.user) return { rows: [], complete: true };
    const request = {
      CompanyCode: null,
      RecipientUserCode: this.user.Account,
      StatusID: 1,
      BusinessTypeID: 109,
      MsgTypeID: 13,
      Effectiveness: true,
      PageIndex,
      PageSize: PAGE_SIZE,
    };
    const { Result } = await answerOf(() => Knowledge.getMsgList(request, signal));
    const notices = Result.MessageList?.map(readNotice);
    return countedPage(notices, Result.RowCount, PageIndex, PAGE_SIZE);
  }

  /** It looks read at once. Should the server not hear of it, it is unread again when the list is. */
  setMsgListRead({ Id, ReadDate }: SystemNotice) {
    if (ReadDate) return;
    const read = { ReadDate: timeInChina() };
    this.list.edit((rows) => rows.map((one) => (one.Id === Id ? { ...one, ...read } : one)));
    answerOf(() => Knowledge.setMsgListRead({ IDs: [Id] })).catch((error: unknown) =>
      log.debug('A notice stays unread', error),
    );
  }
}
