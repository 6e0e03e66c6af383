import { AccountInfo } from '@/net/AccountInfo';
import { answerOf } from '@/net/answers';
import { listOrNone } from '@/net/shapes';
import { readCategory, type CourseCategory } from './records';
import { courseGroupByLableGets } from './requests';

export async function fetchOutline(signal: AbortSignal) {
  const { UserCode } = await AccountInfo.getAsyncUserInfo();
  const { CourseCategorys } = await answerOf(() => courseGroupByLableGets({ UserCode }, signal));
  return listOrNone(readCategory)(CourseCategorys);
}

/** Those about the text, or with a course about it; these keep their other courses. */
export const matching = (categories: readonly CourseCategory[], text: string) =>
  categories.filter(({ Lable, Courses }) =>
    [Lable.Name, ...Courses.map(({ Title }) => Title)].some((name) => name.includes(text)),
  );
