/*
 * Loads one page of published courses: the question goes to the server, the rows are read through
 * readCourse, and the total travels with them into a counted page.
 */
import { countedPage } from '@/components/load/PagedList';
import { answerOf } from '@/net/answers';
import { listOf } from '@/net/shapes';
import { readCourse } from './records';
import { courseGets, type CourseQuestion } from './requests';

const PAGE_SIZE = 20;

/** Pages count from 1 here, and from 0 on the server. */
export async function fetchCourses(
  question: CourseQuestion,
  page: number,
  signal?: AbortSignal,
  PageSize = PAGE_SIZE,
) {
  // IsPublish stands after the spread, so a question cannot override it. A signal from the caller
  // takes the place of the one that answerOf hands in.
  const { TotalResults, Courses } = await answerOf((own) =>
    courseGets({ ...question, IsPublish: true, PageSize, PageNo: page - 1 }, signal ?? own),
  );
  return countedPage(listOf(readCourse)(Courses), TotalResults, page, PageSize);
}
