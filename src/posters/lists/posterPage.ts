import { answerOf } from '../../net/answers';
import { userPosterList } from '../requests';

/** A page of posters for a `PagedList`. */
export async function posterPage(question: Parameters<typeof userPosterList>[0]) {
  const { RowCount = 0, UserPosterList } = await answerOf(() => userPosterList(question));
  const rows = UserPosterList ?? [];
  const asked = question.PageSize * question.PageCount;
  return { rows, complete: !rows.length || (RowCount > 0 && asked >= RowCount) };
}
