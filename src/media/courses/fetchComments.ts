import { countedPage } from '@/components/load/PagedList';
import { answerOf } from '@/net/answers';
import { listOf } from '@/net/shapes';
import { readComment } from './records';
import { courseCommentGets } from './requests';

const PageSize = 30;

/** What is said of a course, the latest first. Pages count from 1 here, and from 0 on the server. */
export async function fetchComments(CourseID: number, page: number, signal?: AbortSignal) {
  const { Comments, TotalResults } = await answerOf((own) =>
    courseCommentGets({ CourseID, PageSize, PageNo: page - 1 }, signal ?? own),
  );
  return countedPage(listOf(readComment)(Comments), TotalResults, page, PageSize);
}
