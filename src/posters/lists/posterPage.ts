/*
 * Asks for one page of posters through `answerOf` and gives its rows, with the total count, page
 * number and page size, to `countedPage`.
 */
import { countedPage } from '@/components/load/PagedList';
import { answerOf } from '@/net/answers';
import { userPosterList } from '../requests';

/** A page of posters for a `PagedList`. */
export async function posterPage(
  question: Parameters<typeof userPosterList>[0],
  signal: AbortSignal,
) {
  const { RowCount, UserPosterList } = await answerOf(() => userPosterList(question, signal));
  return countedPage(UserPosterList, RowCount, question.PageCount, question.PageSize);
}
