import { makeAutoObservable, observableRef } from 'mobx';
import { PagedList } from '@/components/load/PagedList';
import { fetchCourses } from './fetchCourses';
import type { Course } from './records';
import { CourseSearch } from './requests';

/** Who opens a course is told of so many others, from among the first of the list. */
const OTHERS = 4;

export const othersThan = (ID: number, courses: readonly Course[]) =>
  courses
    .slice(0, OTHERS + 1)
    .filter((one) => one.ID !== ID)
    .slice(0, OTHERS);

/** The courses, and those that a word finds: each word has a list of its own. */
export class CourseListStore {
  readonly all: PagedList<Course>;
  /** What is shown: all, once nothing is searched for any more, as far as they had come. */
  list: PagedList<Course>;
  keywords = '';

  constructor(private readonly UserCode: string) {
    this.all = this.listOf('');
    this.list = this.all;
    makeAutoObservable<this, 'UserCode'>(
      this,
      { all: false, list: observableRef, UserCode: false },
      { autoBind: true },
    );
  }

  search(keywords: string) {
    this.keywords = keywords;
    this.list = keywords ? this.listOf(keywords) : this.all;
    if (keywords) void this.list.reload();
  }

  renew() {
    for (const list of new Set([this.all, this.list])) void list.renew();
  }

  private listOf(Keywords: string) {
    const question = { UserCode: this.UserCode, Keywords, SearchMethod: CourseSearch.all };
    return new PagedList((page, signal) => fetchCourses(question, page, signal));
  }
}
