/*
 * Loads an adviser's customers page by page from four sources. Each source asks its own service
 * and reduces the reply to people and a total; `fetchPage` first finds out who the adviser is,
 * then calls the source and turns the people into rows with a code, a name and a picture.
 */
import { countedPage, type RowPage } from '@/components/load/PagedList';
import { PagedTabs } from '@/components/load/PagedTabs';
import { answerOf } from '@/net/answers';
import { IM, type MessagingUser } from '@/net/services/IM';
import { loadStaffInfo } from '@/net/staffInfo';
import { UtilFunc } from '@/net/UtilFunc';
import { salesPersonsGet, servicePersonsGet } from './requests';

/** Somebody for whom an adviser can book. */
export interface Customer {
  UserCode: string;
  name: string;
  face: string;
}

type Person = Partial<Pick<MessagingUser, 'UserCode' | 'Name' | 'FaceUrlPath'>>;

interface Found {
  people?: Person[];
  total?: number;
}

type Find = (
  adviser: { UserCode: string; IMNr: string },
  page: number,
  signal: AbortSignal,
) => Promise<Found>;

const PAGE_SIZE = 30;

const served: Find = async ({ UserCode }, PageCount, signal) => {
  const request = { UserCode, PageSize: PAGE_SIZE, PageCount };
  const reply = await answerOf(() => servicePersonsGet(request, signal));
  return { people: reply.ServicePersons?.map(named), total: reply.RowCount };
};

const soldTo: Find = async ({ UserCode }, PageCount, signal) => {
  const request = { UserCode, PageSize: PAGE_SIZE, PageCount };
  const reply = await answerOf(() => salesPersonsGet(request, signal));
  return { people: reply.Customers?.map(named), total: reply.RowCount };
};

const writtenTo: Find = async ({ IMNr }, page, signal) => {
  // Pages count from 1 here but from 0 in this request, so page 1 asks for `PageNo` 0.
  const request = { Owner: IMNr, PageSize: PAGE_SIZE, PageNo: page - 1 };
  const reply = await answerOf(() => IM.getRecentlyContacts(request, signal));
  return { people: reply.Users, total: reply.TotalResults };
};

/** They come all at once. */
const friends: Find = async ({ IMNr }, _, signal) => {
  const { Users = [] } = await answerOf(() => IM.getContacts({ Owner: IMNr }, signal));
  // The 1 does not count the friends: it is a total that a single page of 30 covers, as the
  // request has no further page to ask for.
  return { people: Users.map(({ User }) => User), total: 1 };
};

/**
 * The sources above use this before its declaration, which works because they run only after the
 * module has loaded. It sets no picture path, so these people get the picture that belongs to
 * their user code.
 */
const named = ({ UserCode, CustomerName }: { UserCode?: string; CustomerName?: string }) => ({
  UserCode,
  Name: CustomerName,
});

/** Nobody can book for accounts that write by themselves: they have no user code. */
const customersIn = (people: readonly Person[]): Customer[] =>
  people.flatMap(({ UserCode, Name = '', FaceUrlPath }) => {
    if (!UserCode) return [];
    const face = FaceUrlPath
      ? UtilFunc.getFaceUrlPath(FaceUrlPath)
      : UtilFunc.getUserPicture(UserCode, 3);
    return [{ UserCode, name: Name, face }];
  });

const fetchPage =
  (find: Find) =>
  async (page: number, signal: AbortSignal): Promise<RowPage<Customer>> => {
    const { UserCode, IMNr } = await loadStaffInfo();
    // Both are required for every tab, although each source uses only one of them.
    if (!UserCode || !IMNr) throw new Error('It is not known whose customers to show');
    const { people, total } = await find({ UserCode, IMNr }, page, signal);
    // The page is counted before accounts without a user code are dropped: 30 people of whom 2 go
    // still count as 30, though 28 rows are shown.
    const { rows, complete } = countedPage(people, total, page, PAGE_SIZE);
    return { rows: customersIn(rows), complete };
  };

/**
 * Titles and sources are both taken from here in this order. The friends must stay last, because
 * the tabs are given the last index, 3, to begin with.
 */
const lists: [title: string, find: Find][] = [
  ['服务过的', served],
  ['销售过的', soldTo],
  ['最近联系', writtenTo],
  ['Zimmo好友', friends],
];

export const customerTitles = lists.map(([title]) => title);

/** The adviser's customers, by what he has had to do with them; his friends first. */
export const customerTabs = () =>
  new PagedTabs(
    lists.map(([, find]) => fetchPage(find)),
    lists.length - 1,
  );
